package com.kovarelo.lockscreen

/** Gradle makes it from the module's texts and pictures. */
object R {
  object drawable { const val ic_stat_onesignal_default = 0 }
  object string { const val listening = 0 }
}
