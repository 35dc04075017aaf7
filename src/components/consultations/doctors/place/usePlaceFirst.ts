import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import type { LocationDetails } from '@/helpers/address';
import { keepCallbacks, type PickerCallbacks } from './callbacks';
import type { SelectLocationParams } from './model';

/** With `goBack` the picker closes once a place is chosen. */
type PickerOptions = PickerCallbacks & { goBack?: boolean };

/** Opens the picker of the place in which to look for doctors. */
export function usePlacePicker(isOnlineConsultMode = false) {
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  return ({ goBack, ...callbacks }: PickerOptions) =>
    navigation.navigate(AppRoutes.SelectLocation, {
      isOnlineConsultMode,
      patientId: patient?.id ?? '',
      patientMobileNumber: patient?.mobileNumber ?? '',
      goBack,
      callbacksKey: keepCallbacks(callbacks),
    } satisfies SelectLocationParams);
}

/** Goes ahead with what needs a place: at once where one is known, otherwise when the user has chosen one. */
export function usePlaceFirst(isOnlineConsultMode?: boolean) {
  const pick = usePlacePicker(isOnlineConsultMode);
  const { locationDetails } = useAppCommonData();
  return (act: (place: LocationDetails) => void, options?: Omit<PickerOptions, 'goBackCallback'>) => {
    if (locationDetails) act(locationDetails);
    else pick({ ...options, goBackCallback: act });
  };
}
