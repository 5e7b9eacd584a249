import Foundation

/// Questions and answers between the car and the app. All of it happens on the main thread.
final class CarLine {
  static let shared = CarLine()

  /// What the app tells the car.
  var onCall: (_ method: String, _ details: [String: Any]) -> Void = { _, _ in }
  private var waiting: [Int: (Any?) -> Void] = [:]
  /// The app has not started yet.
  private var unsaid: [String] = []
  private var toApp: ((String) -> Void)?
  private var count = 0

  func open(_ app: @escaping (String) -> Void) {
    DispatchQueue.main.async {
      self.toApp = app
      self.unsaid.forEach(app)
      self.unsaid = []
    }
  }

  func close() {
    DispatchQueue.main.async { self.toApp = nil }
  }

  func call(_ method: String, _ details: [String: Any] = [:], answered: @escaping (Any?) -> Void = { _ in }) {
    count += 1
    waiting[count] = answered
    say(["id": count, "method": method, "details": details])
  }

  func hear(_ text: String) {
    DispatchQueue.main.async {
      guard let message = try? JSONSerialization.jsonObject(with: Data(text.utf8)) as? [String: Any],
        let id = message["id"] as? Int
      else { return }
      if let method = message["method"] as? String {
        self.onCall(method, message["details"] as? [String: Any] ?? [:])
        self.say(["id": id, "answer": true])
      } else {
        self.waiting.removeValue(forKey: id)?(message["answer"])
      }
    }
  }

  private func say(_ message: [String: Any]) {
    guard let data = try? JSONSerialization.data(withJSONObject: message) else { return }
    let text = String(decoding: data, as: UTF8.self)
    if let toApp { toApp(text) } else { unsaid.append(text) }
  }
}
