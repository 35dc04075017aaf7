import { useState } from 'react';
import { CommonBugFender } from '@/platform/logging';
import { SaveError } from './settle';

/** Runs one change at a time, and keeps what became of the last one for the notice on the screen. */
export function useSaving(tellFailure: (failure: unknown) => void) {
  const [isBusy, setIsBusy] = useState(false);
  const [error, setError] = useState<SaveError>();

  async function run(tag: string, work: () => Promise<void>) {
    if (isBusy) return;
    setIsBusy(true);
    setError(undefined);
    try {
      await work();
    } catch (failure) {
      void CommonBugFender(tag, failure);
      setError(failure instanceof SaveError ? failure : new SaveError('unsure'));
      tellFailure(failure);
    } finally {
      setIsBusy(false);
    }
  }

  return { isBusy, error, run };
}
