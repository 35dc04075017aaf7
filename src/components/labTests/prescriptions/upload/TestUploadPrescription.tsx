/*
 * Lays out the page on which a visit is booked from prescriptions. One call of
 * useTestUploadPrescription holds the state. The component keeps none of its own and passes the
 * whole page object to the upload section, but only whom and where to the booking details. Presses
 * call back into the same object, and the page then renders again with the new state. PROCEED
 * stays disabled until canProceed is true.
 */
import { StyleSheet, View } from 'react-native';
import { ExpectCallBanner } from '@/components/shared/orders/labTests/ExpectCallBanner';
import { Button } from '@/components/ui/Button';
import { InfoMessage } from '@/components/ui/InfoMessage';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { colors, viewStyles } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { common } from '@/config/strings/common';
import { TestListingHeader } from '../../listing/header/TestListingHeader';
import { BookingDetails } from './BookingDetails';
import { UploadSection } from './UploadSection';
import { useTestUploadPrescription } from './useTestUploadPrescription';

/** Books a visit for the tests that prescriptions name. */
export function TestUploadPrescription() {
  const page = useTestUploadPrescription();
  // Here place is just the state of the place check, not its full result. Only 'notServed' swaps
  // the call banner for the warning, so the banner is already there under the spinner while the
  // state is 'checking'.
  const { where, place } = page;
  return (
    <View style={viewStyles.newContainer}>
      <TestListingHeader headerText={common.uploadPrescriptionText} />
      <ScrollView style={styles.fill} contentContainerStyle={styles.content}>
        <UploadSection page={page} />
        <BookingDetails whom={page.whom} where={where} />
      </ScrollView>
      {place === 'notServed' ? (
        <InfoMessage
          isCard={false}
          content="This address is not serviceable"
          iconStyle={styles.warning}
          textStyle={styles.notice}
        />
      ) : (
        <ExpectCallBanner callbackText={AppConfig.Configuration.DIAGNOSTICS_EXECUTIVE_CALL_TEXT} />
      )}
      <StickyBottomComponent position={false}>
        <Button title="PROCEED" disabled={!page.canProceed} onPress={page.proceed} />
      </StickyBottomComponent>
      <Spinner visible={where.state === 'loading' || place === 'checking'} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 16, padding: 20 },
  warning: { tintColor: colors.FAILURE_STATUS_TEXT },
  notice: { fontSize: 13, lineHeight: 18, opacity: 1 },
});
