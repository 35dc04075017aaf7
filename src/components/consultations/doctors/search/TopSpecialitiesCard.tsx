/*
 * Lays out the given specialities as tiles, three to a row, and opens a listing when one is
 * pressed. An entry brings an id and perhaps an image; the name and a fallback image are looked up
 * by that id among the records in the shared consult data. A press is reported to analytics first,
 * then to the caller, and then the listing opens, set up for video or not by the selected tab.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useConsultData } from '@/providers/ConsultData';
import { CachedImage } from '@/components/ui/CachedImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { dataToRenderWithMaxCount } from '@/helpers/values';
import { useReader } from '@/components/shared/booking/useReader';
import { postSpecialityTileEvent } from './events';
import type { Speciality, TopSpeciality } from './model';
import { useListing } from './useListing';

type TopSpecialitiesCardProps = {
  specialities: readonly TopSpeciality[];
  /** -1 shows all. */
  maxCount?: number;
  /**
   * Gets maxCount as it was passed in, and a rank that starts at 1: the third tile, at index 2,
   * has ItemRank 3.
   */
  onItemClick?: (item: {
    ItemCountWidget?: number;
    ItemRank: number;
    ItemTitle?: string | null;
    ItemID: string;
  }) => void;
  consultTypeCta?: string;
};

/** The specialities that most people look for. */
export function TopSpecialitiesCard(props: TopSpecialitiesCardProps) {
  const { specialities, maxCount, consultTypeCta } = props;
  const { newConsultHomeScreenTopSpecialities, selectedConsultTabSectionType } = useConsultData();
  const records = newConsultHomeScreenTopSpecialities as Speciality[];
  const reader = useReader();
  const listing = useListing(selectedConsultTabSectionType === 'VIDEO_CONSULT');
  // A screen 320 wide gives floor((320 - 32 - 20) / 3) = 89 for a tile; one of 360 gives 102,
  // which WIDTH caps at 100. Rounding down keeps three tiles and two gaps within the screen, and
  // the grid is made exactly that wide, so a fourth tile wraps.
  const { width: screen } = useWindowDimensions();
  // Three to a row, also on narrow phones.
  const width = Math.min(WIDTH, Math.floor((screen - 2 * MARGIN - 2 * GAP) / 3));

  return (
    <View style={[styles.grid, { width: 3 * width + 2 * GAP }]}>
      {dataToRenderWithMaxCount(specialities, maxCount).map(({ speciality_id: id, image_url }, index) => {
        // An id without a record still makes a tile that can be pressed, with no name and with no
        // image but its own image_url.
        const speciality = records.find((record) => record.id === id) ?? { id };
        const { name } = speciality;
        const picture = image_url || speciality.image;
        const press = () => {
          postSpecialityTileEvent(reader, name, id);
          props.onItemClick?.({
            ItemCountWidget: maxCount,
            ItemRank: index + 1,
            ItemTitle: name,
            ItemID: id,
          });
          listing.openFor(speciality, 'true', { consultTypeCta });
        };
        return (
          <Touchable
            key={id}
            {...generateTestID(`button-${name ?? id}`)}
            accessibilityLabel={name ?? ''}
            onPress={press}
            style={[styles.tile, { width }]}
          >
            {!!picture && (
              <CachedImage source={{ uri: picture }} resizeMode="contain" style={styles.picture} />
            )}
            <View style={styles.label}>
              <Text numberOfLines={2} style={styles.name}>
                {name}
              </Text>
            </View>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * These are read at render time, after the module has loaded, so they may stand below the
 * component. GAP serves both the width sum and the grid style, which must agree for three tiles to
 * fit.
 */
const WIDTH = 100;
const GAP = 10;
const MARGIN = 16;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center', gap: GAP },
  tile: {
    minHeight: 122,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.BORDER_COLOR,
    backgroundColor: colors.WHITE,
  },
  picture: { height: 72, marginTop: 6 },
  label: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 4 },
  name: {
    ...fonts.IBMPlexSansMedium(11),
    lineHeight: 15,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
});
