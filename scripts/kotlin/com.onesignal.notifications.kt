package com.onesignal.notifications

import android.content.Context
import org.json.JSONObject

interface INotification {
  val notificationId: String?
  val title: String?
  val body: String?
  val launchURL: String?
  val bigPicture: String?
  val largeIcon: String?
  val sentTime: Long
  val additionalData: JSONObject?
}

interface INotificationReceivedEvent {
  val context: Context
  val notification: INotification
}

interface INotificationServiceExtension { fun onNotificationReceived(event: INotificationReceivedEvent) }
