package com.kovarelo.car

import android.media.AudioManager
import android.media.MediaDescription
import android.media.MediaMetadata
import android.media.ToneGenerator
import android.media.browse.MediaBrowser.MediaItem
import android.media.session.MediaSession
import android.media.session.PlaybackState
import android.os.Bundle
import android.service.media.MediaBrowserService
import com.facebook.react.ReactApplication
import com.facebook.react.ReactInstanceEventListener
import com.facebook.react.bridge.Arguments
import com.facebook.react.bridge.ReactContext
import com.facebook.react.bridge.UiThreadUtil
import com.facebook.react.jstasks.HeadlessJsTaskConfig
import com.facebook.react.jstasks.HeadlessJsTaskContext
import org.json.JSONArray
import org.json.JSONObject

/** Android Auto looks for the app's lists here. The sound stays with the app's own player; the car only steers it. */
class CarService : MediaBrowserService() {
  private lateinit var session: MediaSession
  private var news = emptyList<JSONObject>()
  private var states = JSONObject()
  private var isPlaylistLocked = false
  private var playing: JSONObject? = null
  private var endTask = {}
  private val settings by lazy { getSharedPreferences("car", MODE_PRIVATE) }
  private var bell: ToneGenerator? = null

  /** The short version of each recording, until the driver wants the whole one. */
  private var prefersSummary
    get() = settings.getBoolean("preferSummary", true)
    set(value) = settings.edit().putBoolean("preferSummary", value).apply()

  override fun onCreate() {
    super.onCreate()
    session = MediaSession(this, "car")
    session.setCallback(Commands())
    session.isActive = true
    sessionToken = session.sessionToken
    showPlayer(null)
    CarLine.onCall = this::hear
    startApp()
    CarLine.call("onAndroidAutoConnected", mapOf("preferSummary" to prefersSummary))
    CarConnection.follow(applicationContext) { CarLine.call("onAndroidAutoDisconnected") }
  }

  override fun onDestroy() {
    CarLine.onCall = { _, _ -> }
    endTask()
    session.release()
    bell?.release()
    super.onDestroy()
  }

  /** Other apps and the phone itself look for lists too. They would start the app for nothing. */
  override fun onGetRoot(client: String, uid: Int, hints: Bundle?) =
    if (client in cars) BrowserRoot("root", null) else null

  override fun onLoadChildren(parent: String, result: Result<List<MediaItem>>) {
    if (parent == "root") {
      result.sendResult(lists.map { (source, name) -> folder(source, name) })
      return
    }
    if (parent == "nothing") return result.sendResult(emptyList())
    CarLine.call("markAndroidAutoInteraction", mapOf("reason" to parent))
    result.detach()
    CarLine.call("getNewsForAndroidAuto") { answer ->
      news = (answer as? JSONArray)?.let { all -> List(all.length(), all::getJSONObject) } ?: emptyList()
      val items = news.filter { it.getString("source") == parent }.map(this::entry)
      result.sendResult(if (items.isEmpty()) listOf(folder("nothing", whyEmpty(parent))) else items)
    }
  }

  /** Starts the app without its screen if need be, and keeps its clocks running for as long as the car is there. */
  private fun startApp() {
    val host = (application as ReactApplication).reactHost ?: return
    val running = host.currentReactContext
    if (running != null) return startTask(running)
    host.addReactInstanceEventListener(object : ReactInstanceEventListener {
      override fun onReactContextInitialized(context: ReactContext) {
        host.removeReactInstanceEventListener(this)
        startTask(context)
      }
    })
    host.start()
  }

  private fun startTask(context: ReactContext) {
    UiThreadUtil.runOnUiThread {
      val tasks = HeadlessJsTaskContext.getInstance(context)
      val task = tasks.startTask(HeadlessJsTaskConfig("car", Arguments.createMap(), 0, true))
      endTask = { tasks.finishTask(task) }
    }
  }

  private fun hear(method: String, details: JSONObject) {
    when (method) {
      "refreshNews" -> lists.keys.forEach(this::notifyChildrenChanged)
      "setSourceLoadStates" -> states = details.getJSONObject("states")
      "setPlaylistLoginRequired" -> isPlaylistLocked = details.getBoolean("required")
      "syncSharedPlayerState" -> showPlayer(details)
      "clearSharedPlayerState" -> showPlayer(null)
      "playCompletionBeep" -> ring()
      "clearCachedNews" -> news = emptyList()
    }
  }

  private fun ring() {
    try {
      val bell = bell ?: ToneGenerator(AudioManager.STREAM_MUSIC, 60)
      this.bell = bell
      bell.startTone(ToneGenerator.TONE_PROP_BEEP, 150)
    } catch (_: RuntimeException) {
      // Other apps hold all that the phone has for this. The next recording comes all the same.
    }
  }

  private fun whyEmpty(source: String) = when {
    source == "playlist" && isPlaylistLocked -> "Inicia sesión en la app y guarda las noticias que quieres escuchar"
    states.optJSONObject(source)?.optBoolean("isLoading") == true -> "Cargando las noticias…"
    states.optJSONObject(source)?.optBoolean("showOfflinePlaceholder") == true -> "Sin conexión"
    source == "playlist" -> "Tu lista está vacía"
    else -> "No hay noticias con audio"
  }

