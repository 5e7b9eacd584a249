package android.view

import android.graphics.Bitmap
import android.graphics.Rect
import android.os.Handler

class Window { val decorView = View() }

interface ViewParent

open class View {
  val width = 0
  val height = 0
  val parent: ViewParent? = null
  var transitionAlpha = 1f
  val viewTreeObserver = ViewTreeObserver()
  fun getLocationInWindow(place: IntArray) {}
  fun invalidate() {}
  fun post(work: () -> Unit) = true
}

class ViewGroup : View(), ViewParent {
  val childCount = 0
  fun indexOfChild(child: View) = 0
  fun getChildAt(index: Int) = View()
}

class ViewTreeObserver { fun registerFrameCommitCallback(callback: Runnable) {} }

class PixelCopy {
  fun interface OnPixelCopyFinishedListener { fun onPixelCopyFinished(result: Int) }

  companion object {
    const val SUCCESS = 0
    const val ERROR_SOURCE_NO_DATA = 3
    @JvmStatic fun request(
      window: Window,
      place: Rect?,
      picture: Bitmap,
      listener: OnPixelCopyFinishedListener,
      handler: Handler,
    ) {}
  }
}
