import { Alert } from 'react-native';

/** Lets the payer press the button of this name on every page that a bank, a wallet or an app shows. */
export const payerPresses = (name: string) =>
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons = []) => {
    const button = buttons.find(({ text }) => text === name) ?? buttons.find(({ text }) => text === 'More');
    if (!button) throw new Error(`Nobody can press "${name}".`);
    button.onPress?.();
  });
