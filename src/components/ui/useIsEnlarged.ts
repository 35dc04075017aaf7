import { useWindowDimensions } from 'react-native';

/** No phone is narrower than this: a user has enlarged the page to read it. */
export const SMALLEST_WIDTH = 320;

/** Whether what stands side by side on a phone has to go below each other, and no text may be cut short. */
export const useIsEnlarged = () => useWindowDimensions().width < SMALLEST_WIDTH;
