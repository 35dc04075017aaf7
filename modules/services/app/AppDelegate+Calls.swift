import PushKit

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
    let call = payload.dictionaryPayload
    let name = call["name"] as? String ?? "Your doctor"
    let isVideo = call["isVideo"] as? Bool ?? (call["isVideo"] as? String == "true")
    RNCallKeep.reportNewIncomingCall(
      UUID().uuidString.lowercased(),
      handle: name,
      handleType: "generic",
      hasVideo: isVideo,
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
