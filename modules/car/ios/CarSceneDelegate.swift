import CarPlay
import Expo
import React

/// The screen of a car. What is heard stays with the app's own player, and iOS draws it by itself.
@objc(CarSceneDelegate)
final class CarSceneDelegate: UIResponder, CPTemplateApplicationSceneDelegate {
  private var screen: CPInterfaceController?
  private let lists: [(source: String, template: CPListTemplate)] = [
    ("home", "Portada", "newspaper"),
    ("threeMin", "En 3 minutos", "timer"),
    ("playlist", "Mi lista", "list.bullet"),
  ].map { source, title, symbol in
    let list = CPListTemplate(title: title, sections: [])
    list.tabTitle = title
    list.tabImage = UIImage(systemName: symbol)
    list.emptyViewSubtitleVariants = ["Cargando las noticias…"]
    return (source, list)
  }
  private var offline: Set<String> = []
  private var lock = ""

  func templateApplicationScene(
    _ templateApplicationScene: CPTemplateApplicationScene,
    didConnect interfaceController: CPInterfaceController
  ) {
    screen = interfaceController
    interfaceController.setRootTemplate(
      CPTabBarTemplate(templates: lists.map { $0.template }), animated: false, completion: nil)
    // The player of the app offers iOS no next recording, so the car gets a button of its own.
    let next = CPNowPlayingImageButton(image: UIImage(systemName: "forward.end.fill")!) { _ in
      CarLine.shared.call("handleCarPlaySharedPlayerCommand", ["command": "next"])
    }
    CPNowPlayingTemplate.shared.updateNowPlayingButtons([next])
    CarLine.shared.onCall = { [weak self] method, details in self?.hear(method, details) }
    startApp()
    CarLine.shared.call("onCarPlayConnected")
    load()
  }

  func templateApplicationScene(
    _ templateApplicationScene: CPTemplateApplicationScene,
    didDisconnectInterfaceController interfaceController: CPInterfaceController
  ) {
    screen = nil
    CarLine.shared.call("onCarPlayDisconnected")
  }

  /// Without its screen, if the driver opens it in the car first. The phone's screen joins in later.
  private func startApp() {
    let app = UIApplication.shared.delegate as? ExpoReactNativeFactoryProvider
    guard let factory = app?.reactNativeFactory else { return }
    factory.rootViewFactory.initializeReactHost(
      launchOptions: nil,
      bundleConfiguration: factory.bundleConfiguration,
      devMenuConfiguration: factory.devMenuConfiguration ?? RCTDevMenuConfiguration.default()
    )
  }

  private func hear(_ method: String, _ details: [String: Any]) {
    let states = details["states"] as? [String: [String: Any]] ?? [:]
    switch method {
    case "refreshNews": load()
    case "setSourceLoadStates":
      offline = Set(states.filter { $0.value["showOfflinePlaceholder"] as? Bool == true }.keys)
    case "setSourceAccessStates": lock = states["playlist"]?["message"] as? String ?? ""
    default: break
    }
  }

  private func load() {
    CarLine.shared.call("getNewsForCarPlay") { [weak self] answer in
      self?.show(answer as? [[String: Any]] ?? [])
    }
  }

  private func show(_ news: [[String: Any]]) {
    for (source, list) in lists {
      let items = news.filter { $0["source"] as? String == source }.prefix(CPListTemplate.maximumItemCount)
      list.emptyViewSubtitleVariants = [whyEmpty(source)]
      list.updateSections(items.isEmpty ? [] : [CPListSection(items: items.map(row))])
    }
  }

  private func whyEmpty(_ source: String) -> String {
    if source == "playlist" && !lock.isEmpty { return lock }
    return offline.contains(source) ? "Sin conexión" : "No hay noticias con audio"
  }

  private func row(_ item: [String: Any]) -> CPListItem {
    let row = CPListItem(text: item["title"] as? String, detailText: item["section"] as? String)
    row.handler = { [weak self] _, done in
      let wish = ["newsId": item["id"] ?? 0, "category": item["source"] ?? ""]
      CarLine.shared.call("playAudio", wish) { _ in
        self?.showPlayer()
        done()
      }
    }
    if let address = URL(string: item["imageUrl"] as? String ?? "") {
      URLSession.shared.dataTask(with: address) { data, _, _ in
        guard let picture = data.flatMap(UIImage.init(data:)) else { return }
        DispatchQueue.main.async { row.setImage(picture) }
      }.resume()
    }
    return row
  }

  private func showPlayer() {
    guard let screen, screen.topTemplate != CPNowPlayingTemplate.shared else { return }
    screen.pushTemplate(CPNowPlayingTemplate.shared, animated: true, completion: nil)
  }
}
