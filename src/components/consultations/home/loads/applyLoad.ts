import { inTime } from '@/common/inTime';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import type { Patient } from '@/providers/appCommonValues';
import { CommonBugFender } from '@/platform/logging';

/** Resolves with what shows the answer. */
export type Load = { load: () => Promise<() => void>; operation: string; issue?: string };

type Options = { patient?: Patient; screen: string; isLatest: () => boolean };

/**
 * Shows what a load brings unless it comes too late. One that fails is recorded, and leaves things as they were.
 * Resolves with whether an answer came.
 */
export async function applyLoad({ load, operation, issue }: Load, { patient, screen, isLatest }: Options) {
  try {
    const show = await inTime(load(), operation);
    if (isLatest()) show();
    return true;
  } catch (error) {
    if (issue) void CommonBugFender(issue, error);
    postCTConsultAPIError(patient, screen, operation, error);
    return false;
  }
}
