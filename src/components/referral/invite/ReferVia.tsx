/*
 * Shows a heading between two rules and, below it, one button to invite on WhatsApp and one to
 * copy the link. What the buttons do comes from the parent, as does isBusy, which marks both at
 * once, whichever of them was pressed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CopyLinkWhiteIcon } from '@/components/ui/icons/CopyLinkWhiteIcon';
import { WhatsAppWhiteIcon } from '@/components/ui/icons/WhatsAppWhiteIcon';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { useReferralContent } from '../shared/content';

type ReferViaProps = { isBusy: boolean; onPressWhatsApp: () => void; onPressCopy: () => void };

/** The ways in which the link goes out. */
export function ReferVia({ isBusy, onPressWhatsApp, onPressCopy }: ReferViaProps) {
  // Only the heading comes from the referral content; the captions of the buttons are fixed below.
  const { referViaText } = useReferralContent().invite;
  // A plain function, not a component: a component defined within the render would be a new type
  // each time, and React would mount the buttons anew. The title is also the source of the test
  // ID, so changing a caption changes the ID that tests look for.
  const way = (title: string, icon: ReactNode, onPress: () => void, color: string) => (
    <Touchable
      {...generateTestID(title)}
      aria-disabled={isBusy}
      aria-busy={isBusy}
      onPress={onPress}
      style={[styles.button, { backgroundColor: color }, isBusy && viewStyles.disabled]}
    >
      {icon}
      <Text style={styles.title}>{title}</Text>
    </Touchable>
  );
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <Separator style={styles.rule} />
        <Text role="heading" aria-level={2} style={styles.heading}>
          {referViaText}
        </Text>
        <Separator style={styles.rule} />
      </View>
      <View style={[styles.row, styles.ways]}>
        {way('Invite on Whatsapp', <WhatsAppWhiteIcon />, onPressWhatsApp, colors.APP_GREEN)}
        {way('Copy Referral Link', <CopyLinkWhiteIcon />, onPressCopy, colors.SKY_BLUE)}
      </View>
    </View>
  );
}

/**
 * On the row of buttons ways follows row, so its stretch overrides center and both get the same
 * height when one caption wraps. They need 130 + 12 + 130 = 272 to stay side by side. In rule,
 * width: undefined lifts a width set earlier in a merged style, leaving flex: 1 to share out the
 * space beside the heading.
 */
const styles = StyleSheet.create({
  section: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  ways: { flexWrap: 'wrap', alignItems: 'stretch' },
  rule: { flex: 1, width: undefined },
  heading: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
  button: {
    flex: 1,
    minWidth: 130,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 6,
    paddingVertical: 8,
    borderRadius: 8,
  },
  title: { ...fonts.IBMPlexSansSemiBold(13), flexShrink: 1, lineHeight: 18, color: colors.WHITE },
});
