import ExpoModulesCore
import MediaPlayer

/// The sound library shows what is heard, with ten seconds back and forth. Only the app knows what comes next.
public final class LockScreenModule: Module {
  private let center = MPRemoteCommandCenter.shared()

  public func definition() -> ModuleDefinition {
    Name("LockScreen")
    Events("asked")

    // The library works on the main queue too, and what was asked of it first is done first.
    Function("offer") { (hasNext: Bool, isOneOfSeveral: Bool) in
      DispatchQueue.main.async { [weak self] in
        self?.offer(hasNext: hasNext, isOneOfSeveral: isOneOfSeveral)
      }
    }
  }

  private func offer(hasNext: Bool, isOneOfSeveral: Bool) {
    answer(center.nextTrackCommand, with: "next")
    answer(center.previousTrackCommand, with: "previous")
    center.nextTrackCommand.isEnabled = hasNext
    center.previousTrackCommand.isEnabled = isOneOfSeveral
    // There is room for one pair.
    center.skipForwardCommand.isEnabled = !isOneOfSeveral
    center.skipBackwardCommand.isEnabled = !isOneOfSeveral
  }

  /// Instead of the library, which would say that it has failed.
  private func answer(_ command: MPRemoteCommand, with wish: String) {
    command.removeTarget(nil)
    command.addTarget { [weak self] _ in
      self?.sendEvent("asked", ["for": wish])
      return .success
    }
  }
}
