/*
 * Shows a sheet over the lower half of the window with one field per order and a button to finish.
 * The fields are controlled: what is typed goes up through onChange, and comes back in numbers on
 * the next render. numberOf decides for the field and for the check of the button alike, so both
 * go by the same value.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useKeyboardShown } from '@/components/ui/useKeyboardShown';
import { general } from '@/config/strings/general';
import { generateTestID } from '@/helpers/testId';
import { numberOf, type PassportNumbers, type PassportOrder } from './model';
import { PassportRow } from './PassportRow';
import { useWindowEdges } from '@/components/ui/windowEdges';

type PassportPaitentOverlayProps = {
  /**
   * The displayId of an order is the key of its row and of its number, so it has to be unique in
   * this list.
   */
  patientArray: readonly PassportOrder[];
  /** What stands in the fields. */
  numbers: PassportNumbers;
  /**
   * Gets the whole record, a copy in which the number of one order is replaced. The others stay as
   * they were.
   */
  onChange: (numbers: PassportNumbers) => void;
  /**
   * Can be called only when no number is blank.
   */
  onPressDone: () => void;
  onPressClose: () => void;
};

/** Takes the passport number of every patient. The host keeps what is typed, and saves it. */
export function PassportPaitentOverlay(props: PassportPaitentOverlayProps) {
  const { patientArray, numbers, onChange, onPressDone, onPressClose } = props;
  const { height } = useWindowDimensions();
  const isKeyboardShown = useKeyboardShown();
  // Added to the padding below the button: an inset of 34 gives 16 + 34 = 50, which keeps the
  // button clear of the edge of the screen.
  const bottomInset = useWindowEdges().bottom;
  // The close button goes while the keyboard is up, which leaves more room for the sheet. A window
  // 800 high gives a sheet of 400, and the list scrolls inside it. The button at the end stays
  // disabled while a number is empty or has nothing but spaces: with "K12" and " " it cannot be
  // pressed. An empty list of orders would leave it enabled, as some finds nothing.
  return (
    <Overlay
      darkness={0.6}
      name={general.addPassport}
      ignoresTaps
      onClose={onPressClose}
      style={styles.layer}
    >
      <KeyboardRoom style={styles.room}>
        {!isKeyboardShown && (
          <Touchable
            {...generateTestID('button-crossPopup')}
            accessibilityLabel="Close"
            onPress={onPressClose}
            style={styles.close}
          >
            <CrossPopup style={styles.cross} />
          </Touchable>
        )}
        <View style={[styles.sheet, { height: height / 2, paddingBottom: 16 + bottomInset }]}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {general.addPassport}
          </Text>
          <ScrollView style={styles.list}>
            {patientArray.map((order) => (
              <PassportRow
                key={order.displayId}
                order={order}
                number={numberOf(order, numbers)}
                onChangeNumber={(number) => onChange({ ...numbers, [String(order.displayId)]: number })}
              />
            ))}
          </ScrollView>
          <Button
            title="DONE"
            disabled={patientArray.some((order) => !numberOf(order, numbers).trim())}
            onPress={onPressDone}
          />
        </View>
      </KeyboardRoom>
    </Overlay>
  );
}

/**
 * The layer and the room both push their content to the bottom, so the sheet rests there. The list
 * takes what the title and the button leave of its height.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'stretch', justifyContent: 'flex-end' },
  room: { ...viewStyles.sheetColumn, justifyContent: 'flex-end' },
  close: { alignSelf: 'flex-end', margin: 12 },
  cross: { width: 28, height: 28 },
  sheet: {
    ...viewStyles.sheet,
    gap: 12,
    padding: 16,
  },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  list: { flex: 1 },
});
