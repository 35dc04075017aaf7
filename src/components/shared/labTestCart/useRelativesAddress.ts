import type { Maybe } from '@/common/maybe';
import { useClient } from '@/graphql/client/context';
import { getSelectedAddress } from '@/helpers/labTests/addresses';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { CartAddress } from '@/providers/diagnosticsCartValues';
import { useCurrentPatient } from '@/providers/patients';
import { askForAddresses } from '../addresses/savedAddresses';

/**
 * Lets samples be collected at an address that may be a relative's: it is not in the user's list then, and joins it.
 * Gives the id by which the cart knows it, or none where nothing else is known of it.
 */
export function useRelativesAddress() {
  const client = useClient();
  const user = useCurrentPatient();
  const cart = useDiagnosticsCart();

  return async (id: string, address: Maybe<CartAddress>) => {
    if (!id || getSelectedAddress(cart.addresses, id)) return id;
    const known = cart.addresses.length ? cart.addresses : await askForAddresses(client, user?.id ?? '');
    const isMissing = !getSelectedAddress(known, id);
    cart.setAddresses(isMissing && address ? [...known, { ...address, id }] : [...known]);
    return isMissing && !address ? '' : id;
  };
}
