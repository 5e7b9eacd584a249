package com.google.common.util.concurrent

interface ListenableFuture<T>

object Futures {
  fun immediateVoidFuture(): ListenableFuture<Void?> = object : ListenableFuture<Void?> {}
  fun <T> immediateFuture(value: T): ListenableFuture<T> = object : ListenableFuture<T> {}
  fun <T> immediateFailedFuture(error: Throwable): ListenableFuture<T> = object : ListenableFuture<T> {}
}
