import type { ViewStyle } from 'react-native';

/** Lies over the page while a sheet about a rating is open. */
export const greyVeil: ViewStyle = {
  justifyContent: 'flex-end',
  backgroundColor: 'rgba(128, 128, 128, 0.5)',
};
