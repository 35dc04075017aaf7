/*
 * Groups the fields for house, area, pin code, city, landmark and state with the choice of a type.
 * Values come from the form state and each change goes straight back to it, so the card holds
 * nothing itself. The form state also decides which of pin code, city and state may be typed. A
 * field for an own name appears only with the type 'OTHER'.
 */
import { StyleSheet, View } from 'react-native';
import { AddressField } from '@/components/shared/addresses/form/AddressField';
import { AddressTypes } from '@/components/shared/addresses/form/AddressTypes';
import type { AddressFormState, TypedField } from '@/components/shared/addresses/form/useAddressForm';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

const NOT_FOUND = 'Location not found';

/** The fields that tell where the address is, and the user's own name for it. */
export function PlaceCard({ state }: { state: AddressFormState }) {
  const { form, editable } = state;
  // Builds the props that the fields share. They are spread first, so a prop written after them
  // wins: the state field replaces its value that way to drop a leading comma, and ', Karnataka'
  // is shown as 'Karnataka' while the form keeps its own text.
  const field = (name: TypedField) => ({
    name,
    value: form[name],
    onChange: (text: string) => state.type(name, text),
  });
  return (
    <View style={styles.card}>
      <AddressField {...field('addressLine1')} />
      <AddressField {...field('addressLine2')} />
      <View style={styles.row}>
        <View style={styles.shorter}>
          <AddressField {...field('zipcode')} editable={editable.zipcode} />
        </View>
        <View style={styles.longer}>
          <AddressField {...field('city')} editable={editable.city} />
        </View>
      </View>
      {state.isNotFound && (
        <Text role="alert" style={styles.notFound}>
          {NOT_FOUND}
        </Text>
      )}
      <AddressField {...field('landmark')} />
      <AddressField {...field('state')} value={form.state.replace(/^,\s?/, '')} editable={editable.state} />
      <AddressTypes chosen={form.addressType} onChoose={state.chooseType} />
      {form.addressType === 'OTHER' && <AddressField {...field('otherAddressType')} />}
    </View>
  );
}

/**
 * Pin code and city share a row in the ratio 2 to 3, after the gap of 20 is taken off.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 20, marginTop: 12, padding: 16, paddingTop: 4 },
  row: { flexDirection: 'row', gap: 20 },
  shorter: { flex: 2 },
  longer: { flex: 3 },
  notFound: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, marginTop: 6, color: colors.DEEP_RED },
});
