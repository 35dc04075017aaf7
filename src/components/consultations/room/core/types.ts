import type { VeloraClient } from '@/graphql/client/client';
import type { Patient } from '@/providers/appCommonValues';
import type { ChatMessage } from '../protocol';
import type { RoomAppointment } from './appointment';
import type { RoomChannel } from './channel';
import type { RoomEvent, RoomState } from './state';

type Maybe<Value> = Value | null | undefined;

export type SharedFile = { contentUri: string; fileName: string };

/** With what the room is opened. */
export type RoomEntry = {
  data: RoomAppointment;
  /** "AUDIO" or "VIDEO" when the doctor is calling. */
  callType?: string;
  /** Whether the call was taken or declined, when there was one. */
  isCall?: boolean;
  /** It was taken on the telephone's own call screen. */
  isVoipCall?: boolean;
  disableChat?: boolean;
  fromWebView?: boolean;
  isSourceAppointmentConfirmationDialog?: boolean;
  sharedFilesList?: SharedFile[];
};

/** The same as its openers have it, who read appointments by queries of their own. */
export type RoomOpening = Omit<RoomEntry, 'data'> & { data: { id: string } };

export type Secretary = { name?: Maybe<string>; mobileNumber?: Maybe<string> };

/** What the parts of the consult room share. */
export type Room = {
  entry: RoomEntry;
  /** As it stands by now; `entry` has it as it was at the opening. */
  appointment: RoomAppointment;
  client: VeloraClient;
  /** For whom the appointment is, once the family is known. */
  patient?: Patient;
  secretary?: Secretary;
  /** As drawn. What runs later, from a timer or an answer, asks `latest`. */
  state: RoomState;
  latest: () => RoomState;
  send: (event: RoomEvent) => void;
  /** Tells of each record once it has come over the channel, but not of the history. Returns what ends it. */
  onHeard: (tell: (record: ChatMessage) => void) => () => void;
  /** What is published resolves once the others can read it, which is also when it comes back into the list. */
  channel: RoomChannel;
  /** A call to the back end has failed: analytics and the crash reporter hear of it. */
  report: (operation: string, error: unknown) => void;
  /** The same for analytics alone, of a load that records its failures itself. */
  tell: (operation: string, error: unknown) => void;
};
