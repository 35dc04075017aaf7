/*
 * Explains the search for a medicine and offers two ways on. Membership picks the texts and the
 * main button: members send the request, others are led to join. Whether there are variants picks
 * the other button, independently of membership. The sheet keeps no state, so each press goes
 * straight to a callback of the parent.
 */
import { StyleSheet, View } from 'react-native';
import { OrvanaUserIcon } from '@/components/ui/icons/OrvanaUserIcon';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { pharmacyStrings as texts } from '@/config/strings/pharmacyCart';
import { PharmaButton } from '../../cart/shared/PharmaButton';

type RequestSheetProps = {
  isMember: boolean;
  /**
   * True makes the left button open the variants; false makes it go back, since there is nothing
   * else to try.
   */
  hasVariants: boolean;
  onTryVariants: () => void;
  onGoBack: () => void;
  onRequest: () => void;
  onJoin: () => void;
};

/** What the pharmacy does for members where it has a medicine no more. */
export function RequestSheet({ isMember, hasVariants, ...props }: RequestSheetProps) {
  // Only members with variants to try are asked this question. Those who are not members see
  // texts.wantUs in the same place, with or without variants.
  const memberQuestion = hasVariants ? texts.allowUs : '';
  return (
    <>
      <View style={styles.head}>
        <Text style={styles.title}>{isMember ? texts.orvanaMemberTitle : texts.orvanaPrivileges}</Text>
        <OrvanaUserIcon style={styles.icon} />
      </View>
      <Text style={styles.text}>
        {isMember ? texts.notifyModalDescription : texts.notifyModalDescription1}
      </Text>
      <Text style={styles.bold}>{isMember ? memberQuestion : texts.wantUs}</Text>
      <View style={styles.buttons}>
        <TextButton
          title={hasVariants ? texts.tryVarient : texts.goBack}
          onPress={hasVariants ? props.onTryVariants : props.onGoBack}
        />
        <PharmaButton
          buttonText={isMember ? texts.getForMe : texts.joinOrvana}
          onButtonClick={isMember ? props.onRequest : props.onJoin}
        />
      </View>
    </>
  );
}

/**
 * The buttons may wrap, so long labels move to a second row on a narrow screen.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  icon: { width: 48, height: 48, resizeMode: 'contain' },
  title: { ...fonts.IBMPlexSansBold(18), flexShrink: 1, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  // The line stays where there is no question.
  bold: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, minHeight: 20, color: colors.SHERPA_BLUE },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
  },
});
