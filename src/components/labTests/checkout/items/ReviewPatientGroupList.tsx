/*
 * Lays out the booking group by group: the first names of the patients who share some items, then
 * the cards of those items. Names are looked up by id among the current patients, while prices and
 * packages are left to ReviewGroupItemCards.
 */
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import type { PricedItem } from '@/helpers/labTests/items';
import { useAllCurrentPatients } from '@/providers/patients';
import type { PatientGroup, ReviewFacts, ReviewItem } from './model';
import { ReviewGroupItemCards } from './ReviewGroupItemCards';

type ReviewPatientGroupListProps = ReviewFacts & {
  groupedData: readonly PatientGroup[];
  /** Tests are added to a placed order. */
  isModifyFlow?: boolean;
  packageRecommendedData?: readonly PricedItem[];
  onPressUndo: (item: ReviewItem) => void;
};

/** What is booked, under the names of those for whom it is. */
export function ReviewPatientGroupList(props: ReviewPatientGroupListProps) {
  // The undo handler stays in facts and reaches the cards through the spread. The flow flag and
  // the package data are picked out because the cards take them under other names.
  const { groupedData, isModifyFlow, packageRecommendedData, ...facts } = props;
  // Names appear in the order of this list, not in that of the group's ids, and an id that is not
  // in it draws no name.
  const { allCurrentPatients } = useAllCurrentPatients();
  // The joined ids are the key, so a and b give "a,b"; no two groups may hold the same ids in the
  // same order.
  return groupedData.map(({ patientId, cartItems }) => (
    <View key={patientId.join(',')} style={styles.group}>
      <View style={styles.heading}>
        <Text style={styles.label}>{diagnosticsCartPage.bookingFor}</Text>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.names}>
          {allCurrentPatients
            .filter(({ id }) => patientId.includes(id))
            .map(({ id, firstName }) => (
              <Text key={id} style={styles.name}>
                {firstName}
              </Text>
            ))}
        </ScrollView>
      </View>
      <ReviewGroupItemCards
        {...facts}
        groupedCartItem={cartItems}
        isModify={isModifyFlow}
        packageRecommendationData={packageRecommendedData}
      />
    </View>
  ));
}

/**
 * The hidden overflow on a name is what makes iOS clip the text's background to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  group: { gap: 10 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { ...fonts.IBMPlexSansMedium(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  names: { gap: 8 },
  name: {
    ...fonts.IBMPlexSansSemiBold(12),
    lineHeight: 18,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 13,
    overflow: 'hidden',
    backgroundColor: colors.LIGHT_BLUE_THREE,
    color: colors.SHERPA_BLUE,
  },
});
