package com.kovarelo.seenpicture

import android.app.Activity
import android.content.ClipData
import android.content.Intent
import android.graphics.Bitmap
import android.graphics.Rect
import android.net.Uri
import android.os.Build
import android.os.Handler
import android.os.HandlerThread
import android.view.PixelCopy
import android.view.View
import android.view.ViewGroup
import androidx.core.content.FileProvider
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File
import java.lang.ref.WeakReference

/** More dots to a point only make the picture heavy. */
private const val SHARPEST = 3

private fun placeOf(view: View): Rect {
  val (left, top) = IntArray(2).also { view.getLocationInWindow(it) }
  return Rect(left, top, left + view.width, top + view.height)
}

/** Whatever is drawn later than the view, or than what holds it. */
private fun viewsAfter(view: View): List<View> {
  val parent = view.parent as? ViewGroup ?: return emptyList()
  val later = parent.indexOfChild(view) + 1 until parent.childCount
  return later.map { parent.getChildAt(it) } + viewsAfter(parent)
}

/**
 * A view as it stands on the screen, for others to see. Nobody can draw it anew: the graphics chip alone holds its
 * pictures.
 */
class SeenPictureModule : Module() {
  private var heardWindow = WeakReference<Activity>(null)

  override fun definition() = ModuleDefinition {
    Name("SeenPicture")
    Events("onScreenshot")

    // Android may make another window for the running app. `expo-screen-capture` hears the first one only.
    OnActivityEntersForeground {
      val activity = appContext.currentActivity
      val isTold = Build.VERSION.SDK_INT >= Build.VERSION_CODES.UPSIDE_DOWN_CAKE
      if (isTold && activity != null && activity !== heardWindow.get()) {
        heardWindow = WeakReference(activity)
        activity.registerScreenCaptureCallback(activity.mainExecutor) { sendEvent("onScreenshot") }
      }
    }

    AsyncFunction("take") { view: View, promise: Promise ->
      val activity = appContext.currentActivity ?: throw Exceptions.MissingActivity()
      val place = placeOf(view)
      val scale = minOf(1f, SHARPEST / activity.resources.displayMetrics.density)
      val (width, height) = listOf(view.width, view.height).map { (it * scale).toInt() }
      val picture = Bitmap.createBitmap(width, height, Bitmap.Config.ARGB_8888)
      val writer = HandlerThread("SeenPicture").apply { start() }
      // The player and the assistant's button lie over an article, and are no part of it. Before Android 10 nobody tells
      // when they are out of sight: there they stay.
      val canHide = Build.VERSION.SDK_INT >= Build.VERSION_CODES.Q
      val above = if (canHide) viewsAfter(view).filter { Rect.intersects(placeOf(it), place) } else emptyList()
      fun end(result: Int) {
        activity.runOnUiThread { above.forEach { it.transitionAlpha = 1f } }
        try {
          check(result == PixelCopy.SUCCESS) { "The screen can't be copied: $result" }
          val file = File.createTempFile("seen-", ".png", activity.cacheDir)
          file.outputStream().use { picture.compress(Bitmap.CompressFormat.PNG, 100, it) }
          promise.resolve(Uri.fromFile(file).toString())
        } catch (error: Exception) {
          promise.reject("SeenPicture", error.message, error)
        }
        writer.quitSafely()
      }
      fun copy() {
        try {
          PixelCopy.request(activity.window, place, picture, ::end, Handler(writer.looper))
        } catch (_: IllegalArgumentException) {
          // The app has left the screen since.
          end(PixelCopy.ERROR_SOURCE_NO_DATA)
        }
      }
      if (canHide) {
        above.forEach { it.transitionAlpha = 0f }
        view.viewTreeObserver.registerFrameCommitCallback { copy() }
        view.invalidate()
      } else {
        copy()
      }
    }.runOnQueue(Queues.MAIN)

    // `expo-sharing` sends a file without a word. Its provider lets other apps read this one too.
    AsyncFunction("share") { address: String, mimeType: String, title: String, text: String ->
      val activity = appContext.currentActivity ?: throw Exceptions.MissingActivity()
      val file = File(requireNotNull(Uri.parse(address).path))
      val shared = FileProvider.getUriForFile(activity, "${activity.packageName}.SharingFileProvider", file)
      val letter = Intent(Intent.ACTION_SEND).apply {
        type = mimeType
        putExtra(Intent.EXTRA_STREAM, shared)
        putExtra(Intent.EXTRA_TEXT, text)
        putExtra(Intent.EXTRA_SUBJECT, title)
        clipData = ClipData.newRawUri(title, shared)
        addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION)
      }
      activity.startActivity(Intent.createChooser(letter, title))
    }
  }
}
