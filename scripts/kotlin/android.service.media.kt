package android.service.media

import android.app.Service
import android.media.browse.MediaBrowser.MediaItem
import android.media.session.MediaSession
import android.os.Bundle

abstract class MediaBrowserService : Service() {
  class BrowserRoot(id: String, extras: Bundle?)

  class Result<T> {
    fun sendResult(result: T?) {}
    fun detach() {}
  }

  var sessionToken: MediaSession.Token? = null
  fun notifyChildrenChanged(parent: String) {}
  abstract fun onGetRoot(client: String, uid: Int, hints: Bundle?): BrowserRoot?
  abstract fun onLoadChildren(parent: String, result: Result<List<MediaItem>>)
}
