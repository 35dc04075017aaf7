/*
 * Draws one step of the guide over the sample image: a border around the explained part and a
 * numbered label below it. Positions are kept in the sample's own units and multiplied by `scale`,
 * so they stay on the same spot of the image at whatever size it is drawn.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { SAMPLE, steps } from './steps';

type GuideStepProps = {
  index: number;
  /** How large the sample is on the screen. */
  scale: number;
};

/** Frames a part of the sample and says what has to stand there. */
export function GuideStep({ index, scale }: GuideStepProps) {
  const { width: screenWidth } = useWindowDimensions();
  // `index` has to lie within `steps`; the assertion only silences the type check. It counts from
  // 0, while the label shows it from 1.
  const { instruction, details, frame, widest } = steps[index]!;
  const { left, top, width, height } = frame;
  // A frame that starts in the right half has its label aligned to its right edge, so the text
  // grows inwards. The date frame starts at 192, beyond 180, so at scale 1 the label sits 360 -
  // 192 - 150 = 18 from the right and (102 + 36) + 15 = 153 from the top. The gap of 15 is not
  // scaled.
  const isOnTheRight = left > SAMPLE.width / 2;
  return (
    <>
      <View
        style={[
          styles.frame,
          { left: left * scale, top: top * scale, width: width * scale, height: height * scale },
        ]}
      />
      <View
        style={[
          styles.label,
          { top: (top + height) * scale + 15, maxWidth: screenWidth * widest },
          isOnTheRight ? { right: (SAMPLE.width - left - width) * scale } : { left: left * scale },
        ]}
      >
        <View style={styles.disc}>
          <Text style={styles.number}>{index + 1}</Text>
        </View>
        <View style={styles.words}>
          <Text style={[styles.instruction, { lineHeight: details ? 16 : 24 }]}>{instruction}</Text>
          {!!details && <Text style={styles.details}>{details}</Text>}
        </View>
      </View>
    </>
  );
}

/**
 * `flexShrink` on the words makes long text wrap beside the disc within the label's `maxWidth`;
 * React Native does not shrink items by default.
 */
const styles = StyleSheet.create({
  frame: { position: 'absolute', borderWidth: 4, borderRadius: 10, borderColor: colors.APP_GREEN },
  label: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 8,
    paddingLeft: 4,
    paddingRight: 6,
    borderRadius: 10,
    backgroundColor: colors.APP_GREEN,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderWidth: 3,
    borderRadius: 16,
    borderColor: colors.LIGHT_GRAY,
    backgroundColor: colors.WHITE,
  },
  words: { flexShrink: 1 },
  number: { ...fonts.IBMPlexSansBold(14), color: colors.APP_GREEN },
  instruction: { ...fonts.IBMPlexSansBold(14), color: colors.WHITE },
  details: { ...fonts.IBMPlexSansRegular(12), lineHeight: 16, color: colors.WHITE },
});
