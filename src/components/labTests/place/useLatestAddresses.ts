import { askForAddresses } from '@/components/shared/addresses/savedAddresses';
import { useClient } from '@/graphql/client/context';
import { useAuth } from '@/providers/Auth';
import { patientsOf } from '@/providers/auth/profiles';

/**
 * Asks who belongs to the family, and for all its addresses: another phone may have deleted either. Whoever is gone
 * leaves the cart, too.
 */
export function useLatestFamily() {
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  return async () => {
    const family = patientsOf(await getPatientApiCall());
    const addresses = await Promise.all(family.map(({ id }) => askForAddresses(client, id)));
    return { family, addresses: addresses.flat() };
  };
}

export function useLatestAddresses() {
  const latestFamily = useLatestFamily();
  return async () => (await latestFamily()).addresses;
}
