/*
 * Gives a function that puts a question before leaving: 'no' just hides the alert, and 'yes' hides
 * it and runs the callback handed in for that call.
 */
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';

/** Asks before answers are lost, and leaves only then. */
export function useDiscardPrompt() {
  const { showVelAlert, hideVelAlert } = useUIElements();
  return (leave: () => void) =>
    showVelAlert({
      title: common.hiWithSmiley,
      description: texts.discardText,
      unDismissable: true,
      CTAs: [
        { text: texts.no, type: 'white-button', onPress: hideVelAlert },
        {
          text: texts.yes,
          // The alert goes first, so that it does not stay over whatever leave opens.
          onPress() {
            hideVelAlert();
            leave();
          },
        },
      ],
    });
}
