/** A message from the operator; `data` holds texts only. */
export type PushMessage = {
  messageId?: string;
  data?: Record<string, string>;
  notification?: { title?: string; body?: string };
};

export type Permission = 'granted' | 'provisional' | 'denied' | 'undetermined';
export type Listener = (message: PushMessage) => void;
export type BackgroundHandler = (message: PushMessage) => Promise<void>;
