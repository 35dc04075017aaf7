/*
 * Takes a tap on the booking button through to a booked appointment: it checks the network,
 * settles the sale, books, creates the order and then either completes that order or hands it on
 * for payment. The steps share one ref, which keeps an order whose completion is in doubt, so that
 * the next tap can finish it before a second one is made. Errors travel up to the handler given to
 * useSaving, except for a refused order and a time that turns out to be booked already, which are
 * dealt with on the way.
 */
import { useRef, useState } from 'react';
import type { RouteName } from '@/common/routes';
import type { Bill } from '@/components/shared/booking/amounts';
import {
  bookConsultation,
  findBookedBefore,
  orderConsultation,
  thingsPaid,
  type Booked,
} from '@/components/shared/booking/book';
import {
  rememberConsultedAppointment,
  useNoteBooked,
  useShowBooked,
} from '@/components/shared/booking/booked';
import {
  bookingErrorCode,
  bookingErrorText,
  isHospitalError,
  isOrderRefused,
  isTimeTaken,
  reportHospitalError,
} from '@/components/shared/booking/errors';
import type { BookingInput, CheckoutParams } from '@/components/shared/booking/types';
import { completeOrder, isCompleted } from '@/components/shared/payment/completeOrder';
import { useBankCheck } from '@/components/shared/payment/useBankCheck';
import { usePlanInCart } from '@/components/shared/plans/chooser/usePlanInCart';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { getNetStatus } from '@/helpers/netStatus';
import { askWhatIsHeld, isUnsure } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { CommonLogEvent } from '@/platform/logging';
import type { Patient } from '@/providers/appCommonValues';
import { useAuth } from '@/providers/Auth';
import { saveSearches, saveWhatsAppChoice } from './saveChoices';

/** The sale as the page showed it when the user tapped the button. */
export type Sale = { bill: Bill; input: BookingInput; plan: MembershipPlan | null };

export type Ordered = Booked & Sale & { paymentId: string };

type Checkout = {
  params: CheckoutParams;
  /** For whom the user books. */
  patient: Patient | undefined;
  route: RouteName;
  /** How analytics call the screen. */
  screen: string;
  /** Called after a booking that needs no payment now: it is free, or paid at the hospital. */
  onBooked: (order: Ordered) => void;
  /** Called after a booking that is still to be paid. */
  onToPay?: (order: Ordered) => void;
};

