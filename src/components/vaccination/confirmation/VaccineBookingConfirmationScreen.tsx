/*
 * Puts the page of one booking together from the route's params. useBooking loads the record, and
 * its cancelled is handed to useCancellation, which links a cancellation back to the booking
 * shown. The body is one of three: a shimmer while waiting, MissingBooking when there is no
 * record, or the full page. Documents are produced apart from this, with a spinner while the page
 * stays in place.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { renderVaccineDetailShimmer } from '@/components/ui/shimmer/vaccination';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { vaccineBooking } from '@/config/strings/vaccination';
import { takeToHomePage } from '@/helpers/navigation';
import type { RegistrationParams } from '../registration/params';
import { Banner } from './Banner';
import { Details } from './Details';
import { Footer } from './Footer';
import { Instructions } from './Instructions';
import { MissingBooking } from './MissingBooking';
import { isOver } from './model';
import { NextStep } from './NextStep';
import type { ConfirmationParams } from './params';
import { useBooking } from './useBooking';
import { useCancellation } from './useCancellation';
import { useDocuments } from './useDocuments';

/** One vaccination: what to show at the site, what to do before, and its documents. */
export function VaccineBookingConfirmationScreen() {
  // A route opened without params has undefined here; the default gives useBooking and
  // MissingBooking an object to read.
  const { params = {} } = useRoute<RouteProp<{ Confirmation: ConfirmationParams | undefined }>>();
  const navigation = useNavigation<Navigation>();
  const { booking, isLoading, cancelled } = useBooking(params);
  const { isCancelling, askToCancel } = useCancellation(cancelled);
  const { isProducing, downloadBooking, downloadInvoice } = useDocuments();
  // A running cancellation hides the page as loading does, so nothing on it can be pressed while
  // the status may change.
  const isWaiting = isLoading || isCancelling;
  // Back leads home, as the header's arrow does. The focus is passed along because the screen
  // stays mounted while another, such as the registration, lies on top.
  useBackPress(useIsFocused(), takeToHomePage);

  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={takeToHomePage}
        rightText={
          booking && isOver(booking.status)
            ? undefined
            : {
                title: vaccineBooking.cancel_booking,
                // The booking may be undefined here: the button is withheld only from one known to
                // be over, so it also shows while loading or after a failed load.
                onPress: () => askToCancel(booking),
                style: styles.cancel,
              }
        }
      />
      {isWaiting && renderVaccineDetailShimmer()}
      {!isWaiting && !booking && <MissingBooking params={params} />}
      {!isWaiting && booking && (
        <ScrollView>
          <Banner booking={booking} />
          <Details booking={booking} onDownload={() => downloadBooking(booking)} />
          <NextStep
            status={booking.status}
            onRegister={() => {
              // Registers the person of this booking, who need not be the one signed in.
              const registration: RegistrationParams = { patient: booking.patient_info };
              navigation.navigate(AppRoutes.CowinRegistration, registration);
            }}
          />
          <Instructions />
          <Footer booking={booking} onDownload={() => downloadInvoice(booking)} onGoHome={takeToHomePage} />
        </ScrollView>
      )}
      <Spinner visible={isProducing} />
    </View>
  );
}

const styles = StyleSheet.create({ cancel: viewStyles.yellowTextStyle });
