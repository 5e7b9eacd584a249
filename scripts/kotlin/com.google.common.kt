package com.google.common.util.concurrent

interface ListenableFuture<T>

class SettableFuture<T> private constructor() : ListenableFuture<T> {
  val isDone = false
  fun set(value: T) = true

  companion object { fun <T> create() = SettableFuture<T>() }
}

object Futures {
  fun immediateVoidFuture(): ListenableFuture<Void?> = object : ListenableFuture<Void?> {}
  fun <T> immediateFuture(value: T): ListenableFuture<T> = object : ListenableFuture<T> {}
  fun <T> immediateFailedFuture(error: Throwable): ListenableFuture<T> = object : ListenableFuture<T> {}
}
