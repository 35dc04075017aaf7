/*
 * Holds the state of the new card form and joins the look-up, the offers and the rules into one
 * object for the view. Each typed text is first rewritten in its set form and then stored. The
 * digits taken from the number drive the look-up, whose answer decides on support and outage and
 * lets the search for an offer begin.
 */
import { useState } from 'react';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import type { NewCardProps } from '../../sections';
import { classify, digitsOf, longestWritten, writtenNumber } from './cardNumber';
import { writtenExpiry } from './expiry';
import { acceptance, isDown, isFilledIn } from './newCard';
import { useCardBin } from './useCardBin';
import { useCardOffer } from './useCardOffer';

export function useNewCard(props: NewCardProps) {
  const { isCardValid, cardTypes, onPressNewCardPayNow } = props;
  const [number, setNumber] = useState('');
  const [name, setName] = useState('');
  const [expiry, setExpiry] = useState('');
  const [cvv, setCvv] = useState('');
  const [isSaved, setSaved] = useState(true);

  const digits = digitsOf(number);
  const { bin, isUnchecked, lookUp } = useCardBin(props);
  // After a failed connection the same digits go out again once there is news.
  useAgainOnNews(isUnchecked, () => lookUp(digits));
  const bestOffer = useCardOffer(digits, bin, props);
  const { isSupported, outage } = acceptance(bin, cardTypes);

  return {
    number,
    name,
    expiry,
    cvv,
    isSaved,
    brand: bin?.brand,
    bestOffer,
    isSupported,
    isUnchecked,
    outage,
    longestNumber: longestWritten(digits),
    longestCvv: classify(digits).longestCvv,
    /** Tells whether the number is as long as it can be. */
    typeNumber(text: string) {
      const written = writtenNumber(text, number);
      const next = digitsOf(written);
      setNumber(written);
      // The new digits are handed over directly, because `digits` keeps the old number until the
      // next render.
      lookUp(next);
      return next.length === classify(next).longest;
    },
    /** Tells whether it is complete. */
    typeExpiry(text: string) {
      const written = writtenExpiry(text, expiry);
      setExpiry(written);
      return written.length === 5;
    },
    typeCvv: (text: string) => setCvv(digitsOf(text)),
    typeName: setName,
    toggleSaved: () => setSaved(!isSaved),
    canPay:
      !!bin?.brand &&
      isCardValid &&
      isSupported &&
      !isDown(outage) &&
      isFilledIn({ digits, name, expiry, cvv }),
    // Checks nothing itself, so it should be called only while `canPay` is true. An expiry of
    // 08/34 is split into 08 and 34.
    pay: () =>
      onPressNewCardPayNow(
        {
          cardType: bin?.brand ?? '',
          cardNumber: digits,
          ExpMonth: expiry.slice(0, 2),
          ExpYear: expiry.slice(3),
          CVV: cvv,
          name: name.trim(),
        },
        isSaved,
        bestOffer,
      ),
  };
}

export type NewCardForm = ReturnType<typeof useNewCard>;
