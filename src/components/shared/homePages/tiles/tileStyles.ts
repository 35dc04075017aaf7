import { StyleSheet } from 'react-native';
import { colors } from '@/components/ui/theme';

/** Home's tiles stand on white, told apart by a thin line. */
export const tileStyles = StyleSheet.create({
  tile: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.BORDER_COLOR,
    backgroundColor: colors.WHITE,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginHorizontal: 16 },
  /** Two tiles below the title of a section. */
  pair: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12, marginHorizontal: 16 },
  half: { flex: 1, minWidth: 120 },
  arrow: { width: 18, height: 18 },
});
