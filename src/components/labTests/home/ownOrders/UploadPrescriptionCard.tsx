/*
 * Draws the card that invites the user to upload a prescription, worded by a configuration entry.
 * The entry also picks the shape: without `showCTA` the whole card is pressed and ends in an
 * arrow, with it only the button reacts. Both shapes share picture and words and call the same
 * handler.
 */
import { StyleSheet, View } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { UploadPrescriptionIcon } from '@/components/ui/icons/UploadPrescriptionIcon';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import type { UploadCard } from '@/config/labTestValues';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';

type UploadPrescriptionCardProps = { uploadPrescriptionConfig: UploadCard; onPressUpload: () => void };

/** Asks for a prescription in place of a search for its tests. */
export function UploadPrescriptionCard(props: UploadPrescriptionCardProps) {
  const { uploadPrescriptionConfig: texts, onPressUpload } = props;
  const content = (
    <>
      <UploadPrescriptionIcon resizeMode="contain" style={styles.picture} />
      <Invitation texts={texts} />
    </>
  );
  if (!texts.showCTA)
    return (
      <Touchable testID="button-uploadPresc" onPress={onPressUpload} style={styles.card}>
        {content}
        <ArrowRight />
      </Touchable>
    );
  // `||` rather than `??`, so that an empty text in the configuration falls back to the common one
  // too.
  const action = texts.CTA || common.upload;
  return (
    <View style={styles.card}>
      {content}
      <TextButton title={action} testID="uploadPresc" onPress={onPressUpload} />
    </View>
  );
}

/**
 * Two lines need a primary text that is not empty and a secondary one that is merely defined. In
 * all other cases one line appears: the entry's own text or, where that is empty or missing, the
 * default heading.
 */
const Invitation = ({ texts }: { texts: UploadCard }) =>
  texts.primaryText && texts.secondaryText !== undefined ? (
    <View style={styles.words}>
      <Text style={styles.text}>{texts.primaryText}</Text>
      <Text style={[styles.text, styles.second]}>{texts.secondaryText}</Text>
    </View>
  ) : (
    <OneLine text={texts.uploadPrescriptionText || diagnostics.prescriptionHeading} />
  );

const OneLine = ({ text }: { text: string }) => <Text style={[styles.text, styles.words]}>{text}</Text>;

/**
 * Picture, gap and words need at least 120 + 8 + 90 = 218 in width. Where the button does not fit
 * beside them, `flexWrap` moves it to the next line instead of squeezing the words.
 */
const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    padding: 10,
  },
  picture: { width: 120, height: 60 },
  words: { flex: 1, minWidth: 90 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  second: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.APP_GREEN },
});
