/*
 * Draws a row of up to three cards through which a prescription can be added: camera, gallery and
 * health records. The texts decide which cards exist, and disabledOption decides which of them can
 * be pressed. The cards only call back; what follows a press is up to the parent.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { FromCamera } from '@/components/ui/icons/FromCamera';
import { FromGallery } from '@/components/ui/icons/FromGallery';
import { PrescriptionIcon } from '@/components/ui/icons/PrescriptionIcon';
import { Text } from '@/components/ui/Text';
import { fonts, colors, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

export type OptionCardsProps = {
  /** An option without a text is not offered. */
  optionTexts?: { camera?: string; gallery?: string; prescription?: string };
  /**
   * Camera and gallery can only be disabled together: "CAMERA_AND_GALLERY" greys out both and
   * leaves the prescription card active. "NONE" has the same effect as leaving the property out.
   */
  disabledOption?: 'CAMERA_AND_GALLERY' | 'E-PRESCRIPTION' | 'NONE';
  onCamera: () => void;
  onGallery: () => void;
  onRecords: () => void;
};

/**
 * The callbacks are gathered in actions, along with whatever else a parent spreads in; only the
 * three handlers are read from it.
 */
export function OptionCards({ optionTexts, disabledOption, ...actions }: OptionCardsProps) {
  const hasNoPictures = disabledOption === 'CAMERA_AND_GALLERY';
  return (
    <View style={styles.row}>
      <Option
        text={optionTexts?.camera}
        Icon={FromCamera}
        isDisabled={hasNoPictures}
        onPress={actions.onCamera}
      />
      <Option
        text={optionTexts?.gallery}
        Icon={FromGallery}
        isDisabled={hasNoPictures}
        onPress={actions.onGallery}
      />
      <Option
        text={optionTexts?.prescription}
        Icon={PrescriptionIcon}
        isDisabled={disabledOption === 'E-PRESCRIPTION'}
        onPress={actions.onRecords}
      />
    </View>
  );
}

type OptionProps = { text?: string; Icon: ComponentType; isDisabled: boolean; onPress: () => void };

function Option({ text, Icon, isDisabled, onPress }: OptionProps) {
  // An empty text hides the card just as a missing one does, and the remaining cards share the
  // width of the row.
  if (!text) return null;
  return (
    <Touchable
      {...generateTestID(`button-${text}`)}
      aria-disabled={isDisabled}
      onPress={isDisabled ? undefined : onPress}
      style={[styles.option, isDisabled && styles.disabled]}
    >
      <Icon />
      <Text style={styles.text}>{text}</Text>
    </Touchable>
  );
}

/**
 * Each card has flex 1, so three cards take a third of the row each and two take half, less the
 * gaps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  option: {
    ...viewStyles.cardViewStyle,
    flex: 1,
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    paddingHorizontal: 2,
  },
  disabled: { backgroundColor: '#f0f1ec' },
  text: { ...fonts.IBMPlexSansSemiBold(10), lineHeight: 15, color: colors.APP_YELLOW, textAlign: 'center' },
});
