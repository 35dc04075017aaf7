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
      // Who only closes it would stay on a page that shows nothing.
      unDismissable: thenLeave,
      onPressOk() {
        hideVelAlert();
        if (thenLeave && navigation.isFocused()) navigation.goBack();
      },
    });
}
