import { useEffect, useEffectEvent, useState } from 'react';
import { DIAGNOSTIC_ADDRESS_SELECTED_SOURCE } from '@/config/tables/labTestWords';
import { DiagnosticAddressSelected } from '@/helpers/analytics/labTests/checkout';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useNewestWins } from '@/helpers/newestWins';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import type { PlaceAddress } from '../../place/usePlaceCheck';
import { useServiceability } from '../../place/useServiceability';

type VisitPlaceOptions = {
  /** The user has chosen the address. */
  isManual: boolean;
  /** From where the prescriptions came. */
  prescriptionType?: string;
};

/**
 * Whether somebody can come to an address for the samples. The answer also sets the city of the cart, so a
 * late one has to be dropped before that, which `useLoad` would not do.
 */
export function useVisitPlace(
  address: PlaceAddress | undefined,
  { isManual, prescriptionType }: VisitPlaceOptions,
) {
  const { isDiagnosticOrvanaSubscription: isMember, pinCode } = useDiagnosticsCart();
  const patient = useCurrentPatient();
  const isServed = useServiceability();
  const checks = useNewestWins();
  const [outcome, setOutcome] = useState<'served' | 'notServed' | 'failed'>();

  function run(isQuiet = false) {
    if (!address?.id) return;
    checks.run((isNewest) => isServed(address, isNewest), {
      onAnswer(answer) {
        const isServiceable = Boolean(answer?.isServed);
        setOutcome(isServiceable ? 'served' : 'notServed');
        DiagnosticAddressSelected({
          patient,
          isMember,
          selectionType: isManual ? 'Manual' : 'Automation',
          isServiceable,
          pincode: address.zipcode,
          source: DIAGNOSTIC_ADDRESS_SELECTED_SOURCE.UPLOAD_PRESCRIPTION,
          place: address,
          prescriptionType,
        });
      },
      onFailure(error) {
        void CommonBugFender('PrescriptionsCheckout_checkAddressServiceability', error);
        if (!isQuiet) handleGraphQlError(error);
        setOutcome('failed');
      },
    });
  }
  const start = useEffectEvent(() => run());
  const stop = useEffectEvent(() => {
    checks.stop();
    setOutcome(undefined);
  });

  const { id, latitude, longitude } = address ?? {};
  useEffect(() => {
    start();
    return () => stop();
  }, [id, latitude, longitude, pinCode]);
  useAgainOnNews(outcome === 'failed', () => run(true));

  const state = address && (outcome ?? 'checking');
  return {
    state,
    canBook: state === 'served' || state === 'failed',
    /** What the button to book does first: repeats the check that has failed. */
    askAgain:
      outcome === 'failed'
        ? () => {
            setOutcome(undefined);
            run();
          }
        : undefined,
  };
}
