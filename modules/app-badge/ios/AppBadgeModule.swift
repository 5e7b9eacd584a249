import ExpoModulesCore
import UserNotifications

/// The number on the app's icon.
public final class AppBadgeModule: Module {
  public func definition() -> ModuleDefinition {
    Name("AppBadge")

    AsyncFunction("set") { (count: Int) async throws in
      try await UNUserNotificationCenter.current().setBadgeCount(count)
    }
  }
}
