package com.kovarelo.car

import android.content.ContentProvider
import android.content.ContentValues
import android.content.Context
import android.database.Cursor
import android.net.Uri
import android.os.ParcelFileDescriptor
import java.io.File
import java.io.FileNotFoundException
import java.io.IOException
import java.net.URL
import java.util.concurrent.ConcurrentHashMap

/** Cars take no pictures from the network: here they get those of the news that they list, and no others. */
class CarPictures : ContentProvider() {
  override fun onCreate() = true

  override fun openFile(uri: Uri, mode: String): ParcelFileDescriptor {
    val name = uri.lastPathSegment ?: ""
    val address = addresses[name] ?: throw FileNotFoundException(name)
    val file = File(context?.cacheDir, "car-$name")
    if (!file.exists()) {
      val arriving = File.createTempFile("car-", null, context?.cacheDir)
      try {
        val line = URL(address).openConnection()
        line.connectTimeout = patience
        line.readTimeout = patience
        line.getInputStream().use { picture -> arriving.outputStream().use { picture.copyTo(it) } }
      } catch (error: IOException) {
        arriving.delete()
        throw FileNotFoundException(error.message)
      }
      arriving.renameTo(file)
    }
    return ParcelFileDescriptor.open(file, ParcelFileDescriptor.MODE_READ_ONLY)
  }

  override fun getType(uri: Uri) = "image/*"

  override fun query(uri: Uri, columns: Array<String>?, which: String?, values: Array<String>?, order: String?): Cursor? =
    null

  override fun insert(uri: Uri, values: ContentValues?): Uri? = null

  override fun update(uri: Uri, values: ContentValues?, which: String?, arguments: Array<String>?) = 0

  override fun delete(uri: Uri, which: String?, arguments: Array<String>?) = 0

  companion object {
    private const val patience = 10_000
    private val addresses = ConcurrentHashMap<String, String>()

    fun uriOf(context: Context, address: String): Uri? {
      if (address.isEmpty()) return null
      val name = Integer.toHexString(address.hashCode())
      addresses[name] = address
      return Uri.parse("content://${context.packageName}.car/$name")
    }
  }
}
