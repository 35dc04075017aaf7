/*
 * Narrows the general text menu to the doses a patient may choose from; the first two are offered
 * at every age.
 */
import { AppConfig } from '@/config/AppConfig';
import { vaccineBooking } from '@/config/strings/vaccination';
import type { DoseLabel } from '../labels';
import type { ChooserProps } from './ChooserMenu';
import { TextChooser } from './TextChooser';

const ADULT = 18;
const { title_dose_1, title_dose_2, title_dose_booster } = vaccineBooking;

type VaccineDoseChooserProps = ChooserProps & {
  /** Whole years. */
  patientAge: number;
  onDoseChoosed: (dose: DoseLabel | '') => void;
};

export function VaccineDoseChooser({ patientAge, onDoseChoosed, ...chooser }: VaccineDoseChooserProps) {
  // Needs both the setting and the age: with the setting on, a patient of 17 sees two doses and
  // one of 18 sees three.
  const mayHaveBooster = AppConfig.Configuration.Vacc_Show_Booster && patientAge >= ADULT;
  return (
    <TextChooser
      {...chooser}
      placeholder={vaccineBooking.select_vaccine_dose}
      labels={[title_dose_1, title_dose_2, ...(mayHaveBooster ? [title_dose_booster] : [])]}
      onChoose={onDoseChoosed}
    />
  );
}
