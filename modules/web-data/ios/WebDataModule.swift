import ExpoModulesCore
import WebKit

/// What pages inside the app leave on the phone. All web views have it in common.
public final class WebDataModule: Module {
  public func definition() -> ModuleDefinition {
    Name("WebData")

    AsyncFunction("clear") { (keepsStorage: Bool, promise: Promise) in
      let files: Set = [
        WKWebsiteDataTypeCookies,
        WKWebsiteDataTypeDiskCache,
        WKWebsiteDataTypeMemoryCache,
        WKWebsiteDataTypeFetchCache,
      ]
      let kinds = keepsStorage ? files : WKWebsiteDataStore.allWebsiteDataTypes()
      WKWebsiteDataStore.default().removeData(ofTypes: kinds, modifiedSince: .distantPast) {
        promise.resolve()
      }
    }.runOnQueue(.main)
  }
}
