import { useEffect, type ComponentRef, type RefObject } from 'react';
import type { View } from 'react-native';
import { osName } from '@/platform/os';

type Neighbour = { setNativeProps: (props: { importantForAccessibility: string }) => void };
type Layer = Neighbour & { parentElement?: { children: Iterable<Neighbour> } | null };

/** What open dialogs keep from TalkBack. */
const hidden = new Set<Neighbour>();

/** Keeps screen readers inside an open dialog. Those of iPhones know `aria-modal`, TalkBack does not. */
export const useDialogFocus = (dialog: RefObject<ComponentRef<typeof View> | null>) =>
  useEffect(() => {
    const layer = dialog.current as unknown as Layer | null;
    const all = osName === 'android' ? [...(layer?.parentElement?.children ?? [])] : [];
    const behind = all.filter((one) => one !== layer && !hidden.has(one));
    // One that stands beside it may have opened before.
    if (layer && hidden.delete(layer)) layer.setNativeProps({ importantForAccessibility: 'auto' });
    for (const one of behind) {
      hidden.add(one);
      one.setNativeProps({ importantForAccessibility: 'no-hide-descendants' });
    }
    return () => {
      for (const one of behind) {
        hidden.delete(one);
        one.setNativeProps({ importantForAccessibility: 'auto' });
      }
    };
  }, [dialog]);
