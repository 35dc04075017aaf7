/*
 * Draws one service tile of home in either of two layouts. The caller gives the tile's data, its
 * width and what a tap does; the icons come from a table here, by the tile's id. Title and
 * subtitle are built once and placed in the layout that `isCompact` picks: a centred column with a
 * ribbon, or a row with an arrow above a coloured strip.
 */
import type { ComponentType } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { fittedSize } from '@/components/ui/fittedSize';
import { DoctorIcon } from '@/components/ui/icons/DoctorIcon';
import { HospitalVisitPlus } from '@/components/ui/icons/HospitalVisitPlus';
import type { IconProps } from '@/components/ui/icons/IconBase';
import { LabTestIcon } from '@/components/ui/icons/LabTestIcon';
import { PercentOffBrownIcon } from '@/components/ui/icons/PercentOffBrownIcon';
import { TimeGreenIcon } from '@/components/ui/icons/TimeGreenIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { TileRibbon } from './ribbons';
import type { MenuTile as Tile } from './tiles';
import { tileStyles } from './tileStyles';

type Icon = ComponentType<Pick<IconProps, 'style'>>;

/**
 * Keyed by the tile's id. `StripIcon` stands only in the wide layout, beside the subtitle.
 */
const icons: Record<number, { Icon: Icon; StripIcon: Icon } | undefined> = {
  2: { Icon: LabTestIcon, StripIcon: PercentOffBrownIcon },
  3: { Icon: DoctorIcon, StripIcon: TimeGreenIcon },
  8: { Icon: HospitalVisitPlus, StripIcon: TimeGreenIcon },
};

type MenuTileProps = { tile: Tile; isCompact: boolean; width: number; onPress: () => void };

export function MenuTile({ tile, isCompact, width, onPress }: MenuTileProps) {
  // The id has to be a key of `icons`: for any other the lookup gives undefined and the
  // destructuring throws. A new tile drawn here needs its entry there first.
  const { Icon, StripIcon } = icons[tile.id]!;
  // Type is fitted to the window and not to the tile's own `width`.
  const screen = useWindowDimensions().width;
  const title = (
    <Text
      numberOfLines={2}
      style={[styles.title, isCompact && styles.centred, { fontSize: fittedSize(14, screen) }]}
    >
      {tile.title}
    </Text>
  );
  const subTitle = (
    <Text
      style={[
        styles.subTitle,
        isCompact && styles.centred,
        { fontSize: isCompact ? 12 : fittedSize(10, screen), color: tile.subTitleColor },
      ]}
    >
      {tile.subTitle}
    </Text>
  );
  // The test ID is made of the title as shown, so a title changed by configuration changes the ID
  // too.
  return (
    <Touchable
      {...generateTestID(`button-${tile.title}`)}
      opacity={0.7}
      onPress={onPress}
      style={[tileStyles.tile, { width }]}
    >
      {isCompact ? (
        <View style={styles.column}>
          <TileRibbon tile={tile} />
          <Icon style={styles.icon} />
          {title}
          {subTitle}
        </View>
      ) : (
        <>
          <View style={[tileStyles.row, styles.main]}>
            <Icon style={styles.icon} />
            {title}
            <ArrowRight style={tileStyles.arrow} />
          </View>
          <View style={[tileStyles.row, styles.strip, { backgroundColor: tile.stripColor }]}>
            <StripIcon style={styles.stripIcon} />
            {subTitle}
          </View>
        </>
      )}
    </Touchable>
  );
}

/**
 * `centred` has to follow `title` in the style list, since it undoes `flex: 1`, which in a column
 * would stretch the text downwards from a basis of 0. The 30 at the top of `column` leaves room
 * for the ribbon, which is 26 high and takes no space itself.
 */
const styles = StyleSheet.create({
  main: { minHeight: 54, paddingHorizontal: 12 },
  icon: { width: 28, height: 28 },
  title: { ...fonts.IBMPlexSansSemiBold(), flex: 1, color: colors.LIGHT_BLUE },
  centred: { flexGrow: 0, flexBasis: 'auto', textAlign: 'center' },
  subTitle: { ...fonts.IBMPlexSansSemiBold(), flexShrink: 1 },
  strip: { minHeight: 24, paddingHorizontal: 12 },
  stripIcon: { width: 14, height: 14 },
  column: { alignItems: 'center', gap: 2, paddingTop: 30, paddingBottom: 10, paddingHorizontal: 4 },
});
