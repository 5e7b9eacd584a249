package com.kovarelo.seenpicture

import android.content.ClipData
import android.content.Intent
import android.graphics.Bitmap
import android.graphics.Rect
import android.net.Uri
import android.os.Handler
import android.os.HandlerThread
import android.view.PixelCopy
import android.view.View
import androidx.core.content.FileProvider
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

/** More dots to a point only make the picture heavy. */
private const val SHARPEST = 3

/**
 * A view as it stands on the screen, for others to see. Nobody can draw it anew: the graphics chip alone holds its
 * pictures.
 */
class SeenPictureModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("SeenPicture")

    AsyncFunction("take") { view: View, promise: Promise ->
      val activity = appContext.currentActivity ?: throw Exceptions.MissingActivity()
      val (left, top) = IntArray(2).also { view.getLocationInWindow(it) }
      val place = Rect(left, top, left + view.width, top + view.height)
      val scale = minOf(1f, SHARPEST / activity.resources.displayMetrics.density)
      val (width, height) = listOf(view.width, view.height).map { (it * scale).toInt() }
      val picture = Bitmap.createBitmap(width, height, Bitmap.Config.ARGB_8888)
      val writer = HandlerThread("SeenPicture").apply { start() }
      PixelCopy.request(activity.window, place, picture, { result ->
        try {
          check(result == PixelCopy.SUCCESS) { "The screen can't be copied: $result" }
          val file = File.createTempFile("seen-", ".png", activity.cacheDir)
          file.outputStream().use { picture.compress(Bitmap.CompressFormat.PNG, 100, it) }
          promise.resolve(Uri.fromFile(file).toString())
        } catch (error: Exception) {
          promise.reject("SeenPicture", error.message, error)
        }
        writer.quitSafely()
      }, Handler(writer.looper))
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
