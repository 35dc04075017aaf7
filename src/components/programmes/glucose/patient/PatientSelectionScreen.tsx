/*
 * Lets the user pick a family member and go on to log a reading. The list marks and changes
 * phrCurrentPatient, while the row above it shows the patient from useProgrammePatient, as the
 * header does. A press in the list only sets an id in the shared state; header, row and list then
 * follow from it. Continue hands over to useNewReading, which chooses the next page.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useBackPress } from '@/components/ui/useBackPress';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import { diagnostics } from '@/config/strings/labTests';
import { goTo } from '@/helpers/goTo';
import { generateTestID } from '@/helpers/testId';
import { fullName } from '@/helpers/text';
import { publish } from '@/platform/bus';
import { useAllCurrentPatients } from '@/providers/patients';
import { EllipseView } from './EllipseView';
import { HeaderView } from './HeaderView';
import { getPatientInitials } from './model';
import { ProfileItemView } from './ProfileItemView';
import { useNewReading } from './useNewReading';
import { useProgrammePatient } from './useProgrammePatient';

/**
 * Renamed because the component below has the same name as its route.
 */
const { PatientSelectionScreen: ROUTE, EditProfile } = AppRoutes;

/** Whose glucose is to be logged: the first page for whoever has no readings yet. */
export function PatientSelectionScreen() {
  // Can be unset, in which case no entry is marked, although the row above may already show a
  // patient. The ids are compared, not the objects.
  const { allCurrentPatients, phrCurrentPatient, setCurrentPHRPatientId } = useAllCurrentPatients();
  const patient = useProgrammePatient();
  // Leads to the form or to the questions asked step by step, depending on how many readings the
  // patient has.
  const addReading = useNewReading(ROUTE);
  // Bound to focus, as this page stays mounted below the form that it leads to and must leave back
  // presses there alone.
  useBackPress(useIsFocused(), () => publish(PubSubTypes.Back));

  // While no patient is known the row shows just the link for adding a member. Continue is
  // disabled as long as the family is empty, since there would be nobody to log a reading for.
  return (
    <View style={viewStyles.newContainer}>
      <HeaderView showProfileSwitch showDiscardPopUp={false} />
      <Text role="heading" aria-level={2} style={styles.heading}>
        {texts.pickTheUser}
      </Text>
      <View style={styles.row}>
        {patient && (
          <>
            <EllipseView text={getPatientInitials(patient)} size={39} />
            <View style={styles.texts}>
              <Text style={styles.name}>{fullName(patient)}</Text>
              <Text style={styles.uhid}>{`UHID : ${patient.uhid ?? ''}`}</Text>
            </View>
          </>
        )}
        <Touchable
          {...generateTestID(diagnostics.addMemberText)}
          onPress={() => goTo({ name: EditProfile })}
          style={styles.add}
        >
          <Text style={viewStyles.yellowTextStyle}>{diagnostics.addMemberText}</Text>
        </Touchable>
      </View>
      <Separator />
      <ScrollView contentContainerStyle={styles.list}>
        {allCurrentPatients.map((profile) => (
          <ProfileItemView
            key={profile.id}
            profile={profile}
            isCurrentProfile={profile.id === phrCurrentPatient?.id}
            listSpacing={16}
            listBackgroundColor={colors.Grey7}
            selectedListBorderColor={colors.LIGHT_BLUE1}
            source={ROUTE}
            onPressItem={() => setCurrentPHRPatientId(profile.id)}
          />
        ))}
      </ScrollView>
      <StickyBottomComponent>
        <Button title={texts.continue} disabled={!allCurrentPatients.length} onPress={addReading} />
      </StickyBottomComponent>
    </View>
  );
}

/**
 * The row may wrap, and its texts keep a width of at least 90, so on a narrow screen the link
 * moves to a second line before the name is squeezed further. The automatic margin holds the link
 * at the right, even when it stands alone. The padding of 80 below the list lets its last entry
 * scroll clear of the bar at the foot.
 */
const styles = StyleSheet.create({
  heading: {
    ...fonts.IBMPlexSansSemiBold(18),
    marginVertical: 20,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 16,
  },
  texts: { flex: 1, gap: 2, minWidth: 90 },
  name: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  uhid: { ...fonts.IBMPlexSansRegular(12), color: colors.SHERPA_BLUE },
  add: { marginLeft: 'auto' },
  list: { paddingHorizontal: 16, paddingBottom: 80 },
});
