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
  private var loading: Set<String> = []
  private var lock = ""
  /// What was heard last. Unknown at the start of a drive.
  private var hadFailed: Bool?
  /// A driver reads that something can't be heard. CarPlay takes no second notice.
  private var hasNotice = false
  /// Lists come anew whenever something in them has changed.
  private let pictures = NSCache<NSString, UIImage>()

  /// The short version of each recording, until the driver wants the whole one.
  private var prefersSummary: Bool {
    get { UserDefaults.standard.object(forKey: "car.preferSummary") as? Bool ?? true }
    set { UserDefaults.standard.set(newValue, forKey: "car.preferSummary") }
  }

  func templateApplicationScene(
    _ templateApplicationScene: CPTemplateApplicationScene,
    didConnect interfaceController: CPInterfaceController
  ) {
    screen = interfaceController
    hadFailed = nil
    hasNotice = false
    interfaceController.setRootTemplate(
      CPTabBarTemplate(templates: lists.map { $0.template }), animated: false, completion: nil)
    showVersionButton()
    CarLine.shared.onCall = { [weak self] method, details in self?.hear(method, details) }
    startApp()
    CarLine.shared.call("onCarPlayConnected", ["preferSummary": prefersSummary])
    load()
  }

  func templateApplicationScene(
    _ templateApplicationScene: CPTemplateApplicationScene,
    didDisconnectInterfaceController interfaceController: CPInterfaceController
  ) {
    screen = nil
    CarLine.shared.call("onCarPlayDisconnected")
  }

  /// Beside the buttons that iOS draws for every player.
  private func showVersionButton() {
    let symbol = prefersSummary ? "text.alignleft" : "text.justify"
    let button = CPNowPlayingImageButton(image: UIImage(systemName: symbol)!) { [weak self] _ in
      guard let self else { return }
      self.prefersSummary.toggle()
      self.showVersionButton()
      CarLine.shared.call("setPreferSummary", ["preferSummary": self.prefersSummary]) { answer in
        self.show(answer as? [[String: Any]] ?? [])
      }
    }
    CPNowPlayingTemplate.shared.updateNowPlayingButtons([button])
  }

  /// Without its screen, if the driver opens it in the car first. The phone's screen joins in later.
  private func startApp() {
    let app = UIApplication.shared.delegate as? ExpoReactNativeFactoryProvider
    guard let factory = app?.reactNativeFactory else { return }
    factory.rootViewFactory.initializeReactHost(
      withLaunchOptions: nil,
      bundleConfiguration: factory.bundleConfiguration,
      devMenuConfiguration: factory.devMenuConfiguration ?? RCTDevMenuConfiguration.default()
    )
  }

  private func hear(_ method: String, _ details: [String: Any]) {
    let states = details["states"] as? [String: [String: Any]] ?? [:]
    switch method {
    case "refreshNews": load()
    case "clearCachedNews": show([])
    case "setSourceLoadStates":
      offline = Set(states.filter { $0.value["showOfflinePlaceholder"] as? Bool == true }.keys)
      loading = Set(states.filter { $0.value["isLoading"] as? Bool == true }.keys)
    case "setSourceAccessStates": lock = states["playlist"]?["message"] as? String ?? ""
    case "syncSharedPlayerState":
      let hasFailed = details["hasFailed"] as? Bool ?? false
      if hasFailed && hadFailed == false { showFailure() }
      hadFailed = hasFailed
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
    if loading.contains(source) { return "Cargando las noticias…" }
    if offline.contains(source) { return "No pudimos cargar las noticias" }
    return source == "playlist" ? "Tu lista está vacía" : "No hay noticias con audio"
  }

  private func row(_ item: [String: Any]) -> CPListItem {
    let row = CPListItem(text: item["title"] as? String, detailText: item["section"] as? String)
    row.handler = { [weak self] _, done in
      // With all that it says of itself: the app may have newer lists by now.
      let wish = item.merging(["newsId": item["id"] ?? 0, "category": item["source"] ?? ""]) { $1 }
      CarLine.shared.call("playAudio", wish) { answer in
        done()
        let result = answer as? [String: Any]
        if result?["success"] as? Bool == true { self?.showPlayer() } else { self?.showFailure() }
      }
    }
    showPicture(item["imageUrl"] as? String ?? "", in: row)
    return row
  }

  private func showPicture(_ address: String, in row: CPListItem) {
    if let known = pictures.object(forKey: address as NSString) { return row.setImage(known) }
    guard let url = URL(string: address) else { return }
    URLSession.shared.dataTask(with: url) { [weak self] data, _, _ in
      guard let picture = data.flatMap(UIImage.init(data:)) else { return }
      DispatchQueue.main.async {
        self?.pictures.setObject(picture, forKey: address as NSString)
        row.setImage(picture)
      }
    }.resume()
  }

  private func showFailure() {
    guard let screen, !hasNotice else { return }
    let close = CPAlertAction(title: "Entendido", style: .cancel) { [weak self] _ in
      self?.hasNotice = false
      screen.dismissTemplate(animated: true) { _, _ in }
    }
    let notice = CPAlertTemplate(titleVariants: ["No pudimos reproducir este audio"], actions: [close])
    hasNotice = true
    screen.presentTemplate(notice, animated: true) { [weak self] isShown, _ in
      if !isShown { self?.hasNotice = false }
    }
  }

  private func showPlayer() {
    guard let screen, screen.topTemplate != CPNowPlayingTemplate.shared else { return }
    // Two touches ask twice. Where nobody hears of the refusal, it ends the app.
    screen.pushTemplate(CPNowPlayingTemplate.shared, animated: true) { _, _ in }
  }
}
