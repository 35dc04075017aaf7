/*
 * Asks from where a prescription is to be taken and answers with the name of a method of
 * SourcesHandle. It opens nothing itself: the page calls that method on its own ref.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { FromCamera } from '@/components/ui/icons/FromCamera';
import { FromGallery } from '@/components/ui/icons/FromGallery';
import type { IconProps } from '@/components/ui/icons/IconBase';
import { PrescriptionIcon } from '@/components/ui/icons/PrescriptionIcon';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { SourcesHandle } from '../choose/PrescriptionSources';

/**
 * Typing open by the keys of SourcesHandle makes a renamed method there fail the type check here,
 * not at the press.
 */
type Choice = { title: string; Icon: ComponentType<IconProps>; open: keyof SourcesHandle };

/**
 * The title is at once the text, the React key and the end of the test ID: 'Camera' gives
 * "button-Camera". New wording therefore changes what the tests have to look for.
 */
const choices: Choice[] = [
  { title: 'Camera', Icon: FromCamera, open: 'openCamera' },
  { title: 'Gallery', Icon: FromGallery, open: 'openGallery' },
  { title: 'Select from E-Prescriptions', Icon: PrescriptionIcon, open: 'openRecords' },
];

type UploadChoicesProps = { onClose: () => void; onChoose: (source: keyof SourcesHandle) => void };

export const UploadChoices = ({ onClose, onChoose }: UploadChoicesProps) => (
  <Overlay name="Add Photos / PDF using:" onClose={onClose} ignoresBackKey>
    <View style={styles.card}>
      <Text role="heading" aria-level={2} style={styles.heading}>
        Add Photos / PDF using:
      </Text>
      {choices.map(({ title, Icon, open }) => (
        <Touchable
          key={title}
          {...generateTestID(`button-${title}`)}
          onPress={() => {
            // Closing sets state in the page, which takes effect after this handler has run, so
            // the next call is still made although the overlay is about to go.
            onClose();
            onChoose(open);
          }}
          style={styles.row}
        >
          <Icon style={styles.icon} />
          <Text style={styles.text}>{title}</Text>
        </Touchable>
      ))}
    </View>
  </Overlay>
);

/**
 * The text may shrink, so the longest title wraps beside its icon and does not push past the card.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, width: '88%', maxWidth: 480, padding: 16 },
  heading: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 21, marginBottom: 8, color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 52 },
  icon: { width: 28, height: 28, resizeMode: 'contain' },
  text: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, color: colors.SHERPA_BLUE },
});
