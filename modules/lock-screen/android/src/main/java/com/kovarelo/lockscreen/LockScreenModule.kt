package com.kovarelo.lockscreen

import android.content.Context
import android.media.AudioManager
import android.os.Handler
import android.os.Looper
import com.facebook.react.bridge.ReactContext
import expo.modules.audio.AudioPlayer
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What the lock screen, headsets, watches and cars show of the sound library's player, and what they may ask for. */
class LockScreenModule : Module() {
  private var heard: HeardPlayer? = null

  private val context: ReactContext
    get() = appContext.reactContext as? ReactContext ?: throw Exceptions.ReactContextLost()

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

    AsyncFunction("want") { isWanted: Boolean ->
      heard?.isWanted = isWanted
    }.runOnQueue(Queues.MAIN)

    OnDestroy {
      Handler(Looper.getMainLooper()).post {
        heard?.isWanted = false
        SharedSession.forget()
      }
    }
  }

  private fun begin(sound: AudioPlayer): HeardPlayer {
    val telephone = context.getSystemService(Context.AUDIO_SERVICE) as AudioManager
    val player = HeardPlayer(sound, telephone, Awake(context)) { wish -> sendEvent("asked", mapOf("for" to wish)) }
    // The library has one without neighbours, which would take the buttons of a headset.
    sound.mediaSession.release()
    SharedSession.follow(player, context)
    heard = player
    return player
  }
}
