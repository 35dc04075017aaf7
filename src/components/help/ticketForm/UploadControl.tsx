/*
 * Shows a paper clip with a caption that can be pressed to choose files. It neither opens the
 * sheet nor knows of the files; the press goes to the parent.
 */
import { StyleSheet } from 'react-native';
import { PaperClip } from '@/components/ui/icons/PaperClip';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';

type UploadControlProps = { isRequired?: boolean; onPress: () => void };

/**
 * The star alone would say little when read out, so the spoken label adds the word 'required'.
 * Without isRequired both the star and the addition are left out.
 */
export const UploadControl = ({ isRequired, onPress }: UploadControlProps) => (
  <Touchable
    {...generateTestID('button-uploadFiles')}
    accessibilityLabel={isRequired ? `${common.upload_files} *, required` : common.upload_files}
    onPress={onPress}
    style={styles.control}
  >
    <PaperClip />
    <Text style={styles.text}>
      {common.upload_files}
      {isRequired && <Text style={styles.star}> *</Text>}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  control: { alignSelf: 'flex-start', alignItems: 'center', gap: 4 },
  text: { ...fonts.IBMPlexSansMedium(13), color: colors.SHERPA_BLUE },
  star: { color: colors.REMOVE_RED },
});
