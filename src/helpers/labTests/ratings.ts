import { defaultReasonList, positiveReasonList } from '@/config/strings/collectorFeedback';

const tags: Record<number, string | undefined> = {
  1: 'TERRIBLE',
  2: 'BAD',
  3: 'AVERAGE',
  4: 'GOOD',
  5: 'EXCELLENT',
};

/** A rating from one to five stars in a word. */
export const getReviewTag = (rating: number) => tags[rating] ?? '';

/** The reasons that a user may give for a rating. */
export function getReasonList(rating: number) {
  if (!tags[rating]) return [];
  return rating > 3 ? positiveReasonList : defaultReasonList;
}
