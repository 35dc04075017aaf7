import type { NotificationEntry as SentEntry } from '@/api/delivery';
import { rowOf, type NotificationEntry } from '../list/model';

/**
 * The list to keep: what the service sent, without repeats and without what leads nowhere or cannot be read.
 * What was read on this phone stays read.
 */
export function withReadState(sent: readonly SentEntry[], kept: readonly NotificationEntry[]) {
  const readState = new Map(kept.map(({ _id, isActive }) => [_id, isActive]));
  const seen = new Set<string | undefined>();
  return sent
    .filter((entry) => {
      const id = entry.notificatio_details?.id;
      if (seen.has(id) || !rowOf(entry)) return false;
      seen.add(id);
      return true;
    })
    .map((entry) => ({ ...entry, isActive: readState.get(entry._id) ?? true }));
}
