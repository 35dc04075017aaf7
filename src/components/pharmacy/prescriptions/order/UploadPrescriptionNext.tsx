/*
 * Renders the form on which the user says how the prescriptions are to be filled and adds an
 * instruction. State and actions come from useUploadPrescriptionNext, and SubmitPage puts the
 * scrolling frame and the address chooser around them. A choice goes out through order.select and
 * comes back as selectedId, which marks the option, decides whether the row about the call is
 * shown and is passed to the bar above the button.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { PercentageIcon } from '@/components/ui/icons/PercentageIcon';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { useAppCommonData } from '@/providers/AppCommonData';
import { CallMeRow } from './CallMeRow';
import { Instruction } from './Instruction';
import { OptionList } from './OptionList';
import { CALL_ME, orderOptions, SEARCH } from './options';
import { ProceedBarNext } from './parts/ProceedBarNext';
import { SubmitPage } from './SubmitPage';
import { useUploadPrescriptionNext } from './useUploadPrescriptionNext';

/**
 * Filtered once when the module loads, as it depends on no state. This form does not offer the
 * search; if SEARCH were selected all the same, no option would be marked.
 */
const options = orderOptions.filter(({ id }) => id !== SEARCH);

/** Says how the pharmacist is to fill the prescriptions, and places the order. */
export function UploadPrescriptionNext() {
  // Added to the fixed 12 below the button, so that it keeps clear of the lower edge of the
  // screen.
  const { bottom } = useSafeAreaInsets();
  const order = useUploadPrescriptionNext();
  // The button takes its props from next alone, so what it says and does is decided in the hook
  // and not here.
  const { place, selectedId, next } = order;
  return (
    <SubmitPage
      order={order}
      gap={16}
      bottom={
        <View style={[styles.bottom, { paddingBottom: 12 + bottom }]}>
          <ProceedBarNext
            screen={pharmacyStrings.proceedBarPrescription}
            selectedMedicineOption={selectedId}
            onPressChangeAddress={place.openChooser}
          />
          <Button {...next} />
        </View>
      }
    >
      <Discount />
      <View style={styles.card}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {pharmacyStrings.howWouldYouLikeProceed}
        </Text>
        <OptionList
          name={pharmacyStrings.howWouldYouLikeProceed}
          options={options}
          selectedId={selectedId}
          onSelect={order.select}
        />
      </View>
      {selectedId === CALL_ME && <CallMeRow />}
      <Instruction text={order.instruction} onChange={order.setInstruction} />
    </SubmitPage>
  );
}

/**
 * A banner with the discount, which comes from the data shared across the app and not from this
 * order. The number is shown as it is: 15 gives "UPTO 15% OFF ", and the blank at the end parts it
 * from the description.
 */
function Discount() {
  const { nonCardDiscountPercentage: percentage } = useAppCommonData();
  // Without a discount there is nothing to announce. Null also keeps the page tight, as an empty
  // view would still be set off by the gap of 16 between the sections.
  if (percentage <= 0) return null;
  return (
    <View style={styles.banner}>
      <PercentageIcon />
      <Text style={styles.text}>
        <Text style={styles.bold}>{`UPTO ${percentage}% OFF `}</Text>
        {pharmacyStrings.uploadPrescriptionDescriptionHeader}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: 8,
    backgroundColor: pharmaColors.savingsBackground,
  },
  text: { ...fonts.IBMPlexSansRegular(14), flex: 1, lineHeight: 20, color: pharmaColors.savingsText },
  bold: fonts.IBMPlexSansBold(14),
  card: { ...viewStyles.cardViewStyle, paddingTop: 16, paddingHorizontal: 16 },
  title: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 21, color: colors.SHERPA_BLUE },
  bottom: { gap: 12, paddingTop: 12, paddingHorizontal: 20, backgroundColor: colors.WHITE },
});
