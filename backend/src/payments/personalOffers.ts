/*
 * Answers a signed-in user with offer cards, recent medicine searches, SKUs to buy again and
 * popular SKUs. Coupons are filtered by expiry, line of business and membership, turned into cards
 * by offerRecord, and then thinned out or extended by chosenFor according to the account. A
 * request without a vertical counts as home, which has its own selection and may add cards that
 * carry no coupon.
 */
import { consultPackages } from '../../demo/consultPackages.ts';
import { isOnBadDay, type Account } from '../core/accounts.ts';
import { originOf, signedIn, type Context } from '../core/context.ts';
import { coupons, endOf, type Coupon } from '../core/coupons.ts';
import { DAY, HOUR } from '../core/dates.ts';
import { membershipOf } from '../core/membership.ts';
import { rupees } from '../core/money.ts';
import { pictureAddress } from '../core/pictures.ts';
import { searchesOf, type Search } from '../core/searches.ts';
import { popular } from '../pharmacy/discovery.ts';
import { ordersOf } from '../pharmacy/orders.ts';

/** How an offer names the line of business in which it is used, and which template draws it. */
const lines: Partial<
  Record<Coupon['type'], { vertical: string; request: string; what: string; template: string }>
> = {
  Pharmacy: {
    vertical: 'pharmacy',
    request: 'PHARMA',
    what: 'medicines',
    template: 'pharmacy_first_transaction',
  },
  // "consulation" is how the application spells it.
  Consult: {
    vertical: 'consulation',
    request: 'CONSULT',
    what: 'consultations',
    template: 'consultation_first',
  },
  diag: { vertical: 'diagnostics', request: 'DIAGNOSTIC', what: 'lab tests', template: 'default' },
};

/** The offer whose card an editor has drawn. */
const DRAWN = 'CHECKUP20';

/**
 * Turns a coupon into the card that the application draws. The type must have an entry in lines,
 * which getPersonalizedOffers ensures by filtering before it maps.
 */
function offerRecord(origin: string, coupon: Coupon) {
  const { code, type, textOffer } = coupon;
  const { vertical, what, template } = lines[type]!;
  // The text is cut at each comma followed by a space: the first part becomes the title, the
  // second the subtitle, and further parts are dropped. A Pharmacy text "20% off, on your first
  // order" gives the title "20% off on medicines" and the subtitle "on your first order".
  const [start = '', subtitle = ''] = textOffer.split(', ');
  // "20% off" needs "on medicines" behind it; "Free delivery" says enough.
  const title = /^\d+%/.test(start) ? `${start} on ${what}` : start;
  // One end serves both the expiry of the card and the countdown in its notch, so the two cannot
  // disagree.
  const end = endOf(coupon);
  return {
    offer_id: `offer-${code.toLowerCase()}`,
    template_name: template,
    offer_image_final:
      code === DRAWN ? pictureAddress(origin, 'offer', 'flask', `${title}, ${subtitle}, with ${code}`) : null,
    start_at: Math.floor((Date.now() - DAY) / 1000),
    expired_at: end.toISOString(),
    is_active: true,
    coupon_code: code,
    notch_text: {
      text: 'Ends in {time_till_expiry}',
      values: { time_till_expired_at: { value: end.toISOString() } },
    },
    title: { text: title },
    subtitle: { text: subtitle },
    cta: { text: type === 'Pharmacy' ? 'SHOP NOW' : 'BOOK NOW', path: { vertical, param: '' } },
  };
}

/**
 * Looked up once when the module loads. The demo packages must include one marked oneTap with at
 * least one plan, or withoutCoupon throws when it reads the name and price.
 */
const oneTap = consultPackages.find((one) => one.oneTap)!;

/** What home offers without a coupon: a package of consultations, and a page by its link. */
const withoutCoupon = () =>
  [
    {
      title: `${oneTap.name} for ${rupees(oneTap.plans[0]!.price)}`,
      subtitle: 'With the next free one',
      path: { vertical: 'consult_package', param: `packageType=OneTap&packageId=${oneTap.id}` },
    },
    {
      title: 'Find the right specialist',
      subtitle: 'For you and your family',
      path: { vertical: '', param: 'vudovuderovozi://specialties' },
    },
  ].map(({ title, subtitle, path }) => ({
    offer_id: `offer-${path.param}`,
    template_name: 'consultation_first',
    offer_image_final: null,
    start_at: Math.floor((Date.now() - DAY) / 1000),
    expired_at: new Date(Date.now() + 10 * DAY).toISOString(),
    is_active: false,
    coupon_code: null,
    notch_text: { text: 'Ends in {time_till_expiry}' },
    title: { text: title },
    subtitle: { text: subtitle },
    cta: { text: 'BOOK NOW', path },
  }));

