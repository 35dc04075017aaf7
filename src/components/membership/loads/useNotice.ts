import { useNavigation } from '@react-navigation/native';
import { useUIElements } from '@/components/ui/UIElementsContext';

/** Tells the user something on the page of a membership; `thenLeave` closes the page with it. */
export function useNotice() {
  const navigation = useNavigation();
  const { showVelAlert, hideVelAlert } = useUIElements();
  return (description: string, thenLeave = false) =>
    showVelAlert({
      title: 'Hi',
      description,
      // Only the button closes the notice, as the page behind it shows nothing.
      unDismissable: thenLeave,
      onPressOk() {
        hideVelAlert();
        if (thenLeave && navigation.isFocused()) navigation.goBack();
      },
    });
}
