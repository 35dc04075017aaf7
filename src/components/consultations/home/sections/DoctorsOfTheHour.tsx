/*
 * Shows featured doctors in a carousel and opens a doctor's details when a tile is tapped. The
 * campaign is looked up first, then the tap is reported to analytics and to the page, and only
 * then does the screen change. `Tile` only draws a doctor and passes the press back.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useReader } from '@/components/shared/booking/useReader';
import { CachedImage } from '@/components/ui/CachedImage';
import { DoctorPlaceholderImage } from '@/components/ui/icons/DoctorPlaceholderImage';
import { PageCarousel } from '@/components/ui/PageCarousel';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import type { GET_DOCTORS_OF_THE_HOUR } from '@/graphql/documents/consultations/doctors';
import type { ResultOf } from '@/graphql/graphql';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { generateTestID } from '@/helpers/testId';
import { dataToRenderWithMaxCount } from '@/helpers/values';
import type { SectionCardProps } from '../types';
import { campaignOf } from './campaign';
import { postCardClicked } from './events';

type Doctors = ResultOf<typeof GET_DOCTORS_OF_THE_HOUR>['getDoctorsOfTheHours'];
/**
 * Both the list and its entries can be null in the query's result; this is the type of an entry
 * once both are ruled out.
 */
export type FeaturedDoctor = NonNullable<NonNullable<Doctors>[number]>;

type DoctorsOfTheHourProps = SectionCardProps<FeaturedDoctor> & { isDeeplink?: boolean };

const SHOWN_FOR = 2000;
/**
 * The carousel's page width and the tile's style both build on this size, so a change here reaches
 * both.
 */
const TILE = { width: 151, height: 155 };
const GAP = 12;

/** Doctors whom the operator features, passing by. */
export function DoctorsOfTheHour({ data, maxCount, onItemClick, isDeeplink }: DoctorsOfTheHourProps) {
  const navigation = useNavigation<Navigation>();
  const { width } = useWindowDimensions();
  const reader = useReader();
  const shown = dataToRenderWithMaxCount(data, maxCount);

  async function open(doctor: FeaturedDoctor) {
    const { doctorId, doctorName } = doctor;
    // Nothing is reported or opened until this has settled, because the analytics event needs the
    // campaign.
    const campaign = await campaignOf(isDeeplink);
    postCardClicked(CleverTapEventName.CONSULT_DOH_Clicked, reader, campaign);
    // The rank is found by object identity in `shown`, so `doctor` must be the very object from
    // that list. The third doctor gives index 2 and rank 3.
    onItemClick?.(
      {
        ItemCountWidget: maxCount,
        ItemRank: shown.indexOf(doctor) + 1,
        ItemTitle: doctorName,
        ItemID: doctorId,
      },
      'Item Selected',
    );
    navigation.navigate(AppRoutes.DoctorDetails, { doctorId });
  }

  // A page is 163 wide: the tile's 151 plus the 12 of its left margin. Leaving the gap out would
  // make the tiles drift from the carousel's steps.
  return (
    <PageCarousel
      data={shown}
      width={TILE.width + GAP}
      shownWidth={width}
      interval={SHOWN_FOR}
      onDrag={() => onItemClick?.({}, 'Scrolled')}
      renderItem={(doctor) => <Tile doctor={doctor} onPress={() => void open(doctor)} />}
    />
  );
}

/**
 * The label skips missing parts, so a doctor without a speciality is read out without a stray
 * comma. The three visible lines keep a fixed order, which is why their index can serve as key.
 * The picture is asked for at 150 wide, about twice the circle it fills, to stay sharp on dense
 * screens.
 */
const Tile = ({ doctor, onPress }: { doctor: FeaturedDoctor; onPress: () => void }) => (
  <Touchable
    {...generateTestID('button-doctorOfTheHour')}
    accessibilityLabel={[doctor.doctorName, doctor.specialtyName, doctor.experienceText]
      .filter(Boolean)
      .join(', ')}
    opacity={0.5}
    onPress={onPress}
    style={styles.tile}
  >
    <View style={styles.photo}>
      {doctor.thumbnailUrl ? (
        <CachedImage
          source={{ uri: `${doctor.thumbnailUrl}?imwidth=150` }}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <DoctorPlaceholderImage style={styles.placeholder} />
      )}
    </View>
    {[doctor.doctorName, doctor.specialtyName, doctor.experienceText].map((line, index) => (
      <Text key={index} numberOfLines={1} style={styles.line}>
        {line}
      </Text>
    ))}
  </Touchable>
);

/**
 * A radius of 36 on a box of 71 makes a circle, and the hidden overflow crops the picture to it.
 * Photo, margin and three lines of 20 come to 135, which fits the tile's height of 155.
 */
const styles = StyleSheet.create({
  tile: {
    ...TILE,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: GAP,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: colors.WHITE,
  },
  photo: { overflow: 'hidden', width: 71, height: 71, marginBottom: 4, borderRadius: 36 },
  placeholder: { width: 71, height: 71 },
  line: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.LIGHT_BLUE },
});
