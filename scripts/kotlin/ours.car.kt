package com.kovarelo.car

/** Gradle makes it from the module's pictures. */
object R { object drawable { const val car_summary = 0; const val car_whole = 0 } }
