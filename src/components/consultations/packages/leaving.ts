import { PubSubTypes } from '@/common/pubSubTypes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { publish } from '@/platform/bus';

export const goBack = () => publish(PubSubTypes.Back);

/** Tells why a page has nothing to show; the page closes together with the notice. */
export function useLeavingNotice(title: string) {
  const { showVelAlert, hideVelAlert } = useUIElements();
  return (description: string) =>
    showVelAlert({
      title,
      description,
      onPressOk() {
        hideVelAlert();
        goBack();
      },
      onPressOutside: goBack,
    });
}
