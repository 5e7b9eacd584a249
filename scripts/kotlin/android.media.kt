package android.media

import android.net.Uri

class AudioManager {
  val mode = MODE_NORMAL

  companion object {
    const val MODE_NORMAL = 0
    const val STREAM_MUSIC = 3
  }
}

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
