import { useNavigation } from '@react-navigation/native';
import type { StackNavigation } from '@/common/navigation';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { successText } from './summary/model';

/** Leaves the screen once the pharmacist has the prescriptions, and says how it goes on. */
export function useSubmitted() {
  const navigation = useNavigation<StackNavigation>();
  const { showVelAlert, hideVelAlert } = useUIElements();

  return function finish(callTime = '') {
    // Closes the screen below as well, which shows the order as it was before.
    if (navigation.isFocused() && navigation.canGoBack()) navigation.pop(2);
    showVelAlert({
      title: common.hiWithSmiley,
      description: successText(callTime),
      unDismissable: true,
      ctaContainerStyle: { justifyContent: 'flex-end' },
      CTAs: [{ text: common.okGotIt, type: 'orange-link', onPress: hideVelAlert }],
    });
  };
}
