// Written by scripts/icons from its catalogue.
import { imageIcon } from './imageIcon';

export const FriendReceiveIcon = imageIcon(
  { source: require('@/images/referAndEarn/friend_receive_icon/friend_receive_icon.webp') },
  { testID: 'button-friendReceiveIcon' },
);
