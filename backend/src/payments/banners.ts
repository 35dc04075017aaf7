/*
 * Picks the banners that one place of the application shows to an account. A fixed list is
 * narrowed by the place asked for, by whether the account has a membership or is with the partner,
 * and by the kind of display. What is left keeps the order of the list and becomes records with a
 * picture address, words and the action that follows a tap. Nothing is stored or changed by a
 * request: the list is built once when the module loads.
 */
import type { Account } from '../core/accounts.ts';
import { originOf, ownMobile, type Context } from '../core/context.ts';
import { membershipOf, orvanaPlans } from '../core/membership.ts';
import { rupees } from '../core/money.ts';
import { pictureAddress } from '../core/pictures.ts';
import { isWithPartner } from '../membership/benefits.ts';
import { categories } from '../pharmacy/catalogue.ts';

/**
 * An entry has either words or texts. If both were given, the texts would go out as the template
 * and the words would still be handed to the picture.
 */
type Banner = {
  id: string;
  contexts: string[];
  icon: string;
  /** They stand in the picture; words after "|" stand smaller below. */
  words?: string;
  /** In their place, what the application writes over the picture; "<orvana>" becomes the logo. */
  texts?: Record<string, string>;
  type: string;
  action: string;
  /** A category of the pharmacy. */
  category?: string;
  for?: 'members' | 'others' | 'customers of the bank';
  display?: 'banner' | 'card';
};

/**
 * Reckoned once at loading, so the price in the words stays the same until the process starts
 * again. An empty list of plans would make it Infinity.
 */
const lowest = Math.min(...orvanaPlans.map(({ currentSellingPrice }) => currentSellingPrice));
/**
 * MEMBERSHIP_DETAILS is not among these, so a banner for that place has to name it in addition.
 */
const everywhere = ['HOME', 'PHARMACY_HOME', 'DIAGNOSTIC_HOME', 'VC_DOCTOR_PROFILE', 'VC_CART'];

/**
 * The order here is the order of the answer. An entry without "for" is shown to both members and
 * others.
 */
const banners: Banner[] = [
  {
    id: 'join-orvana',
    contexts: everywhere,
    icon: 'crown',
    words: `Become an Orvana member|From ${rupees(lowest)}`,
    type: 'REDIRECT',
    action: 'UPGRADE_ORVANA',
    for: 'others',
  },
  {
    id: 'orvana-benefits',
    contexts: [...everywhere, 'MEMBERSHIP_DETAILS'],
    icon: 'crown',
    words: 'Your Orvana benefits|See all that you can use',
    type: 'REDIRECT',
    action: 'MEMBERSHIP_DETAIL_ORVANA',
    for: 'members',
  },
  {
    id: 'doctor-on-call',
    contexts: ['HOME', 'MEMBERSHIP_DETAILS'],
    icon: 'phone-call',
    texts: {
      headerText1: 'Talk to a doctor now',
      headerText2: 'Free for members',
      headerText3: 'of <orvana>',
      subHeaderText1: 'A doctor calls you back',
      subHeaderText2: 'Day and night',
      Button: 'CALL ME',
    },
    type: 'CALL_API',
    action: 'CALL_EXOTEL_API',
    for: 'members',
  },
  {
    id: 'bank-plan',
    contexts: ['HOME'],
    icon: 'bank',
    words: 'Your bank cares for you|See what your plan gives',
    type: 'REDIRECT',
    action: 'MEMBERSHIP_DETAIL',
    for: 'customers of the bank',
  },
  {
    id: 'lab-tests-at-home',
    contexts: ['HOME', 'PHARMACY_HOME'],
    icon: 'test-tube',
    texts: {
      headerText1: 'Lab tests',
      headerText2: 'at your home',
      headerText3: 'cost less with <orvana>',
      subHeaderText1: 'Your samples are collected at home',
      subHeaderText2: 'Reports within 24 hours',
      Button: 'SEE ALL TESTS',
      ButtonSubText: 'Lower prices with <orvana>',
      fineText: 'Some reports take longer',
    },
    type: 'REDIRECT',
    action: 'DIAGNOSTICS_LANDING',
  },
  {
    id: 'medicines',
    contexts: ['HOME', 'DIAGNOSTIC_HOME'],
    icon: 'pill',
    words: 'Medicines to your door|Within hours in your city',
    type: 'REDIRECT',
    action: 'PHARMACY_LANDING',
  },
  {
    id: 'health-devices',
    contexts: ['PHARMACY_HOME', 'PHARMACY_HOME_STICKY'],
    icon: 'wave-sine',
    words: 'Health devices|Up to 45% off',
    type: 'REDIRECT',
    action: 'MEDICINE_LISTING',
    category: 'Health Devices',
  },
  {
    id: 'records',
    contexts: ['HOME'],
    icon: 'folder-open',
    words: 'Your health records|All in one place',
    type: 'REDIRECT',
    action: 'PHR',
    display: 'card',
  },
];

/**
 * The category is looked up by its exact title. If no title matches, the two category members are
 * left out of meta and the rest of the record stays as it is.
 */
function recordOf(origin: string, banner: Banner) {
  const { id, icon, words = '', texts, type, action, category, display = 'banner' } = banner;
  const found = categories.find(({ title }) => title === category);
  // "Medicines to your door|Within hours in your city" gives one header text for each side of the
  // bar. A third part would be dropped, and words without a bar leave headerText2 undefined.
  const [headerText1, headerText2] = words.split('|');
  const meta = {
    action,
    message: '',
    app_action: action,
    ...(found && { category_id: found.id, category_name: found.title }),
  };
  return {
    _id: id,
    is_active: true,
    banner: pictureAddress(origin, texts ? 'scene' : 'banner', icon, words),
    banner_display_type: display,
    // Words that stand in the picture are only read out.
    banner_template_info: texts ?? { headerText1, headerText2 },
    cta_action: { type, url: '', meta },
    meta,
  };
}

/**
 * The bank's customers must be handled first, since the comparison below would treat them like
 * "others". For "others" its left side is false, so it holds just when the account has no
 * membership.
 */
function isFor(account: Account, { for: whom }: Banner) {
  if (whom === 'customers of the bank') return isWithPartner(account);
  return !whom || (whom === 'members') === !!membershipOf(account);
}

type Arguments = { mobile_number: string; banner_context: string; banner_display_type?: string[] | null };

export function GetAllGroupBannersOfUser(
  _: unknown,
  { mobile_number, banner_context, banner_display_type: types }: Arguments,
  context: Context,
) {
  const account = ownMobile(context, mobile_number);
  // Null or an empty list of display types means "banner", so the card "records" appears only when
  // "card" is asked for. A place that no banner names gives an empty list, still with success.
  const response = banners
    .filter((banner) => banner.contexts.includes(banner_context) && isFor(account, banner))
    .filter(({ display = 'banner' }) => (types?.length ? types : ['banner']).includes(display))
    .map((banner) => recordOf(originOf(context), banner));
  return { code: 200, success: true, message: 'Success', response };
}
