package androidx.media3.session

import android.app.PendingIntent
import android.app.Service
import android.content.Context
import androidx.media3.common.Player

object R {
  object string {
    const val media3_controls_seek_back_description = 0
    const val media3_controls_seek_forward_description = 0
  }
}

class CommandButton {
  class Builder(icon: Int) {
    fun setPlayerCommand(command: Int) = this
    fun setDisplayName(name: CharSequence) = this
    fun build() = CommandButton()
  }

  companion object {
    const val ICON_SKIP_BACK_10 = 0
    const val ICON_SKIP_FORWARD_10 = 0
  }
}

class MediaSession {
  class ControllerInfo

  class Builder(context: Context, player: Player) {
    fun setSessionActivity(intent: PendingIntent) = this
    fun build() = MediaSession()
  }

  fun setMediaButtonPreferences(buttons: List<CommandButton>) {}
  fun release() {}
}

interface MediaNotification { interface Provider }

class DefaultMediaNotificationProvider : MediaNotification.Provider {
  class Builder(context: Context) {
    fun setChannelId(id: String) = this
    fun setChannelName(name: Int) = this
    fun build() = DefaultMediaNotificationProvider()
  }
}

abstract class MediaSessionService : Service() {
  fun setMediaNotificationProvider(provider: MediaNotification.Provider) {}
  fun addSession(session: MediaSession) {}
  abstract fun onGetSession(controllerInfo: MediaSession.ControllerInfo): MediaSession?

  companion object { const val SERVICE_INTERFACE = "" }
}
