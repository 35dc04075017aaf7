import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import type { LocationDetails } from '@/helpers/address';
import { keepCallbacks, type PickerCallbacks } from './callbacks';
import type { SelectLocationParams } from './model';

/** Opens the picker of the place in which to look for doctors. */
export function usePlacePicker(isOnlineConsultMode = false) {
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  return ({ goBack, ...callbacks }: PickerCallbacks & { goBack?: boolean }) =>
    navigation.navigate(AppRoutes.SelectLocation, {
      isOnlineConsultMode,
      patientId: patient?.id ?? '',
      patientMobileNumber: patient?.mobileNumber ?? '',
      goBack,
      callbacksKey: keepCallbacks(callbacks),
    } satisfies SelectLocationParams);
}

type More = Omit<PickerCallbacks, 'goBackCallback'>;

/**
 * Goes ahead with what needs a place: at once where one is known, otherwise when the user has chosen one
 * and the picker has closed.
 */
export function usePlaceFirst(isOnlineConsultMode?: boolean) {
  const pick = usePlacePicker(isOnlineConsultMode);
  const { locationDetails } = useAppCommonData();
  return (act: (place: LocationDetails) => void, more?: More) => {
    if (locationDetails) act(locationDetails);
    else pick({ ...more, goBack: true, goBackCallback: act });
  };
}
