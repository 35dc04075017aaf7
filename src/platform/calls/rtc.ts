import { mediaDevices, MediaStream, RTCPeerConnection } from 'react-native-webrtc';
import { ongoingCall } from './ongoing';
import type { Rtc } from './rtcTypes';

// The library has the browser's interface, with types of its own.
export const rtc = {
  RTCPeerConnection,
  MediaStream,
  getUserMedia: (constraints: object) => mediaDevices.getUserMedia(constraints),
  endTrack: (track: { stop: () => void; release: () => void }) => {
    track.stop();
    track.release();
  },
  routeSound(isLoud: boolean) {
    ongoingCall?.startSound(isLoud);
    return () => ongoingCall?.stopSound();
  },
  // The phone plays what arrives by itself.
  playSound: () => () => {},
} as unknown as Rtc;
