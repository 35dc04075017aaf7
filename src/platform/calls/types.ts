export type CameraPosition = 'front' | 'back';

/** What may change while the call goes on. */
export type CallSettings = {
  cameraPosition: CameraPosition;
  /** While off, the camera itself is off too. */
  publishVideo: boolean;
  publishAudio: boolean;
  subscribeToVideo: boolean;
};

export type CallError = {
  /**
   * Of the session: "SessionConnectionTimeout" when connecting took too long, "ConnectionRefused" for credentials
   * that are not valid, "ConnectionDropped" when a lost connection did not come back. Of the publisher: the name
   * that the system gives to the reason, such as "NotAllowedError".
   */
  code: string;
  message: string;
};

/** One side's picture and sound. */
export type CallStream = { connectionId: string; name: string; hasAudio: boolean; hasVideo: boolean };

type Connection = { connectionId: string };
/** "quality": by the kit, for the sake of the network; "publisher": by who sends the picture. */
type VideoChange = { reason: 'quality' | 'publisher' };

type Events<Named> = { [Name in keyof Named]?: (event: Named[Name]) => void };

export type SessionEvents = Events<{
  /** The call is over: `sessionDisconnected` follows. */
  error: CallError;
  /** This device cannot hold calls; nothing follows. */
  kitError: CallError;
  /** Somebody is in the session: this side, whenever its connection is a new one, or the other. */
  connectionCreated: Connection;
  connectionDestroyed: Connection;
  sessionConnected: Connection;
  /** "left": by this side; "replaced": the user has joined from another device; else the error's code. */
  sessionDisconnected: { reason: string };
  sessionReconnecting: Connection;
  sessionReconnected: Connection;
  /** This event and the two that follow are about streams of the other side alone. */
  streamCreated: CallStream;
  streamDestroyed: CallStream;
  streamPropertyChanged: CallStream;
}>;

export type PublisherEvents = Events<{
  streamCreated: Connection;
  streamDestroyed: Connection;
  /** No camera or no microphone; the call goes on without it. */
  error: CallError;
}>;

export type SubscriberEvents = Events<{
  connected: Connection;
  disconnected: Connection;
  destroyed: Connection;
  error: CallError;
  videoDisabled: VideoChange;
  videoEnabled: VideoChange;
  /** The connection is bad; if it stays so, the picture is turned off. */
  videoDisableWarning: Connection;
  videoDisableWarningLifted: Connection;
}>;

export type CallOptions = CallSettings & {
  /** The key of our project at the video-call service. */
  projectKey: string;
  sessionId: string;
  token: string;
  /** The name under which the other side knows this one. */
  streamName: string;
  sessionEvents: SessionEvents;
  publisherEvents: PublisherEvents;
  subscriberEvents: SubscriberEvents;
};

/** The streams to draw, as they are now; the same object until one of them changes. */
export type Pictures = { own?: MediaStream; other?: MediaStream };

export type Call = {
  update: (settings: Partial<CallSettings>) => void;
  /** Ends this side's part; the other side hears of it. */
  leave: () => void;
  pictures: () => Pictures;
  onPictures: (listener: () => void) => () => void;
};
