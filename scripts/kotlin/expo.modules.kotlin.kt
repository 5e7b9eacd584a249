package expo.modules.kotlin

import android.app.Activity
import android.content.Context

class AppContext {
  val reactContext: Context? = null
  val currentActivity: Activity? = null
}

interface Promise {
  fun resolve()
  fun resolve(result: String)
  fun reject(code: String?, message: String?, cause: Throwable?)
}
