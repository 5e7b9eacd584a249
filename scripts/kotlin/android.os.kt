package android.os

import java.io.File

interface IBinder
class Bundle { companion object { val EMPTY = Bundle() } }
class Looper { companion object { fun getMainLooper() = Looper() } }
class HandlerThread(name: String) : Thread(name) {
  val looper = Looper()
  fun quitSafely() = true
}
class Handler(looper: Looper) {
  fun post(work: () -> Unit) = true
  fun postDelayed(work: () -> Unit, milliseconds: Long) = true
}

class PowerManager {
  class WakeLock {
    val isHeld = false
    fun acquire(timeout: Long) {}
    fun release() {}
  }

  fun newWakeLock(levelAndFlags: Int, tag: String) = WakeLock()

  companion object { const val PARTIAL_WAKE_LOCK = 1 }
}

object Build {
  object VERSION { @JvmField val SDK_INT = 0 }
  object VERSION_CODES {
    const val O = 26
    const val P = 28
    const val Q = 29
    const val R = 30
    const val TIRAMISU = 33
    const val UPSIDE_DOWN_CAKE = 34
  }
}

class ParcelFileDescriptor {
  companion object {
    const val MODE_READ_ONLY = 0
    fun open(file: File, mode: Int) = ParcelFileDescriptor()
  }
}
