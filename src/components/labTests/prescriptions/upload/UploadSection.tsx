/*
 * Draws three ways to add a prescription and, below them, a row of what is already held. It keeps
 * no state: an option calls a method of the page object, the page changes its held list, and the
 * new list comes back through the same prop. A thumbnail sends its own prescription to
 * page.remove, so a removal goes by the object and not by its position in the row. With nothing
 * held, a line of text takes the row's place.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { CameraOutline } from '@/components/ui/icons/CameraOutline';
import { EprescriptionOutline } from '@/components/ui/icons/EprescriptionOutline';
import { GalleryOutline } from '@/components/ui/icons/GalleryOutline';
import type { IconProps } from '@/components/ui/icons/IconBase';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsUploadPrescription as texts } from '@/config/strings/labTestPrescriptions';
import { diagnostics } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { HeldThumbnail } from './HeldThumbnail';
import type { UploadPage } from './useTestUploadPrescription';

const { noPrescriptionText } = diagnostics;

/** The ways to add prescriptions, and those that are held. */
export function UploadSection({ page }: { page: UploadPage }) {
  // A full list disables all three options, while the records option also needs at least one
  // profile, since records belong to a patient. A file's key joins its title to its position from
  // the end: files A, B, C get 3, 2, 1, and once A is removed, B and C still get 2 and 1. The
  // title alone would clash for two files that share it.
  const { held, isFull, whom } = page;
  return (
    <View style={styles.card}>
      <Text role="heading" aria-level={2} style={styles.heading}>
        {texts.uploadPrescriptionText}
      </Text>
      <View style={styles.options}>
        <Option
          name={texts.gallery}
          Icon={GalleryOutline}
          isDisabled={isFull}
          onPress={page.pickFromGallery}
        />
        <Option name={texts.cameraText} Icon={CameraOutline} isDisabled={isFull} onPress={page.takePicture} />
        <Option
          name={texts.EPrescriptionText}
          Icon={EprescriptionOutline}
          isDisabled={isFull || !whom.profileCount}
          onPress={page.pickFromRecords}
        />
      </View>
      {held.length ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.held}>
          {held.map((one, at) => (
            <HeldThumbnail
              // Counted from the end: whatever moves up after a removal stays the one it was.
              key={one.healthRecord ? one.id : `${held.length - at} ${one.title}`}
              prescription={one}
              onRemove={() => page.remove(one)}
            />
          ))}
        </ScrollView>
      ) : (
        <Text style={styles.none}>{noPrescriptionText}</Text>
      )}
    </View>
  );
}

type OptionProps = {
  name: string;
  Icon: ComponentType<IconProps>;
  isDisabled: boolean;
  onPress: () => void;
};

/**
 * A disabled option gets no press handler at all. The page's pick methods rely on this, as they do
 * not check the limit themselves. The test ID uses the name as it was given, before nameFormater
 * changes it for the label.
 */
const Option = ({ name, Icon, isDisabled, onPress }: OptionProps) => (
  <Touchable
    {...generateTestID(`button-${name}`)}
    aria-disabled={isDisabled}
    onPress={isDisabled ? undefined : onPress}
    style={[styles.option, isDisabled && styles.disabled]}
  >
    <Icon style={styles.icon} />
    <Text style={styles.label}>{nameFormater(name, 'upper')}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 16, padding: 16 },
  heading: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 22, color: colors.SHERPA_BLUE },
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', gap: 4 },
  option: { alignItems: 'center', gap: 8, paddingVertical: 8 },
  disabled: { opacity: 0.4 },
  icon: { width: 32, height: 32, resizeMode: 'contain' },
  label: { ...fonts.IBMPlexSansBold(11), lineHeight: 18, textAlign: 'center', color: colors.APP_YELLOW },
  held: { gap: 14, paddingTop: 8, paddingRight: 8 },
  none: { ...fonts.IBMPlexSansRegular(13), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
});
