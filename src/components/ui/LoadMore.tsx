/*
 * Draws a centred text button with an arrow for fetching the next part of a list.
 */
import { StyleSheet } from 'react-native';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { generateTestID } from '@/helpers/testId';
import { DownO } from './icons/DownO';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';

/**
 * Has no busy or finished state of its own: the caller decides when to show it and when to take it
 * away.
 */
export const LoadMore = ({ onPress }: { onPress: () => void }) => (
  <Touchable {...generateTestID('button-loadMore')} onPress={onPress} style={styles.row}>
    <Text style={styles.text}>{diagnosticsOrders.loadMore}</Text>
    <DownO style={styles.icon} />
  </Touchable>
);

/**
 * Centring the row itself keeps the press area to the words, the icon and 12 of padding around
 * them, not the full width of the list.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: 6, padding: 12 },
  text: { ...fonts.IBMPlexSansBold(14), color: colors.APP_YELLOW },
  icon: { width: 16, height: 16 },
});
