package com.kovarelo.lockscreen

import android.media.AudioManager
import android.net.Uri
import android.os.Handler
import android.os.Looper
import androidx.media3.common.ForwardingSimpleBasePlayer
import androidx.media3.common.MediaMetadata
import androidx.media3.common.PlaybackException
import androidx.media3.common.Player
import com.google.common.util.concurrent.Futures
import com.google.common.util.concurrent.ListenableFuture
import expo.modules.audio.AudioPlayer

/** The app's one player as the phone sees it: with a title, and with neighbours that only the app knows. */
internal class HeardPlayer(
  val sound: AudioPlayer,
  private val telephone: AudioManager,
  private val awake: Awake,
  private val ask: (String) -> Unit,
) : ForwardingSimpleBasePlayer(sound.player) {
  private var shown = MediaMetadata.EMPTY
  private var hasNext = false
  private var hasPrevious = false

  /** The app means it to be heard, also while the network is gone or the next recording on its way. */
  var isWanted = false
    set(value) {
      field = value
      isRefused = value && !player.playWhenReady && !sound.isPaused
      if (isRefused) main.postDelayed({ insist() }, moment)
      if (value) awake.keep(!player.isPlaying)
      // Before each recording the app takes its wish back, and a silent phone would fall asleep meanwhile.
      else main.postDelayed({ if (!isWanted) awake.keep(false) }, moment)
      invalidateState()
    }

  /**
   * Since Android 15 an app that nobody looks at gets the loudspeaker only while its service is in front, which it leaves
   * ten minutes after the last sound. Shown as playing, it returns there, and asks once more.
   */
  private var isRefused = false
  private val main = Handler(Looper.getMainLooper())

  /** What there is to read in place of a recording that can't be had. */
  var problem: String? = null
    set(value) {
      if (field == value) return
      field = value
      failure = value?.let { PlaybackException(it, null, PlaybackException.ERROR_CODE_UNSPECIFIED) }
      invalidateState()
    }
  private var failure: PlaybackException? = null

  private val isResting
    get() = player.playbackState == Player.STATE_IDLE || player.playbackState == Player.STATE_ENDED

  init {
    player.addListener(object : Player.Listener {
      override fun onIsPlayingChanged(isPlaying: Boolean) = awake.keep(isWanted && !isPlaying)

      /** Headphones were pulled out, or another app is heard. After a call the library goes on by itself. */
      override fun onPlayWhenReadyChanged(playWhenReady: Boolean, reason: Int) {
        if (isWanted && !player.playWhenReady && !sound.isPaused) ask("pause")
      }

      /** For a call the library silences only what is heard. What arrives during one has to ask for the floor anew. */
      override fun onPlaybackStateChanged(playbackState: Int) {
        val isArriving = playbackState == Player.STATE_READY && player.playWhenReady
        if (!isArriving || telephone.mode == AudioManager.MODE_NORMAL) return
        player.pause()
        sound.requestPlay()
      }
    })
  }

  private fun insist() {
    if (!isRefused) return
    isRefused = false
    sound.requestPlay()
    if (!player.playWhenReady && !sound.isPaused) ask("pause")
    invalidateState()
  }

  fun show(title: String, album: String, image: String?) {
    shown = MediaMetadata.Builder().setTitle(title).setArtist(album).setArtworkUri(image?.let(Uri::parse)).build()
    invalidateState()
  }

  fun offer(hasNext: Boolean, hasPrevious: Boolean) {
    this.hasNext = hasNext
    this.hasPrevious = hasPrevious
    invalidateState()
  }

  override fun getState(): State {
    val state = super.getState()
    val commands = state.availableCommands.buildUpon().removeAll(*toNext, *toPrevious)
    if (hasNext) commands.addAll(*toNext)
    if (hasPrevious) commands.addAll(*toPrevious)
    val told = state.buildUpon()
      .setAvailableCommands(commands.build())
      .setPlaylist(player.currentTimeline, player.currentTracks, shown)
      // The app goes on by itself after a failure, and says in its own words where it can't.
      .setPlayerError(null)
    // Otherwise the phone would offer "play" for what goes on by itself, and might end the app meanwhile.
    if (isWanted && (isResting || isRefused) && !player.currentTimeline.isEmpty)
      told.setPlaybackState(Player.STATE_BUFFERING)
        .setPlayWhenReady(true, Player.PLAY_WHEN_READY_CHANGE_REASON_USER_REQUEST)
    // Nothing else may have one.
    if (failure != null) told.setPlaybackState(Player.STATE_IDLE).setIsLoading(false).setPlayerError(failure)
    return told.build()
  }

  override fun handleSeek(mediaItemIndex: Int, positionMs: Long, seekCommand: Int): ListenableFuture<*> {
    when (seekCommand) {
      in toNext -> ask("next")
      in toPrevious -> ask("previous")
      else -> return super.handleSeek(mediaItemIndex, positionMs, seekCommand)
    }
    return Futures.immediateVoidFuture()
  }

  /** The app hears of both: only it knows what has ended, what has failed and what still waits for the network. */
  override fun handleSetPlayWhenReady(playWhenReady: Boolean): ListenableFuture<*> {
    if (!playWhenReady) {
      isWanted = false
      ask("pause")
      return super.handleSetPlayWhenReady(false)
    }
    if (player.currentTimeline.isEmpty) SharedSession.resume() else ask("play")
    return Futures.immediateVoidFuture()
  }

  /** Cars say so when the phone is taken out, and its reader wants to go on somewhere else. */
  override fun handleStop(): ListenableFuture<*> = handleSetPlayWhenReady(false)

  private companion object {
    /** In milliseconds. */
    const val moment = 500L
    val toNext = intArrayOf(Player.COMMAND_SEEK_TO_NEXT, Player.COMMAND_SEEK_TO_NEXT_MEDIA_ITEM)
    val toPrevious = intArrayOf(Player.COMMAND_SEEK_TO_PREVIOUS, Player.COMMAND_SEEK_TO_PREVIOUS_MEDIA_ITEM)
  }
}
