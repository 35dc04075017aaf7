/*
 * Edits the tests of a report and the parameters within them. The list belongs to the parent: a
 * change in a parameter yields a new parameter, then a new test around it, then a new list for
 * onChange, and nothing is altered in place. Items are found by their key, which therefore has to
 * be unique within its list and survive each edit.
 */
import { StyleSheet, View } from 'react-native';
import { PhrAddTestDetailsIcon } from '@/components/ui/icons/PhrAddTestDetailsIcon';
import { TextButton } from '@/components/ui/TextButton';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { filters } from '../entry';
import { FieldLabel } from '../fields/FieldLabel';
import { Input } from '../fields/Input';
import { ParameterFields } from './ParameterFields';
import { RemoveButton } from './RemoveButton';
import { newParameter, newTest, type Parameter, type TestEntry } from './tests';

type TestsProps = { tests: TestEntry[]; isSingle: boolean; onChange: (tests: TestEntry[]) => void };

/**
 * Puts the changed item in the place of the one with the same key and keeps the order. If no key
 * matches, the items stay as they were, and nothing is added.
 */
const replaced = <Item extends { key: string }>(items: Item[], changed: Item) =>
  items.map((item) => (item.key === changed.key ? changed : item));
const without = <Item extends { key: string }>(items: Item[], { key }: Item) =>
  items.filter((item) => item.key !== key);

/** What a report has measured: one test, or any number of them with a name each. */
export function Tests({ tests, isSingle, onChange }: TestsProps) {
  const change = (test: TestEntry) => onChange(replaced(tests, test));
  const addParameter = (test: TestEntry) =>
    change({ ...test, parameters: [...test.parameters, newParameter()] });

  const [single] = tests;
  // Without a first test there is nothing to add parameters to, so even a single report then falls
  // through to the list with its button for adding a test.
  if (isSingle && single)
    return (
      <>
        <FieldLabel
          label="Record details"
          right={
            <Touchable
              {...generateTestID('button-addParameter')}
              accessibilityLabel="Add parameter"
              onPress={() => addParameter(single)}
            >
              <PhrAddTestDetailsIcon size="sm" />
            </Touchable>
          }
        />
        <Parameters isSingle test={single} onChange={change} />
      </>
    );
  return (
    <>
      <FieldLabel
        label="Record details"
        right={<TextButton title="+ ADD TEST" onPress={() => onChange([...tests, newTest()])} />}
      />
      {tests.map((test) => (
        <View key={test.key}>
          <FieldLabel
            label="Test Name"
            right={<RemoveButton name="test" onPress={() => onChange(without(tests, test))} />}
          />
          <Input
            label="Test Name"
            placeholder="Enter Test Name"
            value={test.testName}
            onChangeText={(testName) => filters.text(testName) && change({ ...test, testName })}
          />
          <View style={styles.right}>
            <TextButton title="+ ADD PARAMETER" onPress={() => addParameter(test)} />
          </View>
          <Parameters test={test} onChange={change} />
        </View>
      ))}
    </>
  );
}

type ParametersProps = { test: TestEntry; isSingle?: boolean; onChange: (test: TestEntry) => void };

/**
 * Passes on the test with a new list of parameters, its key and name unchanged, so that the parent
 * can find the test it replaces. Without isSingle, as in the list of several tests, the values are
 * free text.
 */
function Parameters({ test, isSingle, onChange }: ParametersProps) {
  const changeTo = (parameters: Parameter[]) => onChange({ ...test, parameters });
  return test.parameters.map((parameter) => (
    <ParameterFields
      key={parameter.key}
      parameter={parameter}
      isSingle={isSingle}
      onChange={(changed) => changeTo(replaced(test.parameters, changed))}
      onRemove={() => changeTo(without(test.parameters, parameter))}
    />
  ));
}

const styles = StyleSheet.create({ right: { alignItems: 'flex-end', marginTop: 16 } });
