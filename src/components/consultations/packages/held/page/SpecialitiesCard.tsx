/*
 * Lists the specialities of a package in a card, each with its icon, its count and a button to
 * book. A row decides from its own count whether booking is open, and a press passes the whole
 * speciality up through onBook. With no specialities a line of text takes the place of the list.
 */
import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/ui/CachedImage';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { consultPackages } from '@/config/strings/consultPackages';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import type { Speciality } from './model';

const TITLE = 'MY SPECIALITIES';

type SpecialitiesCardProps = {
  specialities: readonly Speciality[];
  /**
   * Called only for a speciality with consultations left, since a used-up row gets no press
   * handler.
   */
  onBook: (speciality: Speciality) => void;
};

/** The specialities of a package, with the consultations that are left in each. */
export const SpecialitiesCard = ({ specialities, onBook }: SpecialitiesCardProps) => (
  <View style={styles.card}>
    <SectionName leftText={TITLE} isInside style={styles.heading} />
    {specialities.length ? (
      <ScrollView nestedScrollEnabled style={styles.list} contentContainerStyle={styles.rows}>
        {specialities.map((speciality) => (
          <Row key={speciality.id} speciality={speciality} onBook={() => onBook(speciality)} />
        ))}
      </ScrollView>
    ) : (
      <Text style={styles.name}>No Specialities to show</Text>
    )}
  </View>
);

function Row({ speciality, onBook }: { speciality: Speciality; onBook: () => void }) {
  const { name, icon, total, left } = speciality;
  // Zero and anything below count as used up. A benefit without a remaining count arrives from the
  // model as 0, so it cannot be booked either.
  const isUsedUp = left <= 0;
  // The disabled state, the missing handler and the dimmed text all follow the same flag and have
  // to change together. With 2 of 5 consultations left the count reads "2/ 5 left".
  return (
    <View style={styles.row}>
      <CachedImage source={{ uri: icon }} resizeMode="contain" style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        <Touchable
          {...generateTestID(`button-book-${name}`)}
          accessibilityLabel={`${consultPackages.bookConsult}${ifKnown`: ${name}`}`}
          aria-disabled={isUsedUp}
          onPress={isUsedUp ? undefined : onBook}
        >
          <Text style={[viewStyles.yellowTextStyle, isUsedUp && viewStyles.disabled]}>
            {consultPackages.bookConsult}
          </Text>
        </Touchable>
      </View>
      <Text {...generateTestID(`left-${name}`)} accessibilityLabel={undefined} style={styles.left}>
        {`${left}/ ${total} left`}
      </Text>
    </View>
  );
}

/**
 * The list grows to a height of 250 and scrolls beyond that; nested scrolling has to be enabled
 * for this to work on Android inside another vertical scroll view. Rows may wrap, and the least
 * width of the texts pushes the count onto a new line when space is short.
 */
const styles = StyleSheet.create({
  card: viewStyles.pageCard,
  heading: { marginBottom: 12 },
  list: { maxHeight: 250 },
  rows: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  icon: { width: 30, height: 30 },
  texts: { flex: 1, alignItems: 'flex-start', minWidth: 110 },
  name: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  left: { ...fonts.IBMPlexSansMedium(12), lineHeight: 20, color: colors.TEXT_LIGHT_BLUE },
});
