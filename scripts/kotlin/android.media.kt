package android.media

import android.net.Uri

class MediaDescription {
  class Builder {
    fun setMediaId(id: String?) = this
    fun setTitle(text: CharSequence?) = this
    fun setSubtitle(text: CharSequence?) = this
    fun setIconUri(uri: Uri?) = this
    fun build() = MediaDescription()
  }
}

class MediaMetadata {
  class Builder {
    fun putString(key: String, text: String?) = this
    fun putLong(key: String, value: Long) = this
    fun build() = MediaMetadata()
  }

  companion object {
    const val METADATA_KEY_TITLE = ""
    const val METADATA_KEY_ARTIST = ""
    const val METADATA_KEY_ART_URI = ""
    const val METADATA_KEY_DURATION = ""
  }
}
