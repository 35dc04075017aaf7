/*
 * Lays out the page on which patients and their tests are changed before the user confirms. The
 * state and the handlers come from useModifyPatientTest: presses in the list go to its choice,
 * which changes a pending booking, and the button at the bottom hands that booking to the shared
 * cart. Leaving by the header does not hand it over.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { viewStyles } from '@/components/ui/theme';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { diagnostics } from '@/config/strings/labTests';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { PatientDetailsOverlay } from '../PatientDetailsOverlay';
import { PatientList } from '../PatientList';
import { PatientsHint } from '../PatientsHint';
import { PlusLink } from '../PlusLink';
import { useModifyPatientTest } from './useModifyPatientTest';

const { addTestsPackages, addPatient } = diagnosticsCartPage;

/** Changes who gets which tests, before the order is placed or while tests are added to it. */
export function ModifyPatientTest() {
  const page = useModifyPatientTest();
  const { choice, isModifyFlow } = page;
  // The hint gets the tests of the shared cart, while the rows show who has them in the pending
  // booking.
  const { cartItems } = useDiagnosticsCart();
  // For a placed order the patient is fixed, so the link for adding somebody is left out and the
  // hint gets 0 as its limit. The button needs at least one patient with a selected test. The
  // overlay is there only while choice has something to show in it.
  return (
    <View style={viewStyles.newContainer}>
      <Header title={diagnostics.modifyPatientHeading} leftIcon="backArrow" onPressLeftIcon={page.goBack} />
      <ScrollView style={styles.fill} contentContainerStyle={styles.content}>
        <View style={styles.links}>
          <PlusLink title={addTestsPackages} onPress={page.addTests} />
          {!isModifyFlow && <PlusLink title={addPatient} onPress={choice.addMember} />}
        </View>
        <PatientsHint most={isModifyFlow ? 0 : page.most} cartItems={cartItems} />
        <PatientList rows={page.rows} onPressPatient={choice.pressPatient} onPressItem={choice.pressItem} />
      </ScrollView>
      <StickyBottomComponent position={false}>
        <Button title="UPDATE AND PROCEED" disabled={!page.hasItems} onPress={page.update} />
      </StickyBottomComponent>
      {choice.overlay && <PatientDetailsOverlay {...choice.overlay} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 12, padding: 20 },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
});
