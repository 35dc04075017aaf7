/*
 * Offers the address types as a row of buttons of which one can be chosen. The choice is held by
 * the caller: a press only calls onChoose, and the row changes when a new chosen value comes back.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { addressTypes, type AddressType } from './model';

/**
 * Serves as visible text, test id and accessible name of the group, so changing the wording
 * changes all three.
 */
const LABEL = 'Choose nick name for the address';

/**
 * Without a chosen type no button is marked.
 */
type AddressTypesProps = { chosen?: AddressType; onChoose: (type: AddressType) => void };

export const AddressTypes = ({ chosen, onChoose }: AddressTypesProps) => (
  <>
    <Text {...generateTestID(LABEL)} style={styles.label}>
      {LABEL}
    </Text>
    <View role="radiogroup" aria-label={LABEL} style={styles.row}>
      {addressTypes.map((type) => (
        <Touchable
          key={type}
          {...generateTestID(`button-${type}`)}
          accessibilityLabel={type}
          role="radio"
          aria-checked={type === chosen}
          onPress={() => onChoose(type)}
          style={[styles.button, type === chosen && styles.chosen]}
        >
          <Text style={[styles.text, type === chosen && styles.chosenText]}>{type}</Text>
        </Touchable>
      ))}
    </View>
  </>
);

/**
 * Equal flex gives the buttons the same width however long their words are. The chosen styles come
 * last in the arrays, so they override the colours before them.
 */
const styles = StyleSheet.create({
  label: { ...fonts.IBMPlexSansMedium(14), marginTop: 20, color: colors.INPUT_TEXT },
  row: { flexDirection: 'row', gap: 12, marginTop: 12, marginBottom: 4 },
  button: {
    flex: 1,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.APP_GREEN,
    backgroundColor: colors.WHITE,
  },
  chosen: { backgroundColor: colors.APP_GREEN },
  text: { ...fonts.IBMPlexSansSemiBold(13), color: colors.APP_GREEN },
  chosenText: { color: colors.WHITE },
});
