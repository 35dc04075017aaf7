// Written by scripts/icons from its catalogue.
import { imageIcon } from './imageIcon';

export const YouReceiveIcon = imageIcon(
  { source: require('@/images/referAndEarn/you_receive_icon/you_receive_icon.webp') },
  { testID: 'button-receiveIcon' },
);
