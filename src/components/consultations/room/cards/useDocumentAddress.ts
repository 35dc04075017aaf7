import { useEffect, useEffectEvent, useState } from 'react';
import { getLumyxUrls } from '@/graphql/calls/records';
import { useNewestWins } from '@/helpers/newestWins';
import { useOpenRoom } from '../core/context';
import type { ChatMessage } from '../protocol';

/** Addresses of the record platform's files run out: a fresh one is asked for when the file is shown. */
export function useDocumentAddress({ lumyxId, url = '' }: ChatMessage) {
  const { room } = useOpenRoom();
  const loads = useNewestWins();
  const [address, setAddress] = useState(lumyxId ? '' : url);
  const renew = useEffectEvent((id: string) =>
    loads.run(() => getLumyxUrls(room.client, room.appointment.patientId, [id]), {
      onAnswer: ({ urls }) => setAddress(urls[0] || url),
      onFailure(error) {
        room.report('downloadDocuments', error);
        setAddress(url);
      },
    }),
  );
  useEffect(() => {
    if (lumyxId) renew(lumyxId);
  }, [lumyxId]);
  return address;
}
