package com.kovarelo.lockscreen

import android.net.Uri
import androidx.media3.common.ForwardingSimpleBasePlayer
import androidx.media3.common.MediaMetadata
import androidx.media3.common.PlaybackException
import androidx.media3.common.Player
import com.google.common.util.concurrent.Futures
import com.google.common.util.concurrent.ListenableFuture
import expo.modules.audio.AudioPlayer

/** The app's one player as the phone sees it: with a title, and with neighbours that only the app knows. */
internal class HeardPlayer(val sound: AudioPlayer, private val ask: (String) -> Unit) :
  ForwardingSimpleBasePlayer(sound.player) {
  private var shown = MediaMetadata.EMPTY
  private var hasNext = false
  private var hasPrevious = false

  var isWaiting = false
    set(value) {
      field = value
      invalidateState()
    }

  /** What there is to read in place of a recording that can't be had. */
  var problem: String? = null
    set(value) {
      if (field == value) return
      field = value
      failure = value?.let { PlaybackException(it, null, PlaybackException.ERROR_CODE_UNSPECIFIED) }
      invalidateState()
    }
  private var failure: PlaybackException? = null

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
    if (isWaiting && !player.currentTimeline.isEmpty) told.setPlaybackState(Player.STATE_BUFFERING)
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

  /** The library asks the other apps to be silent first. */
  override fun handleSetPlayWhenReady(playWhenReady: Boolean): ListenableFuture<*> {
    if (!playWhenReady) return super.handleSetPlayWhenReady(false)
    if (player.currentTimeline.isEmpty || problem != null) SharedSession.resume() else sound.requestPlay()
    return Futures.immediateVoidFuture()
  }

  /** Cars say so when the phone is taken out, and its reader wants to go on somewhere else. */
  override fun handleStop(): ListenableFuture<*> = super.handleSetPlayWhenReady(false)

  private companion object {
    val toNext = intArrayOf(Player.COMMAND_SEEK_TO_NEXT, Player.COMMAND_SEEK_TO_NEXT_MEDIA_ITEM)
    val toPrevious = intArrayOf(Player.COMMAND_SEEK_TO_PREVIOUS, Player.COMMAND_SEEK_TO_PREVIOUS_MEDIA_ITEM)
  }
}
