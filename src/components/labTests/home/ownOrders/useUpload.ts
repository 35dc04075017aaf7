/*
 * Returns the handler of the upload card, which records the tap and then opens either a WhatsApp
 * chat or the app's own upload page. The card's settings decide between the two and may replace
 * the default number and message. A chat that has opened is recorded as a submitted prescription,
 * since the app does not see what is sent there.
 */
import { useNavigation } from '@react-navigation/native';
import { Linking } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { common } from '@/config/strings/common';
import type { UploadCard } from '@/config/labTestValues';
import { diagnostics } from '@/config/strings/labTests';
import { DiagnosticCTJourneyType } from '@/graphql/enums/labTests';
import { formatAddressBookAddress } from '@/helpers/address';
import {
  DiagnosticPrescriptionSubmitted,
  DiagnosticUploadPrescriptionClicked,
} from '@/helpers/analytics/labTests/prescriptions';
import { keptUserType } from '@/helpers/labTests/userType';
import { withQuery } from '@/helpers/links';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';

const CHAT = 'https://api.whatsapp.com/send/';
const { message, whatsappPhoneNumber } = diagnostics.uploadPrescriptionWhatsapp;

/** The ways to order by prescription. */
export function useUpload({ isWhatsappEnabled, textMessage, phoneNumber }: UploadCard) {
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  const { diagnosticLocation, diagnosticServiceabilityData: offered } = useAppCommonData();
  const { isDiagnosticOrvanaSubscription: isMember, ...cart } = useDiagnosticsCart();
  // The city comes from the serviceability data first, then from the chosen location, then from a
  // fixed text.
  const about = { patient, isMember, city: offered?.city || diagnosticLocation?.city || common.notAvailable };

  async function openChat() {
    // The country code is put in front here, so the configured number must come without it:
    // 9000000000 becomes 919000000000.
    const phone = `91${phoneNumber || whatsappPhoneNumber}`;
    try {
      await Linking.openURL(withQuery(CHAT, { text: textMessage || message, phone }));
    } catch (error) {
      void CommonBugFender('Tests_navigateToUploadViaWhatsapp', error);
      // Leaves before the event below, so a chat that failed to open is not counted as a
      // submission.
      return;
    }
    // Undefined if no address is chosen or the chosen one is no longer in the list; the event is
    // then sent without it.
    const address = cart.addresses.find(({ id }) => id === cart.deliveryAddressId);
    DiagnosticPrescriptionSubmitted({
      ...about,
      itemNames: '',
      userType: await keptUserType(),
      journey: DiagnosticCTJourneyType.WHATSAPP,
      address: address && formatAddressBookAddress(address),
    });
  }

  return () => {
    DiagnosticUploadPrescriptionClicked(about);
    if (isWhatsappEnabled) void openChat();
    else navigation.navigate(AppRoutes.TestUploadPrescription);
  };
}
