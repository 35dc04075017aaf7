import { useNavigation } from '@react-navigation/native';
import { useRef, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ForPatient } from '@/components/shared/people/who/ForPatient';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { PercentageIcon } from '@/components/ui/icons/PercentageIcon';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { AddressChooser } from './AddressChooser';
import { AddressesMissing } from './AddressesMissing';
import { CallMeRow } from './CallMeRow';
import { CartMedicinesNote } from './CartMedicinesNote';
import { Instruction } from './Instruction';
import { OptionList } from './OptionList';
import { CALL_ME, orderOptions, SEARCH } from './options';
import { ProceedBarNext } from './parts/ProceedBarNext';
import { scrollToEndLater } from './scrollToEndLater';
import { useUploadPrescriptionNext } from './useUploadPrescriptionNext';

const options = orderOptions.filter(({ id }) => id !== SEARCH);

/** Says how the pharmacist is to fill the prescriptions, and places the order. */
export function UploadPrescriptionNext() {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const patient = useCurrentPatient();
  const order = useUploadPrescriptionNext();
  const { place, selectedId, next } = order;
  useBackPress(order.isPlacing, () => {});

  function select(id: string) {
    order.select(id);
    if (id === CALL_ME) scrollToEndLater(page);
  }

  return (
    <View style={viewStyles.container}>
      <Header title="SUBMIT PRESCRIPTION" leftIcon="backArrow" onPressLeftIcon={() => navigation.goBack()} />
      <ScrollView ref={page} bounces={false} contentContainerStyle={styles.page}>
        <ForPatient patientIds={[patient?.id]} />
        <Discount />
        <CartMedicinesNote />
        <View style={styles.card}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {pharmacyStrings.howWouldYouLikeProceed}
          </Text>
          <OptionList
            name={pharmacyStrings.howWouldYouLikeProceed}
            options={options}
            selectedId={selectedId}
            onSelect={select}
          />
        </View>
        {selectedId === CALL_ME && <CallMeRow />}
        <Instruction text={order.instruction} onChange={order.setInstruction} />
      </ScrollView>
      {place.loadAgain ? (
        <AddressesMissing onRetry={place.loadAgain} />
      ) : (
        <View style={[styles.bottom, { paddingBottom: 12 + bottom }]}>
          <ProceedBarNext
            screen={pharmacyStrings.proceedBarPrescription}
            selectedMedicineOption={selectedId}
            onPressChangeAddress={place.openChooser}
          />
          <Button {...next} disabled={next.disabled || order.isBusy} />
        </View>
      )}
      <AddressChooser place={place} />
      <Spinner visible={order.isBusy} />
    </View>
  );
}

function Discount() {
  const { nonCardDiscountPercentage: percentage } = useAppCommonData();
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
  page: { gap: 16, padding: 20 },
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
