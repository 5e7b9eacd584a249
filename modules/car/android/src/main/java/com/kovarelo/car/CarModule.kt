package com.kovarelo.car

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The app's end of the line to the car. */
class CarModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Car")
    Events("said")

    OnStartObserving("said") {
      CarLine.open { text -> sendEvent("said", mapOf("text" to text)) }
    }

    Function("say") { text: String ->
      CarLine.hear(text)
    }

    OnDestroy {
      CarLine.close()
    }
  }
}
