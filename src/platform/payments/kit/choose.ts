import { showAlert } from '@/platform/alerts';
import { target } from '@/platform/os';

export type Choice<Value> = { text: string; value: Value };

/** Android's dialogs have room for three buttons. */
const room = target === 'android' ? 3 : Infinity;

/** Lets the user choose in a dialog over everything else; closing it is `closed`. */
export function choose<Value>(title: string, message: string, choices: Choice<Value>[], closed: Value) {
  return new Promise<Value>((resolve) => {
    const offer = (left: Choice<Value>[]) => {
      const fits = left.length <= room;
      const shown = fits ? left : left.slice(0, room - 1);
      const buttons = shown.map(({ text, value }) => ({ text, onPress: () => resolve(value) }));
      const more = { text: 'More', onPress: () => offer(left.slice(room - 1)) };
      showAlert(title, message, fits ? buttons : [...buttons, more], {
        cancelable: true,
        onDismiss: () => resolve(closed),
      });
    };
    offer([...choices, { text: 'Close', value: closed }]);
  });
}
