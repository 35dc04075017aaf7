import { askForAddresses } from '@/components/shared/addresses/savedAddresses';
import { useClient } from '@/graphql/client/context';
import { useAuth } from '@/providers/Auth';
import { patientsOf } from '@/providers/auth/profiles';

/**
 * Asks for all addresses of the family, and first who belongs to it: another phone may have deleted either. Whoever
 * is gone leaves the cart, too.
 */
export function useLatestAddresses() {
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  return async () => {
    const family = patientsOf(await getPatientApiCall());
    return (await Promise.all(family.map(({ id }) => askForAddresses(client, id)))).flat();
  };
}
