/*
 * Draws a category of tests as a card to tap, with a round picture above its name. The picture is
 * also exported by itself and finds its own replacement when a category has no icon. What a tap
 * does is left to the caller.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { WidgetItem } from '@/api/contentTypes';
import { CachedImage } from '@/components/ui/CachedImage';
import { WidgetLiverIcon } from '@/components/ui/icons/WidgetLiverIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useConfiguration } from '@/config/useConfiguration';
import { isSmallDevice } from '@/helpers/deviceFacts';
import { withQuery } from '@/helpers/links';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';

type WidgetCardProps = { data: WidgetItem; onPressWidget: () => void };

/** A category of tests. */
export function WidgetCard({ data, onPressWidget }: WidgetCardProps) {
  // A window 415 wide gives cards of 100, so four of them take 400 and leave 15 for the gaps
  // between.
  const { width } = useWindowDimensions();
  // The same text is shown and read out, so the label stays whole even where the visible name is
  // cut after two lines.
  const title = nameFormater(data.itemTitle);
  return (
    <Touchable
      {...generateTestID('button-widgetCard')}
      accessibilityLabel={title}
      opacity={0.7}
      onPress={onPressWidget}
      style={[styles.card, { width: width / 4.15 }]}
    >
      <CategoryPicture address={data.itemIcon} width={50} />
      <Text numberOfLines={2} ellipsizeMode="tail" style={styles.title}>
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * `address` may be missing or empty; both lead to the usual picture.
 */
type CategoryPictureProps = {
  address?: string;
  /** The width in which the picture is asked for. */
  width: number;
};

/**
 * Tries three pictures in turn: the given address, the default from the configuration, and the
 * built-in icon if neither is there. The choice depends on whether there is an address, not on
 * whether the picture loads.
 */
export function CategoryPicture({ address, width }: CategoryPictureProps) {
  const { DIAGNOSTIC_DEFAULT_ICON: usual } = useConfiguration();
  // Only the category's own address gets the width: with 50 the query carries `imwidth` as 50. The
  // default is used as configured. The number affects the request alone, since the picture is
  // drawn 32 wide in either case.
  const shown = address ? withQuery(address, { imwidth: String(width) }) : usual;
  return (
    <View style={styles.disc}>
      {shown ? (
        <CachedImage source={{ uri: shown }} resizeMode="contain" style={styles.picture} />
      ) : (
        <WidgetLiverIcon resizeMode="contain" style={styles.picture} />
      )}
    </View>
  );
}

/**
 * The disc has a radius of 28, just over half of its 55, which makes it a circle.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 6, padding: 4 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 55,
    height: 55,
    borderRadius: 28,
    backgroundColor: colors.PALE_LIGHT_GRAY,
  },
  picture: { width: 32, height: 32 },
  title: {
    ...fonts.IBMPlexSansSemiBold(isSmallDevice ? 13 : 14),
    lineHeight: 18,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
