package androidx.lifecycle

interface LifecycleOwner
fun interface LifecycleEventObserver { fun onStateChanged(source: LifecycleOwner, event: Lifecycle.Event) }

class Lifecycle {
  enum class Event { ON_START, ON_STOP }

  fun addObserver(observer: LifecycleEventObserver) {}
  fun removeObserver(observer: LifecycleEventObserver) {}
}
