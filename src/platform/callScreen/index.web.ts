import type { CallListeners, CallNotice } from './types';
import { playRingtone } from './ringtone';

// A browser has no call screen: the page rings by itself.
export const showCall = (_notice: CallNotice) => false;
export const hideCall = (_appointmentId: string) => {};
export const isOnCallScreen = (_appointmentId: string) => false;
export const listenToCallScreen = (_listeners: CallListeners) => {};
export const endSystemCalls = () => {};
export const onHungUp = (_listener: () => void) => () => {};
export const ring = (_appointmentId: string) => playRingtone();
