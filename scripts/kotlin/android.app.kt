package android.app

import android.content.Context
import android.content.Intent
import android.util.Rational

open class Application : Context()

open class Service : Context() {
  val application = Application()
  open fun onCreate() {}
  open fun onTaskRemoved(rootIntent: Intent?) {}
  open fun onDestroy() {}
  fun stopSelf() {}
}

class PictureInPictureParams {
  class Builder {
    fun setAspectRatio(shape: Rational?) = this
    fun build() = PictureInPictureParams()
  }
}

class PendingIntent {
  companion object {
    const val FLAG_IMMUTABLE = 0
    fun getActivity(context: Context, code: Int, intent: Intent, flags: Int) = PendingIntent()
  }
}
