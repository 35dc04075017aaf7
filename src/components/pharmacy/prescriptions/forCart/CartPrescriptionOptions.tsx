/*
 * Lists the ways to provide a prescription as a radio group, from options that the caller loads.
 * `listedOptions` turns them into the rows to show and one note for the whole list, and `Row`
 * picks the look and the handler by the option's id. Which row is checked is up to the caller, as
 * nothing is remembered here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RxPrescriptionCallIc } from '@/components/ui/icons/RxPrescriptionCallIc';
import { RxPrescriptionIc } from '@/components/ui/icons/RxPrescriptionIc';
import { pharmaPrescriptionShimmer } from '@/components/ui/shimmer/pharmacy';
import { Text } from '@/components/ui/Text';
import { AppConfig } from '@/config/AppConfig';
import { optionStyles } from '../choose/optionStyles';
import { PrescriptionOption } from '../choose/PrescriptionOption';
import type { Option } from '../choose/usePrescriptionOptions';
import { listedOptions } from './model';

type CartPrescriptionOptionsProps = {
  /** Absent while the options are loaded. */
  options?: readonly Option[];
  /**
   * When absent, neither row is checked.
   */
  selectedOption?: 'UPLOADED' | 'CONSULT';
  onUpload: () => void;
  onConsult: () => void;
  /** The prescriptions that are attached already. */
  children?: ReactNode;
};

/** The ways to provide the prescription that this cart may offer. */
export function CartPrescriptionOptions(props: CartPrescriptionOptionsProps) {
  // Only a missing list means loading. An empty one is passed on to `listedOptions` like any
  // other.
  if (!props.options) return pharmaPrescriptionShimmer();
  const { rows, note } = listedOptions(props.options);
  return (
    <View role="radiogroup" accessibilityLabel="Prescription" style={styles.list}>
      {rows.map((option) => (
        <Row key={option.id} option={option} {...props} />
      ))}
      {!!note && <Text style={optionStyles.text}>{`NOTE: ${note}`}</Text>}
    </View>
  );
}

/**
 * Gets all props of the list besides its option, so that the upload row can show `children`, the
 * attached prescriptions, below its title.
 */
function Row({ option, ...props }: CartPrescriptionOptionsProps & { option: Option }) {
  const { id, title, visible, message } = option;
  // An option that is not `visible` is still drawn, but disabled. A null or absent value counts as
  // not visible.
  const isDisabled = !visible;
  if (id === 'havePrescription')
    return (
      <PrescriptionOption
        title={title ?? ''}
        testID="BTN-uploadPrescription"
        checked={props.selectedOption === 'UPLOADED'}
        isDisabled={isDisabled}
        leftIcon={<RxPrescriptionIc />}
        onPress={props.onUpload}
      >
        {props.children}
      </PrescriptionOption>
    );
  // An id other than the two handled here renders nothing, so a new kind of option needs its own
  // branch before it can appear.
  if (id !== 'noPrescriptionDoConsult') return null;
  // An empty title falls back to the configured header, unlike the upload row, which replaces only
  // null or undefined and then shows no text. The message, if there is one, fades along with the
  // disabled option.
  return (
    <PrescriptionOption
      title={title || AppConfig.Configuration.FREE_CONSULT_MESSAGE.prescriptionOptionHeader}
      testID="BTN-freeConsultation"
      checked={props.selectedOption === 'CONSULT'}
      isDisabled={isDisabled}
      leftIcon={<RxPrescriptionCallIc />}
      onPress={props.onConsult}
      subtitle={
        !!message && (
          <Text style={[optionStyles.text, styles.message, isDisabled && styles.closed]}>{message}</Text>
        )
      }
    />
  );
}

/** Where the title of an option begins. */
const BESIDE_ICON = 36;

const styles = StyleSheet.create({
  list: { gap: 8 },
  message: { marginLeft: BESIDE_ICON },
  closed: { opacity: 0.6 },
});
