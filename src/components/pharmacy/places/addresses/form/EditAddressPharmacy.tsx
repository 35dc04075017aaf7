/*
 * Shows the form for an address to which medicines are delivered: who receives them, and the
 * postal fields. The outer component holds what must outlive a change of place, while the inner
 * `Form` is built anew for each place that comes back from the map. `useEditAddressPharmacy` owns
 * the values and the rules; the fields here only show its state and report what is typed, down to
 * saving and going back.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddressField } from '@/components/shared/addresses/form/AddressField';
import type { Receiver } from '@/components/shared/addresses/form/model';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { pharmacyStrings as texts } from '@/config/strings/pharmacyCart';
import type { FormParams } from '../model';
import { PostalFields } from './PostalFields';
import { useEditAddressPharmacy } from './useEditAddressPharmacy';

/** Completes the place that was found on the map to an address for medicines, or changes a saved one. */
export function EditAddressPharmacy() {
  // The screen can be opened without params; the empty default then spares the reads below a
  // check.
  const { params = {} } = useRoute<RouteProp<{ EditAddressPharmacy: FormParams | undefined }>>();
  // Kept above `Form` on purpose: a new `lastUpdated` changes the key, React discards the old
  // `Form` with all its state, and only what lies here reaches the next one.
  const [changes, setChanges] = useState('');
  // A user who comes back from the map with another place finds it in the fields.
  return (
    <Form
      key={params.locationDetails?.lastUpdated}
      params={params}
      changes={changes}
      setChanges={setChanges}
    />
  );
}

type FormProps = { params: FormParams; changes: string; setChanges: (changes: string) => void };

/**
 * `kept` is the pair of `changes` and `setChanges`, handed on whole to the hook, which can thus
 * read and store them beyond the life of this component.
 */
function Form({ params, ...kept }: FormProps) {
  const state = useEditAddressPharmacy(params, kept);
  // Ties a field to one key of the receiver, so that the value shown and the value typed cannot
  // belong to different keys. The label is added where the field is used.
  const receiverField = (name: keyof Receiver) => ({
    name,
    value: state.receiver[name],
    onChange: (text: string) => state.typeReceiver(name, text),
  });
  // Saving is barred by `canSave`, which the hook works out; the spinner follows `isBusy` and lies
  // outside the scrolled part, so it does not move with the fields.
  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={state.goBack}
        title={state.isEdit ? texts.editLocation : texts.setDeliveryLocation}
      />
      <KeyboardRoom style={styles.fill}>
        <ScrollView bounces={false} style={styles.fill} contentContainerStyle={styles.content}>
          <View style={styles.card}>
            <AddressField {...receiverField('name')} label="BILL TO*" />
            <Text style={styles.note}>{texts.rxMedicinePatientBillingText}</Text>
            <AddressField {...receiverField('mobileNumber')} label="MOBILE NUMBER*" />
          </View>
          <SectionName leftText={texts.addressDetails} style={styles.heading} />
          <View style={styles.card}>
            <PostalFields state={state} />
          </View>
        </ScrollView>
        <StickyBottomComponent position={false} defaultBG>
          <Button title={texts.saveAddress} disabled={!state.canSave} onPress={state.save} />
        </StickyBottomComponent>
      </KeyboardRoom>
      <Spinner visible={state.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingVertical: 20 },
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 20, padding: 16, paddingTop: 4 },
  note: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, marginTop: 6, color: colors.TEXT_LIGHT_BLUE },
  heading: { marginTop: 16, marginBottom: 12 },
});
