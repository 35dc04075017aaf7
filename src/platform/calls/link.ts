import type { Tracks } from './ownMedia';
import type { Rtc } from './rtcTypes';

const AUDIO_BITRATE = 30_000;

/** What the two ends of a link tell each other. */
export type LinkMessage = {
  link: string;
  /** Each offer has a number, so that a late answer to an earlier one is told apart. */
  turn?: number;
  description?: RTCSessionDescriptionInit;
  candidate?: RTCIceCandidateInit;
};

type Options = {
  id: string;
  relays: RTCIceServer[];
  tell: (message: LinkMessage) => void;
  onState: (state: RTCPeerConnectionState) => void;
  onTrack: (track: MediaStreamTrack) => void;
};

/** Picture and sound between this side and the other. One end makes all offers, so that two never cross. */
export function openLink(rtc: Rtc, { id, relays, tell, onState, onTrack }: Options) {
  const connection = new rtc.RTCPeerConnection({ bundlePolicy: 'max-bundle', iceServers: relays });
  const early: RTCIceCandidateInit[] = [];
  let sent: Tracks = {};
  let turn = 0;
  let work = Promise.resolve();

  /** Runs a step after those before it. If one fails, the link stays unconnected until the next offer. */
  const afterOthers = (step: () => Promise<void>) => {
    work = work.then(step).catch(() => {});
  };

  connection.addEventListener('icecandidate', ({ candidate }) => {
    if (candidate) tell({ link: id, candidate });
  });
  connection.addEventListener('track', ({ track }) => onTrack(track));
  connection.addEventListener('connectionstatechange', () => {
    if (connection.connectionState === 'connected') afterOthers(limitSound);
    onState(connection.connectionState);
  });

  const ofKind = (kind: string) =>
    connection.getTransceivers().find(({ receiver }) => receiver.track?.kind === kind);

  async function limitSound() {
    const sender = ofKind('audio')?.sender;
    const parameters = sender?.getParameters();
    if (!parameters?.encodings[0]) return;
    parameters.encodings[0].maxBitrate = AUDIO_BITRATE;
    await sender?.setParameters(parameters);
  }

  async function sendTracks() {
    for (const kind of ['audio', 'video'] as const) {
      const sender = ofKind(kind)?.sender;
      const track = sent[kind] ?? null;
      if (sender && sender.track !== track) await sender.replaceTrack(track);
    }
  }

  async function answer(offer: RTCSessionDescriptionInit, number?: number) {
    await connection.setRemoteDescription(offer);
    for (const transceiver of connection.getTransceivers()) transceiver.direction = 'sendrecv';
    await sendTracks();
    const description = (await connection.createAnswer()) as RTCSessionDescriptionInit;
    await connection.setLocalDescription(description);
    tell({ link: id, turn: number, description });
  }

  return {
    id,
    isConnected: () => connection.connectionState === 'connected',

    /** Offers the connection. After a loss a further offer has the two ends look for a new way to each other. */
    offer() {
      afterOthers(async () => {
        const isFirst = turn === 0;
        const number = ++turn;
        if (isFirst) for (const kind of ['audio', 'video']) connection.addTransceiver(kind);
        await sendTracks();
        const description = (await connection.createOffer({
          iceRestart: !isFirst,
        })) as RTCSessionDescriptionInit;
        await connection.setLocalDescription(description);
        tell({ link: id, turn: number, description });
      });
    },

    hear({ turn: number, description, candidate }: LinkMessage) {
      afterOthers(async () => {
        if (description?.type === 'offer') await answer(description, number);
        else if (description && number === turn) await connection.setRemoteDescription(description);
        else if (candidate) early.push(candidate);
        // A candidate of an earlier offer may be refused, which does no harm.
        if (connection.remoteDescription)
          for (const one of early.splice(0)) await connection.addIceCandidate(one).catch(() => {});
      });
    },

    send(tracks: Tracks) {
      sent = tracks;
      afterOthers(sendTracks);
    },

    statistics: () => connection.getStats(),
    close: () => connection.close(),
  };
}

export type Link = ReturnType<typeof openLink>;
