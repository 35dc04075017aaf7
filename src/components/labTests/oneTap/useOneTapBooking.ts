/*
 * Carries a link through to a filled cart and the page where the user goes on. An effect prepares
 * the booking once the family has a member, and loads the family before that; both loads go
 * through the same newest-wins runner. The prepared booking is written to the shared cart first
 * and then decides the page: patients, slot or review. A link that yields no test leads to the
 * lab-test home, and a failure to the tab bar.
 */
import { useEffect, useEffectEvent } from 'react';
import type { Destination } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { diagnostics } from '@/config/strings/labTests';
import { useClient } from '@/graphql/client/context';
import { goTo } from '@/helpers/goTo';
import type { SavedAddress } from '@/helpers/labTests/addresses';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { readLink } from './link';
import { prepareBooking, type PreparedBooking } from './prepareBooking';

const movedFrom = diagnostics.deeplink;

const openHome = () => goTo({ name: AppRoutes.TabBar });
const openTestsHome = () => goTo({ name: AppRoutes.TESTS, params: { movedFrom }, isReset: true });
const open = (page: Destination) => goTo([{ name: AppRoutes.TabBar }, page]);

/** Fills the lab-test cart with what a link asks for, and leads to the first step that is left to the user. */
export function useOneTapBooking(link: string) {
  const client = useClient();
  const { allCurrentPatients: family, currentPatient } = useAllCurrentPatients();
  const { getPatientApiCall } = useAuth();
  const { setDiagnosticServiceabilityData } = useAppCommonData();
  const cart = useDiagnosticsCart();
  const loads = useNewestWins();

  function fillCart({ city, address, cartItems, patientCarts }: PreparedBooking) {
    // Has to come before the setters below, or it would throw away what they have just put in.
    cart.emptyCart();
    setDiagnosticServiceabilityData(city);
    cart.setCartItems(cartItems);
    cart.setPatientCartItems(patientCarts);
    // Until there are patients, the address that the user has chosen before stays.
    if (!patientCarts.length) return;
    // Once there are patients, the address chosen before is replaced even if the link led to none;
    // the id is then cleared.
    cart.setDeliveryAddressId(address?.id ?? '');
    cart.setDeliveryAddressCityId(city.cityId);
  }

  function leadOn(booking: PreparedBooking) {
    const { address: found, reportGenDetails, slotsInput, slotInfo, slotAt } = booking;
    // A null id becomes undefined, the form in which the pages below are given it. Without an
    // address the whole value stays undefined.
    const address = found && { ...found, id: found.id ?? undefined };
    fillCart(booking);
    // The checks follow the order of the steps, so the first one missing decides the page. Two
    // tests without a patient lead to the patients' page, whatever else the link named.
    if (!booking.patientCarts.length) return open({ name: AppRoutes.AddPatients, params: { movedFrom } });
    if (!slotInfo || !slotAt)
      return open({
        name: AppRoutes.TestSlotSelection,
        params: {
          movedFrom,
          selectedAddress: address,
          reportGenDetails,
          showAddressSelection: Boolean(address),
        },
      });
    // Only the two times are renamed for the cart; the other fields, isPaidSlot among them, pass
    // through unchanged in slot.
    const { startTime, endTime, ...slot } = slotInfo;
    cart.setDiagnosticSlot({
      ...slot,
      slotStartTime: startTime,
      slotEndTime: endTime,
      date: slotAt.getTime(),
      selectedDate: slotAt,
    });
    open({
      name: AppRoutes.ReviewOrder,
      params: {
        movedFrom,
        selectedAddress: address,
        slotsInput,
        reportGenDetails,
        selectedTimeSlot: {
          key: startTime,
          value: startTime,
          slotInfo,
          costsExtra: Boolean(slot.isPaidSlot),
        },
        showPaidPopUp: slot.isPaidSlot,
      },
    });
  }

  const fail = (error: unknown) => {
    void CommonBugFender('oneTapBookingHelper_SplashScreen', error);
    openHome();
  };
  // As an effect event it reads the values of the latest render without being a dependency. If the
  // cart were one, filling it could start the whole work again.
  const loadFamily = useEffectEvent(() => loads.run(() => getPatientApiCall(), { onFailure: fail }));
  const start = useEffectEvent(() => {
    loads.run(
      async () => {
        // Reading the link inside the async function turns a throw into a rejection of this load,
        // which the runner can hand to fail.
        const booking = readLink(link);
        return (
          booking.itemLists &&
          prepareBooking(booking, {
            client,
            family,
            currentPatientId: currentPatient?.id,
            addresses: cart.addresses as SavedAddress[],
            isMember: cart.isDiagnosticOrvanaSubscription,
          })
        );
      },
      {
        // A link without item lists gives no booking, and one whose tests cannot be had gives an
        // empty cart; both end at the lab-test home, with the present cart left as it is.
        onAnswer: (booking) => (booking?.cartItems.length ? leadOn(booking) : openTestsHome()),
        onFailure: fail,
      },
    );
  });
  // A boolean, so that only the step from no family to some restarts the effect: going from 0 to 3
  // members does, from 3 to 4 does not.
  const isKnown = family.length > 0;
  useEffect(() => {
    if (isKnown) start();
    else loadFamily();
  }, [isKnown]);
}
