package com.kovarelo.lockscreen

import android.content.ComponentName
import android.content.Context
import android.content.Intent
import android.content.ServiceConnection
import android.os.IBinder
import androidx.media3.session.DefaultMediaNotificationProvider
import androidx.media3.session.MediaSession
import androidx.media3.session.MediaSessionService

/**
 * Keeps the app alive while it is heard, and shows on the lock screen what it plays. Its manifest has no filter, or up
 * to Android 11 a headset would wake an app that was ended, which then has nothing to show and is ended for that.
 */
class ListeningService : MediaSessionService() {
  override fun onCreate() {
    super.onCreate()
    setMediaNotificationProvider(
      DefaultMediaNotificationProvider.Builder(this)
        .setChannelId("com.kovarelo.audio")
        .setChannelName(R.string.listening)
        .build()
        // The newspaper's own, as its notifications have it.
        .apply { setSmallIcon(R.drawable.ic_stat_onesignal_default) }
    )
    running = this
    session?.let(::addSession)
  }

  /**
   * What sounds goes on when the app is swiped away, and nothing else begins. The library's own way ends its patience with
   * pauses for good: heard again later, the app would leave the front between two recordings, and a locked phone lets none
   * back there.
   */
  override fun onTaskRemoved(rootIntent: Intent?) {
    val player = session?.player
    if (player?.isPlaying == true) return
    player?.pause()
    stopSelf()
  }

  override fun onDestroy() {
    running = null
    super.onDestroy()
  }

  override fun onGetSession(controllerInfo: MediaSession.ControllerInfo) = session

  companion object : ServiceConnection {
    private var running: ListeningService? = null
    private var session: MediaSession? = null

    fun follow(session: MediaSession, context: Context) {
      this.session = session
      val service = running
      if (service != null) return service.addSession(session)
      val place = Intent(context, ListeningService::class.java).setAction(SERVICE_INTERFACE)
      context.bindService(place, this, Context.BIND_AUTO_CREATE)
    }

    override fun onServiceConnected(name: ComponentName?, binder: IBinder?) = Unit
    override fun onServiceDisconnected(name: ComponentName?) = Unit
  }
}
