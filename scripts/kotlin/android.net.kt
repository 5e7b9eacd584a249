package android.net

class Uri {
  val lastPathSegment: String? = null

  companion object {
    @JvmStatic fun parse(text: String) = Uri()
  }
}
