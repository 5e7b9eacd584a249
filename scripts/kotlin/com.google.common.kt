package com.google.common.util.concurrent

interface ListenableFuture<T>

object Futures { fun immediateVoidFuture(): ListenableFuture<Void?> = object : ListenableFuture<Void?> {} }
