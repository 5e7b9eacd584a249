package com.kovarelo.car

import android.content.pm.PackageManager
import android.os.Build
import java.security.MessageDigest

/** Android Auto, by what it is signed with: any app may take a name that is free on this phone. */
class KnownCars(private val packages: PackageManager) {
  fun has(client: String): Boolean {
    if (client != "com.google.android.projection.gearhead") return false
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.P)
      return certificates.any { packages.hasSigningCertificate(client, it, PackageManager.CERT_INPUT_SHA256) }
    val signature = packages.getPackageInfo(client, PackageManager.GET_SIGNATURES).signatures?.singleOrNull() ?: return false
    val digest = MessageDigest.getInstance("SHA-256").digest(signature.toByteArray())
    return certificates.any(digest::contentEquals)
  }

  private companion object {
    /** The first one and its successor, as Google publishes them for players. */
    val certificates = listOf(
      "fdb00c43dbde8b51cb312aa81d3b5fa17713adb94b28f598d77f8eb89daceedf",
      "1ca8dcc0bed3cbd872d2cb791200c0292ca9975768a82d676b8b424fb65b5295"
    ).map { hex -> hex.chunked(2).map { it.toInt(16).toByte() }.toByteArray() }
  }
}
