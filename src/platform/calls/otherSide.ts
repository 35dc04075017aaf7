/*
 * Holds the media link to one other participant and turns what arrives from them into session and
 * subscriber events. Messages enter through `hear` and leave through `tell`: a stream description
 * updates what is known of the sender, a wish for video decides which own tracks go out, and the
 * rest belongs to the link. Two timers run from creation until `close`: one repeats the offer
 * while the link is down, the other compares link counters and lets the quality judge turn the
 * picture off or on.
 */
import { isEqual } from 'es-toolkit/predicate/isEqual';
import { newId } from './ids';
import { openLink, type Link, type LinkMessage } from './link';
import type { Tracks } from './ownMedia';
import { countersOf, createQuality, isBad, type Counters } from './quality';
import type { Rtc } from './rtcTypes';
import type { CallStream, SessionEvents, SubscriberEvents } from './types';

/** Milliseconds for picture and sound to flow; after that the user is told, and the offer is repeated. */
const CONNECTING = 5_000;
const LOOK = 2_000;

type StreamInfo = Pick<CallStream, 'name' | 'hasAudio' | 'hasVideo'>;
export type SideMessage = LinkMessage | { stream: StreamInfo } | { wantsVideo: boolean };

type Options = {
  client: string;
  /** This side makes the offers. */
  offers: boolean;
  wantsVideo: boolean;
  /** The relays that the service named last: the passwords of earlier ones expire. */
  relays: () => RTCIceServer[];
  tell: (message: SideMessage) => void;
  tracks: () => Tracks;
  onTrack: (track: MediaStreamTrack) => void;
  onLinked: () => void;
  onCut: () => void;
  session: SessionEvents;
  subscriber: SubscriberEvents;
};

/** Who else is in the call: the link to them, what they send, and how well it arrives. */
export function createOtherSide(rtc: Rtc, options: Options) {
  const { client, offers, tell, session, subscriber } = options;
  const connection = { connectionId: client };
  const quality = createQuality();
  let { wantsVideo } = options;
  let link: Link | undefined;
  let stream: CallStream | undefined;
  let counters: Counters | undefined;
  let isSeen = true;
  let hasBeenLinked = false;
  let isFailureTold = false;

  // The user's wish and the verdict on the network go out as one flag, so a picture turned off for
  // quality stays off although the user still wants it.
  const tellWanted = () => tell({ wantsVideo: wantsVideo && !quality.isVideoOff() });
  // Own sound is sent regardless; the picture is left out while the other side does not want it.
  const tracks = (): Tracks => (isSeen ? options.tracks() : { audio: options.tracks().audio });

  function onState(state: RTCPeerConnectionState) {
    if (state === 'connected') {
      // The next look only stores its counters, because a difference from those taken before the
      // break would judge the wrong stretch of time.
      counters = undefined;
      if (!hasBeenLinked) subscriber.connected?.(connection);
      hasBeenLinked = true;
      options.onLinked();
    }
    // A link that has never stood is not cut; the retry timer reports that case. One break may
    // call `onCut` twice, as "disconnected" can turn into "failed".
    if (hasBeenLinked && (state === 'disconnected' || state === 'failed')) options.onCut();
  }

  function renew(id: string) {
    link?.close();
    const made = openLink(rtc, {
      id,
      relays: options.relays(),
      tell,
      // A replaced link may still report its state. Without this comparison its end would look
      // like a break of the new link.
      onState: (state) => made === link && onState(state),
      onTrack: options.onTrack,
    });
    link = made;
    made.send(tracks());
    return made;
  }

  /** Makes an offer while the link does not stand, if the offers are this side's to make. */
  function connect() {
    // An existing link repeats its offer under the same id; a new one is opened only when there is
    // none.
    if (offers && !link?.isConnected()) (link ?? renew(newId())).offer();
  }

  const retries = setInterval(() => {
    if (link?.isConnected()) return;
    // Told once at most, and by either side, although only the offering side then does something
    // in `connect`.
    if (!hasBeenLinked && !isFailureTold) {
      isFailureTold = true;
      subscriber.error?.({ code: 'ConnectionFailed', message: 'Picture and sound do not come through.' });
    }
    connect();
  }, CONNECTING);

  function hearStream(next: StreamInfo) {
    const before = stream;
    stream = { ...connection, ...next };
    if (!before) {
      session.streamCreated?.(stream);
      // A stream that begins with both sound and picture needs no further event; one that lacks
      // either goes on to report its properties too.
      if (stream.hasAudio && stream.hasVideo) return;
    } else if (isEqual(before, stream)) return;
    session.streamPropertyChanged?.(stream);
    // A first stream counts as having had a picture. One that starts with sound alone thus gives
    // `streamCreated`, `streamPropertyChanged` and `videoDisabled`; one that starts with picture
    // alone gives no video event.
    if (stream.hasVideo === (before?.hasVideo ?? true)) return;
    const tellChange = stream.hasVideo ? subscriber.videoEnabled : subscriber.videoDisabled;
    tellChange?.({ reason: 'publisher' });
  }

  async function look() {
    // While the other side sends nothing, no packets arrive, and `isBad` would take that for a bad
    // network.
    if (!link?.isConnected() || !(stream?.hasAudio || stream?.hasVideo)) return;
    const now = countersOf(await link.statistics());
    const before = counters;
    counters = now;
    if (!before) return;
    const change = quality.next(isBad(before, now), wantsVideo && stream.hasVideo);
    if (change === 'warned') subscriber.videoDisableWarning?.(connection);
    if (change === 'lifted') subscriber.videoDisableWarningLifted?.(connection);
    if (change === 'disabled') subscriber.videoDisabled?.({ reason: 'quality' });
    if (change === 'enabled') subscriber.videoEnabled?.({ reason: 'quality' });
    // Warnings concern the user alone; the other side hears only when its picture is to stop or
    // return.
    if (change === 'disabled' || change === 'enabled') tellWanted();
  }
  const looks = setInterval(() => void look().catch(() => {}), LOOK);

  session.connectionCreated?.(connection);

  return {
    client,
    connect,

    /** Tells the other side at the start, and after a broken line, whether its picture is wanted. */
    greet: tellWanted,

    hear(message: SideMessage) {
      if ('stream' in message) hearStream(message.stream);
      else if ('wantsVideo' in message) {
        isSeen = message.wantsVideo;
        link?.send(tracks());
      } else {
        // The other side has begun a new link.
        if (message.link !== link?.id && message.description?.type === 'offer') renew(message.link);
        // Messages that carry the id of a link already replaced match neither line and are
        // dropped.
        if (message.link === link?.id) link.hear(message);
      }
    },

    sendTracks: () => link?.send(tracks()),

    wantVideo(isWanted: boolean) {
      if (isWanted === wantsVideo) return;
      wantsVideo = isWanted;
      // This must come before `tellWanted`, which would otherwise still report the picture as
      // unwanted if quality had turned it off.
      if (isWanted) quality.forgive();
      tellWanted();
    },

    close() {
      clearInterval(retries);
      clearInterval(looks);
      link?.close();
      // State events that the closed link sends later no longer match and are ignored.
      link = undefined;
      if (hasBeenLinked) subscriber.disconnected?.(connection);
      subscriber.destroyed?.(connection);
      if (stream) session.streamDestroyed?.(stream);
      session.connectionDestroyed?.(connection);
    },
  };
}

export type OtherSide = ReturnType<typeof createOtherSide>;
