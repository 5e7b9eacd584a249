package android.media

import android.net.Uri

class AudioManager { companion object { const val STREAM_MUSIC = 3 } }

class ToneGenerator(stream: Int, volume: Int) {
  fun startTone(tone: Int, milliseconds: Int) = true
  fun release() {}

  companion object { const val TONE_PROP_BEEP = 24 }
}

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
