package com.facebook.react.bridge

import android.content.Context

open class ReactContext : Context()
interface WritableMap
object Arguments { fun createMap() = object : WritableMap {} as WritableMap }
object UiThreadUtil { fun runOnUiThread(work: () -> Unit) = true }
