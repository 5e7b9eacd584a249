package android.graphics

import java.io.OutputStream

class Rect(left: Int, top: Int, right: Int, bottom: Int) {
  companion object { @JvmStatic fun intersects(one: Rect, other: Rect) = true }
}

class Bitmap {
  enum class Config { ARGB_8888 }
  enum class CompressFormat { PNG }

  fun compress(format: CompressFormat, quality: Int, stream: OutputStream) = true

  companion object {
    @JvmStatic fun createBitmap(width: Int, height: Int, config: Config) = Bitmap()
  }
}
