import type { Rtc } from './rtcTypes';

export const rtc: Rtc = {
  RTCPeerConnection,
  MediaStream,
  getUserMedia: (constraints) => navigator.mediaDevices.getUserMedia(constraints),
  endTrack: (track) => track.stop(),
  // The browser follows the system's own choice.
  routeSound: () => () => {},
  // Apart from the picture, so that a call is heard while the screen shows something else.
  playSound(stream) {
    const sound = new Audio();
    sound.srcObject = stream;
    void sound.play().catch(() => {});
    return () => {
      sound.srcObject = null;
    };
  },
};
