/*
 * Offers one checkbox for the refill reminders of all items, with a hint, a way to customise them
 * and a line on the incentive. The state and the action behind the checkbox come from `reminders`,
 * which the item cards share, so a bell pressed on a card also shows here. The wording comes from
 * a configuration in the store, and without a checkbox text the whole block is absent. Customising
 * only asks the parent to open its overlay.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CheckBox } from '@/components/ui/icons/CheckBox';
import { CheckBoxFilled } from '@/components/ui/icons/CheckBoxFilled';
import { OrangeBellIcon } from '@/components/ui/icons/OrangeBellIcon';
import { OrangeReminderBellIcon } from '@/components/ui/icons/OrangeReminderBellIcon';
import { News } from '@/components/ui/News';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { fireCustomizeButtonClickedEvent } from '@/helpers/analytics/cartEvents';
import { generateTestID } from '@/helpers/testId';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import {
  renderWhatsAppReminderConfigContent,
  whatsAppReminderConfigContentVisible,
  type ReminderBlock,
} from '../reminders/content';
import type { CartItemListProps } from '../sections';
import type { ItemReminders } from './useItemReminders';

/**
 * The overlay's props are those of the list, which passes them on unchanged; its state lives
 * further up.
 */
type WhatsappRemindersProps = Pick<CartItemListProps, 'showConfigureOverlay' | 'setShowConfigureOverlay'> & {
  reminders: ItemReminders;
};

/** The refill reminders of the whole cart. */
export function WhatsappReminders({ reminders, ...overlay }: WhatsappRemindersProps) {
  const { whatsappReminderConfig, serverCartItems } = useSelector(pharmacyCartSelector);
  // The blocks are looked up by name and any of them can be missing, so each is read as possibly
  // undefined.
  const texts = whatsappReminderConfig as Record<string, ReminderBlock | undefined> | null;
  const checkbox = texts?.CHECKBOX_CONTENT_APP;
  // Trimmed because it also serves as the checkbox's label for screen readers; undefined if there
  // is no text.
  const text = renderWhatsAppReminderConfigContent(checkbox)?.trim();
  const incentive = renderWhatsAppReminderConfigContent(texts?.INCENTIVE_CONTENT_APP)?.trim();
  // Both conditions hide everything, the incentive included: reminders have to be on offer, and
  // the checkbox's content of a type that can be shown. This stands after the hooks, which must
  // run on every render.
  if (!reminders.isOffered || !whatsAppReminderConfigContentVisible(checkbox?.['content-type'])) return null;

  function customize() {
    // With the overlay already open, another press does nothing, so the event is not sent twice
    // for one opening.
    if (overlay.showConfigureOverlay) return;
    overlay.setShowConfigureOverlay?.(true);
    fireCustomizeButtonClickedEvent(serverCartItems);
  }
  // Two icons stand for the two states; the empty one is also faded below.
  const Box = reminders.isChosen ? CheckBoxFilled : CheckBox;
  // The checkbox does not set reminders by itself: pressed while none is set, it brings up the tip
  // that points to the bells on the items, and pressed while checked, it turns them all off. The
  // tip has the role of a status so that screen readers announce it.
  return (
    <View style={styles.block}>
      {reminders.isTipShown && (
        <News role="status" style={styles.tip}>
          <Text style={styles.tipText}>Set reminder by clicking on </Text>
          <OrangeBellIcon style={styles.bell} />
          <Text style={styles.tipText}> icon</Text>
        </News>
      )}
      <View style={styles.line}>
        <View style={styles.choice}>
          <Touchable
            {...generateTestID('button-whatsappReminders')}
            role="checkbox"
            accessibilityLabel={text}
            aria-checked={reminders.isChosen}
            onPress={reminders.pressAll}
          >
            <Box style={[styles.box, !reminders.isChosen && styles.empty]} />
          </Touchable>
          <Text style={styles.text}>{text}</Text>
          <OrangeReminderBellIcon style={styles.bell} />
        </View>
        {reminders.canCustomize && (
          <Touchable {...generateTestID('Customize')} onPress={customize}>
            <Text style={styles.customize}>CUSTOMIZE</Text>
          </Touchable>
        )}
      </View>
      {!!incentive && <Text style={styles.incentive}>{incentive}</Text>}
    </View>
  );
}

/**
 * `choice` and `text` may both shrink, so a long text wraps and leaves room for CUSTOMIZE.
 */
const styles = StyleSheet.create({
  block: { gap: 6, paddingVertical: 8 },
  // Covers what is above instead of pushing it, so that the pressed checkbox stays where it is.
  tip: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 5,
    backgroundColor: pharmaColors.lightBlueBackground,
  },
  tipText: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  choice: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 8 },
  box: { width: 20, height: 20, resizeMode: 'contain' },
  empty: { opacity: 0.4 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, flexShrink: 1, color: colors.SHERPA_BLUE },
  bell: { width: 18, height: 18, resizeMode: 'contain' },
  customize: { ...fonts.IBMPlexSansBold(12), color: colors.APP_YELLOW },
  incentive: {
    ...fonts.IBMPlexSansRegular(12),
    lineHeight: 17,
    fontStyle: 'italic',
    color: colors.SHERPA_BLUE,
  },
});
