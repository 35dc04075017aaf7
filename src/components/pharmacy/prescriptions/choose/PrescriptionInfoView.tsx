/*
 * Shows a title, a description and a note in a bordered box, with an optional invitation to upload
 * in between. The texts come from the caller, and the upload itself is left to its callback.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { VelorahubIcon } from '@/components/ui/icons/VelorahubIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type PrescriptionInfoViewProps = {
  title: string;
  description: string;
  /**
   * Given without the word "Note: ", which is put before it here.
   */
  note: string;
  /**
   * The whole invitation, the question as well as "UPLOAD NOW", is one button for this.
   */
  onPressUpload?: () => void;
  /**
   * Only an explicit false hides the invitation. A caller that leaves it out, as the cart's list
   * does, gets the invitation.
   */
  uploadNowToBeShown?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** What happens without a prescription, and the way to upload one after all. */
export const PrescriptionInfoView = (props: PrescriptionInfoViewProps) => (
  <View style={[styles.box, props.style]}>
    <Text style={styles.title}>{props.title}</Text>
    <View style={styles.row}>
      <VelorahubIcon />
      <Text style={styles.text}>{props.description}</Text>
    </View>
    {props.uploadNowToBeShown !== false && (
      <Touchable {...generateTestID('button-UPLOAD NOW')} onPress={props.onPressUpload}>
        <Text style={styles.text}>Already have a prescription, why wait for later?</Text>
        <Text style={styles.upload}>UPLOAD NOW</Text>
      </Touchable>
    )}
    <Text style={styles.note}>Note: {props.note}</Text>
  </View>
);

/**
 * The text shrinks beside the icon and wraps instead of running out of the box.
 */
const styles = StyleSheet.create({
  box: { gap: 10, padding: 14, borderWidth: 1, borderRadius: 10, borderColor: 'rgba(2, 71, 91, 0.3)' },
  title: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 19, color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { ...fonts.IBMPlexSansRegular(13), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  upload: { ...fonts.IBMPlexSansBold(13), lineHeight: 24, textAlign: 'right', color: colors.APP_YELLOW },
  note: { ...fonts.IBMPlexSansRegular(11), lineHeight: 15, color: colors.SHERPA_BLUE },
});
