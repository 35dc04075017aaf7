// Written by scripts/icons from its catalogue.
import { generateTestID } from '@/helpers/testId';
import { imageIcon } from './imageIcon';

export const InviteYourFriendIcon = imageIcon(
  { source: require('@/images/referAndEarn/invite_your_friend_icon/invite_your_friend_icon.webp') },
  generateTestID('button-inviteYourFriendIcon'),
);
