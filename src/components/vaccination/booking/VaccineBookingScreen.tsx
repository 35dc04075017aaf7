/*
 * Draws the whole booking page from what `useVaccineBooking` gives it and keeps no state of its
 * own. `confirmed` decides between the two pages: without it the details are shown and the button
 * calls `proceed`, with it the order is shown and the button submits that same order. The patient
 * strip, the sheet that asks for a person and the failure notice depend on values of their own, so
 * they can appear with either page.
 */
import { StyleSheet, View } from 'react-native';
import { PatientListOverlay } from '@/components/shared/people/sheet/PatientListOverlay';
import { Breadcrumb } from '@/components/ui/Breadcrumb';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors, viewStyles } from '@/components/ui/theme';
import { vaccineBooking } from '@/config/strings/vaccination';
import { Confirmation } from './Confirmation';
import { Details } from './Details';
import { FailureNotice } from './FailureNotice';
import { confirmTitle } from './model';
import { PatientStrip } from './PatientStrip';
import { useVaccineBooking } from './useVaccineBooking';

const detailsLinks = [{ title: vaccineBooking.vaccine_details_bread_crumb }];
const confirmationLinks = [
  ...detailsLinks,
  { title: vaccineBooking.booking_details },
  { title: vaccineBooking.confirm_details },
];

/** Books a vaccination for one of the family: first its details, then their confirmation. */
export function VaccineBookingScreen() {
  // One call serves both pages, so the choices outlive the change between them and `edit` can
  // return to the details with the site and the day kept.
  const booking = useVaccineBooking();
  const { confirmed, patient, person, scroll, submission } = booking;

  // `canProceed` matters only for the details; a confirmed order leaves the button enabled. The
  // sheet has the patient's id as its key, so another patient mounts it afresh with the right
  // person selected. Its close icon and the Android back button leave through `goBack`, while
  // `onPressClose` only puts the sheet away.
  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={booking.goBack}
        title={vaccineBooking.covid_vaccine_booking}
        rightIcon="circleHelp"
        onPressRightIcon={booking.openHelp}
      />
      <Breadcrumb links={confirmed ? confirmationLinks : detailsLinks} containerStyle={styles.trail} />
      {patient && <PatientStrip patient={patient} onChange={person.ask} />}
      <ScrollView ref={scroll.page} contentContainerStyle={styles.body}>
        {confirmed ? <Confirmation order={confirmed} onEdit={booking.edit} /> : <Details booking={booking} />}
      </ScrollView>
      <View style={styles.footer}>
        {/* One button for both pages, as it takes a double tap for one press. */}
        <Button
          title={confirmed ? confirmTitle(confirmed.slot) : vaccineBooking.proceed}
          disabled={!confirmed && !booking.canProceed}
          onPress={() => (confirmed ? submission.submit(confirmed) : booking.proceed())}
        />
      </View>
      {person.isOpen && (
        <PatientListOverlay
          key={patient?.id}
          title={vaccineBooking.select_person_name}
          subTitle={vaccineBooking.profile_selection_info}
          patientSelected={patient}
          showCloseIcon
          onCloseIconPress={booking.goBack}
          onPressClose={person.close}
          onPressAndroidBack={booking.goBack}
          onPressDone={person.choose}
          onPressAddNewProfile={person.addMember}
        />
      )}
      {submission.hasFailed && <FailureNotice onClose={submission.closeFailure} />}
    </View>
  );
}

const styles = StyleSheet.create({
  trail: { marginHorizontal: 20 },
  // Below the last field there is room for the menu that opens there.
  body: { paddingTop: 8, paddingBottom: 300 },
  footer: { padding: 16, backgroundColor: colors.WHITE },
});
