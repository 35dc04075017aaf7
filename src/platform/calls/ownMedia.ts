/*
 * Captures the user's microphone and camera and passes the current tracks to `onChange` whenever
 * one is added or dropped. Both are requested on creation; later wishes arrive through `want`,
 * which mutes the microphone by disabling its track but ends the camera's track altogether. After
 * `close` no listener is called, and a track that arrives late is ended at once.
 */
import type { Rtc } from './rtcTypes';
import type { CallError, CallSettings } from './types';

type Wanted = Pick<CallSettings, 'cameraPosition' | 'publishVideo' | 'publishAudio'>;

export type Tracks = { audio?: MediaStreamTrack; video?: MediaStreamTrack };

type Listeners = { onChange: (tracks: Tracks) => void; onError: (error: CallError) => void };

const PICTURE = { width: 640, height: 480, frameRate: 15 };

export const errorOf = (error: unknown): CallError => {
  // Anything can be thrown: null gives the code "UnknownError" with the message "null", and a bare
  // string becomes the message itself.
  const { name = 'UnknownError', message = String(error) } = (error ?? {}) as Partial<Error>;
  return { code: name, message };
};

/** The user's microphone, and the camera while its picture is wanted. */
export function openOwnMedia(rtc: Rtc, first: Wanted, { onChange, onError }: Listeners) {
  let wanted = first;
  let tracks: Tracks = {};
  let camera: string | undefined;
  let isCameraMissing = false;
  let isBusy = false;
  let isOver = false;

  async function capture(constraints: MediaStreamConstraints) {
    try {
      const [track] = (await rtc.getUserMedia(constraints)).getTracks();
      if (!isOver) return track;
      // The user may answer the permission request after the call has ended; unless this track is
      // ended, the device would stay on.
      rtc.endTrack(track!);
    } catch (error) {
      if (!isOver) onError(errorOf(error));
    }
    return undefined;
  }

  function show(changed: Tracks) {
    if (isOver) return;
    tracks = { ...tracks, ...changed };
    onChange(tracks);
  }

  function endVideo() {
    const { video } = tracks;
    // Listeners let go of the track before it is ended.
    show({ video: undefined });
    if (video) rtc.endTrack(video);
  }

  const wantedCamera = () => (wanted.publishVideo ? wanted.cameraPosition : undefined);

  /** Phones open one camera at a time, so each step waits for the one before and leads to what is wanted by then. */
  async function turnCamera() {
    if (isBusy) return;
    isBusy = true;
    while (!isOver && camera !== wantedCamera()) {
      // Noted before the capture, so a camera that fails is not tried again until the wish
      // changes. If "back" is wanted while "front" is still opening, the next round ends the front
      // one and opens the back one.
      camera = wantedCamera();
      isCameraMissing = false;
      endVideo();
      if (!camera) continue;
      const facingMode = camera === 'front' ? 'user' : 'environment';
      const video = await capture({ video: { ...PICTURE, facingMode } });
      // Set before `show`, so that a listener which calls `published` already gets the right
      // answer.
      isCameraMissing = !video;
      show({ video });
    }
    isBusy = false;
  }

  async function openMicrophone() {
    const audio = await capture({ audio: true });
    // The user may have muted while the permission was being asked, so the wish of this moment
    // counts.
    if (audio) audio.enabled = wanted.publishAudio;
    show({ audio });
  }

  void openMicrophone();
  void turnCamera();

  return {
    tracks: () => tracks,
    /** What the other side is told. A camera that is being switched counts as on. */
    published: () => ({
      hasAudio: Boolean(tracks.audio && wanted.publishAudio),
      hasVideo: wanted.publishVideo && !isCameraMissing,
    }),
    want(next: Wanted) {
      wanted = next;
      if (tracks.audio) tracks.audio.enabled = next.publishAudio;
      void turnCamera();
    },
    close() {
      isOver = true;
      for (const track of [tracks.audio, tracks.video]) if (track) rtc.endTrack(track);
      tracks = {};
    },
  };
}

export type OwnMedia = ReturnType<typeof openOwnMedia>;
