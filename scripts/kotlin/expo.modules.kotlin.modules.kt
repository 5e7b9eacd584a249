package expo.modules.kotlin.modules

import android.os.Bundle
import expo.modules.kotlin.AppContext
import expo.modules.kotlin.functions.AsyncFunction

class ModuleDefinitionData

abstract class Module {
  val appContext = AppContext()
  fun sendEvent(name: String, body: Bundle? = Bundle.EMPTY) {}
  fun sendEvent(name: String, body: Map<String, Any?>?) {}
  abstract fun definition(): ModuleDefinitionData
}

fun ModuleDefinition(describe: ModuleDefinitionBuilder.() -> Unit) = ModuleDefinitionData()

class ModuleDefinitionBuilder {
  fun Name(name: String) {}
  fun Events(vararg names: String) {}
  fun Function(name: String, body: () -> Any?) {}
  fun <A> Function(name: String, body: (A) -> Any?) {}
  fun AsyncFunction(name: String, body: () -> Any?) = AsyncFunction()
  fun <A> AsyncFunction(name: String, body: (A) -> Any?) = AsyncFunction()
  fun <A, B> AsyncFunction(name: String, body: (A, B) -> Any?) = AsyncFunction()
  fun <A, B, C, D> AsyncFunction(name: String, body: (A, B, C, D) -> Any?) = AsyncFunction()
  fun OnStartObserving(event: String, body: () -> Unit) {}
  fun OnUserLeavesActivity(body: () -> Unit) {}
  fun OnActivityEntersForeground(body: () -> Unit) {}
  fun OnActivityEntersBackground(body: () -> Unit) {}
  fun OnDestroy(body: () -> Unit) {}
}
