import type { ReadingType } from '../vocabulary';

export type LandingParams = {
  movedFrom?: string;
  /** What was just added: the page opens on it, whatever was looked at before. */
  reading?: { id?: string | null; readingType?: ReadingType | null };
};
