package com.kovarelo.passwordsaving

import android.os.Build
import android.view.autofill.AutofillManager
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Android may offer to save a password only when its activity ends, and all pages of the app share one. */
class PasswordSavingModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PasswordSaving")

    AsyncFunction("offer") {
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.O) {
        appContext.currentActivity?.getSystemService(AutofillManager::class.java)?.commit()
      }
    }.runOnQueue(Queues.MAIN)
  }
}
