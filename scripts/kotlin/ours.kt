package com.kovarelo.lockscreen

/** Gradle makes it from the module's texts. */
object R { object string { const val listening = 0 } }
