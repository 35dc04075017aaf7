/*
 * Holds the rules for moving or cancelling an order, as functions that neither ask the back end
 * nor keep state. `isOutOfMoves` is the shared limit: it decides both the text about remaining
 * moves and whether a reason to cancel may offer another time. `offerOf` turns the codes of a
 * reason into buttons and links with a `WayOut`, and `reasonToMove` carries a reason over when
 * cancelling turns into moving. `slotInputOf` builds the request for free slots from what the
 * order still contains.
 */
import { sumBy } from 'es-toolkit/math/sumBy';
import type { Maybe } from '@/common/maybe';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { shownItems } from '@/components/shared/orders/labTests/order';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { diagnostics } from '@/config/strings/labTests';
import { MOST_MOVES } from '@/config/tables/appointmentLimits';
import type { GET_RESCHEDULE_AND_CANCELLATION_REASONS } from '@/graphql/documents/consultations/booking';
import { CANCELLATION_REASONS_CTA } from '@/graphql/enums/labTests';
import type { ResultOf } from '@/graphql/graphql';
import { createPatientAddressObject } from '@/helpers/labTests/addresses';
import type { LineItem } from '@/helpers/labTests/lines';
import type { SlotInput } from '../../slots/picker/useDaySlots';

/**
 * An order without a count was never moved; one that has reached the limit is already out of
 * moves.
 */
export const isOutOfMoves = ({ rescheduleCount }: Pick<ShownOrder, 'rescheduleCount'>) =>
  (rescheduleCount ?? 0) >= MOST_MOVES;

/** How often the visit can still be moved once it is moved now. */
export const movesText = (order: Pick<ShownOrder, 'rescheduleCount'>) =>
  isOutOfMoves(order)
    ? diagnosticsOrders.reschduleCountExceed
    : diagnosticsOrders.rescheduleCountText.replace(
        '{{setRescheduleCount}}',
        String(MOST_MOVES - 1 - (order.rescheduleCount ?? 0)),
      );

type Answer = NonNullable<
  ResultOf<typeof GET_RESCHEDULE_AND_CANCELLATION_REASONS>['getRescheduleAndCancellationReasons']
>;
/**
 * Both the list and its entries can be null in the answer, hence the two `NonNullable`.
 */
export type CancelReason = NonNullable<NonNullable<Answer['cancellationReasonsv2']>[number]>;

const { ADD_TESTS, CHOOSE_ANOTHER, EDIT_PATIENT_DETAILS, MODIFY_PATIENT, RESCHEDULE } =
  CANCELLATION_REASONS_CTA;

/** What somebody can do in place of cancelling. */
export type WayOut = 'addTests' | 'choosePatient' | 'correctPatient' | 'reschedule';

/**
 * The codes come from the back end, so one that is not listed here must be expected; the type
 * makes callers deal with an undefined way.
 */
const waysOut: Record<string, WayOut | undefined> = {
  [ADD_TESTS]: 'addTests',
  [EDIT_PATIENT_DETAILS]: 'choosePatient',
  [CHOOSE_ANOTHER]: 'choosePatient',
  [MODIFY_PATIENT]: 'correctPatient',
  [RESCHEDULE]: 'reschedule',
};

/**
 * The title is the code itself with spaces, as in `MODIFY_PATIENT`, which reads "MODIFY PATIENT".
 */
const actionOf = (code: string) => ({ title: code.replaceAll('_', ' '), way: waysOut[code] });

/** What a reason to cancel offers, and what it asks. */
export function offerOf({ ctaOptions }: CancelReason, order: ShownOrder) {
  const { cta, ctas, displayText, multiCtas } = ctaOptions ?? {};
  // Without a question or a main code there is no offer, even if there are details. A reason whose
  // main code is `RESCHEDULE` offers nothing at all once the moves are used up, as the visit could
  // not be moved anyway.
  if ((!displayText && !cta) || (cta === RESCHEDULE && isOutOfMoves(order))) return undefined;
  // Codes without a way are still in this list when the button is decided below; they are dropped
  // only from the links that are returned. The button shows just when the reason names no further
  // codes.
  const links = (ctas ?? []).flatMap((code) => (code ? actionOf(code) : []));
  return {
    text: displayText,
    button: cta && !links.length ? actionOf(cta) : undefined,
    links: links.filter(({ way }) => way),
    details: (multiCtas ?? []).flatMap((detail) => detail || []),
  };
}

const { latePhelbo, otherReasons, userUnavailable } = diagnostics.reasonForCancel_TestOrder;

/**
 * Only these two reasons hold for moving as well. Any other becomes an empty string, which still
 * counts as a settled reason in `useOrderChange`, so the user is not asked again.
 */
const forBoth: readonly string[] = [latePhelbo, userUnavailable];

/** Why a visit is moved that was to be cancelled: most reasons to cancel are none to move it. */
export const reasonToMove = (cancelReason: string) => (forBoth.includes(cancelReason) ? cancelReason : '');

/** Whether the reason is one that the user types. */
export const isOwnReason = (reason: Maybe<string>) => reason === otherReasons;

/** What the question for a new time is made of. */
export function slotInputOf(order: ShownOrder): SlotInput {
  const { id, patientId, patientAddressId, patientAddressObj, cityId, diagnosticOrderLineItems } = order;
  // Prices and totals rest on `shownItems`, so a removed line is neither sent nor paid for.
  const lineItems = shownItems(diagnosticOrderLineItems).map((line): LineItem => {
    const { itemId, itemObj, pricingObj, groupPlan } = line;
    // A missing price counts as 0, which keeps the sum a number.
    const price = Number(line.price ?? 0);
    // The list price of a package goes first; if it is missing or 0, that of the plan under which
    // the line was ordered is used. Without either, `mrp` stays undefined.
    const plan = pricingObj?.find((one) => one?.groupPlan === groupPlan);
    return {
      itemId: Number(itemId),
      price,
      mrp: itemObj?.packageCalculatedMrp || plan?.mrp,
      groupPlan: groupPlan as LineItem['groupPlan'],
    };
  });
  // The same sum serves twice, for the single patient and for the whole request, since an order
  // has one patient here.
  const total = sumBy(lineItems, ({ price }) => price);
  return {
    addressObject: createPatientAddressObject({ ...patientAddressObj, id: patientAddressId }),
    lineItems: [{ patientID: patientId ?? '', lineItems, totalPrice: total }],
    total,
    serviceabilityObj: { cityID: Number(cityId), stateID: 0 },
    orderId: id ?? undefined,
  };
}
