/*
 * Draws the input fields of one measured parameter: its name, its result and its range, each value
 * with a unit beside it. It holds no state: every accepted change goes up as a whole new
 * parameter, and what shows is what the parent passes back.
 */
import { StyleSheet, View } from 'react-native';
import { filters } from '../entry';
import { FieldLabel, pencil } from '../fields/FieldLabel';
import { Input, numberKeyboard } from '../fields/Input';
import { RemoveButton } from './RemoveButton';
import { typedNumber, type Parameter } from './tests';

type ParameterFieldsProps = {
  parameter: Parameter;
  /** The values of a single test are numbers, and its range stands on one line. */
  isSingle?: boolean;
  onChange: (parameter: Parameter) => void;
  onRemove: () => void;
};

export function ParameterFields({ parameter, isSingle, onChange, onRemove }: ParameterFieldsProps) {
  // For a single test, typedNumber gets the old value along with the new text and decides what is
  // stored; otherwise the text is taken as typed.
  const valueField = (name: 'result' | 'minimum' | 'maximum', label: string, placeholder: string) => (
    <Input
      label={label}
      placeholder={placeholder}
      keyboardType={numberKeyboard}
      value={parameter[name]}
      onChangeText={(text) =>
        onChange({ ...parameter, [name]: isSingle ? typedNumber(parameter[name], text) : text })
      }
      style={styles.value}
    />
  );
  // All three unit fields show and change the same unit, so typing "mg" beside the result also
  // puts it beside the minimum and maximum. Text that the filter refuses never reaches onChange,
  // and the old unit stays.
  const unitField = (label: string) => (
    <Input
      label={label}
      placeholder="unit"
      value={parameter.unit}
      onChangeText={(unit) => filters.unit(unit) && onChange({ ...parameter, unit })}
      style={styles.value}
    />
  );

  // With isSingle, minimum and maximum share one line, half each; otherwise each gets a line of
  // its own.
  return (
    <>
      <FieldLabel label="Parameter Name" right={<RemoveButton name="parameter" onPress={onRemove} />} />
      <Input
        label="Parameter Name"
        placeholder="Enter name"
        value={parameter.parameterName}
        onChangeText={(parameterName) =>
          filters.text(parameterName) && onChange({ ...parameter, parameterName })
        }
      />
      <FieldLabel label="Result" right={pencil} />
      <View style={styles.line}>
        {valueField('result', 'Result', '0')}
        {unitField('Unit of the result')}
      </View>
      <FieldLabel label="Range" right={pencil} />
      <View style={isSingle && styles.line}>
        <View style={[styles.line, isSingle && styles.half]}>
          {valueField('minimum', 'Minimum', 'min')}
          {unitField('Unit of the minimum')}
        </View>
        <View style={[styles.line, isSingle && styles.half]}>
          {valueField('maximum', 'Maximum', 'max')}
          {unitField('Unit of the maximum')}
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  value: { flexBasis: 0 },
});
