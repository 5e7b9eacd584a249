package android.media.session

import android.content.Context
import android.media.MediaMetadata
import android.os.Bundle

class MediaSession(context: Context, name: String) {
  class Token

  var isActive = false
  val sessionToken = Token()
  fun setCallback(callback: Callback?) {}
  fun setPlaybackState(state: PlaybackState?) {}
  fun setMetadata(metadata: MediaMetadata?) {}
  fun release() {}

  abstract class Callback {
    open fun onPlay() {}
    open fun onPause() {}
    open fun onStop() {}
    open fun onSeekTo(position: Long) {}
    open fun onSkipToNext() {}
    open fun onSkipToPrevious() {}
    open fun onPlayFromMediaId(id: String, extras: Bundle?) {}
    open fun onPlayFromSearch(query: String?, extras: Bundle?) {}
    open fun onCustomAction(action: String, extras: Bundle?) {}
  }
}

class PlaybackState {
  class Builder {
    fun setActions(actions: Long) = this
    fun setState(state: Int, position: Long, speed: Float) = this
    fun addCustomAction(action: String, name: String, icon: Int) = this
    fun build() = PlaybackState()
  }

  companion object {
    const val STATE_NONE = 0
    const val STATE_PAUSED = 2
    const val STATE_PLAYING = 3
    const val STATE_BUFFERING = 6
    const val ACTION_STOP = 1L
    const val ACTION_PAUSE = 1L
    const val ACTION_PLAY = 1L
    const val ACTION_SEEK_TO = 1L
    const val ACTION_SKIP_TO_NEXT = 1L
    const val ACTION_SKIP_TO_PREVIOUS = 1L
    const val ACTION_PLAY_FROM_MEDIA_ID = 1L
    const val ACTION_PLAY_FROM_SEARCH = 1L
  }
}
