package com.facebook.react.jstasks

import com.facebook.react.bridge.ReactContext
import com.facebook.react.bridge.WritableMap

class HeadlessJsTaskConfig(key: String, data: WritableMap, timeout: Long, isAllowedInForeground: Boolean)

class HeadlessJsTaskContext {
  fun startTask(config: HeadlessJsTaskConfig) = 0
  fun finishTask(task: Int) {}

  companion object { fun getInstance(context: ReactContext) = HeadlessJsTaskContext() }
}
