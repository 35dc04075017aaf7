/*
 * Two small labels for the edges of tiles, sharing one base style. The delivery label has fixed
 * colours, while the tile's label takes its ground from a colour word and its text colour from the
 * tile.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import type { MenuTile } from './tiles';

/** How soon medicines arrive. */
export const DeliveryRibbon = ({ text }: { text: string }) => (
  <Text numberOfLines={1} style={[styles.ribbon, styles.delivery]}>
    {text}
  </Text>
);

const grounds: Record<string, string | undefined> = {
  red: colors.COSMOS_RED,
  blue: colors.MABEL_BLUE,
  light_green: colors.LightGreen,
};

/** Only in the three colours that there are ribbons of. */
export function TileRibbon({ tile }: { tile: MenuTile }) {
  // "light_green" finds a ground; "green" or no colour at all finds none, and then no ribbon is
  // drawn even if there is a text.
  const backgroundColor = grounds[tile.ribbonColor ?? ''];
  if (!backgroundColor) return null;
  return (
    <Text
      numberOfLines={1}
      style={[styles.ribbon, styles.corner, { backgroundColor, color: tile.ribbonTextColor }]}
    >
      {tile.ribbonText}
    </Text>
  );
}

/**
 * Equal height and line height centre the single line; the radius of 13 is half of 26.
 */
const styles = StyleSheet.create({
  ribbon: {
    ...fonts.IBMPlexSansSemiBold(11),
    height: 26,
    lineHeight: 26,
    overflow: 'hidden',
    textAlign: 'center',
  },
  delivery: {
    width: 120,
    borderBottomRightRadius: 13,
    color: colors.WHITE,
    backgroundColor: colors.COMPLETE_STATUS_TEXT,
  },
  corner: { position: 'absolute', top: 0, right: 0, width: '60%', borderBottomLeftRadius: 13 },
});
