package androidx.media3.session

import android.app.PendingIntent
import android.app.Service
import android.content.Context
import android.media.session.MediaSession.Token
import android.os.Bundle
import androidx.media3.common.MediaItem
import androidx.media3.common.Player
import com.google.common.util.concurrent.ListenableFuture

object R {
  object string {
    const val media3_controls_seek_back_description = 0
    const val media3_controls_seek_forward_description = 0
  }
}

class SessionCommand(val customAction: String, extras: Bundle)
class SessionResult(code: Int) { companion object { const val RESULT_SUCCESS = 0 } }

class SessionCommands {
  fun buildUpon() = Builder()

  class Builder {
    fun add(command: SessionCommand) = this
    fun build() = SessionCommands()
  }
}

class CommandButton {
  class Builder(icon: Int) {
    fun setPlayerCommand(command: Int) = this
    fun setSessionCommand(command: SessionCommand) = this
    fun setCustomIconResId(id: Int) = this
    fun setDisplayName(name: CharSequence) = this
    fun build() = CommandButton()
  }

  companion object {
    const val ICON_UNDEFINED = 0
    const val ICON_SKIP_BACK_10 = 0
    const val ICON_SKIP_FORWARD_10 = 0
  }
}

class MediaSession(var player: Player, val platformToken: Token) {
  class ControllerInfo
  class MediaItemsWithStartPosition

  class ConnectionResult {
    class AcceptedResultBuilder(session: MediaSession) {
      fun setAvailableSessionCommands(commands: SessionCommands) = this
      fun build() = ConnectionResult()
    }

    companion object { val DEFAULT_SESSION_COMMANDS = SessionCommands() }
  }

  interface Callback {
    fun onConnect(session: MediaSession, controller: ControllerInfo): ConnectionResult = ConnectionResult()
    fun onSetMediaItems(
      mediaSession: MediaSession,
      controller: ControllerInfo,
      mediaItems: List<MediaItem>,
      startIndex: Int,
      startPositionMs: Long,
    ): ListenableFuture<MediaItemsWithStartPosition>
    fun onCustomCommand(
      session: MediaSession,
      controller: ControllerInfo,
      customCommand: SessionCommand,
      args: Bundle,
    ): ListenableFuture<SessionResult>
  }

  class Builder(private val context: Context, private val player: Player) {
    fun setId(id: String) = this
    fun setCallback(callback: Callback) = this
    fun setSessionActivity(intent: PendingIntent) = this
    fun build() = MediaSession(player, Token())
  }

  fun setMediaButtonPreferences(buttons: List<CommandButton>) {}
  fun release() {}
}

interface MediaNotification { interface Provider }

class DefaultMediaNotificationProvider : MediaNotification.Provider {
  fun setSmallIcon(icon: Int) {}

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
