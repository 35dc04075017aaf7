/*
 * Draws the icon of a tab, in its focused or plain form, and lays a red badge with a number over
 * its corner.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { getTextStyle } from '@/components/ui/theme';
import type { Tab } from './tabs';

type TabIconProps = { tab: Tab; focused: boolean; count: number };

/** A tab's picture with the number of things that wait behind it. */
export function TabIcon({ tab: { Icon, FocusedIcon }, focused, count }: TabIconProps) {
  // The comparison matters: with "count &&" a zero would itself be rendered, and React Native does
  // not allow bare text in a View.
  return (
    <View>
      {focused ? <FocusedIcon /> : <Icon />}
      {count > 0 && (
        <View style={styles.badge}>
          <Text style={styles.count}>{count}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The badge lies outside the layout, so it never shifts the icon. One digit gives a circle of 15
 * with radius 7.5; a longer number widens it to a pill.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -4,
    right: -6,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 15,
    height: 15,
    borderRadius: 7.5,
    paddingHorizontal: 2,
    backgroundColor: '#E50000',
  },
  count: getTextStyle('M', 9, '#FFFFFF'),
});
