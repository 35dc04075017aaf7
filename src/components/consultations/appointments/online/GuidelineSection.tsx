/*
 * Shows the guidelines that came with an appointment's summary and, if the settings allow it, a
 * row to download the leaflet. The two are independent: without guidelines the row can still stand
 * alone. Rules keeps the folding of the extra points to itself, and Link is shared with the older
 * guidelines section.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { useConfiguration } from '@/config/useConfiguration';
import { DownloadRow } from './DownloadRow';
import type { Summary } from './model';
import { useGuidelinesDownload } from './useGuidelinesDownload';

type Guidelines = Summary['guidelines'];

/** When an appointment can be moved or cancelled, and the leaflet about consultations. */
export function GuidelineSection({ guidelines }: { guidelines?: Guidelines }) {
  // Made a real boolean because it is used directly in the markup, where a raw 0 or empty string
  // would itself be rendered.
  const hasLeaflet = Boolean(useConfiguration().RESCHEDULE_CANCELLATION.isConsultationGuidelinesPdf);
  const { isBusy, download } = useGuidelinesDownload();
  return (
    <View style={styles.section}>
      {guidelines && <Rules guidelines={guidelines} hasLeaflet={hasLeaflet} />}
      {hasLeaflet && <DownloadRow title="View Consultation Guidelines" isBusy={isBusy} onPress={download} />}
    </View>
  );
}

type RulesProps = { guidelines: NonNullable<Guidelines>; hasLeaflet: boolean };

function Rules({ guidelines, hasLeaflet }: RulesProps) {
  // With a leaflet the points start folded; without one they show at once. The flag is read when
  // Rules mounts, so a later change of the setting doesn't fold them.
  const [isShort, setIsShort] = useState(hasLeaflet);
  const { header, rescheduleAndCancellationGuide: guide, otherDetails } = guidelines;
  // Missing details count as no points, which keeps the length checks and the mapping below from
  // failing on null. Each point is also its own key, so two equal points would clash.
  const points = otherDetails?.bulletPoints ?? [];
  return (
    <>
      <Text role="heading" aria-level={2} style={styles.heading}>
        {header?.toUpperCase()}
      </Text>
      <Text style={styles.title}>{guide?.title}</Text>
      <Text style={styles.text}>{guide?.text}</Text>
      <View style={styles.limits}>
        <Limit time={guide?.beforeApptmnt} text="prior to the start" />
        <Limit time={guide?.afterApptmnt} text="after the appointment" />
      </View>
      {isShort && (points.length > 0 || hasLeaflet) && (
        <Link title="View More" onPress={() => setIsShort(false)} />
      )}
      {!isShort && points.length > 0 && (
        <>
          <Text style={styles.title}>{otherDetails?.title}</Text>
          {points.map((point) => (
            <Text key={point} style={styles.text}>{`• ${point}`}</Text>
          ))}
          <Link title="View Less" onPress={() => setIsShort(true)} />
        </>
      )}
    </>
  );
}

/**
 * Both boxes share the row evenly while it is at least 212 wide, two minimum widths of 100 and the
 * gap of 12; below that the second one wraps. A missing time leaves its line empty above the text.
 */
const Limit = ({ time, text }: { time?: string | null; text: string }) => (
  <View style={styles.limit}>
    <Text style={styles.title}>{time}</Text>
    <Text style={[styles.text, styles.centred]}>{text}</Text>
  </View>
);

/**
 * Aligned to the start, so it is only as wide as its title and not stretched across the section.
 */
export const Link = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <TextButton title={title} onPress={onPress} style={styles.link} />
);

const styles = StyleSheet.create({
  section: { gap: 8, paddingHorizontal: 20, paddingTop: 20 },
  heading: { ...fonts.IBMPlexSansBold(13), color: colors.SHERPA_BLUE },
  title: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, color: colors.TEXT_LIGHT_BLUE },
  limits: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  limit: {
    flex: 1,
    minWidth: 100,
    alignItems: 'center',
    borderRadius: 8,
    padding: 12,
    backgroundColor: colors.AQUA_BLUE,
  },
  centred: { textAlign: 'center' },
  link: { alignSelf: 'flex-start' },
});
