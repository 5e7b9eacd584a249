package android.util

class Rational(numerator: Int, denominator: Int)
