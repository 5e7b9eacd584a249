package android.net

import java.io.File

class Uri {
  val lastPathSegment: String? = null
  val path: String? = null

  companion object {
    @JvmStatic fun parse(text: String) = Uri()
    @JvmStatic fun fromFile(file: File) = Uri()
  }
}
