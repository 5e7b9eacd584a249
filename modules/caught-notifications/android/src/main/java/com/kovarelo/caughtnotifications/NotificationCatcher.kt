package com.kovarelo.caughtnotifications

import com.onesignal.notifications.INotificationReceivedEvent
import com.onesignal.notifications.INotificationServiceExtension
import java.io.File
import java.io.IOException
import org.json.JSONObject

/** Runs for each notification, also while the app is closed: keeps it for the app, which has a list of them. */
class NotificationCatcher : INotificationServiceExtension {
  override fun onNotificationReceived(event: INotificationReceivedEvent) {
    val notification = event.notification
    // Nobody sees those without a text.
    if (notification.body.isNullOrEmpty()) return
    val receivedAt = notification.sentTime * 1000
    val caught = JSONObject()
      .put("receivedAt", receivedAt)
      .put("notificationId", notification.notificationId)
      .put("title", notification.title)
      .put("body", notification.body)
      .put("launchURL", notification.launchURL)
      .put("bigPicture", notification.bigPicture)
      .put("largeIcon", notification.largeIcon)
      .put("additionalData", notification.additionalData)
    // After a restart of the phone it is shown again, and comes by here again: into the same file.
    keep(File(event.context.filesDir, "caught-notifications"), "$receivedAt-${notification.notificationId}", caught)
  }

  private fun keep(folder: File, name: String, caught: JSONObject) {
    try {
      folder.mkdirs()
      // The app may be looking at this very moment, and must not find half a file.
      val draft = File(folder, "$name.draft")
      draft.writeText(caught.toString())
      draft.renameTo(File(folder, "$name.json"))
    } catch (_: IOException) {
      // The phone is full. The reader sees the notification all the same.
    }
    folder.list().orEmpty().sorted().dropLast(100).forEach { File(folder, it).delete() }
  }
}
