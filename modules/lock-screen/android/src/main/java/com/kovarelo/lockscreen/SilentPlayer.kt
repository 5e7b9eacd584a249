package com.kovarelo.lockscreen

import android.os.Looper
import androidx.media3.common.Player
import androidx.media3.common.SimpleBasePlayer
import com.google.common.util.concurrent.Futures
import com.google.common.util.concurrent.ListenableFuture

/** What there is before the first sound: a button that begins it. */
internal class SilentPlayer(private val begin: () -> Unit) : SimpleBasePlayer(Looper.getMainLooper()) {
  override fun getState(): State {
    val commands = Player.Commands.Builder().addAll(Player.COMMAND_PLAY_PAUSE, Player.COMMAND_SET_MEDIA_ITEM)
    return State.Builder().setAvailableCommands(commands.build()).build()
  }

  override fun handleSetPlayWhenReady(playWhenReady: Boolean): ListenableFuture<*> {
    if (playWhenReady) begin()
    return Futures.immediateVoidFuture()
  }
}
