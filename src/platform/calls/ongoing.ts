import { requireOptionalNativeModule } from 'expo';

type OngoingCall = {
  /** These two exist on Android alone: elsewhere the system sees by itself that a call goes on. */
  show?: (title: string, text: string) => void;
  dismiss?: () => void;
  startSound: (isLoud: boolean) => void;
  stopSound: () => void;
};

export const ongoingCall = requireOptionalNativeModule<OngoingCall>('OngoingCall');

let shownName = '';

/**
 * Shows that a call goes on, which also keeps it alive while other applications are in front. An empty name renews
 * what is shown.
 */
export function showCallNotification(name: string) {
  shownName = name || shownName;
  ongoingCall?.show?.(shownName, 'Your call goes on. Tap to return to it.');
}

export const dismissCallNotification = () => ongoingCall?.dismiss?.();
