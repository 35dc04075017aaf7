import { View } from 'react-native';
import { BadgeView } from '@/components/ui/BadgeView';
import type { Tab } from './tabs';

type TabIconProps = { tab: Tab; focused: boolean; count: number };

/** A tab's picture with the number of things that wait behind it. */
export const TabIcon = ({ tab: { Icon, FocusedIcon }, focused, count }: TabIconProps) => (
  <View>
    {focused ? <FocusedIcon /> : <Icon />}
    <BadgeView phrNotificationCount={count} />
  </View>
);
