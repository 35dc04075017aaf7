import { within } from '@/common/within';
import { CommonBugFender } from '@/platform/logging';

const LIMIT = 15_000;

/** A load that ends in time, and whose failure is told to us as well. */
export async function told<Found>(issue: string, load: () => Promise<Found>) {
  try {
    return await within(LIMIT, load(), issue);
  } catch (error) {
    void CommonBugFender(issue, error);
    throw error;
  }
}
