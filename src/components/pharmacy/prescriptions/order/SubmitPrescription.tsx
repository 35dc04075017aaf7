/*
 * Renders the form that orders what the prescriptions of the cart name. State and actions come
 * from useSubmitPrescription, and SubmitPage puts the frame, the address chooser and the spinner
 * around them. The selected option goes both to the list and to the bar at the bottom, which also
 * gets the handlers for placing the order, for searching and for the address.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { AttachedLists } from './AttachedLists';
import { ExpectCall } from './cards/ExpectCall';
import { OptionList } from './OptionList';
import { CALL_ME } from './options';
import { ProceedBar } from './parts/ProceedBar';
import { SubmitPage } from './SubmitPage';
import { useSubmitPrescription } from './useSubmitPrescription';

/**
 * Stands above the options and also names their radio group, so that both say the same. The red
 * star is added in its own element and is not part of the name.
 */
const CHOOSE = 'Choose a suitable option below';

/** Orders what the prescriptions of the cart name. */
export function SubmitPrescription({ showOptions }: { showOptions: boolean }) {
  // The hook is not told about showOptions: without the options the bar still gets the selectedId
  // of the hook, and only the choice and the note about the call are left out. Its remove serves
  // files and records alike, so an id has to be enough to find the entry.
  const order = useSubmitPrescription();
  // Choosing and changing the address both open the same chooser, which SubmitPage renders from
  // this place.
  const { place, options, selectedId } = order;
  return (
    <SubmitPage
      order={order}
      gap={12}
      bottom={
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
      }
    >
      <AttachedLists
        files={order.files}
        records={order.records}
        onRemoveFile={order.remove}
        onRemoveRecord={order.remove}
      />
      <TextButton
        title="ADD MORE PRESCRIPTIONS"
        testID="addMore"
        onPress={order.addMore}
        style={styles.more}
      />
      {showOptions && (
        <>
          <Text style={styles.label}>
            {CHOOSE}
            <Text style={styles.required}> *</Text>
          </Text>
          <View style={styles.card}>
            <OptionList name={CHOOSE} options={options} selectedId={selectedId} onSelect={order.select} />
          </View>
          {selectedId === CALL_ME && <ExpectCall />}
        </>
      )}
    </SubmitPage>
  );
}

const styles = StyleSheet.create({
  more: { alignSelf: 'flex-end' },
  label: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  required: { color: colors.APP_RED },
  card: { ...viewStyles.cardViewStyle, paddingHorizontal: 16 },
});
