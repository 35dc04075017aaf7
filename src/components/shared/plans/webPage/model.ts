import { withQuery } from '@/helpers/links';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { isOwnHost } from '@/helpers/ownHosts';
import { normalise } from '@/platform/http/normalise';

export type CommonWebViewParams = {
  url?: string;
  title?: string;
  /** Who opened the page; "Diagnostic Cart" takes a chosen plan into the lab-test cart. */
  source?: string;
  orvanaEventSource?: string;
  /** Leaving goes back to the opener and not home. */
  isGoBack?: boolean;
  /** A plan that is chosen on the page is bought with the consultation that is being booked. */
  isForConsultation?: boolean;
  /** The page is the symptom assistant, which answers the back key itself. */
  isAskVelora?: boolean;
  hideHeader?: boolean;
  helpButton?: boolean;
  showVeloraPharmacyIcon?: boolean;
  isCallback?: boolean;
  onPlanSelected?: () => void;
};

/** What a page tells the application. */
export type PageMessage = {
  pageLoaded?: unknown;
  endAssesment?: unknown;
  newProfileAdded?: unknown;
  appointmentId?: string;
  doctorId?: string;
  consultModeSelected?: string;
  chatId?: string;
  specialtyData?: { specialtyId?: string; name?: string; specialistPluralTerm?: string };
  action?: string;
  selection?: string;
};

export type Heard = { message: PageMessage; isBack: boolean; plan?: MembershipPlan; isPaying: boolean };

/** Throws on a text that is no message. */
export function readMessage(text: string): Heard {
  const parsed = JSON.parse(text) as unknown;
  const message: PageMessage = typeof parsed === 'object' && parsed !== null ? parsed : {};
  const isPaying = message.action === 'PAY';
  const choice = isPaying ? (JSON.parse(message.selection ?? 'null') as unknown) : message;
  normalise(choice);
  const plan = choice as Partial<MembershipPlan> | null;
  const hasEnded = message.endAssesment && !message.specialtyData && !message.appointmentId;
  return {
    message,
    isBack: parsed === 'back' || Boolean(hasEnded),
    plan: plan?.subPlanId ? (plan as MembershipPlan) : undefined,
    isPaying,
  };
}

const MARKER = 'user_from_device';

/** Adds the marker for which our web pages leave out their own header; undefined if nothing has to change. */
export const markedAddress = (address: string) =>
  isOwnHost(address) && !address.includes(MARKER) ? withQuery(address, { [MARKER]: 'true' }) : undefined;

/** An address may be reported, the user's token in it may not. */
export const withoutToken = (address: string) => address.replace(/(utm_token=)[^&#]*/g, '$1');
