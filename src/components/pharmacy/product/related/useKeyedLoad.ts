/*
 * Runs a load for each new key, with a limit of 15 seconds, and keeps the answer together with its
 * key.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { within } from '@/common/within';
import { useNewestWins } from '@/helpers/newestWins';

const LIMIT = 15_000;

type Answered<Answer> = { key: string; value?: Answer };

/** Loads whenever the key changes. An answer counts only for the key for which it was asked. */
export function useKeyedLoad<Answer>(
  key: string,
  load: () => Promise<Answer>,
  onFailure?: (error: unknown) => void,
) {
  const loads = useNewestWins();
  const [answered, setAnswered] = useState<Answered<Answer>>({ key: '' });

  const start = useEffectEvent(() => {
    if (!key) return loads.stop();
    return loads.run(() => within(LIMIT, load(), 'Reading what belongs to the product'), {
      onAnswer: (value) => setAnswered({ key, value }),
      onFailure(error) {
        setAnswered({ key });
        onFailure?.(error);
      },
    });
  });
  useEffect(() => void start(), [key]);

  // Compares during render, so an old value disappears at once when the key changes. A failure
  // stores the key without a value, which ends the loading state too.
  const isKnown = answered.key === key;
  return { value: isKnown ? answered.value : undefined, isLoading: !!key && !isKnown };
}
