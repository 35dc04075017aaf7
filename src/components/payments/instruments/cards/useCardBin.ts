/*
 * Looks up a card by its first six digits and tells the parent whether the number can be valid.
 * The newest look-up wins, so a late answer for earlier digits is not heard.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useNewestWins } from '@/helpers/newestWins';
import { CardInfo, type CardBin } from '@/platform/payments';

const BIN = 6;

type Valid = { isCardValid: boolean; setisCardValid: (isValid: boolean) => void };

/** What the first digits of a card tell, asked for while it is typed. */
export function useCardBin({ isCardValid, setisCardValid }: Valid) {
  const lookups = useNewestWins();
  const asked = useRef('');
  const [bin, setBin] = useState<CardBin>();
  const [isUnchecked, setUnchecked] = useState(false);

  // Runs once on mount, clearing a verdict that the parent may still hold.
  const begin = useEffectEvent(() => setisCardValid(true));
  useEffect(() => begin(), []);

  function lookUp(digits: string) {
    const start = digits.length < BIN ? '' : digits.slice(0, BIN);
    // Typing past the sixth digit asks nothing new, unless the card was found invalid.
    if (start && start === asked.current && isCardValid) return;
    asked.current = start;
    setBin(undefined);
    setUnchecked(false);
    if (!start) {
      lookups.stop();
      setisCardValid(true);
      return;
    }
    lookups.run(() => CardInfo(start), {
      onAnswer: (answer) => {
        setBin(answer);
        setisCardValid(!!answer.brand);
      },
      onFailure: (error) => {
        // Forgotten so that the same digits can be asked again.
        asked.current = '';
        // A service that is out of reach says nothing about the card.
        const isRefused = /card look-up: 4/.test((error as Error).message);
        setUnchecked(!isRefused);
        setisCardValid(!isRefused);
      },
    });
  }

  return { bin, isUnchecked, lookUp };
}
