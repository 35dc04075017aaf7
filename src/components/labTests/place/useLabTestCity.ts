import { useState } from 'react';
import type { Maybe } from '@/common/maybe';
import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import type { ItemId } from '@/helpers/labTests/types';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { findPlace } from '../home/useHomePlace';
import { orderInChange } from '../orderInChange';

/**
 * The city in whose prices a page shows lab tests: that of the order in change, the one that the page was opened
 * for, or the user's own. Whoever follows a link has not passed the lab-test home, which finds theirs: undefined
 * while it is looked for here.
 */
export function useLabTestCity(given?: Maybe<ItemId>) {
  const client = useClient();
  const cart = useDiagnosticsCart();
  const { diagnosticLocation, diagnosticServiceabilityData, ...common } = useAppCommonData();
  const latitude = Number(diagnosticLocation?.latitude) || 0;
  const longitude = Number(diagnosticLocation?.longitude) || 0;

  const known =
    Number(orderInChange(cart)?.cityId) || Number(given) || Number(diagnosticServiceabilityData?.cityId);
  const isSearched = !known && latitude !== 0 && longitude !== 0;
  const { state } = useLoad(
    'getServiceability_useLabTestCity',
    () => findPlace(client, { latitude, longitude }),
    {
      key: isSearched ? `${latitude} ${longitude}` : '',
      onAnswer(place) {
        if (place.kind !== 'served' && place.kind !== 'notServed') return;
        common.setDiagnosticServiceabilityData(place.city);
        common.setDiagnosticLocationServiceable(place.kind === 'served');
      },
    },
  );

  const isLooking = isSearched && state === 'loading';
  const city = isLooking ? undefined : known || AppConfig.Configuration.DIAGNOSTIC_DEFAULT_CITYID;
  // A page that stands already waits for no other place, such as the address of the visit: it would begin anew.
  const [shown, setShown] = useState(city);
  if (city && city !== shown) setShown(city);
  return city ?? shown;
}
