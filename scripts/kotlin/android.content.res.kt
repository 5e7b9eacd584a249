package android.content.res

import android.util.DisplayMetrics

class Configuration { @JvmField val smallestScreenWidthDp = 0 }

class Resources {
  val displayMetrics = DisplayMetrics()
  val configuration = Configuration()
}
