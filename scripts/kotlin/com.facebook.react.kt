package com.facebook.react

import android.app.Activity
import com.facebook.react.bridge.ReactContext

interface ReactApplication { val reactHost: ReactHost? }
interface ReactInstanceEventListener { fun onReactContextInitialized(context: ReactContext) }
open class ReactActivityDelegate(activity: ReactActivity, component: String?)

interface ReactHost {
  val currentReactContext: ReactContext?
  fun start(): Any
  fun onHostResume(activity: Activity?)
  fun onHostPause(activity: Activity?)
  fun addReactInstanceEventListener(listener: ReactInstanceEventListener)
  fun removeReactInstanceEventListener(listener: ReactInstanceEventListener)
}
