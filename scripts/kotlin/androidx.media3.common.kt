package androidx.media3.common

import android.net.Uri
import android.os.Looper
import com.google.common.util.concurrent.Futures
import com.google.common.util.concurrent.ListenableFuture

class Timeline { val isEmpty = false }
class Tracks

class PlaybackException(message: String?, cause: Throwable?, code: Int) : Exception(message, cause) {
  companion object { const val ERROR_CODE_UNSPECIFIED = 1000 }
}

class MediaItem {
  class RequestMetadata { val searchQuery: String? = null }

  val mediaId = ""
  val requestMetadata = RequestMetadata()
}

class MediaMetadata {
  class Builder {
    fun setTitle(text: CharSequence?) = this
    fun setArtist(text: CharSequence?) = this
    fun setArtworkUri(uri: Uri?) = this
    fun build() = MediaMetadata()
  }

  companion object { val EMPTY = MediaMetadata() }
}

interface Player {
  val currentTimeline: Timeline
  val currentTracks: Tracks
  val playbackState get() = STATE_IDLE
  val playWhenReady get() = false
  val isPlaying get() = false
  fun pause() {}
  fun addListener(listener: Listener) {}

  interface Listener {
    fun onIsPlayingChanged(isPlaying: Boolean) {}
    fun onPlayWhenReadyChanged(playWhenReady: Boolean, reason: Int) {}
    fun onPlaybackStateChanged(playbackState: Int) {}
  }

  class Commands {
    fun buildUpon() = Builder()

    class Builder {
      fun addAll(vararg commands: Int) = this
      fun removeAll(vararg commands: Int) = this
      fun build() = Commands()
    }
  }

  companion object {
    const val STATE_IDLE = 1
    const val STATE_BUFFERING = 2
    const val STATE_READY = 3
    const val STATE_ENDED = 4
    const val PLAY_WHEN_READY_CHANGE_REASON_USER_REQUEST = 1
    const val COMMAND_PLAY_PAUSE = 1
    const val COMMAND_SET_MEDIA_ITEM = 31
    const val COMMAND_SEEK_TO_PREVIOUS_MEDIA_ITEM = 6
    const val COMMAND_SEEK_TO_PREVIOUS = 7
    const val COMMAND_SEEK_TO_NEXT_MEDIA_ITEM = 8
    const val COMMAND_SEEK_TO_NEXT = 9
    const val COMMAND_SEEK_BACK = 11
    const val COMMAND_SEEK_FORWARD = 12
  }
}

abstract class SimpleBasePlayer(looper: Looper) : Player {
  override val currentTimeline = Timeline()
  override val currentTracks = Tracks()

  class State {
    val availableCommands = Player.Commands()
    fun buildUpon() = Builder()

    class Builder {
      fun setAvailableCommands(commands: Player.Commands) = this
      fun setPlaybackState(state: Int) = this
      fun setPlayWhenReady(playWhenReady: Boolean, reason: Int) = this
      fun setIsLoading(isLoading: Boolean) = this
      fun setPlayerError(error: PlaybackException?) = this
      fun setPlaylist(timeline: Timeline, tracks: Tracks, metadata: MediaMetadata?) = this
      fun build() = State()
    }
  }

  protected fun invalidateState() {}
  protected abstract fun getState(): State
  protected open fun handleSeek(mediaItemIndex: Int, positionMs: Long, seekCommand: Int): ListenableFuture<*> =
    Futures.immediateVoidFuture()
  protected open fun handleStop(): ListenableFuture<*> = Futures.immediateVoidFuture()
  protected open fun handleSetPlayWhenReady(playWhenReady: Boolean): ListenableFuture<*> = Futures.immediateVoidFuture()
}

open class ForwardingSimpleBasePlayer(protected val player: Player) : SimpleBasePlayer(Looper.getMainLooper()) {
  override fun getState() = State()
}
