/*
 * Lets the user type the instruction in a sheet at the bottom of an overlay. The field is
 * controlled: the text comes in as a prop and each change goes straight out through onChange, so
 * no draft is held here. The Add button and the closing of the overlay therefore both just call
 * onDone, while the cross calls onDiscard. The cross stands in the head of the sheet on iOS and
 * above the sheet elsewhere.
 */
import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { Overlay } from '@/components/ui/Overlay';
import { Remove } from '@/components/ui/icons/Remove';
import { WhiteCross } from '@/components/ui/icons/WhiteCross';
import { Text, TextInput } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable, type TouchableProps } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { isIos } from '@/platform/logging';
import { generateTestID } from '@/helpers/testId';

/**
 * Serves as the hint in the empty field and as its accessibility label, which still names the
 * field once text has replaced the hint.
 */
const PLACEHOLDER = 'Enter your medicine requirements here...';

type InstructionEditorProps = {
  text: string;
  /**
   * Called at every change with the whole text. The parent must pass it back as text, or the field
   * would not keep what is typed.
   */
  onChange: (text: string) => void;
  /** Saves the typed instruction and closes the editor. */
  onDone: () => void;
  /**
   * Has to drop the text as well as close the editor, since neither is done here.
   */
  onDiscard: () => void;
};

/** What the pharmacist shall know besides the prescription. */
export function InstructionEditor({ text, onChange, onDone, onDiscard }: InstructionEditorProps) {
  // Added to the 20 of the sheet's own padding, so that the button keeps clear of the lower edge
  // of the window: a bottom of 34 gives 54.
  const { bottom } = useWindowEdges();
  return (
    <Overlay name="Add instructions" animationType="slide" ignoresTaps onClose={onDone} style={styles.layer}>
      <BlurView tint="dark" style={styles.blur} />
      <KeyboardRoom style={styles.wide}>
        {!isIos() && <Discard Icon={WhiteCross} onPress={onDiscard} style={styles.above} />}
        <View style={[styles.card, { paddingBottom: 20 + bottom }]}>
          <View style={styles.head}>
            <Text role="heading" aria-level={2} style={styles.title}>
              Add instructions
            </Text>
            {isIos() && <Discard Icon={Remove} onPress={onDiscard} />}
          </View>
          <TextInput
            {...generateTestID('textInput-instructions')}
            accessibilityLabel={PLACEHOLDER}
            placeholder={PLACEHOLDER}
            placeholderTextColor={colors.BLUE_BAYOUX}
            multiline
            // oxlint-disable-next-line jsx-a11y/no-autofocus -- it is opened to type them
            autoFocus
            value={text}
            onChangeText={onChange}
            style={styles.field}
          />
          <Button title="Add" onPress={onDone} />
        </View>
      </KeyboardRoom>
    </Overlay>
  );
}

type DiscardProps = TouchableProps & { Icon: typeof Remove };

/**
 * One cross for both places, of which the platform picks one, so the test id occurs once. The
 * caller's props are spread last and would win over the id and the label.
 */
const Discard = ({ Icon, ...props }: DiscardProps) => (
  <Touchable
    {...generateTestID('button-discardInstructions')}
    accessibilityLabel="Discard the instructions"
    {...props}
  >
    <Icon />
  </Touchable>
);

/**
 * The layer pushes its content to the lower edge, where the sheet belongs. The blur fills the
 * layer but takes no touches.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  blur: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  wide: { width: '100%' },
  card: {
    ...viewStyles.sheet,
    gap: 16,
    padding: 20,
  },
  above: { alignSelf: 'flex-end', margin: 16 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  field: {
    ...fonts.IBMPlexSansRegular(14),
    height: 120,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.APP_THUMBNAIL_BORDER,
    color: colors.SHERPA_BLUE,
    textAlignVertical: 'top',
  },
});
