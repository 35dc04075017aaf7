/*
 * Lays out the rules for moving or cancelling from the RESCHEDULE_CANCELLATION settings, with no
 * data passed in by the caller. The first group stays visible, while one state flag folds the
 * second group behind a pair of links. The leaflet row takes both its busy state and its press
 * handler from useGuidelinesDownload, apart from the folding.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { useConfiguration } from '@/config/useConfiguration';
import { DownloadRow } from '../online/DownloadRow';
import { Link } from '../online/GuidelineSection';
import { useGuidelinesDownload } from '../online/useGuidelinesDownload';

type Group = { title?: string; guidelines?: readonly string[] };

/** When a consultation can be moved or cancelled, as the settings of the application tell it. */
export function Guidelines() {
  const settings = useConfiguration().RESCHEDULE_CANCELLATION;
  const { reschedule_cancellation_guidelines: rules, other_guidelines: others } = settings;
  const hasLeaflet = Boolean(settings.isConsultationGuidelinesPdf);
  // Only the first render reads this starting value, so settings that change later don't fold the
  // section again. A leaflet, or at least one entry in the second group, makes it start folded.
  const [isShort, setIsShort] = useState(hasLeaflet || others.guidelines.length > 0);
  const { isBusy, download } = useGuidelinesDownload();
  const hasRules = rules.guidelines.length > 0;
  return (
    <View style={styles.section}>
      <SectionName leftText={settings.guidelinesHeading.toUpperCase()} isInside />
      <Text style={styles.title}>{settings.guidelinesSubHeading}</Text>
      <Points {...rules} />
      {isShort && (hasRules || hasLeaflet) && <Link title="VIEW MORE" onPress={() => setIsShort(false)} />}
      {!isShort && hasRules && (
        <>
          <Points {...others} />
          <Link title={common.viewLess.toUpperCase()} onPress={() => setIsShort(true)} />
        </>
      )}
      {hasLeaflet && (
        <DownloadRow title={common.viewConsultationGuidelines} isBusy={isBusy} hasIcon onPress={download} />
      )}
    </View>
  );
}

/**
 * A group without a list draws its title alone. Each text is also its React key, so the texts
 * within one group have to differ.
 */
const Points = ({ title, guidelines = [] }: Group) => (
  <>
    <Text style={styles.title}>{title}</Text>
    {guidelines.map((text) => (
      <Text key={text} style={styles.text}>
        {text}
      </Text>
    ))}
  </>
);

const styles = StyleSheet.create({
  section: { gap: 8, paddingHorizontal: 20, paddingTop: 20 },
  title: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, color: colors.TEXT_LIGHT_BLUE },
});
