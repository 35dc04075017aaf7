/*
 * Draws the postal part of the address form and, below the pin code, says why medicines cannot be
 * sent there. It keeps no state: values, locks and the outcome of the delivery check come in with
 * `state`, and typing goes back through its functions. The pin code, the city and the state can be
 * locked one by one through `editable`; the other fields have no such lock.
 */
import { StyleSheet, View } from 'react-native';
import { AddressField } from '@/components/shared/addresses/form/AddressField';
import { AddressTypes } from '@/components/shared/addresses/form/AddressTypes';
import type { TypedField } from '@/components/shared/addresses/form/useAddressForm';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { failures } from '@/config/strings/failures';
import { pharmacyStrings as texts } from '@/config/strings/pharmacyCart';
import { nicknameLimit, type PharmacyAddressState } from './useEditAddressPharmacy';

export function PostalFields({ state }: { state: PharmacyAddressState }) {
  const { form, editable } = state;
  // Gives a field its name, value and handler from one key of the form. Props written after the
  // spread win, as with the state's value below.
  const field = (name: TypedField) => ({
    name,
    value: form[name],
    onChange: (text: string) => state.type(name, text),
  });
  // The state is shown without a leading comma: ", Karnataka" appears as "Karnataka". This alters
  // the display only; the form keeps its value until the user types. The nickname field exists
  // only while the type is "OTHER".
  return (
    <>
      <AddressField {...field('addressLine1')} label="*House no | Apartment name" placeholder="" />
      <AddressField {...field('addressLine2')} placeholder="" />
      <AddressField {...field('landmark')} label="LandMark (Optional)" placeholder="" />
      <View style={styles.row}>
        <View style={styles.half}>
          <AddressField {...field('zipcode')} editable={editable.zipcode} />
        </View>
        <View style={styles.half}>
          <AddressField {...field('city')} editable={editable.city} />
        </View>
      </View>
      <PincodeNote state={state} />
      <AddressField {...field('state')} value={form.state.replace(/^, ?/, '')} editable={editable.state} />
      <AddressTypes label={texts.chooseNickname} chosen={form.addressType} onChoose={state.chooseType} />
      {form.addressType === 'OTHER' && (
        <AddressField
          {...field('otherAddressType')}
          label={texts.nickname}
          limit={nicknameLimit}
          hasCounter
        />
      )}
    </>
  );
}

/** Why medicines cannot go there, if they cannot. */
function PincodeNote({ state: { form, service, askAgain } }: { state: PharmacyAddressState }) {
  // Has to come first: a check that could not be made says nothing about the pin code, so the user
  // gets a way to ask again and not the word "Invalid".
  if (service === 'unknown')
    return (
      <Touchable testID="button-checkPincode" onPress={askAgain}>
        <Text role="alert" style={styles.note}>
          {failures.genericError}
        </Text>
      </Touchable>
    );
  // Both conditions are needed, as `service` alone does not tell whether the code is complete:
  // with "5600" typed, the note shows whatever `service` says.
  if (form.zipcode.length === 6 && service === 'served') return null;
  return (
    <Text role="alert" style={styles.note}>
      Invalid Pincode
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 20 },
  half: { flex: 1 },
  note: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, marginTop: 6, color: colors.DEEP_RED },
});
