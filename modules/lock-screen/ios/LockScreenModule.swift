import AVFoundation
import ExpoModulesCore
import MediaPlayer
import UIKit

/// The sound library shows what is heard, with ten seconds back and forth. Only the app knows what comes next, what has
/// ended and what still waits for the network: it hears of all that is asked for.
public final class LockScreenModule: Module {
  private let center = MPRemoteCommandCenter.shared()
  private var isWanted = false
  private var patience = UIBackgroundTaskIdentifier.invalid

  public func definition() -> ModuleDefinition {
    Name("LockScreen")
    Events("asked")

    OnCreate {
      listen(to: AVAudioSession.routeChangeNotification, #selector(routeChanged))
      listen(to: AVAudioSession.interruptionNotification, #selector(interrupted))
    }

    // The library works on the main queue too, and what was asked of it first is done first.
    Function("offer") { (hasNext: Bool, isOneOfSeveral: Bool) in
      DispatchQueue.main.async { [weak self] in
        self?.offer(hasNext: hasNext, isOneOfSeveral: isOneOfSeveral)
      }
    }

    Function("want") { (isWanted: Bool) in
      DispatchQueue.main.async { [weak self] in
        self?.want(isWanted)
      }
    }

    OnDestroy {
      NotificationCenter.default.removeObserver(self)
    }
  }

  private func offer(hasNext: Bool, isOneOfSeveral: Bool) {
    answer(center.playCommand, with: "play")
    answer(center.pauseCommand, with: "pause")
    answer(center.togglePlayPauseCommand, with: "toggle")
    answer(center.nextTrackCommand, with: "next")
    answer(center.previousTrackCommand, with: "previous")
    center.nextTrackCommand.isEnabled = hasNext
    center.previousTrackCommand.isEnabled = isOneOfSeveral
    // There is room for one pair.
    center.skipForwardCommand.isEnabled = !isOneOfSeveral
    center.skipBackwardCommand.isEnabled = !isOneOfSeveral
  }

  /// Instead of the library, which would steer a player that has ended or failed.
  private func answer(_ command: MPRemoteCommand, with wish: String) {
    command.removeTarget(nil)
    command.addTarget { [weak self] _ in
      self?.ask(for: wish)
      return .success
    }
  }

  private func ask(for wish: String) {
    sendEvent("asked", ["for": wish])
  }

  private func listen(to name: Notification.Name, _ hear: Selector) {
    NotificationCenter.default.addObserver(self, selector: hear, name: name, object: AVAudioSession.sharedInstance())
  }

  /// The library silences only what is heard. What waits for the network would speak aloud afterwards.
  @objc private func routeChanged(_ notification: Notification) {
    let reason = notification.userInfo?[AVAudioSessionRouteChangeReasonKey] as? UInt
    if reason == AVAudioSession.RouteChangeReason.oldDeviceUnavailable.rawValue { ask(for: "pause") }
  }

  @objc private func interrupted(_ notification: Notification) {
    let type = notification.userInfo?[AVAudioSessionInterruptionTypeKey] as? UInt
    if type == AVAudioSession.InterruptionType.began.rawValue { ask(for: "yield") }
  }

  /// Before each recording the app takes its wish back for a moment, in which a silent phone would fall asleep.
  private func want(_ isWanted: Bool) {
    self.isWanted = isWanted
    if isWanted { return stayAwake(true) }
    DispatchQueue.main.asyncAfter(deadline: .now() + 1) { [weak self] in
      if let self, !self.isWanted { self.stayAwake(false) }
    }
  }

  /// An app that has fallen silent may run for another half a minute: long enough for a short tunnel.
  private func stayAwake(_ isWanted: Bool) {
    let app = UIApplication.shared
    let before = patience
    patience = isWanted ? app.beginBackgroundTask { [weak self] in self?.stayAwake(false) } : .invalid
    // Not sooner, for the same reason.
    if before != .invalid { app.endBackgroundTask(before) }
  }
}
