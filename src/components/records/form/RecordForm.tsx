/*
 * Lays out the whole screen for adding or changing a record. The params choose a frame with the
 * title, the button text and, for some kinds, a document; useRecordForm takes both and holds the
 * sections, the date, the chosen profile and the busy state. Edits in the fields go back to that
 * hook under the type of their kind, and the next render shows the result. Saving and going back
 * are also left to the hook, so the code here only connects its values and functions to the
 * fields.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { ConditionSection } from './ConditionSection';
import { DateField } from './fields/DateField';
import { FieldLabel } from './fields/FieldLabel';
import { AttachmentStrip } from './files/AttachmentStrip';
import { FormRow } from './FormRow';
import { frameOf } from './kinds/kinds';
import type { AddRecordParams } from './params';
import { RecordFor } from './RecordFor';
import { isCondition } from './sections';
import { useRecordForm } from './useRecordForm';

type RecordFormProps = { params: AddRecordParams; hasSeveralTests: boolean };

/** Adds a health record of any kind, or changes one. */
export function RecordForm({ params, hasSeveralTests }: RecordFormProps) {
  // A selected record is what makes this an edit. The flag reaches the frame and, turned round,
  // the asks of a condition section, so that those questions belong to new records only.
  const isEdit = Boolean(params.selectedRecord);
  const frame = frameOf(params.recordType, isEdit, hasSeveralTests);
  const form = useRecordForm(params, frame);
  const { title, button, document } = frame;
  // The strip at the top works on the files of the first section. With no sections first is
  // undefined, and the strip is left out.
  const [first] = form.sections;

  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={form.goBack} title={title} />
      <KeyboardRoom style={styles.fill}>
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          {document && first && (
            <AttachmentStrip
              files={first.entry.files}
              isFixed={form.isClinicalDocument}
              onChange={(files) => form.change(first.kind.type, { files })}
            />
          )}
          <View style={styles.card}>
            <View style={styles.fields}>
              <RecordFor whose={form.whose} picked={form.picked} params={params} onPick={form.pick} />
              {document && (
                <>
                  <FieldLabel label="Type of Record" />
                  <View style={styles.type}>
                    <document.Icon style={styles.typeIcon} />
                    <Text style={styles.typeName}>{document.name}</Text>
                  </View>
                </>
              )}
              <DateField
                isRequired
                label={params.recordType === 'MEDICALINSURANCE' ? 'Record issue date' : 'Record date'}
                placeholder={common.date_placeholder_text}
                value={form.date}
                onChange={form.setDate}
              />
              {form.sections.map((section) => {
                // Sections may share field names such as name or notes. Sending the kind's type
                // along with the fields keeps a change in the section it was made in.
                const { kind } = section;
                const onChange = (fields: object) => form.change(kind.type, fields);
                // A condition is drawn as a section of its own, and its flags go through form.set
                // instead of form.change. Other kinds are drawn row by row. Their key is the
                // field's name where the row has one, because two rows may share a tag; rows
                // without a name, such as ticks, use the tag.
                return isCondition(kind) ? (
                  <ConditionSection
                    key={kind.type}
                    {...{ section, kind, onChange }}
                    asks={!isEdit}
                    onSet={(flags) => form.set(kind.type, flags)}
                  />
                ) : (
                  kind.rows.map((row) => (
                    <FormRow key={'name' in row ? row.name : row.row} {...{ row, section, onChange }} />
                  ))
                );
              })}
            </View>
            <Button title={button} onPress={form.save} style={styles.save} />
          </View>
        </ScrollView>
      </KeyboardRoom>
      <Spinner visible={form.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: 20, paddingBottom: 60 },
  card: { ...viewStyles.cardViewStyle, marginTop: 20, paddingBottom: 24 },
  fields: { paddingHorizontal: 16 },
  type: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 8 },
  typeIcon: { width: 35, height: 35 },
  typeName: { ...fonts.IBMPlexSansMedium(16), color: colors.SHERPA_BLUE },
  save: { alignSelf: 'center', width: '70%', marginTop: 32 },
});
