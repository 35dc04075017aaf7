/*
 * Scrolls the content of a sheet on iOS and, while the keyboard is shown, adds a white block of
 * fixed height under the scroll view, which makes the view shorter and lifts its fields.
 */
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors } from '@/components/ui/theme';
import { useKeyboardShown } from '@/components/ui/useKeyboardShown';
import type { SheetRoomProps } from './SheetRoom';

/**
 * Kinds that get the block; a sheet of another kind keeps its full height when the keyboard opens.
 */
const withFields = ['NEWCARD', 'UPICOLLECT', 'CARD'];

/** Keeps the fields of a sheet above the keyboard. */
export function SheetRoom({ paymentMode, children }: SheetRoomProps) {
  const isKeyboardShown = useKeyboardShown();
  return (
    <>
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="always"
        contentContainerStyle={styles.content}
        style={styles.holder}
      >
        {children}
      </ScrollView>
      {isKeyboardShown && withFields.includes(paymentMode) && (
        <View testID="keyboardRoom" style={styles.underKeyboard} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  holder: { flex: 1 },
  content: { flexGrow: 1 },
  underKeyboard: { height: 325, backgroundColor: colors.WHITE },
});
