import { createContext, use } from 'react';
import type { Moves } from '../layout/useMoves';
import type { Transfer } from '../layout/useTransfer';
import type { ChatMessage } from '../protocol';
import type { Room } from './types';

type OpenRoom = {
  room: Room;
  moves: Moves;
  transfer: Transfer;
  /** Shows a file that either side has shared. */
  openFile: (record: ChatMessage) => void;
};

/** Gives the open room to the messages in the chat, whose buttons act on it. */
export const OpenRoomContext = createContext<OpenRoom | null>(null);

export function useOpenRoom() {
  const open = use(OpenRoomContext);
  if (!open) throw new Error('useOpenRoom needs an open consult room above it');
  return open;
}
