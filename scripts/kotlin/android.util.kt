package android.util

class Rational(numerator: Int, denominator: Int)
class DisplayMetrics { @JvmField val density = 0f }

object TypedValue {
  const val COMPLEX_UNIT_SP = 2
  fun applyDimension(unit: Int, value: Float, metrics: DisplayMetrics) = 0f
  fun deriveDimension(unit: Int, pixels: Float, metrics: DisplayMetrics) = 0f
}
