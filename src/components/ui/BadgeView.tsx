import { StyleSheet, View } from 'react-native';
import { Text } from './Text';
import { getTextStyle } from './theme';

/** How many health records the user has not seen yet, over the corner of an icon. */
export const BadgeView = ({ phrNotificationCount = 0 }: { phrNotificationCount?: number }) =>
  phrNotificationCount > 0 && (
    <View style={styles.badge}>
      <Text style={styles.count}>{phrNotificationCount}</Text>
    </View>
  );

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
