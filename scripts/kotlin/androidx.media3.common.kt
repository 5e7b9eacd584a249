package androidx.media3.common

import android.net.Uri
import com.google.common.util.concurrent.Futures
import com.google.common.util.concurrent.ListenableFuture

class Timeline
class Tracks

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

  class Commands {
    fun buildUpon() = Builder()

    class Builder {
      fun addAll(vararg commands: Int) = this
      fun removeAll(vararg commands: Int) = this
      fun build() = Commands()
    }
  }

  companion object {
    const val COMMAND_SEEK_TO_PREVIOUS_MEDIA_ITEM = 6
    const val COMMAND_SEEK_TO_PREVIOUS = 7
    const val COMMAND_SEEK_TO_NEXT_MEDIA_ITEM = 8
    const val COMMAND_SEEK_TO_NEXT = 9
    const val COMMAND_SEEK_BACK = 11
    const val COMMAND_SEEK_FORWARD = 12
  }
}

abstract class SimpleBasePlayer : Player {
  class State {
    val availableCommands = Player.Commands()
    fun buildUpon() = Builder()

    class Builder {
      fun setAvailableCommands(commands: Player.Commands) = this
      fun setPlaylist(timeline: Timeline, tracks: Tracks, metadata: MediaMetadata?) = this
      fun build() = State()
    }
  }

  protected fun invalidateState() {}
  protected open fun getState() = State()
  protected open fun handleSeek(mediaItemIndex: Int, positionMs: Long, seekCommand: Int): ListenableFuture<*> =
    Futures.immediateVoidFuture()
  protected open fun handleSetPlayWhenReady(playWhenReady: Boolean): ListenableFuture<*> = Futures.immediateVoidFuture()
}

open class ForwardingSimpleBasePlayer(protected val player: Player) : SimpleBasePlayer() {
  override val currentTimeline = Timeline()
  override val currentTracks = Tracks()
}
