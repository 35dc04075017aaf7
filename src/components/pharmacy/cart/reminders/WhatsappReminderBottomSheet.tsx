/*
 * Presents the reminder settings of the cart in a sheet at the bottom of the window.
 * `useReminders` supplies the entries, the choices and the actions; this component lays them out
 * and ties each item's edits to its sku. Proceed and a tap beside the sheet both call `save`,
 * whereas the Close button and the overlay's own closing call `close` and save nothing here.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Close } from '@/components/ui/icons/Close';
import { ReminderBellIcon } from '@/components/ui/icons/ReminderBellIcon';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { general } from '@/config/strings/general';
import { generateTestID } from '@/helpers/testId';
import { PharmaButton } from '../shared/PharmaButton';
import { ReminderItem } from './ReminderItem';
import { useReminders } from './useReminders';

type WhatsappReminderBottomSheetProps = { setShowConfigureOverlay: (isShown: boolean) => void };

/** Sets for each item whether the user wants to be reminded, and how long it lasts. */
export function WhatsappReminderBottomSheet({ setShowConfigureOverlay }: WhatsappReminderBottomSheetProps) {
  // Hiding is up to the parent, which holds the flag. The hook receives the same function that the
  // Close button uses.
  const close = () => setShowConfigureOverlay(false);
  // `canSave` governs the Proceed button only; the tap beside the sheet calls `save` without
  // consulting it.
  const { entries, choices, edit, canSave, save } = useReminders(close);
  // The sheet takes at most half of the window: 400 of 800, with the bottom edge's padding counted
  // in. Longer lists scroll between the header and the button, which are outside the ScrollView.
  const { height } = useWindowDimensions();
  const { bottom } = useWindowEdges();
  return (
    <Overlay name={general.whatsappReminderConfigurationText} ignoresTaps onClose={close}>
      <KeyboardRoom style={styles.layer}>
        <TouchArea testID="reminders-backdrop" onPress={save} style={StyleSheet.absoluteFill} />
        <View style={[styles.sheet, { maxHeight: height / 2, paddingBottom: bottom }]}>
          <View style={styles.header}>
            <ReminderBellIcon style={styles.bell} />
            <View style={styles.titles}>
              <Text role="heading" aria-level={2} style={styles.title}>
                {general.whatsappReminderConfigurationText}
              </Text>
              <Text style={styles.subtitle}>Never run out of medicines again!</Text>
            </View>
            <Touchable
              {...generateTestID('button-closeReminders')}
              accessibilityLabel="Close"
              onPress={close}
            >
              <Close style={styles.close} />
            </Touchable>
          </View>
          <ScrollView contentContainerStyle={styles.items}>
            {entries.map((entry) => (
              <ReminderItem
                key={entry.sku}
                entry={entry}
                choices={choices}
                onEdit={(edited) => edit(entry.sku, edited)}
              />
            ))}
          </ScrollView>
          <PharmaButton
            buttonText={general.proceed}
            isDisabled={!canSave}
            onButtonClick={save}
            buttonStyle={styles.button}
          />
        </View>
      </KeyboardRoom>
    </Overlay>
  );
}

/**
 * `layer` pushes the sheet to the bottom. The backdrop fills that same layer and is rendered
 * before the sheet, so it lies beneath and gets only the taps that land beside it. `flexShrink`
 * lets the sheet become lower than its limit when the layer has less room. The button is stretched
 * with an automatic width so that its margin of 16 is kept on both sides.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'flex-end' },
  sheet: {
    ...viewStyles.sheet,
    flexShrink: 1,
    overflow: 'hidden',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  bell: { width: 28, height: 28, resizeMode: 'contain' },
  titles: { flex: 1 },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  subtitle: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  close: { width: 20, height: 20, resizeMode: 'contain' },
  items: { gap: 16, paddingHorizontal: 16, paddingBottom: 12 },
  button: { alignSelf: 'stretch', width: 'auto', margin: 16 },
});
