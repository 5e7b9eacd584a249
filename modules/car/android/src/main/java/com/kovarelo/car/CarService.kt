package com.kovarelo.car

import android.media.MediaDescription
import android.media.MediaMetadata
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

  override fun onCreate() {
    super.onCreate()
    session = MediaSession(this, "car")
    session.setCallback(Commands())
    session.isActive = true
    sessionToken = session.sessionToken
    showPlayer(null)
    CarLine.onCall = this::hear
    startApp()
    CarLine.call("onAndroidAutoConnected")
  }

  override fun onDestroy() {
    CarLine.onCall = { _, _ -> }
    endTask()
    session.release()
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
    }
  }

  private fun whyEmpty(source: String) = when {
    source == "playlist" && isPlaylistLocked -> "Inicia sesión en la app para escuchar tu lista"
    states.optJSONObject(source)?.optBoolean("showOfflinePlaceholder") == true -> "Sin conexión"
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
      item.getBoolean("isPlaying") -> PlaybackState.STATE_PLAYING
      else -> PlaybackState.STATE_PAUSED
    }
    val position = milliseconds(item, "currentTime")
    val speed = item?.getDouble("playbackRate")?.toFloat() ?: 1f
    session.setPlaybackState(PlaybackState.Builder().setActions(actions).setState(state, position, speed).build())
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

  private fun play(item: JSONObject?) {
    if (item == null) return
    CarLine.call("playAudio", mapOf("newsId" to item.getInt("id"), "category" to item.getString("category")))
  }

  private fun playNeighbour(step: Int) {
    val list = news.filter { it.getString("source") == playing?.getString("category") }
    val place = list.indexOfFirst { it.getInt("id") == playing?.getInt("id") }
    play(list.getOrNull(place + step))
  }

  private inner class Commands : MediaSession.Callback() {
    override fun onPlay() = play(playing ?: news.firstOrNull())

    override fun onPause() = CarLine.call("pauseAudio")

    override fun onStop() = CarLine.call("stopAudio")

    override fun onSeekTo(position: Long) = CarLine.call("seekTo", mapOf("position" to position))

    override fun onSkipToNext() = playNeighbour(1)

    override fun onSkipToPrevious() = playNeighbour(-1)

    override fun onPlayFromMediaId(id: String, extras: Bundle?) =
      play(news.find { "${it.getString("source")}/${it.getInt("id")}" == id })

    /** Spoken wishes. Whoever names nothing gets the day's news. */
    override fun onPlayFromSearch(query: String?, extras: Bundle?) =
      play(news.find { it.getString("title").contains(query ?: "", true) } ?: news.firstOrNull())
  }

  private companion object {
    /** Android Auto, and the program with which developers try it. */
    val cars = setOf("com.google.android.projection.gearhead", "com.google.android.autosimulator")
    val lists = mapOf("home" to "Portada", "audios-3-min" to "En 3 minutos", "playlist" to "Mi lista")
    const val actions = PlaybackState.ACTION_PLAY or PlaybackState.ACTION_PAUSE or PlaybackState.ACTION_STOP or
      PlaybackState.ACTION_SEEK_TO or PlaybackState.ACTION_SKIP_TO_NEXT or PlaybackState.ACTION_SKIP_TO_PREVIOUS or
      PlaybackState.ACTION_PLAY_FROM_MEDIA_ID or PlaybackState.ACTION_PLAY_FROM_SEARCH
  }
}
