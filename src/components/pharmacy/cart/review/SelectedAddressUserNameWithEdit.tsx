/*
 * Decides who names the bill. The cart, the address and the current patient go into
 * `billedPatient`: a name in return is shown as fixed text with an explanation to unfold, and
 * undefined hands the choice to the editor. The decision is made on each render, so attaching or
 * changing a prescription can swap one form for the other while the page is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { InfoIconBlue } from '@/components/ui/icons/InfoIconBlue';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { generateTestID } from '@/helpers/testId';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { GovtGuidelinePopupForRxMedicineBilling } from '../prescriptions/GovtGuidelinePopupForRxMedicineBilling';
import { billedPatient } from '../shared/billTo';
import { BillToEditor, type BillToEditorProps } from './BillToEditor';

/** In whose name the order is billed. Only where a prescription does not settle it, the user does. */
export function SelectedAddressUserNameWithEdit(props: BillToEditorProps) {
  const patient = useCurrentPatient();
  // Undefined is the signal that the user may choose. The check below is strict, so an empty
  // string would still count as settled and show no editor.
  const name = billedPatient(useSelector(pharmacyCartSelector), props.address, patient);
  // Has to stand above the early return: the result can switch between the two forms from one
  // render to the next, and React needs the same hooks in the same order each time.
  const [isExplained, setIsExplained] = useState(false);
  if (name === undefined)
    return (
      <View>
        <Text style={styles.label}>Bill To* :</Text>
        <BillToEditor {...props} />
      </View>
    );
  // The editing props play no part in this form. The same icon opens and closes the explanation.
  return (
    <View>
      {isExplained && (
        <GovtGuidelinePopupForRxMedicineBilling firstText={pharmacyStrings.govtNorms} pointsAt={100} />
      )}
      <Text style={styles.label}>Bill To* :</Text>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <View style={styles.note}>
        <Text style={styles.small}>{pharmacyStrings.orderBilledPatient}</Text>
        <Touchable
          {...generateTestID('button-billingNorms')}
          accessibilityLabel="Why the patient’s name"
          aria-expanded={isExplained}
          onPress={() => setIsExplained(!isExplained)}
        >
          <InfoIconBlue style={styles.icon} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.TEXT_LIGHT_BLUE },
  name: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 21, color: pharmaColors.defaultText },
  note: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  small: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.TEXT_LIGHT_BLUE },
  icon: { width: 16, height: 16, resizeMode: 'contain' },
});
