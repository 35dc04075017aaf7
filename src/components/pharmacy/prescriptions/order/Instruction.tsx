/*
 * Shows the instruction for the pharmacist in a row, with buttons to edit and remove it when there
 * is text and a single button to add one when it is empty. The text belongs to the parent, and
 * only whether the editor is open is kept here. The editor gets the same onChange, so the row
 * behind it changes while the user types.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InstructionIcon } from '@/components/ui/icons/InstructionIcon';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { InstructionEditor } from './InstructionEditor';

type InstructionProps = { text: string; onChange: (text: string) => void };

/** What the pharmacist shall know besides the prescription, and the ways to change it. */
export function Instruction({ text, onChange }: InstructionProps) {
  const [isOpen, setIsOpen] = useState(false);
  const clear = () => onChange('');
  return (
    <View style={styles.row}>
      <InstructionIcon />
      {!!text && <Text style={styles.text}>{text}</Text>}
      {text ? (
        <>
          <TextButton title={pharmacyStrings.prescriptionEdit} onPress={() => setIsOpen(true)} />
          <TextButton title={pharmacyStrings.prescriptionRemove} onPress={clear} />
        </>
      ) : (
        <TextButton title={pharmacyStrings.addInstruction} onPress={() => setIsOpen(true)} />
      )}
      {isOpen && (
        <InstructionEditor
          text={text}
          onChange={onChange}
          onDone={() => setIsOpen(false)}
          onDiscard={() => {
            // What was typed has already reached the parent, so closing alone would keep it.
            // Clearing also drops what stood there before the editor was opened: "no sugar" edited
            // to "no sugar please" ends as an empty text.
            clear();
            setIsOpen(false);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 4 },
  text: { ...fonts.IBMPlexSansRegular(13), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
});
