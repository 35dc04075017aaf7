/*
 * Fills OrvanaCard with the texts, panel and button of each membership card. Cards that ask for a
 * renewal have a filled panel, those that invite to explore a plain one, and the offer to
 * non-members a gradient. Amounts pass through rupeesIfKnown or known with a fallback text, so a
 * card can be drawn before its figures are there.
 */
import { rupeesIfKnown } from '@/helpers/money';
import { OrvanaCard } from './OrvanaCard';

type Action = { onButtonPress: () => void };
type Amount = string | number | null;

/** What the chooser knows; each card shows a part of it. */
type MemberCardProps = Action & {
  savings?: Amount;
  credits?: Amount;
  /**
   * A number of days, unlike expired, which is a day already written out as text.
   */
  expiry?: Amount;
  expired?: string;
  renew?: boolean;
};

const expiredOn = (day?: string) => (day ? `Plan Expired on ${day}` : 'Plan Expired');

/**
 * Only a missing or empty amount uses the fallback. Zero is a real value: known(0, '--') gives
 * "0", which a plain truth test would lose.
 */
const known = (amount: Amount | undefined, otherwise: string) =>
  amount === undefined || amount === null || amount === '' ? otherwise : String(amount);

export const OrvanaTypeCard1 = ({ savings, expiry, onButtonPress }: MemberCardProps) => (
  <OrvanaCard
    panel="filled"
    lines={[
      `You saved ${rupeesIfKnown(savings, '--')} with orvana`,
      `Plan Expiring in ${known(expiry, '--')} days`,
    ]}
    isItalic
    action="RENEW"
    onButtonPress={onButtonPress}
  />
);

export const OrvanaTypeCard2 = ({ onButtonPress }: MemberCardProps) => (
  <OrvanaCard
    panel="filled"
    lines={['Don’t Lose on Free Deliveries', '& Cashbacks']}
    action="RENEW"
    onButtonPress={onButtonPress}
  />
);

export const OrvanaTypeCard3 = ({ savings, onButtonPress }: MemberCardProps) => (
  <OrvanaCard
    panel="plain"
    lines={[`You saved ${rupeesIfKnown(savings, '--')} with`, 'Orvana Membership']}
    action="EXPLORE"
    onButtonPress={onButtonPress}
  />
);

export const OrvanaTypeCard4 = ({ onButtonPress }: MemberCardProps) => (
  <OrvanaCard
    panel="plain"
    lines={['Don’t Lose on Free', 'Deliveries & Cashbacks']}
    action="EXPLORE"
    onButtonPress={onButtonPress}
  />
);

/**
 * Unknown savings read "Unable to Load" here, where cards 1 and 3 pass two dashes as the fallback.
 */
export const OrvanaTypeCard5 = ({ savings, expired, onButtonPress }: MemberCardProps) => (
  <OrvanaCard
    panel="filled"
    lines={[`You saved ${rupeesIfKnown(savings, 'Unable to Load')} with orvana`, expiredOn(expired)]}
    isItalic
    action="RENEW"
    onButtonPress={onButtonPress}
  />
);

/**
 * The ₹800 is fixed text and not the member's own figure, so savings isn't read.
 */
export const OrvanaTypeCard6 = ({ expired, onButtonPress }: MemberCardProps) => (
  <OrvanaCard
    panel="filled"
    lines={['Save upto ₹800 monthly', expiredOn(expired)]}
    isItalic
    action="RENEW"
    onButtonPress={onButtonPress}
  />
);

/**
 * The validity is shown in months, while expiry on card 1 is shown in days.
 */
type OfferProps = Action & { price?: Amount; validity?: Amount };

/** For who is no member. */
export const OrvanaTypeCard7 = ({ price, validity, onButtonPress }: OfferProps) => (
  <OrvanaCard
    panel="gradient"
    lines={[
      'Free Deliveries and Cashbacks',
      `Buy Orvana @ ${rupeesIfKnown(price, 'Unable to Load')} for ${known(validity, 'Unable to Load')} months`,
    ]}
    isItalic
    action="BUY NOW"
    onButtonPress={onButtonPress}
  />
);
