import { useNavigation } from '@react-navigation/native';
import { useRef, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ForPatient } from '@/components/shared/people/who/ForPatient';
import { FailureCard } from '@/components/ui/FailureCard';
import { Header } from '@/components/ui/Header';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useBackPress } from '@/components/ui/useBackPress';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { generateTestID } from '@/helpers/testId';
import { useCurrentPatient } from '@/providers/patients';
import { AddressChooser } from './AddressChooser';
import { AddressesMissing } from './AddressesMissing';
import { AttachedLists } from './AttachedLists';
import { CartMedicinesNote } from './CartMedicinesNote';
import { ExpectCall } from './cards/ExpectCall';
import { OptionList } from './OptionList';
import { CALL_ME } from './options';
import { ProceedBar } from './parts/ProceedBar';
import { scrollToEndLater } from './scrollToEndLater';
import { useSubmitPrescription, type BroughtAlong } from './useSubmitPrescription';

const CHOOSE = 'Choose a suitable option below';

type SubmitPrescriptionProps = {
  showOptions: boolean;
  /** The prescriptions with which the user came here; the cart may hold others. */
  broughtAlong?: readonly BroughtAlong[];
};

/** Orders what the prescriptions of the cart name. */
export function SubmitPrescription({ showOptions, broughtAlong }: SubmitPrescriptionProps) {
  const navigation = useNavigation();
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const patient = useCurrentPatient();
  const order = useSubmitPrescription(broughtAlong);
  const { place, selectedId } = order;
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
        <AttachedLists
          files={order.files}
          records={order.records}
          onRemoveFile={order.remove}
          onRemoveRecord={order.remove}
        />
        <Touchable {...generateTestID('button-addMore')} onPress={order.addMore} style={styles.more}>
          <Text style={styles.link}>ADD MORE PRESCRIPTIONS</Text>
        </Touchable>
        <CartMedicinesNote />
        {showOptions && (
          <>
            <Text style={styles.label}>
              {CHOOSE}
              <Text style={styles.required}> *</Text>
            </Text>
            <View style={styles.card}>
              <OptionList name={CHOOSE} options={order.options} selectedId={selectedId} onSelect={select} />
            </View>
            {selectedId === CALL_ME && <ExpectCall />}
          </>
        )}
      </ScrollView>
      {order.loadAgain ? (
        <FailureCard text="Your prescriptions could not be loaded." onPress={order.loadAgain} />
      ) : place.loadAgain ? (
        <AddressesMissing onRetry={place.loadAgain} />
      ) : (
        <ProceedBar
          screen={pharmacyStrings.proceedBarPrescription}
          selectedMedicineOption={selectedId}
          deliveryTime={order.deliveryTime}
          disableButton={order.isEmpty || order.isBusy}
          onPressPlaceOrder={order.submit}
          onPressSelectDeliveryAddress={place.openChooser}
          onPressChangeAddress={place.openChooser}
          onPressAddDeliveryAddress={() => place.add('Cart')}
          onPressProceed={order.search}
        />
      )}
      <AddressChooser place={place} />
      <Spinner visible={order.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 20 },
  more: { alignSelf: 'flex-end' },
  link: { ...fonts.IBMPlexSansBold(13), lineHeight: 20, color: colors.APP_YELLOW },
  label: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  required: { color: colors.APP_RED },
  card: { ...viewStyles.cardViewStyle, paddingHorizontal: 16 },
});
