// Written by scripts/icons from its catalogue.
import { imageIcon } from './imageIcon';

export const InviteYourFriendIcon = imageIcon(
  { source: require('@/images/referAndEarn/invite_your_friend_icon/invite_your_friend_icon.webp') },
  { testID: 'button-inviteYourFriendIcon' },
);
