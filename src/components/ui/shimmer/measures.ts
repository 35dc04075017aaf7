import { Dimensions } from 'react-native';

/** How wide the application was when it started; placeholders keep to it when the phone is turned. */
export const W = Dimensions.get('window').width;

export const SWEEP_MS = 1500;
