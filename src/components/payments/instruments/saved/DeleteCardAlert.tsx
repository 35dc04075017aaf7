/*
 * Asks for consent before a saved card is deleted and shows the card it concerns, without a delete
 * button of its own. It keeps no state and deletes nothing: refusal and consent both go to the
 * caller, which has to take the dialog away and do the work.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { ManagedCard } from './accounts';
import { SavedCard } from './SavedCard';

/**
 * Names the overlay and is also its visible heading, so the two cannot drift apart.
 */
const TITLE = 'Confirm Card Deletion';
const MARGIN = 20;

/**
 * onDismiss serves the cross, GO BACK and the overlay's own closing, so it must be harmless to
 * call from each of them.
 */
type DeleteCardAlertProps = { cardInfo: ManagedCard; onDismiss: () => void; onConfirmDelete: () => void };

export function DeleteCardAlert({ cardInfo, onDismiss, onConfirmDelete }: DeleteCardAlertProps) {
  const { width } = useWindowDimensions();
  // The panel follows the window up to 480 and leaves out the margin twice: a width of 360 gives
  // 320, and one of 800 gives 440. A tap on the backdrop is ignored, so a stray touch does not end
  // the question.
  return (
    <Overlay darkness={0.8} name={TITLE} ignoresTaps onClose={onDismiss}>
      <View style={{ width: Math.min(width, 480) - 2 * MARGIN }}>
        <Touchable
          {...generateTestID('button-cross')}
          accessibilityLabel="Close"
          onPress={onDismiss}
          style={styles.cross}
        >
          <CrossPopup />
        </Touchable>
        <View style={styles.panel}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {TITLE}
          </Text>
          <Text {...generateTestID('deleteCardText')} style={styles.text}>
            Are you sure, you want to delete the card below{'\u00a0'}:
          </Text>
          <SavedCard cardInfo={cardInfo} />
          <View style={styles.actions}>
            <Touchable {...generateTestID('button-goBack')} onPress={onDismiss} style={styles.back}>
              <Text {...generateTestID('GO BACK')} style={viewStyles.yellowTextStyle}>
                {' GO BACK'}
              </Text>
            </Touchable>
            <Button title="DELETE NOW" onPress={onConfirmDelete} style={styles.delete} />
          </View>
        </View>
      </View>
    </Overlay>
  );
}

/**
 * The delete button gets an automatic width so that it fits beside GO BACK in one row.
 */
const styles = StyleSheet.create({
  cross: { alignSelf: 'flex-end', marginBottom: 16 },
  panel: { gap: 16, padding: 20, borderRadius: 10, backgroundColor: colors.WHITE },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  actions: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  back: { minHeight: 44, justifyContent: 'center' },
  delete: { width: 'auto', paddingHorizontal: 16 },
});
