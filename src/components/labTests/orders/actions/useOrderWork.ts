import { useEffect } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { isRefused } from '@/helpers/settle';
import { useIsInFront } from '@/helpers/useIsInFront';
import { useSaving } from '@/helpers/useSaving';

/** Where the back end answers that something cannot be, nothing has failed. */
const isFailure = (failure: unknown) => !isRefused(failure) || Boolean(failure.code);

/** Runs one thing at a time, for which the user waits on this page, and not on one that opens meanwhile. */
export function useOrderWork(tellFailure: (failure: unknown) => void = handleGraphQlError) {
  const { setLoading } = useUIElements();
  const { isBusy, run } = useSaving(tellFailure, isFailure);
  const isInFront = useIsInFront();
  const isWaiting = isBusy && isInFront;
  useEffect(() => {
    if (!isWaiting) return undefined;
    setLoading(true);
    return () => setLoading(false);
  }, [isWaiting, setLoading]);
  return run;
}
