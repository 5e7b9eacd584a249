package com.clevertap.android.sdk

import android.content.Context
import android.os.Bundle

class CleverTapAPI {
  fun pushNotificationClickedEvent(extras: Bundle) {}

  companion object { fun getDefaultInstance(context: Context?): CleverTapAPI? = null }
}
