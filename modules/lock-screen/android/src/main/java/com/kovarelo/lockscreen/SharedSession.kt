package com.kovarelo.lockscreen

import android.app.PendingIntent
import android.content.Context
import android.media.session.MediaSession.Token
import android.os.Bundle
import androidx.media3.common.MediaItem
import androidx.media3.common.Player
import androidx.media3.session.CommandButton
import androidx.media3.session.MediaSession
import androidx.media3.session.SessionCommand
import androidx.media3.session.SessionResult
import com.google.common.util.concurrent.Futures
import com.google.common.util.concurrent.ListenableFuture
import androidx.media3.session.R as Words

/** What a car may ask for beyond the buttons of a player. */
interface Driver {
  /** Goes on, or begins with the day's news. */
  fun resume()

  fun play(id: String)

  fun search(words: String)

  fun changeVersion()
}

/**
 * The app's one session: locked phones, headsets, watches and cars all steer it, so that none of them lists the app
 * twice. It begins before there is anything to hear, since a car wants it at once. All of it happens on the main thread.
 */
object SharedSession {
  private val otherVersion = SessionCommand("otherVersion", Bundle.EMPTY)
  private var session: MediaSession? = null
  private var driver: Driver? = null
  private var tenSeconds = emptyList<CommandButton>()
  private var version = emptyList<CommandButton>()

  /** By which a car finds it. */
  fun serve(driver: Driver, context: Context): Token {
    this.driver = driver
    return open(context).platformToken
  }

  /** The phone has left its car. */
  fun leave(driver: Driver) {
    if (this.driver !== driver) return
    this.driver = null
    version = emptyList()
    showButtons()
  }

  /** A button that only cars need. */
  fun offerVersion(name: String, icon: Int) {
    val button = CommandButton.Builder(CommandButton.ICON_UNDEFINED)
      .setCustomIconResId(icon)
      .setDisplayName(name)
      .setSessionCommand(otherVersion)
    version = listOf(button.build())
    showButtons()
  }

  internal fun follow(player: HeardPlayer, context: Context) {
    open(context).player = player
  }

  /** Its sound is gone, and another one may come. */
  internal fun forget() {
    session?.player = SilentPlayer(::resume)
  }

  internal fun resume() {
    driver?.resume()
  }

  /** A single recording has ten seconds back and forth, where others have their neighbours. */
  internal fun offerSeconds(context: Context, isWanted: Boolean) {
    tenSeconds = if (isWanted) secondsOf(context) else emptyList()
    showButtons()
  }

  /** In place of what can't be heard, until there is something else. */
  fun showProblem(text: String?) {
    (session?.player as? HeardPlayer)?.problem = text
  }

  private fun open(context: Context): MediaSession = session ?: begin(context.applicationContext).also { session = it }

  private fun begin(app: Context): MediaSession {
    val screen = app.packageManager.getLaunchIntentForPackage(app.packageName)!!
    val session = MediaSession.Builder(app, SilentPlayer(::resume))
      .setId("heard")
      .setCallback(Wishes)
      .setSessionActivity(PendingIntent.getActivity(app, 0, screen, PendingIntent.FLAG_IMMUTABLE))
      .build()
    ListeningService.follow(session, app)
    return session
  }

  private fun showButtons() {
    session?.setMediaButtonPreferences(tenSeconds + version)
  }

  private fun secondsOf(context: Context) = listOf(
    CommandButton.Builder(CommandButton.ICON_SKIP_BACK_10)
      .setPlayerCommand(Player.COMMAND_SEEK_BACK)
      .setDisplayName(context.getString(Words.string.media3_controls_seek_back_description))
      .build(),
    CommandButton.Builder(CommandButton.ICON_SKIP_FORWARD_10)
      .setPlayerCommand(Player.COMMAND_SEEK_FORWARD)
      .setDisplayName(context.getString(Words.string.media3_controls_seek_forward_description))
      .build(),
  )

  private object Wishes : MediaSession.Callback {
    override fun onConnect(session: MediaSession, controller: MediaSession.ControllerInfo): MediaSession.ConnectionResult {
      val commands = MediaSession.ConnectionResult.DEFAULT_SESSION_COMMANDS.buildUpon()
        .add(otherVersion)
        .build()
      return MediaSession.ConnectionResult.AcceptedResultBuilder(session).setAvailableSessionCommands(commands).build()
    }

    /** The queue belongs to the app: it hears what was chosen, and the player gets nothing from here. */
    override fun onSetMediaItems(
      mediaSession: MediaSession,
      controller: MediaSession.ControllerInfo,
      mediaItems: List<MediaItem>,
      startIndex: Int,
      startPositionMs: Long,
    ): ListenableFuture<MediaSession.MediaItemsWithStartPosition> {
      val wish = mediaItems.firstOrNull()
      val words = wish?.requestMetadata?.searchQuery
      when {
        wish == null -> Unit
        wish.mediaId.isNotEmpty() -> driver?.play(wish.mediaId)
        words.isNullOrBlank() -> driver?.resume()
        else -> driver?.search(words)
      }
      return Futures.immediateFailedFuture(UnsupportedOperationException())
    }

    override fun onCustomCommand(
      session: MediaSession,
      controller: MediaSession.ControllerInfo,
      customCommand: SessionCommand,
      args: Bundle,
    ): ListenableFuture<SessionResult> {
      if (customCommand == otherVersion) driver?.changeVersion()
      return Futures.immediateFuture(SessionResult(SessionResult.RESULT_SUCCESS))
    }
  }
}
