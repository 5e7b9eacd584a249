package com.kovarelo.lockscreen

import android.content.Context
import android.os.Handler
import android.os.Looper
import expo.modules.audio.AudioPlayer
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What the lock screen, headsets, watches and cars show of the sound library's player, and what they may ask for. */
class LockScreenModule : Module() {
  private var heard: HeardPlayer? = null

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
      SharedSession.offerSeconds(context, !isOneOfSeveral)
    }.runOnQueue(Queues.MAIN)

    OnDestroy {
      Handler(Looper.getMainLooper()).post(SharedSession::forget)
    }
  }

  private fun begin(sound: AudioPlayer): HeardPlayer {
    val player = HeardPlayer(sound) { wish -> sendEvent("asked", mapOf("for" to wish)) }
    // The library has one without neighbours, which would take the buttons of a headset.
    sound.mediaSession.release()
    SharedSession.follow(player, context)
    heard = player
    return player
  }
}
