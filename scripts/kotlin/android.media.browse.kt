package android.media.browse

import android.media.MediaDescription

class MediaBrowser {
  class MediaItem(description: MediaDescription, flags: Int) {
    companion object {
      const val FLAG_BROWSABLE = 1
      const val FLAG_PLAYABLE = 2
    }
  }
}
