import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

/** Phones keep the focus inside an open dialog by themselves. */
export function useDialogFocus(_dialog: RefObject<ComponentRef<typeof View> | null>) {}
