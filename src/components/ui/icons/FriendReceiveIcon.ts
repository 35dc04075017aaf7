// Written by scripts/icons from its catalogue.
import { generateTestID } from '@/helpers/testId';
import { imageIcon } from './imageIcon';

export const FriendReceiveIcon = imageIcon(
  { source: require('@/images/referAndEarn/friend_receive_icon/friend_receive_icon.webp') },
  generateTestID('button-friendReceiveIcon'),
);
