/*
 * Shows a doctor's description and professional memberships in one card, each part only if it has
 * content. The description goes through `LongText`, which folds it and decides from its measured
 * height whether to offer a link.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { plainText } from './model';
import { CardHeading, SectionCard } from './Section';
import type { SectionProps } from './useProfile';

/**
 * Serves both as the line height of the text and as the divisor when lines are counted. The two
 * must stay equal, or the count is wrong.
 */
const LINE = 21;
const SHOWN_LINES = 4;

export function About({ doctor, profile: { content } }: SectionProps) {
  const about = plainText(content?.doctorMoreAbout);
  const memberships = content?.doctorMembership?.filter(Boolean) ?? [];
  // Without this a doctor with neither part would get an empty card.
  if (!about && !memberships.length) return null;
  return (
    <SectionCard>
      {!!about && (
        <View style={styles.part}>
          <CardHeading text={['About', doctor.salutation, doctor.firstName].filter(Boolean).join(' ')} />
          <LongText text={about} />
        </View>
      )}
      {memberships.length > 0 && (
        <View style={styles.part}>
          <CardHeading text="Professional Memberships" />
          {memberships.map((membership) => (
            <Text key={membership} style={styles.text}>
              {membership}
            </Text>
          ))}
        </View>
      )}
    </SectionCard>
  );
}

/**
 * The folded text is measured after layout: a height of 84 gives 84 / 21 = 4 lines, which reaches
 * `SHOWN_LINES` and brings the link, while 63 gives 3 and no link. Unfolding makes the text no
 * shorter, so the link stays for folding it again.
 */
function LongText({ text }: { text: string }) {
  const [isLong, setIsLong] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  const link = isExpanded ? 'Read Less' : 'Read More';
  return (
    <>
      <Text
        numberOfLines={isExpanded ? undefined : SHOWN_LINES}
        onLayout={({ nativeEvent }) => setIsLong(Math.floor(nativeEvent.layout.height / LINE) >= SHOWN_LINES)}
        style={styles.text}
      >
        {text}
      </Text>
      {isLong && (
        <TextButton
          title={link}
          aria-expanded={isExpanded}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.link}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  part: { gap: 6 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: LINE, color: colors.SHERPA_BLUE },
  link: { alignSelf: 'flex-end' },
});
