/** What a call needs of the system, under the names that browsers give it. */
export type Rtc = {
  RTCPeerConnection: typeof RTCPeerConnection;
  MediaStream: typeof MediaStream;
  getUserMedia: (constraints: MediaStreamConstraints) => Promise<MediaStream>;
  /** Turns the camera or microphone off. */
  endTrack: (track: MediaStreamTrack) => void;
  /** Leads sound to a headset, else to the loudspeaker or the earpiece, until the returned function is called. */
  routeSound: (isLoud: boolean) => () => void;
  /** Plays the sound of a stream until the returned function is called. */
  playSound: (stream: MediaStream) => () => void;
};
