import type { Maybe } from '@/common/maybe';
import { getAge } from '@/helpers/dates';
import { getUserType } from '@/helpers/profiles';
import { storage } from '@/platform/storage';
import type { Profile } from './people';
import { nameOf } from './people';
import { postCleverTapEvent } from './senders';

type Offer = {
  title?: Maybe<{ text?: Maybe<string> }>;
  subtitle?: Maybe<{ text?: Maybe<string> }>;
  cta?: Maybe<{ text?: Maybe<string>; path?: Maybe<{ vertical?: Maybe<string> }> }>;
  coupon_code?: unknown;
  expired_at?: unknown;
  offer_id?: unknown;
};

/** `trigger` says whether the offer was shown or tapped. */
export function postOfferCardClickEvent(
  offer: Maybe<Offer>,
  position: string,
  isExpired: boolean,
  profiles: Parameters<typeof getUserType>[0],
  patient: Maybe<Profile>,
  notch: Maybe<string>,
  isMember: boolean,
  numberOfOffers: number,
  trigger: string,
) {
  postCleverTapEvent('Homepage Offers for you Activity', {
    User_Type: getUserType(profiles),
    'Patient Name': patient?.firstName || 'NA',
    'Patient UHID': patient?.uhid || 'NA',
    'Patient age': patient ? getAge(patient.dateOfBirth) : undefined,
    'Orvana Member': isMember ? 'True' : 'False',
    'Customer ID': patient?.id || 'NA',
    'Patient gender': patient?.gender || 'NA',
    'Mobile number': patient?.mobileNumber || 'NA',
    'Page name': 'HomePage',
    'Offer Content': offer?.title?.text || '',
    Timer: isExpired ? 'No' : 'Yes',
    'Coupon Code': offer?.coupon_code,
    'Offer tile sequence': position,
    LOB: offer?.cta?.path?.vertical || '',
    'Offer Notch Test': notch,
    'Offer CTA Text': offer?.cta?.text,
    'Offer Expiry': offer?.expired_at,
    'Offer ID': offer?.offer_id,
    'Offer Subtitle': offer?.subtitle?.text,
    'Number of offers': numberOfOffers,
    trigger_type: trigger,
  });
}

const LAST_SHOWN = 'MEDIBAR_EVENT_VIEWED';
const FIVE_MINUTES = 5 * 60_000;

/** Several pages show the bar with what is under way, so it is reported at most every five minutes. */
export async function postMedibarViewedEvent(patient: Maybe<Profile>, pageName: string) {
  try {
    const last = Number(await storage.get(LAST_SHOWN)) || 0;
    if (Date.now() - last < FIVE_MINUTES) return;
    postCleverTapEvent('Medibar Viewed', {
      'Patient name': nameOf(patient),
      'Patient UHID': patient?.uhid,
      'Patient gender': patient?.gender,
      'Mobile Number': patient?.mobileNumber,
      'Customer ID': patient?.id,
      'Page name': pageName,
    });
    await storage.set(LAST_SHOWN, String(Date.now()));
  } catch {
    // Without the time of the last report, none is sent.
  }
}
