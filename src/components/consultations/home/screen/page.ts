import type { Reader } from '@/components/shared/booking/useReader';
import type { ConsultHomeParams, OnItemClick, Section } from '../types';

/** The facts about the page that all of its sections need. */
export type Page = {
  params: ConsultHomeParams;
  reader: Reader;
  isOnlineConsultMode: boolean;
  /** The chosen place counts for more than the next free time. */
  locationFlagOnlineConsultation: boolean;
  report: (place: { section: Section; rank: number }) => OnItemClick;
};
