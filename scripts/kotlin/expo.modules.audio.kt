package expo.modules.audio

import androidx.media3.common.Player
import androidx.media3.session.MediaSession

class AudioPlayer(val player: Player, var mediaSession: MediaSession) {
  var isPaused = false
  fun requestPlay() {}
}
