import { useUIElements } from '@/components/ui/UIElementsContext';
import { fullName } from '@/helpers/text';
import { useAllCurrentPatients } from '@/providers/patients';
import { useSwitchPatient } from '../useSwitchPatient';

/**
 * Goes on with what belongs to one of the family and fills a cart of theirs. Where somebody else is selected the
 * user is asked first, and then goes on as that patient, or the next page would show the cart of another.
 */
export function useGoOnFor() {
  const { allCurrentPatients: family, currentPatient } = useAllCurrentPatients();
  const { showVelAlert, hideVelAlert } = useUIElements();
  const switchPatient = useSwitchPatient();

  /** `whatGoes` begins the sentence of what happens. */
  return (patientId: string | null | undefined, goOn: () => void, whatGoes = 'It goes') => {
    const patient = family.find(({ id }) => id === patientId);
    if (!patient || patient.id === currentPatient?.id) return goOn();
    const name = fullName(patient);
    return showVelAlert({
      title: `This is for ${name}`,
      description: `${whatGoes} into the cart of ${name}. Do you want to go on for ${name}?`,
      CTAs: [
        { text: 'NO', type: 'white-button', onPress: hideVelAlert },
        {
          text: 'YES',
          onPress() {
            hideVelAlert();
            switchPatient(patient);
            goOn();
          },
        },
      ],
    });
  };
}
