import { useRef, useState } from 'react';
import { CommonBugFender } from '@/platform/logging';
import { failureOf, type SaveError } from './settle';

/**
 * Runs one change at a time, and keeps why the last one did not succeed. A failure is recorded under the tag; without
 * one it is not recorded, nor where `isRecorded` says no.
 */
export function useSaving(
  tellFailure?: (failure: unknown) => void,
  isRecorded: (failure: unknown) => boolean = () => true,
) {
  const isRunning = useRef(false);
  const [isBusy, setIsBusy] = useState(false);
  const [error, setError] = useState<SaveError>();

  async function run(tag: string, work: () => Promise<void>) {
    // A second tap may come before the screen has drawn that it is busy.
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    setError(undefined);
    try {
      await work();
    } catch (failure) {
      if (tag && isRecorded(failure)) void CommonBugFender(tag, failure);
      setError(failureOf(failure));
      tellFailure?.(failure);
    } finally {
      isRunning.current = false;
      setIsBusy(false);
    }
  }

  return { isBusy, error, run };
}
