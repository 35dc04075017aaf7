/** What a call needs of the system, under the names that browsers give it. */
export type Rtc = {
  RTCPeerConnection: typeof RTCPeerConnection;
  MediaStream: typeof MediaStream;
  getUserMedia: (constraints: MediaStreamConstraints) => Promise<MediaStream>;
  /** Turns the camera or microphone off. */
  endTrack: (track: MediaStreamTrack) => void;
  /** Plays the sound of a stream until the returned function is called. */
  playSound: (stream: MediaStream) => () => void;
};
