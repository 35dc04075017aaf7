/*
 * Switches between two shapes at the same spot: a small tab, and a panel with the number that
 * starts a chat by orderByWhatsapp. The first tap merely opens the panel, so a chat takes a second
 * one. The choice is local state: when the page removes the note and shows it again, it starts as
 * a tab.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WhatsAppWhiteIcon } from '@/components/ui/icons/WhatsAppWhiteIcon';
import { LinearGradientComponent } from '@/components/ui/LinearGradientComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useConfiguration } from '@/config/useConfiguration';
import { generateTestID } from '@/helpers/testId';
import { orderByWhatsapp } from '../whatsapp';

const ground = ['#2782A1', '#0E6D88'] as const;

/** Floats at the edge of the page: first a tab, then the number to which one can write. */
export function WhatsappRedirectionStickyNote() {
  // Used for display alone; the chat is started without handing this number over.
  const { whatsappNumber } = useConfiguration().WHATSAPP_TO_ORDER;
  const [expanded, setExpanded] = useState(false);
  // The tab has an icon and no text, hence its spoken label.
  if (!expanded)
    return (
      <Touchable
        {...generateTestID('button-whatsApp')}
        accessibilityLabel="Whatsapp to Order"
        onPress={() => setExpanded(true)}
        style={[styles.note, styles.tab]}
      >
        <WhatsAppWhiteIcon />
      </Touchable>
    );
  // Two buttons side by side, not one inside the other, so closing the panel can't start a chat.
  return (
    <LinearGradientComponent colors={ground} style={[styles.note, styles.panel]}>
      <Touchable
        {...generateTestID('button-whatsappredirectionStickyNote')}
        onPress={orderByWhatsapp}
        style={styles.chat}
      >
        <WhatsAppWhiteIcon />
        <View>
          <Text {...generateTestID('WhatsappToOrder')} style={styles.text}>
            Whatsapp to Order at
          </Text>
          <Text style={styles.number}>+91-{whatsappNumber}</Text>
        </View>
      </Touchable>
      <Touchable
        {...generateTestID('button-+')}
        accessibilityLabel="Close"
        onPress={() => setExpanded(false)}
        style={styles.close}
      >
        <Text style={styles.cross}>+</Text>
      </Touchable>
    </LinearGradientComponent>
  );
}

/**
 * The note is placed against the page's root view, 30% down and flush with the right edge, which
 * is why the left corners alone are rounded. Of the panel's width of 200 the closing button takes
 * 30, which leaves 170 for the icon and the number. The cross is a plus sign turned by 45 degrees.
 */
const styles = StyleSheet.create({
  note: {
    position: 'absolute',
    top: '30%',
    right: 0,
    borderTopLeftRadius: 10,
    borderBottomLeftRadius: 10,
    overflow: 'hidden',
  },
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 46,
    opacity: 0.97,
    backgroundColor: '#0E6088',
  },
  panel: { flexDirection: 'row', width: 200, height: 58 },
  chat: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 10 },
  text: { ...fonts.IBMPlexSansRegular(11), lineHeight: 15, color: colors.WHITE },
  number: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: colors.WHITE },
  close: { width: 30, alignItems: 'center', justifyContent: 'center' },
  cross: {
    ...fonts.IBMPlexSansRegular(24),
    lineHeight: 28,
    color: colors.WHITE,
    transform: [{ rotate: '45deg' }],
  },
});
