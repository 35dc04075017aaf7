import { use } from 'react';
import { useSelector } from 'react-redux';
import type { ScreenName } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { countOf } from '@/helpers/text';
import { useLoad } from '@/helpers/useLoad';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { LabTestCartCount, ReadMedicineCart, SelectedPatientContext } from './kitContexts';

/** Others of the family change the medicine cart, too: whoever shows what it holds keeps it up. */
function useLiveMedicineCart() {
  const read = use(ReadMedicineCart);
  const patientId = use(SelectedPatientContext)?.id ?? '';
  useLoad('medicineCart', async () => read?.(patientId), { key: read ? patientId : '', isLive: true });
}

/** What a cart button shows and opens. */
export function useCarts() {
  useLiveMedicineCart();
  const medicines = useSelector(pharmacyCartSelector).serverCartItems?.length ?? 0;
  const labTests = use(LabTestCartCount);

  return {
    medicines,
    labTests,
    count: medicines + labTests,
    /** The cart that holds something; where both do, or neither, the screen that lets the user choose. */
    routeTo(labTestCart: ScreenName): ScreenName {
      if (!medicines === !labTests) return AppRoutes.MedAndTestCart;
      return medicines ? AppRoutes.PharmacyCart : labTestCart;
    },
  };
}

/** What screen readers call a button that opens a cart. */
export const cartLabel = (count: number) => (count ? `Cart, ${countOf(count, 'item')}` : 'Cart');
