package com.kovarelo.lockscreen

import android.content.Context
import android.os.PowerManager
import com.facebook.react.bridge.Arguments
import com.facebook.react.bridge.ReactContext
import com.facebook.react.jstasks.HeadlessJsTaskConfig
import com.facebook.react.jstasks.HeadlessJsTaskContext

/**
 * A locked phone falls asleep as soon as nothing is heard, and stops the timers of the app even before. Whoever waits for
 * a voice would then wait for ever. While it is heard the phone stays awake by itself.
 */
internal class Awake(private val context: ReactContext) {
  private val lock = (context.getSystemService(Context.POWER_SERVICE) as PowerManager)
    .newWakeLock(PowerManager.PARTIAL_WAKE_LOCK, "kovarelo:listening")
    .apply { setReferenceCounted(false) }
  private var task: Int? = null

  fun keep(isNeeded: Boolean) {
    // Its time begins anew with each wish: one may follow the other without a sound between them.
    if (isNeeded) lock.acquire(longest)
    val running = task
    if (isNeeded == (running != null)) return
    val tasks = HeadlessJsTaskContext.getInstance(context)
    if (running == null) {
      task = tasks.startTask(HeadlessJsTaskConfig("listening", Arguments.createMap(), 0, true))
    } else {
      if (lock.isHeld) lock.release()
      tasks.finishTask(running)
      task = null
    }
  }

  private companion object {
    /** In milliseconds. The app itself gives up a little sooner. */
    const val longest = 11 * 60_000L
  }
}
