import type { Maybe } from '@/common/maybe';
import type { Rating } from '@/components/ui/RatingSmilyView';
import { diagnostics } from '@/config/strings/labTests';
import { defaultReasonList, positiveReasonList } from '@/config/strings/collectorFeedback';

type Person = { name?: Maybe<string>; profilePic?: Maybe<string> };
export type Visit = { phleboRating?: Maybe<number | string>; diagnosticPhlebotomists?: Maybe<Person> };

/** An order as any page hands it over. */
export type RatableOrder = {
  id?: Maybe<string>;
  displayId?: Maybe<string | number>;
  patientId?: Maybe<string>;
  orderStatus?: Maybe<string>;
  createdDate?: Maybe<string>;
  slotDateTimeInUTC?: Maybe<string>;
  attributesObj?: Maybe<{ slotDurationInMinutes?: Maybe<number>; [more: string]: unknown }>;
  paymentType?: Maybe<string>;
  totalPrice?: Maybe<number>;
  diagnosticOrderLineItems?: Maybe<readonly Maybe<{ itemName?: Maybe<string> }>[]>;
  diagnosticOrderPhlebotomists?: Maybe<Visit>;
};

export type TestRatingParams = {
  orderDetails?: RatableOrder;
  /** What the user has chosen already, on the page before. */
  ratingStar?: number;
  csatStatus?: Rating;
  /** What was said about the order before, where that is known. */
  orderFeedBack?: Maybe<readonly unknown[]>;
  /** One of `DIAGNOSTIC_RATING_SOURCE`. */
  source?: string;
  /** The number by which users know the order, of a link. */
  orderId?: string;
};

/** How the order went as a whole. */
export type OverallFeedback = { rating?: Rating; reason: string; ownWords?: string };
/** How the collector did. */
export type CollectorFeedback = { stars: number; reasons: readonly string[]; comment: string };

export const isOthers = (reason: string) => reason.toLowerCase() === diagnostics.othersText;

export const reasonTextOf = ({ reason, ownWords = '' }: OverallFeedback) =>
  isOthers(reason) ? ownWords : reason;

export const isOverallComplete = (feedback: OverallFeedback) =>
  Boolean(feedback.rating) && (!isOthers(feedback.reason) || Boolean(feedback.ownWords));

const otherFeedback = defaultReasonList.at(-1)!.title;
const positiveFeedback = positiveReasonList[0]!.title;

export const takesComment = ({ reasons }: CollectorFeedback) =>
  reasons.includes(otherFeedback) || reasons.includes(positiveFeedback);

export const isCollectorComplete = ({ stars, reasons, comment }: CollectorFeedback) =>
  stars > 0 && (!reasons.includes(otherFeedback) || Boolean(comment.trim()));

/** Adds a reason at the end, or takes it out. */
export const toggled = (reasons: readonly string[], reason: string) =>
  reasons.includes(reason) ? reasons.filter((one) => one !== reason) : [...reasons, reason];
