/*
 * Draws the page on which the user either attaches a prescription or asks for a doctor's call.
 * State and actions come from usePharmacyCartUploadPrescription; the components here show them and
 * report presses back. An upload runs in two steps: the page first opens the choices, then the
 * chosen source is opened through a ref, and what it yields goes to the hook's attach. The popups
 * for the consultation and the addresses are mounted while their flags are set.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { AlertIcon } from '@/components/ui/icons/AlertIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { SectionHeader } from '@/components/ui/SectionHeader';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { AddressListPopup } from '../../cart/address/AddressListPopup';
import { CartBottomContainer } from '../../cart/totals/CartBottomContainer';
import { CartHeader } from '../../cart/totals/CartHeader';
import { PrescriptionSources, type SourcesHandle } from '../choose/PrescriptionSources';
import { needText } from '../choose/model';
import { AttachedFiles } from './AttachedFiles';
import { CartPrescriptionOptions } from './CartPrescriptionOptions';
import { ConsultProfilesOverlay } from './ConsultProfilesOverlay';
import { UploadChoices } from './UploadChoices';
import { usePharmacyCartUploadPrescription } from './usePharmacyCartUploadPrescription';

/** How the prescription comes that the medicines of the cart need. */
export function PharmacyCartUploadPrescription() {
  // Called once for the whole page, as the open flags live in this hook; a second call further
  // down would get flags of its own.
  const page = usePharmacyCartUploadPrescription();
  const { names, consultation, addresses } = page;
  // The sources are opened by calling a method on this handle, not by a flag. UploadChoices passes
  // a name such as 'openCamera', and the page looks it up here; the optional call does nothing
  // while the ref is still null.
  const sources = useRef<SourcesHandle>(null);
  // PrescriptionSources stays mounted, unlike UploadChoices, which goes away as soon as a source
  // is picked. Placed inside the choices, it would vanish with them just when it has to open.
  // Files that are not yet known are passed to it as an empty list.
  return (
    <View style={viewStyles.newContainer}>
      <CartHeader screen="upload" headerTitle={pharmacyStrings.uploadPrescriptionHeader} />
      <ScrollView contentContainerStyle={styles.content}>
        <ItemsToPrescribe names={names} />
        <SampleLink />
        <SectionHeader leftText={pharmacyStrings.selectAnOption} isInside />
        <CartPrescriptionOptions
          options={page.options}
          selectedOption={page.wayTaken}
          onUpload={page.upload}
          onConsult={page.consult}
        >
          <AttachedFiles prescriptions={page.prescriptions} onUploadMore={page.upload} />
        </CartPrescriptionOptions>
      </ScrollView>
      <CartBottomContainer
        screen="UPLOAD_PRESCRIPTION"
        onClickProceedToPay={page.proceedToPay}
        onClickPlaceOrder={page.payWithCredits}
        onPressAddAddress={addresses.add}
        setShowAddressListPopup={addresses.openList}
      />
      {page.hasChoices && (
        <UploadChoices onClose={page.closeChoices} onChoose={(source) => sources.current?.[source]()} />
      )}
      <PrescriptionSources ref={sources} held={page.prescriptions ?? []} onAttach={page.attach} />
      {consultation.isOpen && <ConsultProfilesOverlay consultation={consultation} callTime={page.callTime} />}
      {addresses.isListOpen && <AddressListPopup addresses={addresses} />}
    </View>
  );
}

/**
 * The heading counts the names, and the names are the medicines that need a prescription, not the
 * whole cart: two lines of which one needs it give a count of 1. Each name is also the React key,
 * so names are expected to differ.
 */
const ItemsToPrescribe = ({ names }: { names: string[] }) => (
  <View style={styles.box}>
    <AlertIcon style={styles.icon} />
    <View style={styles.items}>
      <Text role="heading" aria-level={2} style={styles.heading}>
        {needText(names.length)}
      </Text>
      {names.map((name) => (
        <Text key={name} style={styles.text}>{`•  ${name}`}</Text>
      ))}
    </View>
  </View>
);

/**
 * Takes the navigation from context, so it has to be rendered inside a navigator. The spoken label
 * begins with the visible words and adds the purpose, since "click here" alone tells a screen
 * reader's user nothing.
 */
function SampleLink() {
  const navigation = useNavigation<Navigation>();
  return (
    <View style={styles.line}>
      <Text style={styles.text}>{pharmacyStrings.validPrescription}</Text>
      <TextButton
        title={pharmacyStrings.clickHere}
        testID="samplePrescription"
        accessibilityLabel={`${pharmacyStrings.clickHere}, to see what a valid prescription is`}
        onPress={() => navigation.navigate(AppRoutes.SamplePrescription)}
      />
    </View>
  );
}

/**
 * The items take the width that the icon leaves, so long medicine names wrap inside the box. The
 * line of the sample may wrap as well, which lets the link drop below its sentence on a narrow
 * screen.
 */
const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  box: { ...viewStyles.cardViewStyle, flexDirection: 'row', gap: 12, padding: 14 },
  icon: { width: 24, height: 24, resizeMode: 'contain' },
  items: { flex: 1, gap: 6 },
  heading: { ...fonts.IBMPlexSansBold(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: colors.SHERPA_BLUE },
});
