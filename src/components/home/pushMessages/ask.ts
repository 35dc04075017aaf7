import type { VelAlertOptions } from '@/components/ui/UIElementsContext';
import type { PushHost } from './types';

type Choice = {
  text: string;
  /** Runs once the alert is closed. */
  next?: () => void;
  /** What it leads to closes the alert when it is done. */
  staysOpen?: boolean;
};

/** Alerts without a title of their own. */
export const BLANK = ' ';

export const dismiss: Choice = { text: 'DISMISS' };

/** An alert with a quiet button and one that leads on. */
export function ask(host: PushHost, alert: VelAlertOptions, quiet: Choice, leading: Choice) {
  const press =
    ({ next, staysOpen }: Choice) =>
    () => {
      // What must be answered closes by itself, and what has waited for it shows by now.
      if (!staysOpen && !alert.untilAnswered) host.hideVelAlert();
      next?.();
    };
  host.showVelAlert({
    title: BLANK,
    ...alert,
    CTAs: [
      { text: quiet.text, type: 'white-button', onPress: press(quiet) },
      { text: leading.text, type: 'orange-button', onPress: press(leading) },
    ],
  });
}
