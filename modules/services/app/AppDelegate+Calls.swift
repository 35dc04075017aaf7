import PushKit
import UIKit

/// Seconds after which nobody waits for an answer any more.
private let waiting = 120.0

/// The reasons by which the call screen tells why a call has ended.
private let failed: Int32 = 1
private let unanswered: Int32 = 3

/// Doctors' calls on a closed phone. They have to show before the script runs: Apple ends an application that lets
/// such a message pass.
extension AppDelegate: PKPushRegistryDelegate {
  func startCalls() {
    // Holds what happens on the call screen until the script listens.
    _ = RNCallKeep()
    RNVoipPushNotificationManager.voipRegistration()
  }

  func pushRegistry(_ registry: PKPushRegistry, didUpdate credentials: PKPushCredentials, for type: PKPushType) {
    RNVoipPushNotificationManager.didUpdate(credentials, forType: type.rawValue)
  }

  func pushRegistry(
    _ registry: PKPushRegistry,
    didReceiveIncomingPushWith payload: PKPushPayload,
    for type: PKPushType,
    completion: @escaping () -> Void
  ) {
    let id = UUID().uuidString.lowercased()
    // `platform/voipPush` keeps it: the back end may not have heard yet that the user has signed out.
    guard UserDefaults.standard.bool(forKey: "isSignedIn") else {
      show(id, call: [:]) {
        RNCallKeep.endCall(withUUID: id, reason: failed)
        completion()
      }
      return
    }
    show(id, call: payload.dictionaryPayload, then: completion)
    // By the clock, which goes on while the phone sleeps.
    DispatchQueue.main.asyncAfter(wallDeadline: .now() + waiting) {
      if !RNCallKeep.isCallActive(id) {
        RNCallKeep.endCall(withUUID: id, reason: unanswered)
      }
    }
  }

  private func show(_ id: String, call: [AnyHashable: Any], then completion: @escaping () -> Void) {
    let name = call["name"] as? String ?? "Your doctor"
    let isVideo = call["isVideo"] as? Bool ?? (call["isVideo"] as? String == "true")
    // The script starts with the first scene, and only for a video call does an answer open the application.
    let needsScreen = UIApplication.shared.connectedScenes.isEmpty
    RNCallKeep.reportNewIncomingCall(
      id,
      handle: name,
      handleType: "generic",
      hasVideo: isVideo || needsScreen,
      localizedCallerName: name,
      supportsHolding: false,
      supportsDTMF: false,
      supportsGrouping: false,
      supportsUngrouping: false,
      fromPushKit: true,
      payload: call,
      withCompletionHandler: completion
    )
  }
}
