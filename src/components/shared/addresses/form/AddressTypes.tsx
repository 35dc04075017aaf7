/*
 * Lets the user pick one of the types in `addressTypes` as the name of an address. The choice
 * lives with the caller: a press only reports the type, and the mark moves once `chosen` comes
 * back changed.
 */
import { StyleSheet, View } from 'react-native';
import { ChoiceButton } from '@/components/ui/ChoiceButton';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { addressTypes, type AddressType } from './model';

type AddressTypesProps = { label?: string; chosen?: AddressType; onChoose: (type: AddressType) => void };

/**
 * While `chosen` is undefined no button is marked. The label is both the visible text and the
 * group's name for screen readers.
 */
export const AddressTypes = ({
  label = 'Choose nick name for the address',
  chosen,
  onChoose,
}: AddressTypesProps) => (
  <>
    <Text style={styles.label}>{label}</Text>
    <View role="radiogroup" aria-label={label} style={styles.row}>
      {addressTypes.map((type) => (
        <ChoiceButton
          key={type}
          title={type}
          isChosen={type === chosen}
          onPress={() => onChoose(type)}
          style={styles.button}
        />
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  label: { ...fonts.IBMPlexSansMedium(14), marginTop: 20, color: colors.INPUT_TEXT },
  row: { flexDirection: 'row', gap: 12, marginTop: 12, marginBottom: 4 },
  button: { flex: 1 },
});
