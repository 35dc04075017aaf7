/*
 * Runs one call from joining to its end, with its state in the closure of `joinCall`. Messages
 * from the line pass through `hear`, which creates or drops the other side; changes of camera and
 * microphone come through `onChange`. Both paths lead to `publish`, which waits until the session
 * is joined and a track exists. A loss starts in `onCut` and is settled by `onLinked`, by
 * `standAnew` or by the time limit. `end` releases what the call holds and works only once.
 */
import { onSignOut } from '@/common/session';
import { newId } from './ids';
import { openLine, type Heard, type Line } from './line';
import { createOtherSide, type OtherSide, type SideMessage } from './otherSide';
import { errorOf, openOwnMedia, type OwnMedia } from './ownMedia';
import { createPictures } from './pictures';
import type { Rtc } from './rtcTypes';
import type { Call, CallError, CallOptions, CallSettings } from './types';

const CONNECTING = 5_000;
/** So long a lost connection may take to come back. */
const RECONNECTING = 30_000;

async function loadRtc(): Promise<Rtc> {
  const { rtc } = await import('./rtc');
  if (!rtc.RTCPeerConnection) throw new Error('This device cannot hold calls.');
  return rtc;
}

/**
 * Joins the session of a call, publishes the user's picture and sound, and receives the other side's. The call goes
 * on without a screen until `leave`, or until the user signs out.
 */
export function joinCall(options: CallOptions): Call {
  const { sessionEvents: session, publisherEvents: publisher } = options;
  const own = { connectionId: newId() };
  const pictures = createPictures();
  let settings: CallSettings = options;
  let line: Line | undefined;
  let media: OwnMedia | undefined;
  let other: OtherSide | undefined;
  let relays: RTCIceServer[] = [];
  let isJoined = false;
  let isPublished = false;
  let isReconnecting = false;
  let isOver = false;
  let stopSound = () => {};
  let releaseSound = () => {};
  let limit: ReturnType<typeof setTimeout> | undefined;
  const stopWaiting = onSignOut(() => end('left'));

  // One timer serves both waits, so a new limit replaces the one before; joining, linking again
  // and ending clear it.
  const giveUpAfter = (time: number, error: CallError) => {
    clearTimeout(limit);
    limit = setTimeout(() => fail(error), time);
  };

  const tell = (message: SideMessage) => line?.tell(message);

  function tellStream() {
    if (media) tell({ stream: { name: options.streamName, ...media.published() } });
  }

  /** Tells the screen of the own stream, once the session is joined and camera or microphone has answered. */
  function publish() {
    const { audio, video } = media?.tracks() ?? {};
    if (isOver || isPublished || !isJoined || !(audio || video)) return;
    isPublished = true;
    publisher.streamCreated?.(own);
  }

  function dropOther() {
    const dropped = other;
    // Emptied before `close`, so that whatever closing calls back finds no other side any more.
    other = undefined;
    stopSound();
    pictures.show({ other: undefined });
    dropped?.close();
  }

  /** Ends the wait after a loss: the session stands again, though perhaps without the other side. */
  function standAnew() {
    clearTimeout(limit);
    isReconnecting = false;
    session.connectionCreated?.(own);
  }

  function onCut() {
    // Further losses during one wait neither start the 30 seconds anew nor tell the screen again.
    if (isReconnecting || isOver) return;
    isReconnecting = true;
    giveUpAfter(RECONNECTING, { code: 'ConnectionDropped', message: 'The connection did not come back.' });
    session.sessionReconnecting?.(own);
    // The line to the service may be dead as well; over a new line both sides look for a connection again.
    line?.reopen();
  }

  function onLinked() {
    if (!isReconnecting) return;
    clearTimeout(limit);
    isReconnecting = false;
    session.sessionReconnected?.(own);
  }

  function onTrack(rtc: Rtc, track: MediaStreamTrack) {
    const stream = new rtc.MediaStream([track]);
    if (track.kind === 'video') return pictures.show({ other: stream });
    stopSound();
    stopSound = rtc.playSound(stream);
  }

  function hear(rtc: Rtc, message: Heard) {
    if (message.type === 'joined') {
      relays = message.relays ?? [];
      // A line opened again changes nothing if the service still knew this side. If it says alone
      // while an other side is held, that one has left unheard and is dropped.
      if (isJoined && !message.isNew && !(message.isAlone && other)) return;
      dropOther();
      if (!isJoined) session.sessionConnected?.(own);
      isJoined = true;
      standAnew();
      publish();
    } else if (message.type === 'other') {
      // The same client over a new line keeps its object and is only greeted and connected again;
      // another client takes its place.
      if (other?.client !== message.client) {
        dropOther();
        other = createOtherSide(rtc, {
          ...message,
          wantsVideo: settings.subscribeToVideo,
          relays: () => relays,
          tell,
          tracks: () => media?.tracks() ?? {},
          onTrack: (track) => onTrack(rtc, track),
          onLinked,
          onCut,
          session,
          subscriber: options.subscriberEvents,
        });
      }
      tellStream();
      other.greet();
      other.connect();
    } else if (message.client !== other?.client) return;
    else if (message.type === 'told') other.hear(message.data as SideMessage);
    else {
      dropOther();
      // Otherwise the wait for someone who has left would run out and end the call with
      // ConnectionDropped.
      if (isReconnecting) standAnew();
    }
  }

  function end(reason: string) {
    // A handler of `error` may call `leave` before `fail` gets here: the reason is then 'left',
    // and the second call does nothing.
    if (isOver) return;
    isOver = true;
    stopWaiting();
    clearTimeout(limit);
    dropOther();
    line?.close();
    media?.close();
    releaseSound();
    pictures.show({ own: undefined });
    if (isPublished) publisher.streamDestroyed?.(own);
    session.sessionDisconnected?.({ reason });
  }

  function fail(error: CallError) {
    if (isOver) return;
    session.error?.(error);
    end(error.code);
  }

  async function start() {
    const rtc = await loadRtc();
    // The user may have left while the module loaded; neither line nor camera is opened then.
    if (isOver) return;
    releaseSound = rtc.routeSound(settings.publishVideo);
    giveUpAfter(CONNECTING, {
      code: 'SessionConnectionTimeout',
      message: 'The call service does not answer.',
    });
    line = openLine(
      { ...options, client: own.connectionId },
      {
        hear: (message) => hear(rtc, message),
        onClosed(reason) {
          // Joining from elsewhere ends this call without an error; a refusal is told as an error
          // first.
          if (reason === 'replaced') end(reason);
          else fail({ code: 'ConnectionRefused', message: 'The call service does not know this call.' });
        },
      },
    );
    media = openOwnMedia(rtc, settings, {
      onChange({ video }) {
        // Without a camera track `own` becomes undefined, which takes the picture away.
        pictures.show({ own: video && new rtc.MediaStream([video]) });
        other?.sendTracks();
        tellStream();
        publish();
      },
      onError: (error) => publisher.error?.(error),
    });
  }

  start().catch((error) => {
    if (isOver) return;
    // A start that fails is told by `kitError` alone, with no `sessionDisconnected` after it.
    isOver = true;
    stopWaiting();
    session.kitError?.(errorOf(error));
  });

  return {
    update(changed) {
      settings = { ...settings, ...changed };
      media?.want(settings);
      other?.wantVideo(settings.subscribeToVideo);
      tellStream();
    },
    leave: () => end('left'),
    pictures: pictures.now,
    onPictures: pictures.subscribe,
  };
}
