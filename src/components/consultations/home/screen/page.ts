import type { Reader } from '@/components/shared/booking/useReader';
import type { ConsultHomeParams, OnItemClick, Section } from '../types';

/** What the sections need to know of the page that they stand on. */
export type Page = {
  params: ConsultHomeParams;
  reader: Reader;
  isOnlineConsultMode: boolean;
  /** The chosen place counts for more than the next free time. */
  locationFlagOnlineConsultation: boolean;
  report: (place: { section: Section; rank: number }) => OnItemClick;
};
