/** Camera, microphone and connections of a video call, of which a journey sees only that they are asked for. */
let last = 0;
/**
 * One counter serves streams, tracks and transceivers, so no two share an id. The first is '1'.
 */
const next = () => `${(last += 1)}`;

const track = (kind: string, remote = false) => ({
  id: next(),
  kind,
  remote,
  label: kind,
  enabled: true,
  muted: false,
  readyState: 'live',
  constraints: {},
  settings: { deviceId: 'camera', width: 640, height: 480 },
  peerConnectionId: -1,
});
const description = (type: string) => ({
  type,
  sdp: 'v=0\r\no=- 1 2 IN IP4 127.0.0.1\r\ns=-\r\nt=0 0\r\n',
});
/**
 * Shared by all connections, since no method here changes them.
 */
const offer = { sdpInfo: description('offer'), transceiversInfo: [], newTransceivers: [] };
const answer = { ...offer, sdpInfo: description('answer') };

export const calls = {
  getUserMedia(
    wanted: { audio?: unknown; video?: unknown },
    done: (stream: string, tracks: object[]) => void,
  ) {
    // Calls back before getUserMedia returns. The stream takes its id first: when audio and video
    // are wanted on a fresh start, the stream is '1' and the tracks are '2' and '3'. A kind that
    // is missing or false gets no track.
    done(
      next(),
      (['audio', 'video'] as const).filter((kind) => wanted[kind]).map((kind) => track(kind)),
    );
  },
  enumerateDevices: (done: (all: object[]) => void) => done([]),
  peerConnectionInit: () => true,
  peerConnectionAddTrack() {
    // Taken before the receiver's track draws its own, so after those three the transceiver is '4'
    // and its track '5'. As a number the id also gives `transceiverOrder`, which rises with each
    // added track.
    const id = next();
    const rtpParameters = { codecs: [], encodings: [], headerExtensions: [], transactionId: id, rtcp: {} };
    const sender = { id: `sender ${id}`, track: null, rtpParameters };
    const receiver = { id: `receiver ${id}`, track: track('video', true) };
    const transceiver = {
      id,
      mid: null,
      direction: 'sendrecv',
      currentDirection: null,
      isStopped: false,
      receiver,
      sender,
    };
    return { transceiverOrder: Number(id), transceiver, sender };
  },
  peerConnectionCreateOffer: async () => offer,
  peerConnectionCreateAnswer: async () => answer,
  // Resolves with the offer whichever description is set, just as the remote counterpart resolves
  // with the answer; the arguments are not looked at.
  peerConnectionSetLocalDescription: async () => offer,
  peerConnectionSetRemoteDescription: async () => answer,
  peerConnectionAddICECandidate: async () => description('offer'),
  // The statistics are JSON text, here an empty list, and not an array.
  peerConnectionGetStats: async () => '[]',
  senderGetCapabilities: () => ({ codecs: [] }),
  receiverGetCapabilities: () => ({ codecs: [] }),
};
