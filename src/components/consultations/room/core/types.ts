import type { Maybe } from '@/common/maybe';
import type { VeloraClient } from '@/graphql/client/client';
import type { Patient } from '@/providers/appCommonValues';
import type { ChatMessage } from '../protocol';
import type { RoomAppointment } from './appointment';
import type { RoomChannel } from './channel';
import type { RoomEvent, RoomState } from './state';

export type SharedFile = { contentUri: string; fileName: string };

/** The parameters of the room. */
export type RoomEntry = {
  data: RoomAppointment;
  /** "AUDIO" or "VIDEO" when the doctor is calling. */
  callType?: string;
  /** Whether the call was taken or declined, when there was one. */
  isCall?: boolean;
  /** Whether the call was taken on the telephone's own call screen. */
  isVoipCall?: boolean;
  disableChat?: boolean;
  fromWebView?: boolean;
  isSourceAppointmentConfirmationDialog?: boolean;
  sharedFilesList?: SharedFile[];
};

/** The parameters as other screens give them, whose appointments come from queries of their own. */
export type RoomOpening = Omit<RoomEntry, 'data'> & { data: { id: string } };

type Secretary = { name?: Maybe<string>; mobileNumber?: Maybe<string> };

/** An open consult room, as all of its parts use it. */
export type Room = {
  entry: RoomEntry;
  /** The appointment with all changes so far; `entry` has it as it was when the room was opened. */
  appointment: RoomAppointment;
  client: VeloraClient;
  /** The selected profile, which events tell of, once the family has been loaded. */
  patient?: Patient;
  secretary?: Secretary;
  /** The state that is drawn. Timers and answers must read `latest` instead. */
  state: RoomState;
  latest: () => RoomState;
  send: (event: RoomEvent) => void;
  /** Listens to each new record of the channel, but not to the history. Returns a function that ends it. */
  onHeard: (tell: (record: ChatMessage) => void) => () => void;
  /** `publish` resolves once the others can read the message, which then also comes back to this room. */
  channel: RoomChannel;
  /** Reports a failed call to the back end to analytics and to the crash reporter, which may know it as `record`. */
  report: (operation: string, error: unknown, record?: string) => void;
  /** Reports it to analytics alone, for loads that report their failures to the crash reporter themselves. */
  tell: (operation: string, error: unknown) => void;
};
