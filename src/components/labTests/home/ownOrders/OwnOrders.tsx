/*
 * Lays out the part of the lab-tests home page that concerns the user's own orders and
 * prescriptions. OwnOrders gets the loaded data from its parent and the press handlers from two
 * hooks, and stacks past orders, the upload card, prescriptions and current orders. The order hook
 * also holds the payment state: while it is set the payment pop-up is mounted, and closing goes
 * back through the same hook. PastOrders and Upload read what else they need from hooks of their
 * own.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { postMyOrdersClicked } from '@/components/shared/addresses/pharmacyEvents';
import { renderDiagnosticCardShimmer } from '@/components/ui/shimmer/labTests';
import { diagnostics } from '@/config/strings/labTests';
import { orders as orderTexts } from '@/config/strings/pharmacyOrders';
import { DIAGNOSTIC_SOURCE_FOR_PAYMENT_LINK } from '@/config/tables/labTestWords';
import { useConfiguration } from '@/config/useConfiguration';
import { DiagnosticHomePageWidgetClicked } from '@/helpers/analytics/labTests/home';
import type { Patient } from '@/providers/appCommonValues';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import type { TestItems } from '../../cards/types';
import { PaymentLinkPopUp } from '../../orders/paymentLink/PaymentLinkPopUp';
import { useTestsHome } from '../useTestsHome';
import { MyOrdersCard } from './MyOrdersCard';
import { OrderCardCarousel } from './OrderCardCarousel';
import { PrescribedTestsCarousel } from './PrescribedTestsCarousel';
import { UploadPrescriptionCard } from './UploadPrescriptionCard';
import { useOrderActions } from './useOrderActions';
import type { OwnData } from './useOwnData';
import { usePrescriptionActions } from './usePrescriptionActions';
import { useUpload } from './useUpload';

type OwnOrdersProps = {
  own: OwnData;
  /** Tests that are recommended after past orders. */
  recommendations: TestItems;
};

/** What the user has ordered or was prescribed, in the middle of what is on offer. */
export function OwnOrders({ own, recommendations }: OwnOrdersProps) {
  const patient = useCurrentPatient();
  const { userType } = useTestsHome();
  const { DIAGNOSTICS_SHOW_UPLOAD_PRESCRIPTION_SECTION: hasUpload } = useConfiguration();
  // Three members are taken out by name and the rest is spread onto OrderCardCarousel, so the
  // remaining names in the hook must match the handler props of that component.
  const { payment, closePayment, openOrders, ...orderActions } = useOrderActions();
  const prescriptionActions = usePrescriptionActions();
  // This return has to stay below the hooks: React needs the same hooks in the same order on each
  // render, and the patient may turn up or vanish between two of them.
  if (!patient) return null;
  // The two shimmers follow different rules. Prescriptions show theirs only while the list is
  // empty, so a reload leaves the cards alone; orders show theirs below any cards already there.
  // The pop-up reports its visibility as a boolean, of which only `false` closes it.
  return (
    <View>
      {userType === 'Repeat' && (
        <PastOrders
          patient={patient}
          recommendations={recommendations}
          hasUpload={hasUpload}
          openOrders={openOrders}
        />
      )}
      <View style={styles.blocks}>
        {hasUpload && <Upload />}
        {own.prescriptions.length > 0 && (
          <PrescribedTestsCarousel data={own.prescriptions} {...prescriptionActions} />
        )}
        {!own.prescriptions.length && own.arePrescriptionsLoading && renderDiagnosticCardShimmer()}
        {own.orders.length > 0 && <OrderCardCarousel data={own.orders} {...orderActions} />}
        {own.areOrdersLoading && renderDiagnosticCardShimmer()}
      </View>
      {payment && (
        <PaymentLinkPopUp
          orderDetailData={payment.order}
          multipleOrdersList={payment.group}
          source={DIAGNOSTIC_SOURCE_FOR_PAYMENT_LINK.HOME_PAGE}
          onPressClose={closePayment}
          setPayNowPopUp={(isShown) => !isShown && closePayment()}
        />
      )}
    </View>
  );
}

type PastOrdersProps = {
  patient: Patient;
  recommendations: TestItems;
  hasUpload: boolean;
  openOrders: () => void;
};

function PastOrders({ patient, recommendations, hasUpload, openOrders }: PastOrdersProps) {
  const navigation = useNavigation<Navigation>();
  const { cityId, cityName } = useTestsHome();
  const { recentOrderDetail, isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();

  // Reports the click first and then navigates. The recommendations travel as a route parameter,
  // beside the city and the word that tells where the user came from.
  function bookAgain() {
    DiagnosticHomePageWidgetClicked({
      patient,
      isMember,
      sectionName: diagnostics.previouslyOrderedItems,
      city: cityName,
    });
    navigation.navigate(AppRoutes.TestPreviousOrders, {
      cityId,
      movedFrom: 'bookAgain',
      pastOrderRecommendations: recommendations,
    });
  }
  return (
    <MyOrdersCard
      headingText={diagnostics.previousOrderHeading}
      bottomText={orderTexts.urOrders}
      recentDiagnosticOrder={recentOrderDetail}
      hasUploadPrescription={hasUpload}
      onPressBookAgain={bookAgain}
      onPressMyOrders={() => {
        // The click is reported before the handler from OwnOrders takes over.
        postMyOrdersClicked('Diagnostics', patient);
        openOrders();
      }}
    />
  );
}

function Upload() {
  const settings = useConfiguration();
  // Takes the first entry whose flag strictly equals the setting: with the setting true and
  // entries flagged false, true, true, the second one is used. Without a match `card` is undefined
  // and nothing is drawn.
  const card = settings.DIAGNOSTICS_UPLOAD_PRESCRIPTION.find(
    ({ isWhatsappEnabled }) =>
      isWhatsappEnabled === settings.DIAGNOSTICS_ENABLE_UPLOAD_PRESCRIPTION_VIA_WHATSAPP,
  );
  return card && <UploadInvitation card={card} />;
}

/**
 * Stands apart because useUpload needs a card and a hook must not be called conditionally; Upload
 * mounts this component only after it has found one. The type of the card is read off the hook's
 * own parameter, so both change together.
 */
const UploadInvitation = ({ card }: { card: Parameters<typeof useUpload>[0] }) => (
  <UploadPrescriptionCard uploadPrescriptionConfig={card} onPressUpload={useUpload(card)} />
);

const styles = StyleSheet.create({ blocks: { gap: 16 } });
