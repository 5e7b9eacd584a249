package android.view

import android.graphics.Bitmap
import android.graphics.Rect
import android.os.Handler

class Window { val decorView = View() }

class View {
  val width = 0
  val height = 0
  fun getLocationInWindow(place: IntArray) {}
  fun post(work: () -> Unit) = true
}

class PixelCopy {
  fun interface OnPixelCopyFinishedListener { fun onPixelCopyFinished(result: Int) }

  companion object {
    const val SUCCESS = 0
    @JvmStatic fun request(
      window: Window,
      place: Rect?,
      picture: Bitmap,
      listener: OnPixelCopyFinishedListener,
      handler: Handler,
    ) {}
  }
}
