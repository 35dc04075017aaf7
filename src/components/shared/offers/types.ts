import type { Maybe } from '@/common/maybe';
import type { Instant } from '@/helpers/dates';

type Words = Maybe<{ text?: Maybe<string> }>;

/** A personal offer, as the back end gives it. */
export type Offer = {
  offer_id?: Maybe<string | number>;
  /** A ready-made picture that stands in place of the texts. */
  offer_image_final?: Maybe<string>;
  /** Seconds. */
  start_at?: Maybe<number | string>;
  expired_at?: Instant;
  template_name?: Maybe<string>;
  coupon_code?: Maybe<string>;
  notch_text?: Words;
  is_active?: Maybe<boolean>;
  title?: Words;
  subtitle?: Words;
  cta?: Maybe<{ text?: Maybe<string>; path?: Maybe<{ vertical?: Maybe<string>; param?: Maybe<string> }> }>;
  heading?: string;
};
