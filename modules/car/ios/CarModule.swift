import ExpoModulesCore

/// The app's end of the line to the car.
public final class CarModule: Module {
  public func definition() -> ModuleDefinition {
    Name("Car")
    Events("said")

    OnStartObserving("said") {
      CarLine.shared.open { [weak self] text in
        self?.sendEvent("said", ["text": text])
      }
    }

    Function("say") { (text: String) in
      CarLine.shared.hear(text)
    }

    OnDestroy {
      CarLine.shared.close()
    }
  }
}
