import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { useCartAddress } from '../../../cart/shared/useCartAddress';

export type BarProps = {
  /** "summary" or "prescription". */
  screen: string;
  /** What the user wants done with the prescriptions; "search" is to choose the medicines themselves. */
  selectedMedicineOption?: string;
  deliveryTime?: string | null;
  onPressChangeAddress?: () => void;
};

/** The cart's address, where the bar of a screen is to name it. */
export function useShownAddress({ screen, selectedMedicineOption, deliveryTime }: BarProps) {
  const address = useCartAddress();
  const { proceedBarSummary, proceedBarPrescription, proceedBarSearch } = pharmacyStrings;
  const isShown =
    screen !== proceedBarSummary &&
    selectedMedicineOption !== proceedBarSearch &&
    (Boolean(deliveryTime) || screen === proceedBarPrescription);
  return isShown ? address : undefined;
}
