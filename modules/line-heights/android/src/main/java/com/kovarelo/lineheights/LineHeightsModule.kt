package com.kovarelo.lineheights

import android.os.Build
import android.util.TypedValue
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** So many times as high as its letters most lines are. */
private const val USUAL_LINE = 1.35f

/**
 * Since Android 14 small letters grow more than large ones for readers who ask for larger ones. Lines grow there as letters
 * of their own height would: too little for those that stand in them.
 */
class LineHeightsModule : Module() {
  private fun grown(height: Float): Float {
    val metrics = appContext.reactContext?.resources?.displayMetrics
    if (metrics == null || Build.VERSION.SDK_INT < Build.VERSION_CODES.UPSIDE_DOWN_CAKE) return height
    val letters = height / USUAL_LINE
    val growth = TypedValue.applyDimension(TypedValue.COMPLEX_UNIT_SP, letters, metrics) / letters
    return TypedValue.deriveDimension(TypedValue.COMPLEX_UNIT_SP, height * growth, metrics)
  }

  override fun definition() = ModuleDefinition {
    Name("LineHeights")

    // What a line has to ask for, so that it grows as its letters do.
    Function("grown") { height: Float -> grown(height) }
  }
}
