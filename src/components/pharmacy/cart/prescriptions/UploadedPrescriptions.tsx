/*
 * Chooses what the cart says about its prescription. It renders nothing if no item needs one;
 * otherwise it offers an upload button, the details of a doctor's call, or the lists of files.
 * Everything is read from the cart in the store, and the upload button, the call's upload action
 * and "upload more" lead to the same route. The cart screen differs in its headings and in staying
 * silent while nothing has been provided.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { filterAutoUploadedPrescription } from '@/helpers/pharmacy/autoUploaded';
import { isPrescriptionRequiredForCart } from '@/helpers/pharmacy/shipments';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { PharmaButton } from '../shared/PharmaButton';
import { ConsultPrescriptionInfo } from './ConsultPrescriptionInfo';
import { PrescriptionsList } from './PrescriptionsList';

type UploadedPrescriptionsProps = { showDelete: boolean; isCartScreen: boolean };

/** How the prescription that the cart needs is provided: by files, by a doctor's call, or not yet. */
export function UploadedPrescriptions({ isCartScreen, showDelete }: UploadedPrescriptionsProps) {
  const navigation = useNavigation<Navigation>();
  const cart = useSelector(pharmacyCartSelector);
  const { cartPrescriptionType: type, consultProfile, prescriptionDetails } = cart;
  // The type alone is not enough: until a profile with an id is there, a CONSULT cart counts as
  // having no call and falls back to its files, or to missing.
  const isConsult = type === 'CONSULT' && Boolean(consultProfile?.id);
  // Independent of the type, so files are listed even if the type is not UPLOADED, provided that
  // no call takes precedence.
  const hasFiles = Boolean(prescriptionDetails?.length);
  const isMissing = !isConsult && !hasFiles;
  const change = () => navigation.navigate(AppRoutes.PharmacyCartUploadPrescription);

  // Must come after the hooks above, which React needs to run in the same order on each render.
  if (!isPrescriptionRequiredForCart(cart.serverCartItems) || (isMissing && isCartScreen)) return null;
  // False throughout on the cart screen, since a missing prescription has already returned there.
  // Elsewhere, files under a type other than UPLOADED get the plain heading, as does a call.
  const tellsDetails = isMissing || (!isCartScreen && hasFiles && type === 'UPLOADED');
  return (
    <View style={styles.section}>
      <SectionHeader
        leftText={
          tellsDetails ? pharmacyStrings.uploadedPrescriptionsDetails : pharmacyStrings.uploadedPrescriptions
        }
        isInside
      />
      {isMissing ? (
        <PharmaButton buttonText={pharmacyStrings.uploadPrescriptionHeader} onButtonClick={change} />
      ) : (
        <View style={styles.card}>
          {isConsult ? (
            <ConsultPrescriptionInfo firstName={consultProfile?.firstName} onPressUpload={change} />
          ) : (
            <>
              <Files hasHeadings={isCartScreen} showDelete={showDelete} />
              <TextButton
                title={pharmacyStrings.uploadMore}
                testID="UPLOAD MORE"
                onPress={change}
                style={styles.more}
              />
            </>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Splits the files into attached and uploaded ones, attached first. Each subheading needs a group
 * that is not empty, as an empty list below it draws no rows. Off the cart screen the two groups
 * follow each other without subheadings.
 */
function Files({ hasHeadings, showDelete }: { hasHeadings: boolean; showDelete: boolean }) {
  const { prescriptionDetails } = useSelector(pharmacyCartSelector);
  const { autoUploadedPrescriptions, uploadedPrescriptions } =
    filterAutoUploadedPrescription(prescriptionDetails);
  return (
    <>
      {hasHeadings && autoUploadedPrescriptions.length > 0 && (
        <Text style={styles.subheading}>{pharmacyStrings.autoUploadedPrescriptionsHeading}</Text>
      )}
      <PrescriptionsList isAutoUploaded prescriptions={autoUploadedPrescriptions} showDelete={showDelete} />
      {hasHeadings && uploadedPrescriptions.length > 0 && (
        <Text style={styles.subheading}>{pharmacyStrings.uploadedPrescriptionsHeading}</Text>
      )}
      <PrescriptionsList prescriptions={uploadedPrescriptions} showDelete={showDelete} />
    </>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10, paddingHorizontal: 16 },
  card: { ...viewStyles.cardViewStyle, padding: 14 },
  subheading: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  more: { alignSelf: 'flex-end' },
});
