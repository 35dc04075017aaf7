/*
 * Draws the card at the top of a report: date, name and origin on the left, a share button on the
 * right. It holds no state; the sharing itself is left to the onShare that TestReport passes down.
 */
import { StyleSheet, View } from 'react-native';
import { ShareBlueIcon } from '@/components/ui/icons/ShareBlueIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { doctorTitled } from '@/helpers/text';
import { dateOf, nameOf, type Report } from './model';

type ReportHeadProps = { report: Report; onShare: () => void };

/** What a report is called, when it was made and by whom. */
export function ReportHead({ report, onShare }: ReportHeadProps) {
  const { labTestRefferedBy, siteDisplayName } = report;
  const name = nameOf(report);
  const date = dateOf(report);
  // Empty parts are dropped before joining, so the bullet appears only between two known ones:
  // with just a site, origin is the site's name alone. With neither it is an empty string, and the
  // line is left out.
  const origin = [doctorTitled(labTestRefferedBy), siteDisplayName].filter(Boolean).join(' ● ');
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        {!!date && <Text style={styles.date}>{date}</Text>}
        <Text style={styles.name}>{name}</Text>
        {!!origin && <Text style={styles.text}>{origin}</Text>}
      </View>
      <Touchable
        {...generateTestID('button-share')}
        accessibilityLabel="Share the report"
        hitSlop={10}
        onPress={onShare}
      >
        <ShareBlueIcon style={styles.icon} />
      </Touchable>
    </View>
  );
}

/**
 * The card's own margin and padding come after the shared card style, since later keys win in a
 * spread.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, flexDirection: 'row', gap: 12, margin: 20, padding: 16 },
  texts: { flex: 1, gap: 4 },
  name: { ...fonts.IBMPlexSansSemiBold(20), lineHeight: 28, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  date: { ...fonts.IBMPlexSansRegular(13), color: colors.TEXT_LIGHT_BLUE },
  icon: { width: 24, height: 24 },
});
