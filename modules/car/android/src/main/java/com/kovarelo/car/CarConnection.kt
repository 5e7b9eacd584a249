package com.kovarelo.car

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.net.Uri
import android.os.Build

/** Whether the phone is in a car. Android Auto lets go of our service sooner or later than that, and tells this apart from it. */
internal object CarConnection : BroadcastReceiver() {
  private val state = Uri.parse("content://androidx.car.app.connection")
  private var left: (() -> Unit)? = null

  /** For as long as the app lives: `left` runs whenever the phone is taken out of its car. */
  fun follow(app: Context, left: () -> Unit) {
    val isNew = this.left == null
    this.left = left
    if (!isNew) return
    val changes = IntentFilter("androidx.car.app.connection.action.CAR_CONNECTION_UPDATED")
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.TIRAMISU) app.registerReceiver(this, changes)
    else app.registerReceiver(this, changes, Context.RECEIVER_EXPORTED)
  }

  override fun onReceive(context: Context, change: Intent) {
    val answer = context.contentResolver.query(state, arrayOf("CarConnectionState"), null, null, null) ?: return
    val isInCar = answer.use { it.moveToFirst() && it.getInt(0) != 0 }
    if (!isInCar) left?.invoke()
  }
}
