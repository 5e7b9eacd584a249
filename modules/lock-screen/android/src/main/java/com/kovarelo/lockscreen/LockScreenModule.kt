package com.kovarelo.lockscreen

import android.app.PendingIntent
import android.content.Context
import androidx.media3.common.Player
import androidx.media3.session.CommandButton
import androidx.media3.session.MediaSession
import expo.modules.audio.AudioPlayer
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import androidx.media3.session.R as Words

/** What the lock screen, headsets, watches and cars show of the sound library's player, and what they may ask for. */
class LockScreenModule : Module() {
  private var heard: HeardPlayer? = null
  private var session: MediaSession? = null

  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("LockScreen")
    Events("asked")

    AsyncFunction("show") { sound: AudioPlayer, title: String, album: String, image: String? ->
      (heard?.takeIf { it.sound === sound } ?: begin(sound)).show(title, album, image)
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("offer") { hasNext: Boolean, isOneOfSeveral: Boolean ->
      heard?.offer(hasNext, isOneOfSeveral)
      session?.setMediaButtonPreferences(if (isOneOfSeveral) emptyList() else tenSeconds())
    }.runOnQueue(Queues.MAIN)
  }

  private fun begin(sound: AudioPlayer): HeardPlayer {
    val player = HeardPlayer(sound) { wish -> sendEvent("asked", mapOf("for" to wish)) }
    val app = context.packageManager.getLaunchIntentForPackage(context.packageName)!!
    session?.release()
    // The library has one without neighbours, which would take the buttons of a headset. It will release ours instead.
    sound.mediaSession.release()
    sound.mediaSession = MediaSession.Builder(context, player)
      .setSessionActivity(PendingIntent.getActivity(context, 0, app, PendingIntent.FLAG_IMMUTABLE))
      .build()
    session = sound.mediaSession
    ListeningService.follow(sound.mediaSession, context)
    heard = player
    return player
  }

  private fun tenSeconds() = listOf(
    CommandButton.Builder(CommandButton.ICON_SKIP_BACK_10)
      .setPlayerCommand(Player.COMMAND_SEEK_BACK)
      .setDisplayName(context.getString(Words.string.media3_controls_seek_back_description))
      .build(),
    CommandButton.Builder(CommandButton.ICON_SKIP_FORWARD_10)
      .setPlayerCommand(Player.COMMAND_SEEK_FORWARD)
      .setDisplayName(context.getString(Words.string.media3_controls_seek_forward_description))
      .build(),
  )
}
