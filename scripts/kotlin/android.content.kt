package android.content

import android.content.pm.PackageManager
import android.content.res.Resources
import android.database.Cursor
import android.net.Uri
import android.os.Bundle
import android.os.IBinder
import android.os.ParcelFileDescriptor
import java.io.File
import java.util.concurrent.Executor

open class Context {
  val packageName = ""
  val packageManager = PackageManager()
  val resources = Resources()
  val cacheDir = File("")
  val filesDir = File("")
  val contentResolver = ContentResolver()
  val applicationContext: Context get() = this
  val mainExecutor = Executor {}
  fun getString(id: Int) = ""
  fun getSystemService(name: String): Any? = null
  fun <T> getSystemService(kind: Class<T>): T? = null
  fun getSharedPreferences(name: String, mode: Int): SharedPreferences = throw NotImplementedError()
  fun registerReceiver(receiver: BroadcastReceiver?, filter: IntentFilter): Intent? = null
  fun registerReceiver(receiver: BroadcastReceiver?, filter: IntentFilter, flags: Int): Intent? = null
  fun bindService(service: Intent, connection: ServiceConnection, flags: Int) = true
  fun startActivity(intent: Intent?) {}

  companion object {
    const val AUDIO_SERVICE = "audio"
    const val BIND_AUTO_CREATE = 0
    const val MODE_PRIVATE = 0
    const val POWER_SERVICE = "power"
    const val RECEIVER_EXPORTED = 2
  }
}

class IntentFilter(action: String)

abstract class BroadcastReceiver { abstract fun onReceive(context: Context, intent: Intent) }

class ContentResolver {
  fun query(uri: Uri, columns: Array<String>?, which: String?, values: Array<String>?, order: String?): Cursor? = null
}

interface SharedPreferences {
  fun getBoolean(key: String, otherwise: Boolean): Boolean
  fun edit(): Editor

  interface Editor {
    fun putBoolean(key: String, value: Boolean): Editor
    fun apply()
  }
}

class ComponentName
class ContentValues

class ClipData {
  companion object {
    @JvmStatic fun newRawUri(label: CharSequence?, uri: Uri?) = ClipData()
  }
}

class Intent() {
  constructor(action: String?) : this()
  constructor(context: Context, target: Class<*>) : this()

  var data: Uri? = null
  var type: String? = null
  var clipData: ClipData? = null
  var flags = 0
  val extras: Bundle? = null
  fun setAction(action: String?) = this
  fun addFlags(flags: Int) = this
  fun replaceExtras(extras: Bundle) = this
  fun putExtra(name: String, value: String?) = this
  fun putExtra(name: String, value: Uri?) = this

  companion object {
    const val ACTION_SEND = "android.intent.action.SEND"
    const val EXTRA_STREAM = "android.intent.extra.STREAM"
    const val EXTRA_SUBJECT = "android.intent.extra.SUBJECT"
    const val EXTRA_TEXT = "android.intent.extra.TEXT"
    const val FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY = 0
    const val FLAG_GRANT_READ_URI_PERMISSION = 1
    @JvmStatic fun createChooser(target: Intent?, title: CharSequence?) = Intent()
  }
}

interface ServiceConnection {
  fun onServiceConnected(name: ComponentName?, binder: IBinder?)
  fun onServiceDisconnected(name: ComponentName?)
}

abstract class ContentProvider {
  val context: Context? = null
  abstract fun onCreate(): Boolean
  open fun openFile(uri: Uri, mode: String): ParcelFileDescriptor? = null
  abstract fun getType(uri: Uri): String?
  abstract fun query(uri: Uri, columns: Array<String>?, which: String?, values: Array<String>?, order: String?): Cursor?
  abstract fun insert(uri: Uri, values: ContentValues?): Uri?
  abstract fun update(uri: Uri, values: ContentValues?, which: String?, arguments: Array<String>?): Int
  abstract fun delete(uri: Uri, which: String?, arguments: Array<String>?): Int
}
