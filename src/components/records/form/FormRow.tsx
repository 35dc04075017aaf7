/*
 * Picks the field component that fits a form row and binds it to one section's entry. Nothing is
 * stored here: values come in from section.entry, and an edit leaves through onChange as a partial
 * entry that holds just the changed field. The caller merges that part and passes the new entry
 * back down.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Entry, TickName } from './entry';
import { ChoiceField } from './fields/ChoiceField';
import { DateField } from './fields/DateField';
import { FieldLabel } from './fields/FieldLabel';
import { TextField } from './fields/TextField';
import { TickBox } from './fields/TickBox';
import { AttachmentStrip } from './files/AttachmentStrip';
import type { Row, TicksRow } from './kinds/kind';
import { isCondition, type Section } from './sections';
import { Tests } from './tests/Tests';

type FormRowProps = {
  row: Row;
  section: Section;
  onChange: (fields: Partial<Entry>) => void;
  right?: ReactNode;
};

/** One row of a form, drawn as its kind of record asks for it. */
export function FormRow({ row, section, onChange, right }: FormRowProps) {
  const { kind, entry } = section;
  // The row's tag also narrows its type, so row.name and row.ticks can be read without casts. Text
  // rows, such as doctor, amount, age and notes, have no case of their own and end in the default.
  switch (row.row) {
    case 'files':
      return <AttachmentStrip isGrey files={entry.files} onChange={(files) => onChange({ files })} />;
    case 'tests':
      return (
        <Tests
          tests={entry.tests}
          isSingle={!kind.isKnownByDocument}
          onChange={(tests) => onChange({ tests })}
        />
      );
    case 'ticks':
      return <Ticks row={row} entry={entry} onChange={onChange} />;
    case 'choice':
      return (
        <ChoiceField
          {...{ row, right }}
          value={entry[row.name]}
          onChange={(key) => onChange({ [row.name]: key })}
        />
      );
    // The row is spread first, so that value and onChange set after it win over fields of the same
    // name. Dates in rows may lie in the future, unlike the record's own date in RecordForm.
    case 'date':
      return (
        <DateField
          {...row}
          allowsFuture
          value={entry[row.name]}
          onChange={(day) => onChange({ [row.name]: day })}
        />
      );
    default:
      return (
        <TextField
          {...{ row, right }}
          // Names of medicines come with doses.
          keyboardType={isCondition(kind) ? 'numbers-and-punctuation' : undefined}
          value={entry[row.name]}
          onChange={(text) => onChange({ [row.name]: text })}
        />
      );
  }
}

type TicksProps = { row: TicksRow; entry: Entry; onChange: (fields: Partial<Entry>) => void };

/**
 * Boxes appear in the order of the keys in row.ticks. A press sends the opposite of the value now
 * in the entry: with morning false it sends { morning: true } and leaves noon and evening out.
 */
const Ticks = ({ row, entry, onChange }: TicksProps) => (
  <>
    <FieldLabel label={row.label} />
    <View style={styles.ticks}>
      {(Object.keys(row.ticks) as TickName[]).map((name) => (
        <TickBox
          key={name}
          label={row.ticks[name]}
          isTicked={entry[name]}
          onPress={() => onChange({ [name]: !entry[name] })}
        />
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({ ticks: { flexDirection: 'row', flexWrap: 'wrap' } });
