import { Alert } from 'react-native';
import { onSignOut } from '@/common/session';
import { sayOnce } from './sayOnce';

export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};
export type AlertOptions = { cancelable?: boolean; onDismiss?: () => void };

let sessionsOver = 0;
onSignOut(() => {
  sessionsOver += 1;
});

/** Nothing closes the system's dialog but its user. Once their session is over its buttons must lead nowhere. */
function inSession(run: (() => void) | undefined) {
  const before = sessionsOver;
  return run && (() => (before === sessionsOver ? run() : undefined));
}

/** The platform's standard dialog; without buttons it offers one that closes it. */
export function showAlert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) {
  if (!buttons?.length && !options) {
    return sayOnce(`${title} ${message}`, (closed) =>
      Alert.alert(title, message, [{ text: 'OK', onPress: closed }]),
    );
  }
  Alert.alert(
    title,
    message,
    buttons?.map((button) => ({ ...button, onPress: inSession(button.onPress) })),
    options && { ...options, onDismiss: inSession(options.onDismiss) },
  );
}
