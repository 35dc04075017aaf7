import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { StackNavigation } from '@/common/navigation';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { pharmacyHomepageActions, pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { successText } from './summary/model';

/** Says how it goes on once the pharmacist has the prescriptions. */
export function useSubmittedAlert() {
  const { showVelAlert, hideVelAlert } = useUIElements();
  return (callTime = '') =>
    showVelAlert({
      title: common.hiWithSmiley,
      description: successText(callTime),
      unDismissable: true,
      ctaContainerStyle: { justifyContent: 'flex-end' },
      CTAs: [{ text: common.okGotIt, type: 'orange-link', onPress: hideVelAlert }],
    });
}

/** The same, with the time for a call that the screen has named, and leaves the screen. */
export function useSubmitted() {
  const navigation = useNavigation<StackNavigation>();
  const tell = useSubmittedAlert();

  // What was said before an earlier order may be long past.
  useEffect(() => {
    store.dispatch(pharmacyHomepageActions.setPrescriptionMessageCallTiming(''));
  }, []);

  return function finish() {
    // Closes the screen below as well, which shows the order as it was before.
    if (navigation.isFocused() && navigation.canGoBack()) navigation.pop(2);
    tell(pharmacyHomepageSelector(store.getState()).prescriptionMessageCallTiming);
  };
}