/**
 * Keeps the searches of the given types in the order they came in. A search without a time is
 * dated now.
 */
const texts = (searches: Search[], types: Search['type'][]) => ({
  search_text: searches
    .filter(({ type }) => types.includes(type))
    .map(({ typeId, at }) => ({ text: typeId, created_at: new Date(at ?? Date.now()).toISOString() })),
});

/**
 * Derived from offerRecord, so a field added there reaches chosenFor without a second declaration.
 */
type Offer = ReturnType<typeof offerRecord>;

/**
 * Most users have a strip of offers. Somebody new has one, whose card is as wide as the page; whom the hospital knows
 * finds the drawn one alone on home, and who should renew their membership its card. On the bad day an offer for
 * consultations has just run out.
 */
function chosenFor(account: Account, offers: Offer[], isForHome: boolean) {
  // The order of the checks matters: a new account gets its single offer even on a bad day, and
  // the rules for home further down apply only to accounts that got past the earlier returns.
  const { kind, mobile } = account;
  if (kind === 'new') return offers.slice(0, 1);
  if (!isForHome && isOnBadDay(account)) {
    const expired_at = new Date(Date.now() - HOUR).toISOString();
    // Index 0 is falsy, so just the first offer gets the expiry of an hour ago; the others pass
    // through unchanged. The copy leaves the original record alone.
    return offers.map((offer, at) => (at ? offer : { ...offer, expired_at }));
  }
  // Only the card for the DRAWN code has an image, so this leaves that one, or an empty list if
  // its coupon was filtered out before.
  if (isForHome && kind === 'hospitalPatient') return offers.filter((offer) => offer.offer_image_final);
  if (!isForHome) return offers;
  // On home, numbers outside this prefix get their coupon offers followed by the two cards without
  // a coupon. Numbers with it go on to the membership card alone.
  if (!mobile.startsWith('98998')) return [...offers, ...withoutCoupon()];
  return offers
    .filter(({ coupon_code }) => coupon_code === 'ORVANA25')
    .map((offer) => ({ ...offer, template_name: 'ORVANA' }));
}

/**
 * The value is matched against request in lines, such as "PHARMA", and not against the field
 * called vertical there. Null, missing or empty means home.
 */
type Arguments = { vertical?: string | null };

export function getPersonalizedOffers(_: unknown, { vertical }: Arguments, context: Context) {
  const account = signedIn(context);
  const isMember = !!membershipOf(account);
  // The check on lines[type] drops coupons of types without a line of business, on home too, where
  // no vertical narrows the list. Coupons for members are then held back from everybody else.
  const offers = coupons
    .filter(
      ({ type, isExpired }) => !isExpired && lines[type] && (!vertical || lines[type].request === vertical),
    )
    .filter(({ membersOnly }) => !membersOnly || isMember)
    .map((coupon) => offerRecord(originOf(context), coupon));
  const searches = searchesOf(account, '');
  const typed = texts(searches, ['MEDICINE_SEARCH']);
  // One SKU per order line, repeats included. The Set below keeps the first occurrence of each
  // before the cut to 20, so A, B, A becomes A, B and repeats use up no places.
  const ordered = ordersOf(account).flatMap((order) => order.lines.map(({ product }) => product.sku));
  return {
    response: {
      personalized_data: {
        offers_for_you: chosenFor(account, offers, !vertical),
        offers_for_you_metadata: {
          section_heading: 'Offers for you',
          pharmacy_cart_text: 'Save more on your medicines',
          diagnostics_cart_text: 'Save more on your lab tests',
          consult_cart_text: 'Save more on your consultation',
        },
        buy_again_sku_list: [...new Set(ordered)].slice(0, 20),
        consult: { search_text: [] },
        diagnostic: { search_text: [] },
        pharmacy: typed,
        global_search_text: typed,
        pharma_home_reco_v1: {
          heading: 'Recommended for you',
          items: popular.slice(0, 10).map(({ sku }) => sku),
        },
      },
    },
  };
}
