package android.util

class Rational(numerator: Int, denominator: Int)
class DisplayMetrics { @JvmField val density = 0f }
