/*
 * Loads the membership, the user's profile type and the device's place into the application's
 * common data. The first two run through `usePatientLoad` for the selected patient; the place is
 * fetched once on mounting.
 */
import { useEffect, useEffectEvent } from 'react';
import { fetchSubscriptionsByStatus, loadOrvanaSavings } from '@/components/shared/plans/loads/loadStatus';
import { GET_USER_PROFILE_TYPE } from '@/graphql/documents/account/segments';
import type { LocationDetails } from '@/helpers/address';
import { enableTrackLocationInClevertapProfile } from '@/helpers/identities';
import { fetchUserCurrentLocation } from '@/helpers/location';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { usePatientLoad } from './usePatientLoad';

/** What prices, offers and events of the pharmacy depend on, for the whole application. */
export function useUserLoads() {
  const app = useAppCommonData();
  const { userCurrentLocation: placeRef } = app;

  const membership = usePatientLoad('Medicine_membership', async (client, { mobileNumber }) => {
    // Not awaited, so slow savings do not hold up the membership.
    void loadOrvanaSavings(client, mobileNumber ?? '', 'Medicine_fetchOrvanaSavingsApi');
    const status = await fetchSubscriptionsByStatus(client, mobileNumber ?? '', app);
    // Turns an unknown status into a failed load. `isOrvanaMember` then stays undefined instead of
    // becoming false, which needs an empty status and a load that succeeded.
    if (!status) throw new Error('The membership is not known');
  });

  usePatientLoad(
    'Medicine_getUserProfileType',
    async (client, { mobileNumber }) => {
      const query = GET_USER_PROFILE_TYPE;
      const variables = { mobileNumber: mobileNumber ?? '' };
      const { data } = await client.query({ query, variables });
      return data.getUserProfileType?.profile;
    },
    (profile) => profile && app.setPharmacyUserType(profile),
  );

  const noteDevicePlace = useEffectEvent((place: LocationDetails) => {
    // A location already set is kept, while the reference below takes the device's place in either
    // case.
    if (!app.locationDetails) app.setLocationDetails(place);
    placeRef.current = place;
    const { latitude, longitude } = place;
    enableTrackLocationInClevertapProfile({ lat: Number(latitude ?? 1), long: Number(longitude ?? 1) });
  });
  // A place that cannot be found is only logged; nothing else here depends on it.
  useEffect(() => {
    fetchUserCurrentLocation().then(
      (place) => noteDevicePlace(place),
      (error: unknown) => CommonBugFender('AutoDetectLocation_Medicine', error),
    );
  }, []);

  // Somebody whose plan has ended counts as a member here, too: the page offers them to renew it.
  return { isOrvanaMember: app.orvanaStatus !== '' || (membership.state === 'loaded' ? false : undefined) };
}
