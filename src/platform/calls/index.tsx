import { lazy, Suspense, useSyncExternalStore } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Call } from './types';

export { joinCall } from './call';
export { dismissCallNotification, showCallNotification } from './ongoing';
export type * from './types';

// The system's view comes with the call, not with the screen that may hold one.
const Picture = lazy(() => import('./Picture'));

type Props = {
  call: Call;
  /** Said by screen readers. */
  label: string;
  style?: StyleProp<ViewStyle>;
};

function useStream(call: Call, whose: 'own' | 'other') {
  return useSyncExternalStore(call.onPictures, call.pictures)[whose];
}

/** What the user's camera sees, as in a mirror; nothing while it is off. */
export function OwnPicture({ call, ...shown }: Props & { isMirrored: boolean }) {
  const stream = useStream(call, 'own');
  if (!stream) return null;
  return (
    <Suspense>
      <Picture stream={stream} isInFront {...shown} />
    </Suspense>
  );
}

/** Nothing before the other side's picture has come. */
export function OtherPicture({ call, ...shown }: Props) {
  const stream = useStream(call, 'other');
  if (!stream) return null;
  return (
    <Suspense>
      <Picture stream={stream} {...shown} />
    </Suspense>
  );
}
