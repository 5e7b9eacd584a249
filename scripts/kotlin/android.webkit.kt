package android.webkit

import android.content.Context

fun interface ValueCallback<T> { fun onReceiveValue(value: T) }

abstract class CookieManager {
  abstract fun removeAllCookies(callback: ValueCallback<Boolean>?)
  abstract fun flush()

  companion object { fun getInstance(): CookieManager = throw NotImplementedError() }
}

open class WebStorage {
  fun deleteAllData() {}

  companion object { fun getInstance() = WebStorage() }
}

class WebView(context: Context) {
  fun clearCache(includeDiskFiles: Boolean) {}
  fun destroy() {}
}
