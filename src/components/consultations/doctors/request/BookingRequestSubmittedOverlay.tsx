/*
 * Presents the result of a booking request as a dialog, with the title and the text chosen by the
 * error flag and the same picture for both results.
 */
import { Image, StyleSheet } from 'react-native';
import { DialogLayer } from '@/components/ui/DialogLayer';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { doctorTitled } from '@/helpers/text';

/**
 * In React Native, requiring an image gives the number of a registered asset, hence the cast.
 */
const BORCall = require('@/images/consult/request_call.webp') as number;

type BookingRequestSubmittedOverlayProps = {
  doctor: string;
  error: boolean;
  /**
   * Read only when error is true; after a success the text is built from the doctor's name.
   */
  errorMessage: string;
  /**
   * The type admits nothing but false: this dialog can ask to be hidden, not to be shown.
   */
  setdisplayoverlay: (isShown: false) => void;
};

/** Tells whether a booking request went through. */
export const BookingRequestSubmittedOverlay = (props: BookingRequestSubmittedOverlayProps) => (
  <DialogLayer
    title={props.error ? 'Request Failed' : 'Request Submitted'}
    onClose={() => props.setdisplayoverlay(false)}
  >
    <Image source={BORCall} resizeMode="contain" style={styles.picture} />
    {props.error ? (
      <Text role="alert" style={[styles.text, styles.failure]}>
        {props.errorMessage}
      </Text>
    ) : (
      <Text style={styles.text}>
        Your appointment request with
        <Text style={styles.doctor}>{` ${doctorTitled(props.doctor)} `}</Text>
        has been submitted. Our team will contact you shortly!
      </Text>
    )}
  </DialogLayer>
);

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 120, height: 120, marginBottom: 16 },
  text: { ...fonts.IBMPlexSansMedium(15), lineHeight: 22, textAlign: 'center', color: colors.SHERPA_BLUE },
  doctor: fonts.IBMPlexSansBold(15),
  failure: { color: colors.APP_RED },
});
