package com.kovarelo.smallwindow

import android.app.PictureInPictureParams
import android.content.pm.PackageManager
import android.os.Build
import android.util.Rational
import androidx.activity.ComponentActivity
import androidx.core.app.PictureInPictureModeChangedInfo
import androidx.core.util.Consumer
import androidx.lifecycle.Lifecycle
import androidx.lifecycle.LifecycleEventObserver
import com.facebook.react.ReactApplication
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Whoever leaves the app while a film is shown takes its window along, small and above the other apps. */
class SmallWindowModule : Module() {
  /** Width by height of the film; 0 when there is none to take along. */
  private var shape = 0.0
  private var isSmall = false
  private var watched: ComponentActivity? = null

  override fun definition() = ModuleDefinition {
    Name("SmallWindow")
    Events("change")

    Function("isSupported") {
      val phone = appContext.reactContext?.packageManager
      Build.VERSION.SDK_INT >= Build.VERSION_CODES.O &&
        phone?.hasSystemFeature(PackageManager.FEATURE_PICTURE_IN_PICTURE) == true
    }

    Function("follow") { filmShape: Double ->
      shape = filmShape
    }

    OnUserLeavesActivity {
      shrink()
    }

    // React stands still in an app that is not in front, but this one is still looked at.
    OnActivityEntersBackground {
      val activity = watched
      if (isSmall && activity != null) activity.window.decorView.post { reactHost(activity)?.onHostResume(activity) }
    }

    OnDestroy {
      watched?.removeOnPictureInPictureModeChangedListener(onModeChange)
      watched?.lifecycle?.removeObserver(onLifeChange)
    }
  }

  private fun shrink() {
    val activity = appContext.currentActivity as? ComponentActivity
    if (activity == null || shape <= 0 || Build.VERSION.SDK_INT < Build.VERSION_CODES.O) return
    watch(activity)
    // Android takes nothing that is longer than this.
    val thousandths = (shape.coerceIn(0.42, 2.38) * 1000).toInt()
    val wishes = PictureInPictureParams.Builder().setAspectRatio(Rational(thousandths, 1000)).build()
    val isTakenAlong = try {
      activity.enterPictureInPictureMode(wishes)
    } catch (_: IllegalStateException) {
      false
    }
    if (isTakenAlong) tell(true)
  }

  private fun watch(activity: ComponentActivity) {
    if (watched === activity) return
    watched = activity
    activity.addOnPictureInPictureModeChangedListener(onModeChange)
    activity.lifecycle.addObserver(onLifeChange)
  }

  /** Opened again. */
  private val onModeChange = Consumer<PictureInPictureModeChangedInfo> { mode ->
    if (!mode.isInPictureInPictureMode) tell(false)
  }

  /** Closed, or out of sight behind the lock screen; and in sight again. */
  private val onLifeChange = LifecycleEventObserver { _, event ->
    val activity = watched
    if (activity != null && event == Lifecycle.Event.ON_STOP && isSmall) {
      tell(false)
      reactHost(activity)?.onHostPause(activity)
    }
    if (activity != null && event == Lifecycle.Event.ON_START && activity.isInPictureInPictureMode) {
      tell(true)
      reactHost(activity)?.onHostResume(activity)
    }
  }

  private fun tell(isSmallNow: Boolean) {
    if (isSmall == isSmallNow) return
    isSmall = isSmallNow
    sendEvent("change", mapOf("isSmall" to isSmallNow))
  }

  private fun reactHost(activity: ComponentActivity) = (activity.application as? ReactApplication)?.reactHost
}