/** Books once, however often the button is tapped, and tells what became of it. */
export function useBooking({ params, patient, route, screen, onBooked, onToPay }: Checkout) {
  const { doctor } = params;
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  const { setLoading, showVelAlert } = useUIElements();
  const showBooked = useShowBooked(screen);
  const noteBooked = useNoteBooked();
  const stopIfWithBank = useBankCheck();
  const medicineCart = usePlanInCart();
  const [isOffline, setIsOffline] = useState(false);
  /** An order whose completion was not confirmed: the next tap first asks whether it is complete after all. */
  const open = useRef<Ordered>(undefined);

  const reportFailure = (calls: string, error: unknown) =>
    postCTConsultAPIError(patient, screen, calls, error, doctor.id);
  const tellFailure = (error: unknown) =>
    showVelAlert({ title: common.uhOh, description: bookingErrorText(error) });

  const { isBusy, run } = useSaving((error) => {
    reportFailure('bookAppointment_or_createOrderInternal_or_createOrderV2', error);
    if (isHospitalError(bookingErrorCode(error))) reportHospitalError(route, patient, doctor.id);
    tellFailure(error);
  });

  // The order needs the appointment's id, so booking comes first and is awaited. The two saves in
  // between are not awaited and do not hold up the order. The result joins the sale, the booking
  // and the payment id, which is all that finishing later needs.
  async function order(sale: Sale): Promise<Ordered> {
    const { bill, input } = sale;
    void CommonLogEvent(route, 'ConsultOverlay onSubmitBookAppointment clicked');
    // A plan goes along only if the bill buys it; a plan that merely came with the sale is passed
    // as null.
    const booked = await bookConsultation(client, {
      input,
      buyer: patient,
      plan: bill.buysPlan ? sale.plan : null,
    });
    if (params.consultedWithDoctorBefore) void rememberConsultedAppointment(booked.appointment.id);
    void saveSearches(client, params, (error) => reportFailure('saveSearch', error));
    const paymentId = await orderConsultation(client, { ...booked, ...bill, patientId: input.patientId });
    return { ...sale, ...booked, paymentId };
  }

  // Closes an order that needs no online payment, with the amount due as cash: 0 for a free one,
  // 500 if 500 is to be paid at the hospital.
  async function complete(ordered: Ordered) {
    const { bill, paymentId } = ordered;
    try {
      await completeOrder(client, paymentId, { cash: bill.toPay });
    } catch (error) {
      // Only an unsure outcome is kept for the next tap. The error is thrown on in either case, so
      // the user still hears of it.
      if (isUnsure(error)) open.current = ordered;
      throw error;
    }
    await finish(ordered);
  }

  // An amount is passed on only for a visit that is not online; online it is undefined.
  async function lead(appointmentId: string, { isOnline, toPay }: Bill) {
    noteBooked(appointmentId);
    await showBooked(appointmentId, doctor, isOnline ? undefined : toPay);
  }

  // Runs for an order just completed and for an earlier one found complete. The ref is emptied
  // first, so that a later tap does not finish the same order again.
  async function finish(ordered: Ordered) {
    open.current = undefined;
    onBooked(ordered);
    if (ordered.subscriptionId) medicineCart.clearBought();
    // The patient is fetched again only while not yet marked as consulted; a failure here is
    // swallowed and does not spoil the booking.
    if (!patient?.isConsulted) void getPatientApiCall().catch(() => {});
    await lead(ordered.appointment.id, ordered.bill);
  }

  async function bookOrFinish(settleSale: () => Promise<Sale | undefined>) {
    const earlier = open.current;
    // If the order in doubt proves complete, the tap ends here: settleSale is not called and
    // nothing new is booked. Otherwise the tap goes on as a new sale.
    if (earlier && (await askWhatIsHeld(() => isCompleted(client, earlier.paymentId))))
      return finish(earlier);
    const sale = await settleSale();
    // The bank check comes before any booking, since it can still stop the sale without leaving an
    // appointment behind.
    if (!sale || (await stopIfWithBank(thingsPaid(sale.input, sale.bill)))) return undefined;
    const { isOnline, toPay } = sale.bill;
    try {
      const ordered = await order(sale);
      // Online with 500 to pay goes to onToPay; online with 0, or 500 at the hospital, is
      // completed at once. The await matters: without it a rejection would bypass the catch below.
      return await (isOnline && toPay > 0 ? onToPay?.(ordered) : complete(ordered));
    } catch (error) {
      // The calls have succeeded: there is no failure to report.
      if (isOrderRefused(error)) return tellFailure(error);
      // A taken time may be taken by this very booking from an earlier try. If one is found, the
      // user is led to it without onBooked being called again; if not, the error goes on to the
      // general handler.
      const before = isTimeTaken(error) && (await findBookedBefore(client, sale.input));
      if (!before) throw error;
      return lead(before.id, sale.bill);
    }
  }

  return {
    isBusy,
    isOffline,
    closeOffline: () => setIsOffline(false),
    /** `settleSale` gives the sale to book; when it gives none nothing is booked. */
    book: (logLine: string, onPress: () => void, settleSale: () => Promise<Sale | undefined>) =>
      run('ConsultOverlay_onSubmitBookAppointment', async () => {
        onPress();
        // Not awaited: it handles its own errors, and the booking goes on meanwhile.
        void saveWhatsAppChoice(client, patient, params, screen, getPatientApiCall);
        void CommonLogEvent(route, 'Book Appointment clicked');
        void CommonLogEvent(route, logLine);
        // Covers the page, so that the patient cannot be changed during the booking.
        setLoading(true);
        try {
          // Returning from here still passes through the finally, so the cover is lifted before
          // the offline notice is dealt with.
          if (!(await getNetStatus())) return setIsOffline(true);
          await bookOrFinish(settleSale);
        } finally {
          setLoading(false);
        }
      }),
  };
}
