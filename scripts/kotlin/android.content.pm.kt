package android.content.pm

import android.content.Intent

class PackageManager {
  fun hasSystemFeature(name: String) = true
  fun getLaunchIntentForPackage(name: String): Intent? = null

  companion object {
    const val FEATURE_PICTURE_IN_PICTURE = ""
  }
}
