/*
 * Shows a coloured notice for the two ticket states in which a reply is invited, and nothing for
 * other states.
 */
import { StyleSheet } from 'react-native';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { needHelpScreen } from '@/config/strings/help';

/**
 * The keys must be in capitals, because useConversation turns statusType into capitals: Resolved
 * is looked up as RESOLVED.
 */
const banners = {
  RESOLVED: {
    title: needHelpScreen.this_ticket_has_been_resolved,
    text: needHelpScreen.please_reply_if_you_need_help,
    color: colors.LIGHT_GREEN_BG,
  },
  'AWAITING CUSTOMER REPLY': {
    title: needHelpScreen.customer_response_awaited,
    text: needHelpScreen.kindly_type_your_response,
    color: colors.YELLOW_12,
  },
};

/** Tells who has to write next. */
export function StateBanner({ state }: { state: string }) {
  // The state can be any string, so the cast adds undefined for one without a banner, such as
  // OPEN.
  const banner = banners[state as keyof typeof banners] as (typeof banners)['RESOLVED'] | undefined;
  if (!banner) return null;
  return (
    <News role="status" style={[styles.banner, { backgroundColor: banner.color }]}>
      <Text style={styles.text}>
        <Text style={styles.title}>{banner.title}</Text>
        {banner.text}
      </Text>
    </News>
  );
}

const styles = StyleSheet.create({
  banner: { paddingVertical: 8, paddingHorizontal: 20 },
  title: fonts.IBMPlexSansSemiBold(13),
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 19, color: colors.SHERPA_BLUE },
});
