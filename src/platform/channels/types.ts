export type Access = {
  /** The name under which the others on a channel know this side. */
  sender: string;
  publishKey: string;
  subscribeKey: string;
};

export type ChannelMessage = {
  /** When the service took the message: unique in its channel, and greater than that of every earlier one. */
  token: string;
  message: Record<string, unknown>;
};

export type Listeners = {
  onMessage: (message: ChannelMessage) => void;
  onSignal?: (text: string) => void;
  /** Told whenever the connection is there, and when it is lost. */
  onConnection?: (isConnected: boolean) => void;
  /** Milliseconds before now from which on messages are heard, in place of new ones alone. */
  lookBack?: number;
};
