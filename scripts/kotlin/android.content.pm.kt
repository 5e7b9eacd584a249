package android.content.pm

import android.content.Intent

class PackageManager {
  fun hasSystemFeature(name: String) = true
  fun getLaunchIntentForPackage(name: String): Intent? = null
  fun getPackageInfo(name: String, flags: Int) = PackageInfo()
  fun hasSigningCertificate(name: String, certificate: ByteArray, type: Int) = true

  companion object {
    const val CERT_INPUT_SHA256 = 1
    const val FEATURE_PICTURE_IN_PICTURE = ""
    const val GET_SIGNATURES = 64
  }
}

class ActivityInfo { companion object { const val SCREEN_ORIENTATION_USER_PORTRAIT = 12 } }
class PackageInfo { val signatures: Array<Signature>? = null }
class Signature { fun toByteArray() = ByteArray(0) }
