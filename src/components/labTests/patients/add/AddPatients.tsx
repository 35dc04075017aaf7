/*
 * Lays out the page on which family members are chosen for the tests in the cart. useAddPatients
 * supplies the rows, the limit, the handlers and the navigation; this component adds the cart
 * items and the location and passes everything down. Presses in the list go to choice, which
 * brings new rows, a new count and, when details are lacking, the overlay. The bar at the bottom
 * leads on.
 */
import { StyleSheet, View } from 'react-native';
import { SignUpForm } from '@/components/shared/people/signUpForm/SignUpForm';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionName } from '@/components/ui/SectionName';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { generateTestID } from '@/helpers/testId';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { ExpressSlotStrip } from '../../place/ExpressSlotStrip';
import { PatientDetailsOverlay } from '../PatientDetailsOverlay';
import { PatientList } from '../PatientList';
import { PatientsHint } from '../PatientsHint';
import { PlusLabel, PlusLink } from '../PlusLink';
import { useAddPatients } from './useAddPatients';

const { patientHeading, addPatient, signUpNavScr } = diagnosticsCartPage;

/** For whom of the family the tests in the cart are booked. */
export function AddPatients() {
  const page = useAddPatients();
  // The count feeds both the counter and CONTINUE. It is padded to two digits, so 2 reads "02" and
  // 12 stays "12"; at 0 the button is disabled.
  const { choice, count } = page;
  const { cartItems } = useDiagnosticsCart();
  // The strip with the express slot needs both the city's data and a location, and is left out
  // while either is missing.
  const { diagnosticServiceabilityData: city, diagnosticLocation: location } = useAppCommonData();
  // An unregistered user gets the sign-up form, open from the start, in place of the link for
  // adding a member. Its callback hands the new patient to choice.welcome. The details overlay
  // exists only while choice.overlay is set, so closing it discards its state, and it comes last
  // in order to lie above the page.
  return (
    <View style={viewStyles.newContainer}>
      <Header title="SELECT PATIENTS" leftIcon="backArrow" onPressLeftIcon={page.goBack} />
      {city && location && <ExpressSlotStrip serviceabilityObject={city} selectedAddress={location} />}
      <ScrollView style={styles.fill} contentContainerStyle={styles.content}>
        <View style={styles.headingRow}>
          <SectionName leftText={patientHeading} isInside />
          {page.isUnregistered ? (
            <SignUpForm
              open
              btn={<PlusLabel title={addPatient} />}
              navSrc={signUpNavScr}
              movedFrom={signUpNavScr}
              goBackCallback={({ data }) => choice.welcome(data.updatePatient.patient)}
            />
          ) : (
            <PlusLink title={addPatient} onPress={choice.addMember} />
          )}
        </View>
        <PatientsHint most={page.most} cartItems={cartItems} />
        <PatientList rows={page.rows} onPressPatient={choice.pressPatient} onPressItem={choice.pressItem} />
      </ScrollView>
      <StickyBottomComponent position={false} style={styles.bottom}>
        <View>
          <Text {...generateTestID('patientCount')} style={styles.count}>
            {String(count).padStart(2, '0')}
          </Text>
          <Text style={styles.countLabel}>Patients</Text>
        </View>
        <Button title="CONTINUE" disabled={!count} onPress={page.goOn} style={styles.button} />
      </StickyBottomComponent>
      {choice.overlay && <PatientDetailsOverlay {...choice.overlay} />}
    </View>
  );
}

/**
 * In button, "width: undefined" clears a width merged before it, which lets flex: 1 take the room
 * beside the counter.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 12, padding: 20 },
  headingRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  bottom: { gap: 24 },
  count: { ...fonts.IBMPlexSansSemiBold(16), textAlign: 'center', color: colors.SHERPA_BLUE },
  countLabel: { ...fonts.IBMPlexSansRegular(12), color: colors.SHERPA_BLUE },
  button: { flex: 1, width: undefined },
});
