/*
 * Reports taps on benefits to CleverTap, through one function for the partner bank's plan and
 * another for Orvana. A partner benefit carries an event name that is looked up in a table here,
 * whereas the Orvana event takes its attributes from aboutMembership.
 */
import { levelOf, type OrvanaSubscription } from '@/helpers/membership/heldPlans';
import { Vara_values } from '@/config/strings/bankMembership';
import { CleverTapEventName as EventName, type CleverTapEvent } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import type { Patient } from '@/providers/appCommonValues';
import { aboutMembership } from '../../loads/events';
import type { BenefitUse } from './model';

const { WEBENGAGE_EVENT_NAMES: names, WHATSAPP_OPEN_CHAT } = Vara_values;

/**
 * A name that is missing from this table sends no event of its own, but the general redeem event
 * still goes out.
 */
const partnerEvents = new Map<string, CleverTapEvent>([
  [names.VARADocOnCallClick, EventName.VARA_DOC_ON_CALL_CLICK],
  [names.VARACovidCareClick, EventName.VARA_COVID_CARE_CLICK],
  [names.VARADigitizationPHRClick, EventName.VARA_DIGITIZATION_PHR_CLICK],
  [names.VARAConciergeClick, EventName.VARA_CONCIERGE_CLICK],
  [names.VARADietitianClick, EventName.VARA_DIETITIAN_CLICK],
  [names.VARADiagnosticClick, EventName.VARA_DIAGNOSTIC_CLICK],
  [names.VARADigitalVaultClick, EventName.VARA_DIGITAL_VAULT_CLICK],
  [names.VARA7000DoctorsClick, EventName.VARA_7000_DOCTORS_CLICK],
  [names.VARAFreeMedClick, EventName.VARA_FREE_MED_CHECK_CLICK],
]);

/** A benefit of the partner bank's plan was tapped. */
export function partnerBenefitClicked(patient: Patient | undefined, use: BenefitUse, planName = '') {
  // followBenefit calls this for Orvana and employer benefits too; they carry no eventName and end
  // here.
  if (!use.eventName) return;
  const event = partnerEvents.get(use.eventName);
  if (event) postCleverTapEvent(event, { Plan: levelOf(planName), 'User ID': patient?.id });
  // The action of a chat is a telephone number, so the type is reported in its place.
  postCleverTapEvent(EventName.VARA_REDEEM_CLICKED, {
    'User ID': patient?.id,
    Benefit: use.type === WHATSAPP_OPEN_CHAT ? use.type : use.action,
  });
}

export const orvanaBenefitClicked = (
  patient: Patient | undefined,
  family: readonly Patient[],
  held: OrvanaSubscription | null,
) =>
  postCleverTapEvent(
    EventName.ORVANA_BENIFIT_CLICKED,
    aboutMembership(held?.planSummary, { patient, family, source: 'Orvana Membership page' }),
  );
