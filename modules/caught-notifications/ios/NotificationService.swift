import OneSignalCore
import OneSignalExtension
import UserNotifications

/// Runs for each notification, also while the app is closed: keeps it for the app, which has a list of them, and lets
/// the push service add its picture. `onesignal-expo-plugin` makes it a part of the app.
final class NotificationService: UNNotificationServiceExtension {
  private var request: UNNotificationRequest?
  private var content: UNMutableNotificationContent?
  private var show: ((UNNotificationContent) -> Void)?

  override func didReceive(
    _ request: UNNotificationRequest,
    withContentHandler show: @escaping (UNNotificationContent) -> Void
  ) {
    self.request = request
    self.show = show
    content = request.content.mutableCopy() as? UNMutableNotificationContent
    keep(OSNotification.parse(withApns: request.content.userInfo))
    OneSignalExtension.didReceiveNotificationExtensionRequest(request, with: content, withContentHandler: show)
  }

  /// The picture takes too long.
  override func serviceExtensionTimeWillExpire() {
    guard let request, let content, let show else { return }
    OneSignalExtension.serviceExtensionTimeWillExpireRequest(request, with: content)
    show(content)
  }

  /// A file each, in the folder that iOS shares among the parts of an app. There is none in an app that was signed
  /// without its group; the reader sees the notification all the same. Campaigns come from another service and belong to
  /// no list, as on Android.
  private func keep(_ notification: OSNotification?) {
    let files = FileManager.default
    let group = "group.com.kovarelo.app.onesignal"
    guard notification?.notificationId != nil,
      let shared = files.containerURL(forSecurityApplicationGroupIdentifier: group),
      var caught = notification?.jsonRepresentation()
    else { return }
    let receivedAt = Int(Date().timeIntervalSince1970 * 1000)
    caught["receivedAt"] = receivedAt
    let folder = shared.appendingPathComponent("caught-notifications")
    try? files.createDirectory(at: folder, withIntermediateDirectories: true)
    let file = folder.appendingPathComponent("\(receivedAt)-\(UUID().uuidString).json")
    try? JSONSerialization.data(withJSONObject: caught).write(to: file, options: .atomic)
    let names = (try? files.contentsOfDirectory(atPath: folder.path)) ?? []
    for name in names.sorted().dropLast(100) {
      try? files.removeItem(at: folder.appendingPathComponent(name))
    }
  }
}
