import { useState } from 'react';
import { getDoctorShareMessage } from '@/helpers/text';
import { shareText } from '@/platform/sharing';
import type { DoctorRecord } from '../types';
import type { Reader } from '../useReader';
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
      const isShared = await shareText(getDoctorShareMessage(doctor)).catch(() => false);
      if (isShared) shareClicked('profile', reader, doctor);
    },
  };
}
