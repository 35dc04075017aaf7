import type { VelAlertOptions } from '@/components/ui/UIElementsContext';
import type { PushHost } from './types';

type Choice = {
  text: string;
  /** Runs once the alert is closed. */
  next?: () => void;
  /** The alert stays open: whatever `next` starts closes it at its end. */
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
      // An alert that must be answered has closed by itself; hiding it now would hide the next one.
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
