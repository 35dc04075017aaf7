/*
 * Holds whether the share view is open and reports opening, closing and completed shares. Sharing
 * itself leaves the view as it is; only close ends it.
 */
import { useState } from 'react';
import type { Reader } from '@/components/shared/booking/useReader';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { getDoctorShareMessage } from '@/helpers/text';
import { shareText } from '@/platform/sharing';
import { shareClicked } from './events';

export function useSharing(reader: Reader) {
  const [isSharing, setIsSharing] = useState(false);
  return {
    isSharing,
    open: (doctor: DoctorRecord) => {
      setIsSharing(true);
      shareClicked('icon', reader, doctor);
    },
    close: (doctor: DoctorRecord) => {
      setIsSharing(false);
      shareClicked('goBack', reader, doctor);
    },
    share: async (doctor: DoctorRecord) => {
      // A rejected share counts as not shared, so no event is sent and no error reaches the
      // caller.
      const isShared = await shareText(getDoctorShareMessage(doctor)).catch(() => false);
      if (isShared) shareClicked('profile', reader, doctor);
    },
  };
}
