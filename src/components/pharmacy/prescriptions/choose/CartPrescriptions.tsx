/*
 * Shows the prescriptions of the cart in two groups, files first and those from consultations
 * after them. Both groups are derived from the store on every render and no copy is kept here, so
 * a card goes once the store no longer holds its prescription. A press on a remove button ends in
 * one local function, which hands the id, the patient and the saving function to a helper.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { removePrescriptionFromCart } from '@/helpers/pharmacy/cartPrescriptions';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { EPrescriptionCard } from './EPrescriptionCard';
import { dateOf, infoAbout, splitPrescriptions } from './model';
import { PrescriptionInfoView } from './PrescriptionInfoView';
import { UploadedPrescriptionCard, type UploadedPrescriptionCardProps } from './UploadedPrescriptionCard';
import { useSavePrescriptions } from './useSavePrescriptions';

type CartPrescriptionsProps = {
  onPressUploadMore?: () => void;
  /** Passed on to every card of a file. */
  myPresProps?: Partial<UploadedPrescriptionCardProps>;
  style?: StyleProp<ViewStyle>;
  hideHeader?: boolean;
  /** Shows the option that was chosen in place of a prescription. */
  showSelectedOption?: boolean;
  /** Without the card around the lists. */
  isPlainStyle?: boolean;
  /**
   * For consultation cards 'removal' means a cross and 'selection' a checkbox; for file cards
   * 'selection' sets `showTick`.
   */
  actionType?: 'removal' | 'selection';
  /**
   * Handed to the consultation cards, which then turn grey and show neither cross nor checkbox.
   */
  isPrescriptionChangeDisabled?: boolean;
};

/** The prescriptions that the cart holds, each of which can be taken out. */
export function CartPrescriptions(props: CartPrescriptionsProps) {
  const { onPressUploadMore, actionType = 'removal', isPrescriptionChangeDisabled } = props;
  const patient = useCurrentPatient();
  const cart = useSelector(pharmacyCartSelector);
  const save = useSavePrescriptions();
  const { files, consults } = splitPrescriptions(cart.prescriptionDetails);
  // The first name comes from the consultation profile if that has one, else from the current
  // patient.
  const info = infoAbout(cart.cartPrescriptionType, cart.consultProfile?.firstName ?? patient?.firstName);

  // Ignores the press while the server cart is loading, so that no removal starts from a list that
  // may be about to change.
  const remove = (id?: string | null) => {
    if (!cart.serverCartLoading) removePrescriptionFromCart(id ?? '', patient, save);
  };

  // With nothing to list, not even the header is drawn: the page gets the note about the chosen
  // option or nothing at all.
  if (!files.length && !consults.length)
    return props.showSelectedOption && info ? (
      <PrescriptionInfoView {...info} onPressUpload={onPressUploadMore} style={props.style} />
    ) : null;

  // One file is headed "Physical Prescription", two are headed "Physical Prescriptions", and an
  // empty group has no heading. `myPresProps` is spread last on a file card, so a value in it wins
  // over `showTick` or `onRemove` from here.
  return (
    <View style={[styles.box, props.style]}>
      {!props.hideHeader && <SectionName leftText="UPLOAD PRESCRIPTION" isInside />}
      <View style={[styles.lists, !props.isPlainStyle && styles.card]}>
        {files.length > 0 && (
          <Text style={styles.label}>Physical Prescription{files.length === 1 ? '' : 's'}</Text>
        )}
        {files.map((item) => (
          <UploadedPrescriptionCard
            key={item.lumyxFileId ?? item.fileUrl}
            item={item}
            onRemove={() => remove(item.lumyxFileId)}
            showTick={actionType === 'selection'}
            {...props.myPresProps}
          />
        ))}
        {consults.length > 0 && (
          <Text style={styles.label}>My Prescription{consults.length === 1 ? '' : 's'}</Text>
        )}
        {consults.map((item) => (
          <EPrescriptionCard
            key={item.lumyxFileId ?? item.fileUrl}
            doctorName={item.meta?.doctorName}
            date={dateOf(item)}
            forPatient={item.meta?.patientName}
            medicines={item.meta?.medicineNames}
            actionType={actionType}
            onRemove={() => remove(item.lumyxFileId)}
            isSelected
            isDisabled={isPrescriptionChangeDisabled}
          />
        ))}
        {onPressUploadMore && (
          <TextButton title="UPLOAD MORE" onPress={onPressUploadMore} style={styles.more} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 10 },
  lists: { gap: 8 },
  card: { ...viewStyles.cardViewStyle, padding: 12 },
  // Sets the first and the last card further off than those between.
  label: { ...fonts.IBMPlexSansMedium(13), paddingVertical: 4, color: colors.SHERPA_BLUE },
  more: { alignSelf: 'flex-end' },
});
