// Phones bring WebRTC. Here two ends are connected as soon as each knows the other's description.
class Track {
  enabled = true;
  readyState = 'live';
  constructor(kind) {
    this.kind = kind;
  }
  stop() {
    // An ended track stays ended: nothing here sets it live again.
    this.readyState = 'ended';
  }
  release() {}
}

class MediaStream {
  constructor(tracks = []) {
    this.tracks = tracks;
  }
  getTracks = () => this.tracks;
  toURL = () => this.tracks.map(({ kind }) => kind).join();
}

/**
 * Makes both directions at once: a sender that has no track until one is put in, and a receiver
 * whose track is there from the start.
 */
const transceiver = (kind) => {
  const sender = {
    track: null,
    // Works without a new offer or answer, and null takes the track out again.
    replaceTrack: async (track) => {
      sender.track = track;
    },
    getParameters: () => ({ encodings: [{}] }),
    setParameters: async () => {},
  };
  return { sender, receiver: { track: new Track(kind) }, direction: 'sendrecv' };
};

class RTCPeerConnection {
  /**
   * Connections from creation until closing. `relays` and `cut` work on this set, so closed ones
   * are left out of both.
   */
  static all = new Set();
  connectionState = 'new';
  transceivers = [];
  listeners = [];
  constructor({ iceServers }) {
    this.iceServers = iceServers;
    RTCPeerConnection.all.add(this);
  }
  addEventListener(name, listener) {
    this.listeners.push({ name, listener });
  }
  /**
   * Calls the listeners of one event name at once, in the order they were added.
   */
  tell(wanted, event = {}) {
    for (const { name, listener } of this.listeners) if (name === wanted) listener(event);
  }
  /**
   * Closed is final, and a state that is already reached is not announced twice. Both sides of the
   * exchange can therefore call this freely.
   */
  become(state) {
    if (this.connectionState === 'closed' || this.connectionState === state) return;
    this.connectionState = state;
    this.tell('connectionstatechange');
  }
  addTransceiver = (kind) => this.transceivers.push(transceiver(kind));
  getTransceivers = () => this.transceivers;
  /**
   * The description is a plain list of kinds, such as ['audio', 'video'], instead of SDP text. The
   * other end builds its transceivers from it.
   */
  createOffer = async () => ({
    type: 'offer',
    sdp: this.transceivers.map(({ receiver }) => receiver.track.kind),
  });
  createAnswer = async () => ({ type: 'answer', sdp: [] });
  /**
   * The answering end has the offer by now, so setting its own answer connects it. Setting an
   * offer changes nothing yet.
   */
  async setLocalDescription(description) {
    if (description.type === 'answer') this.become('connected');
  }
  async setRemoteDescription(description) {
    // Has to be read before the next line stores the description. A later one, as in a
    // renegotiation, must not rebuild transceivers that may hold tracks or announce the same
    // tracks again.
    const isFirst = !this.remoteDescription;
    this.remoteDescription = description;
    // The answering end mirrors the kinds offered; the offering end keeps the transceivers it
    // added itself. Tracks are announced after this, so that the new ones are meant.
    if (isFirst && description.type === 'offer') this.transceivers = description.sdp.map(transceiver);
    if (isFirst) for (const { receiver } of this.transceivers) this.tell('track', { track: receiver.track });
    if (description.type === 'answer') this.become('connected');
  }
  addIceCandidate = async () => {};
  getStats = async () => new Map();
  close() {
    // Set directly and not through `become`, so closing tells no listener.
    this.connectionState = 'closed';
    RTCPeerConnection.all.delete(this);
  }
}

module.exports = {
  MediaStream,
  RTCPeerConnection,
  RTCAudioSession: { audioSessionDidActivate() {}, audioSessionDidDeactivate() {} },
  RTCView: 'RTCView',
  mediaDevices: {
    // Gives a single track: asking for video yields a video track even if audio is wanted too.
    getUserMedia: async ({ video }) => new MediaStream([new Track(video ? 'video' : 'audio')]),
  },
  // Joins the ICE servers of the open connections into one list; a server used by two of them
  // appears twice.
  relays: () => [...RTCPeerConnection.all].flatMap(({ iceServers }) => iceServers),
  /** Every connection is lost, as when the network goes. */
  cut: () => RTCPeerConnection.all.forEach((connection) => connection.become('disconnected')),
};