  private fun folder(id: String, name: String) =
    MediaItem(MediaDescription.Builder().setMediaId(id).setTitle(name).build(), MediaItem.FLAG_BROWSABLE)

  private fun entry(item: JSONObject) = MediaItem(
    MediaDescription.Builder()
      .setMediaId("${item.getString("source")}/${item.getInt("id")}")
      .setTitle(item.getString("title"))
      .setSubtitle(item.getString("section"))
      .setIconUri(CarPictures.uriOf(this, item.getString("imageUrl")))
      .build(),
    MediaItem.FLAG_PLAYABLE
  )

  private fun showPlayer(item: JSONObject?) {
    playing = item
    val state = when {
      item == null -> PlaybackState.STATE_NONE
      item.optBoolean("isWaiting") -> PlaybackState.STATE_BUFFERING
      item.getBoolean("isPlaying") -> PlaybackState.STATE_PLAYING
      else -> PlaybackState.STATE_PAUSED
    }
    val position = milliseconds(item, "currentTime")
    val speed = item?.getDouble("playbackRate")?.toFloat() ?: 1f
    val (name, icon) =
      if (prefersSummary) "Escuchar completo" to R.drawable.car_whole else "Escuchar el resumen" to R.drawable.car_summary
    session.setPlaybackState(
      PlaybackState.Builder()
        .setActions(actionsFor(item))
        .setState(state, position, speed)
        .addCustomAction(otherVersion, name, icon)
        .build()
    )
    if (item == null) return session.setMetadata(null)
    session.setMetadata(
      MediaMetadata.Builder()
        .putString(MediaMetadata.METADATA_KEY_TITLE, item.getString("title"))
        .putString(MediaMetadata.METADATA_KEY_ARTIST, item.getString("section"))
        .putString(MediaMetadata.METADATA_KEY_ART_URI, CarPictures.uriOf(this, item.getString("imageUrl"))?.toString())
        .putLong(MediaMetadata.METADATA_KEY_DURATION, milliseconds(item, "duration"))
        .build()
    )
  }

  private fun milliseconds(item: JSONObject?, key: String) = ((item?.getDouble(key) ?: 0.0) * 1000).toLong()

  private fun actionsFor(item: JSONObject?): Long {
    val next = if (item?.optBoolean("hasNext") == true) PlaybackState.ACTION_SKIP_TO_NEXT else 0
    val previous = if (item?.optBoolean("hasPrevious") == true) PlaybackState.ACTION_SKIP_TO_PREVIOUS else 0
    return actions or next or previous
  }

  /** With all that it says of itself: the app may have newer lists by now. */
  private fun play(item: JSONObject) {
    val wish = listOf("title", "section", "audioUrl", "imageUrl", "category").associateWith(item::getString)
    CarLine.call("playAudio", wish + ("newsId" to item.getInt("id")))
  }

  private inner class Commands : MediaSession.Callback() {
    override fun onPlay() = CarLine.call("resumeAudio")

    override fun onPause() = CarLine.call("pauseAudio")

    override fun onStop() = CarLine.call("stopAudio")

    override fun onSeekTo(position: Long) = CarLine.call("seekTo", mapOf("position" to position))

    override fun onSkipToNext() = CarLine.call("skipToNext")

    override fun onSkipToPrevious() = CarLine.call("skipToPrevious")

    override fun onPlayFromMediaId(id: String, extras: Bundle?) {
      news.find { "${it.getString("source")}/${it.getInt("id")}" == id }?.let(::play)
    }

    /** Spoken wishes. Whoever names nothing goes on, or gets the day's news. */
    override fun onPlayFromSearch(query: String?, extras: Bundle?) {
      val named = if (query.isNullOrBlank()) null else news.find { it.getString("title").contains(query, true) }
      if (named == null) onPlay() else play(named)
    }

    override fun onCustomAction(action: String, extras: Bundle?) {
      if (action != otherVersion) return
      prefersSummary = !prefersSummary
      showPlayer(playing)
      CarLine.call("setPreferSummary", mapOf("preferSummary" to prefersSummary)) {
        lists.keys.forEach(this@CarService::notifyChildrenChanged)
      }
    }
  }

  private companion object {
    /** Android Auto, and the program with which developers try it. */
    val cars = setOf("com.google.android.projection.gearhead", "com.google.android.autosimulator")
    val lists = mapOf("home" to "Portada", "audios-3-min" to "En 3 minutos", "playlist" to "Mi lista")
    const val actions = PlaybackState.ACTION_PLAY or PlaybackState.ACTION_PAUSE or PlaybackState.ACTION_STOP or
      PlaybackState.ACTION_SEEK_TO or PlaybackState.ACTION_PLAY_FROM_MEDIA_ID or PlaybackState.ACTION_PLAY_FROM_SEARCH
    const val otherVersion = "otherVersion"
  }
}
