package com.kovarelo.car

import android.os.Handler
import android.os.Looper
import org.json.JSONObject

/** Questions and answers between the car and the app. All of it happens on the main thread. */
object CarLine {
  private val main = Handler(Looper.getMainLooper())
  private val waiting = HashMap<Int, (Any?) -> Unit>()
  /** The app has not started yet. */
  private val unsaid = ArrayList<String>()
  private var toApp: ((String) -> Unit)? = null
  private var count = 0
  /** In milliseconds. The app itself answers sooner, unless it can't start. */
  private const val patience = 20_000L

  /** What the app tells the car. */
  var onCall: (method: String, details: JSONObject) -> Unit = { _, _ -> }

  fun open(app: (String) -> Unit) {
    main.post {
      toApp = app
      unsaid.forEach(app)
      unsaid.clear()
    }
  }

  fun close() {
    main.post { toApp = null }
  }

  fun call(method: String, details: Map<String, Any?> = emptyMap(), answered: (Any?) -> Unit = {}) {
    count += 1
    val id = count
    waiting[id] = answered
    main.postDelayed({ waiting.remove(id)?.invoke(null) }, patience)
    say(JSONObject().put("id", id).put("method", method).put("details", JSONObject(details)))
  }

  fun hear(text: String) {
    main.post {
      val message = JSONObject(text)
      val id = message.getInt("id")
      if (message.has("method")) {
        onCall(message.getString("method"), message.optJSONObject("details") ?: JSONObject())
        say(JSONObject().put("id", id).put("answer", true))
      } else {
        val answered = waiting.remove(id)
        // The phone was slow to start the app, and the car has stopped waiting.
        if (answered == null) onCall("refreshNews", JSONObject()) else answered(message.opt("answer"))
      }
    }
  }

  private fun say(message: JSONObject) {
    val app = toApp
    if (app == null) unsaid.add(message.toString()) else app(message.toString())
  }
}
