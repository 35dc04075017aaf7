/*
 * Draws the card with the facts about a test (sample, gender, age group) and its description below
 * them. The card keeps no state: the parent holds `readMore` and changes it when the button calls
 * `onPressReadMore`. That flag picks between two renderings of the same text, a clamped plain one
 * and the full HTML. The helpers from `./model` turn the content into the strings that show.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { LabTestDetails } from '@/api/contentTypes';
import { HtmlText, regularFace } from '@/components/ui/HtmlText';
import { AgeGroupIcon } from '@/components/ui/icons/AgeGroupIcon';
import { GenderIcon } from '@/components/ui/icons/GenderIcon';
import { SampleTypeIcon } from '@/components/ui/icons/SampleTypeIcon';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { diagnosticsDetails } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';
import type { TestInfo } from '../types';
import { descriptionOf, genderOf, plainDescription, samplesOf } from './model';

type TestDetailsAboutProps = {
  /**
   * The same source feeds both forms: `plainDescription` makes the short text of it,
   * `descriptionOf` the HTML.
   */
  showDescription: string;
  /** The description shows its first lines only. */
  readMore: boolean;
  onPressReadMore: () => void;
  content?: LabTestDetails;
  testInfo?: TestInfo;
};

/** For whom the item is, what is taken, and what it tells. */
export function TestDetailsAbout(props: TestDetailsAboutProps) {
  const { showDescription, readMore, onPressReadMore, content, testInfo } = props;
  const { width } = useWindowDimensions();
  const { about, sample, gender, ageGroup, seeMore, seeLess } = diagnosticsDetails;
  // With no samples this is empty and the sample fact is left out. Gender and age group stay in
  // any case; a missing or empty age becomes "For all age group".
  const samples = samplesOf(content);
  // The HTML gets the width inside the card: 64 is twice the margin of 16 plus the padding of 16,
  // so a window of 360 leaves 296. Change it together with `styles.card`.
  return (
    <View style={styles.card}>
      <Text role="heading" aria-level={2} style={styles.heading}>
        {about}
      </Text>
      <View style={styles.facts}>
        {!!samples && <Fact icon={<SampleTypeIcon style={styles.icon} />} label={sample} value={samples} />}
        <Fact icon={<GenderIcon style={styles.icon} />} label={gender} value={genderOf(content, testInfo)} />
        <Fact
          icon={<AgeGroupIcon style={styles.icon} />}
          label={ageGroup}
          value={content?.diagnosticAge || 'For all age group'}
        />
      </View>
      {readMore ? (
        <Text {...generateTestID('description')} numberOfLines={3} style={styles.text}>
          {plainDescription(showDescription)}
        </Text>
      ) : (
        <HtmlText html={descriptionOf(showDescription)} contentWidth={width - 64} baseStyle={html} />
      )}
      <TextButton
        title={readMore ? seeMore : seeLess}
        testID="readMore"
        aria-expanded={!readMore}
        onPress={onPressReadMore}
        style={styles.more}
      />
    </View>
  );
}

type FactProps = { icon: ReactNode; label: string; value: string };

const Fact = ({ icon, label, value }: FactProps) => (
  <View style={styles.fact}>
    {icon}
    <View style={styles.factTexts}>
      <Text style={styles.label}>{label} </Text>
      <Text {...generateTestID(label)} style={styles.text}>
        {value}
      </Text>
    </View>
  </View>
);

/**
 * A plain object, since it goes to `HtmlText` as its base style. Keep its line height and colour
 * equal to `styles.text`, or the text changes its look when it unfolds.
 */
const html = { fontFamily: regularFace, fontSize: 12, lineHeight: 17, color: colors.SHERPA_BLUE };

/**
 * The facts share a row until one would be narrower than 76, then they wrap. Three of them need 3
 * × 76 + 2 × 12 = 252 inside the card.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, marginHorizontal: 16, padding: 16, gap: 12 },
  heading: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  fact: { flexDirection: 'row', flex: 1, minWidth: 76, maxWidth: '40%', gap: 6 },
  icon: { width: 18, height: 18 },
  factTexts: { flexShrink: 1 },
  label: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.TEXT_LIGHT_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  more: { alignSelf: 'flex-end' },
});
