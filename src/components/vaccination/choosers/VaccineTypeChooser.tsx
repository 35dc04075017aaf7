/*
 * Lets the user pick one of the given vaccine types by presetting the placeholder, labels and
 * callback of a TextChooser.
 */
import { vaccineBooking } from '@/config/strings/vaccination';
import type { ChooserProps } from './ChooserMenu';
import { TextChooser } from './TextChooser';

type VaccineTypeChooserProps = ChooserProps & {
  vaccineTypeList: readonly string[];
  onVaccineTypeChoosed: (vaccineType: string) => void;
};

/**
 * The spread comes first, so nothing among the passed menu props can override the three set here.
 */
export const VaccineTypeChooser = ({
  vaccineTypeList,
  onVaccineTypeChoosed,
  ...chooser
}: VaccineTypeChooserProps) => (
  <TextChooser
    {...chooser}
    placeholder={vaccineBooking.select_vaccine_type}
    labels={vaccineTypeList}
    onChoose={onVaccineTypeChoosed}
  />
);
