package com.kovarelo.car

import android.media.AudioManager
import android.media.MediaDescription
import android.media.ToneGenerator
import android.media.browse.MediaBrowser.MediaItem
import android.os.Bundle
import android.service.media.MediaBrowserService
import com.facebook.react.ReactApplication
import com.facebook.react.ReactInstanceEventListener
import com.facebook.react.bridge.Arguments
import com.facebook.react.bridge.ReactContext
import com.facebook.react.bridge.UiThreadUtil
import com.facebook.react.jstasks.HeadlessJsTaskConfig
import com.facebook.react.jstasks.HeadlessJsTaskContext
import com.kovarelo.lockscreen.Driver
import com.kovarelo.lockscreen.SharedSession
import org.json.JSONArray
import org.json.JSONObject

/** Android Auto looks for the app's lists here. It steers the app's own player, as a locked phone does. */
class CarService : MediaBrowserService() {
  private val driver = Wishes()
  private var news = emptyList<JSONObject>()
  private var states = JSONObject()
  private var isPlaylistLocked = false
  private var owner = ""
  private var endTask = {}
  private var hasLeft = false
  private val settings by lazy { getSharedPreferences("car", MODE_PRIVATE) }
  private var bell: ToneGenerator? = null

  /** The short version of each recording, until the driver wants the whole one. */
  private var prefersSummary
    get() = settings.getBoolean("preferSummary", true)
    set(value) = settings.edit().putBoolean("preferSummary", value).apply()

  override fun onCreate() {
    super.onCreate()
    sessionToken = SharedSession.serve(driver, this)
    offerVersion()
    CarLine.onCall = this::hear
    startApp()
    CarLine.call("onAndroidAutoConnected", mapOf("preferSummary" to prefersSummary))
    CarConnection.follow(applicationContext) { CarLine.call("onAndroidAutoDisconnected") }
  }

  override fun onDestroy() {
    CarLine.onCall = { _, _ -> }
    hasLeft = true
    endTask()
    SharedSession.showProblem(null)
    SharedSession.leave(driver)
    bell?.release()
    super.onDestroy()
  }

  /** Other apps and the phone itself look for lists too. They would start the app for nothing. */
  override fun onGetRoot(client: String, uid: Int, hints: Bundle?) =
    if (KnownCars(packageManager).has(client)) BrowserRoot("root", null) else null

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
      // The app may take longer to start than the car was there.
      if (hasLeft) return@runOnUiThread
      val tasks = HeadlessJsTaskContext.getInstance(context)
      val task = tasks.startTask(HeadlessJsTaskConfig("car", Arguments.createMap(), 0, true))
      endTask = { tasks.finishTask(task) }
    }
  }

  /** All else about what is heard the player tells the phone by itself. */
  private fun hear(method: String, details: JSONObject) {
    when (method) {
      "refreshNews" -> lists.keys.forEach(this::notifyChildrenChanged)
      "setSourceLoadStates" -> states = details.getJSONObject("states")
      "setPlaylistLoginRequired" -> isPlaylistLocked = details.getBoolean("required")
      "syncSharedPlayerState", "clearSharedPlayerState" ->
        SharedSession.showProblem(if (details.optBoolean("hasFailed")) failure else null)
      "setVehicleSnapshotContext" -> serve(details.getString("ownerFingerprint"))
      "playCompletionBeep" -> ring()
      "clearCachedNews" -> news = emptyList()
    }
  }

  /** Nobody hears of what another reader had. */
  private fun serve(reader: String) {
    if (reader != owner) news = emptyList()
    owner = reader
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
    // Also as long as the app has told nothing.
    states.optJSONObject(source)?.optBoolean("isLoading") != false -> "Cargando las noticias…"
    states.getJSONObject(source).optBoolean("showOfflinePlaceholder") -> "No pudimos cargar las noticias"
    source == "playlist" -> "Tu lista está vacía"
    else -> "No hay noticias con audio"
  }

  private fun folder(id: String, name: String) =
    MediaItem(MediaDescription.Builder().setMediaId(id).setTitle(name).build(), MediaItem.FLAG_BROWSABLE)

  private fun idOf(item: JSONObject) = "${item.getString("source")}/${item.getInt("id")}"

  private fun entry(item: JSONObject) = MediaItem(
    MediaDescription.Builder()
      .setMediaId(idOf(item))
      .setTitle(item.getString("title"))
      .setSubtitle(item.getString("section"))
      .setIconUri(CarPictures.uriOf(this, item.getString("imageUrl")))
      .build(),
    MediaItem.FLAG_PLAYABLE
  )

  private fun offerVersion() {
    if (prefersSummary) SharedSession.offerVersion("Escuchar completo", R.drawable.car_whole)
    else SharedSession.offerVersion("Escuchar el resumen", R.drawable.car_summary)
  }

  /** With all that it says of itself: the app may have newer lists by now. */
  private fun play(item: JSONObject) {
    val texts = listOf("title", "section", "audioUrl", "fullUrl", "summaryUrl", "imageUrl", "category")
    start(texts.associateWith(item::getString) + ("newsId" to item.getInt("id")))
  }

  /** A row that the app doesn't know any more leads to no sound, and to no failure of the player. */
  private fun start(wish: Map<String, Any?>) = CarLine.call("playAudio", wish) { answer ->
    if ((answer as? JSONObject)?.optBoolean("success") != true) SharedSession.showProblem(failure)
  }

  private inner class Wishes : Driver {
    override fun resume() = CarLine.call("resumeAudio")

    override fun play(id: String) {
      val item = news.find { idOf(it) == id }
      if (item != null) return play(item)
      // The car still shows an earlier list: the app may know it.
      start(mapOf("category" to id.substringBefore('/'), "newsId" to id.substringAfter('/')))
    }

    /** Whoever names nothing that is there goes on, or gets the day's news. */
    override fun search(words: String) {
      val named = news.find { it.getString("title").contains(words, true) }
      if (named == null) resume() else play(named)
    }

    override fun changeVersion() {
      prefersSummary = !prefersSummary
      offerVersion()
      CarLine.call("setPreferSummary", mapOf("preferSummary" to prefersSummary))
    }
  }

  private companion object {
    const val failure = "No pudimos reproducir este audio"
    val lists = mapOf("home" to "Portada", "audios-3-min" to "En 3 minutos", "playlist" to "Mi lista")
  }
}
