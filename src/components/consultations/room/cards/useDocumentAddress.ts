import { getLumyxUrls } from '@/graphql/calls/records';
import { useLoad } from '@/helpers/useLoad';
import { useOpenRoom } from '../core/context';
import type { ChatMessage } from '../protocol';

/** Addresses of the record platform's files run out: a fresh one is asked for when the file is shown. */
export function useDocumentAddress({ lumyxId, url = '' }: ChatMessage) {
  const { room } = useOpenRoom();
  const { state, answer } = useLoad(
    'ChatRoom_getLumyxUrls',
    () => getLumyxUrls(room.client, room.appointment.patientId, [lumyxId ?? '']),
    { key: lumyxId ?? '', onFailure: (error) => room.tell('downloadDocuments', error) },
  );
  if (lumyxId && state === 'loading') return '';
  return answer?.urls[0] || url;
}
