/*
 * Shows an overlay with the control that fits the parameter: a text field with a unit menu for a
 * height, a text field for a weight, a menu for a blood group. The text and the unit live with the
 * caller, and each change goes up through onText and onUnit. UPDATE checks the text, puts the
 * checked form back in the field and sends it; success ends in onDone and failure in onClose.
 */
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { DropdownGreen } from '@/components/ui/icons/DropdownGreen';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import type { MaterialMenuOption } from '@/components/ui/menuRow';
import { Overlay } from '@/components/ui/Overlay';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { generateTestID } from '@/helpers/testId';
import { isAndroid } from '@/platform/logging';
import type { Patient } from '@/providers/appCommonValues';
import {
  bloodGroupName,
  bloodGroups,
  checkParameter,
  typedWeight,
  type HeightUnit,
  type Parameter,
} from './model';
import { useUpdateParameter } from './useUpdateParameter';

const titles = { height: 'Update Height', weight: 'Update Weight', bloodGroup: 'Update Blood Group' };
/**
 * Choice hands back a plain string. As the keys here are typed as HeightUnit, the cast where the
 * unit is chosen holds; an option added here must be a HeightUnit too.
 */
const units: { key: HeightUnit; value: string }[] = [
  { key: 'cm', value: 'cm' },
  { key: 'ft', value: 'ft' },
];
/**
 * React Native offers this keyboard on iOS only, so it is used where isAndroid() is false. It has
 * the ' and " that a height such as 5'11" needs; for the same reason Android gets the default
 * keyboard for heights and the numeric one for weights only.
 */
const withSigns = 'numbers-and-punctuation';

type ParameterPopupProps = {
  /**
   * Whose value changes; the update also needs the medical history in it.
   */
  patient: Patient;
  parameter: Parameter;
  /** The unit in which the user gives heights. */
  unit: HeightUnit;
  onUnit: (unit: HeightUnit) => void;
  /**
   * For a blood group this is the key, such as OPositive, and not the shown O+.
   */
  text: string;
  onText: (text: string) => void;
  /** The text stays for the next time. */
  onClose: () => void;
  /** The text is saved, or the user has dropped it. */
  onDone: () => void;
};

/** Takes a new height, weight or blood group. */
export function ParameterPopup({ patient, parameter, unit, text, onClose, ...props }: ParameterPopupProps) {
  const { onUnit, onText: setText, onDone } = props;
  // The order of the callbacks matters: a success calls onDone, which drops the text, and a
  // failure calls onClose, which keeps it for another try.
  const { isBusy, update } = useUpdateParameter(patient, onDone, onClose);

  function submit() {
    // Exactly one of the two is set, so a missing value means that there is a reason to show.
    const { value, refusal } = checkParameter(parameter, text, unit);
    // Nothing is sent, and the popup stays open with the text as it was typed.
    if (value === undefined) return handleGraphQlError(undefined, refusal);
    Keyboard.dismiss();
    // As it will be on record.
    setText(value);
    // The checked value is passed on directly, because the text prop still holds what was typed
    // until the caller draws again: for the weight "7." the text is still "7." here, while the
    // value is "7".
    return void update(parameter, value);
  }

  // There are two ways out. The cross calls onDone, so what was typed is lost, while the overlay's
  // own onClose keeps it for the next visit. A weight goes through typedWeight at each change, so
  // letters never reach the caller's text; a height is passed up as typed and is checked only on
  // UPDATE.
  return (
    <Overlay name={titles[parameter]} ignoresTaps onClose={onClose} style={styles.layer}>
      <View style={styles.content}>
        <Touchable
          {...generateTestID('button-crossPopup')}
          accessibilityLabel="Close"
          onPress={onDone}
          style={styles.cross}
        >
          <CrossPopup />
        </Touchable>
        <View style={styles.card}>
          <Text role="heading" aria-level={1} style={styles.title}>
            {titles[parameter]}
          </Text>
          <View style={styles.row}>
            {parameter === 'height' && (
              <>
                <TextInputComponent
                  placeholder="Enter Height"
                  value={text}
                  onChangeText={setText}
                  keyboardType={isAndroid() ? 'default' : withSigns}
                  conatinerstyles={styles.field}
                />
                <Choice
                  label="Unit"
                  options={units}
                  chosen={unit}
                  text={unit}
                  onChoose={(key) => onUnit(key as HeightUnit)}
                />
              </>
            )}
            {parameter === 'weight' && (
              <>
                <TextInputComponent
                  placeholder="Enter Weight"
                  value={text}
                  onChangeText={(typed) => setText(typedWeight(typed))}
                  maxLength={3}
                  keyboardType={isAndroid() ? 'numeric' : withSigns}
                  conatinerstyles={styles.field}
                />
                <Text style={styles.unit}>Kgs</Text>
              </>
            )}
            {parameter === 'bloodGroup' && (
              <Choice
                label="Blood Group"
                options={bloodGroups}
                chosen={text}
                text={bloodGroupName(text)}
                onChoose={setText}
              />
            )}
          </View>
          <Button title="UPDATE" onPress={submit} />
        </View>
      </View>
      <Spinner visible={isBusy} />
    </Overlay>
  );
}

type ChoiceProps = {
  label: string;
  options: MaterialMenuOption[];
  /**
   * The key of the current option, which the menu gets as its selected text.
   */
  chosen: string;
  /**
   * What the closed control shows. Undefined, as bloodGroupName gives for an empty or unknown
   * group, shows "Select" in the placeholder colour.
   */
  text?: string;
  onChoose: (key: string) => void;
};

/**
 * One menu for both units and blood groups. It reports the chosen key as a string, whatever type
 * the menu uses for keys.
 */
const Choice = ({ label, options, chosen, text, onChoose }: ChoiceProps): ReactNode => (
  <MaterialMenu
    options={options}
    selectedText={chosen}
    selectedTextStyle={{ color: colors.APP_GREEN }}
    // All blood groups at once: of a cut list nobody sees that it goes on.
    scrollViewContainerStyle={{ maxHeight: 340 }}
    onPress={({ key }) => onChoose(String(key))}
  >
    <View style={styles.choice}>
      <Text
        accessibilityLabel={`${label}, ${text ?? 'Select'}`}
        style={[styles.unit, !text && { color: colors.placeholderTextColor }]}
      >
        {text ?? 'Select'}
      </Text>
      <DropdownGreen size="sm" />
    </View>
  </MaterialMenu>
);

/**
 * A percentage in paddingTop is measured against the parent's width, not its height: a parent 400
 * wide gives 140. The content takes 88% of the width until the cap of 400 holds, which is from a
 * width of about 455 on.
 */
const styles = StyleSheet.create({
  // The keyboard takes the lower half.
  layer: { justifyContent: 'flex-start', paddingTop: '35%' },
  content: { width: '88%', maxWidth: 400 },
  cross: { alignSelf: 'flex-end', marginBottom: 12 },
  card: { borderRadius: 10, padding: 20, backgroundColor: colors.WHITE },
  title: { ...fonts.IBMPlexSansSemiBold(17), textAlign: 'center', color: colors.SHERPA_BLUE },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    minHeight: 64,
    marginVertical: 12,
  },
  field: { flex: 1 },
  unit: { ...fonts.IBMPlexSansMedium(18), color: colors.SHERPA_BLUE },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minWidth: 72,
    minHeight: 44,
  },
});
