import { useUIElements } from '@/components/ui/UIElementsContext';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';

/** Runs one thing at a time, for which the user waits. */
export function useOrderWork(tellFailure: (failure: unknown) => void = handleGraphQlError) {
  const { setLoading } = useUIElements();
  const { run } = useSaving(tellFailure);
  return (issue: string, work: () => Promise<void>) =>
    run(issue, async () => {
      setLoading(true);
      try {
        await work();
      } finally {
        setLoading(false);
      }
    });
}
