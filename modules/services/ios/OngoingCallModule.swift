import AVFoundation
import ExpoModulesCore

/// Where the sound of a call belongs. An iPhone leads it to the earpiece, whose user cannot see a picture.
public class OngoingCallModule: Module {
  private var observer: NSObjectProtocol?

  public func definition() -> ModuleDefinition {
    Name("OngoingCall")

    Function("startSound") { (isLoud: Bool) in
      self.stopSound()
      if isLoud {
        self.leadToLoudspeaker()
      }
    }

    Function("stopSound") {
      self.stopSound()
    }

    OnDestroy {
      self.stopSound()
    }
  }

  /// The call sets up its audio session when it connects, and a headset may come and go.
  private func leadToLoudspeaker() {
    observer = NotificationCenter.default.addObserver(
      forName: AVAudioSession.routeChangeNotification,
      object: nil,
      queue: nil
    ) { _ in
      leaveEarpiece()
    }
    leaveEarpiece()
  }

  private func stopSound() {
    if let observer = observer {
      NotificationCenter.default.removeObserver(observer)
    }
    observer = nil
  }
}

private func leaveEarpiece() {
  let session = AVAudioSession.sharedInstance()
  let isAtEar = session.currentRoute.outputs.contains { $0.portType == .builtInReceiver }
  if isAtEar {
    try? session.overrideOutputAudioPort(.speaker)
  }
}
