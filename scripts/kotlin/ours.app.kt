package com.kovarelo.app

/** Gradle makes it for each build. */
object BuildConfig { const val IS_NEW_ARCHITECTURE_ENABLED = true }
