package com.facebook.react.defaults

import com.facebook.react.ReactActivity
import com.facebook.react.ReactActivityDelegate

object DefaultNewArchitectureEntryPoint { val fabricEnabled = true }
open class DefaultReactActivityDelegate(activity: ReactActivity, component: String, isFabricEnabled: Boolean) :
  ReactActivityDelegate(activity, component)
