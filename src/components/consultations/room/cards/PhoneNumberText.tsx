/*
 * Draws a message in the pieces that phonePiecesOf makes of it, and turns those with a number into
 * links that start a call. A tap also posts an analytics event when the message's metaData knows
 * the number.
 */
import { Linking, StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { useOpenRoom } from '../core/context';
import { delayMessageSet } from '../events/attributes';
import type { ChatMessage } from '../protocol';
import { phonePiecesOf } from './model';

/** A text whose telephone numbers are dialled with a tap. */
export function PhoneNumberText({ message = '', metaData }: ChatMessage) {
  const { room } = useOpenRoom();

  function callNumberFromMessage(number: string) {
    // Looks for the key under which metaData holds this number. The value must equal the matched
    // text exactly, signs included: "+91-9811122233" does not match a stored "9811122233".
    const whose = Object.entries(metaData ?? {}).find(([, known]) => known === number)?.[0];
    if (whose) {
      // Any key other than secretaryMobileNumber counts as the support team.
      const side = whose === 'secretaryMobileNumber' ? 'Secretary' : 'Support Team';
      postCleverTapEvent(CleverTapEventName.CONSULT_DELAYED_MESSAGE_CLICKED, delayMessageSet(room, side));
    }
    // Dialling does not depend on the lookup, so unknown numbers are called too, only without an
    // event.
    void Linking.openURL(`tel:${number}`).catch(() => {});
  }

  return (
    <Text style={styles.text}>
      {phonePiecesOf(message).map(({ text, number }, index) =>
        number ? (
          <Text
            key={index}
            role="link"
            accessibilityLabel={`Call ${number}`}
            onPress={() => callNumberFromMessage(number)}
            style={styles.number}
          >
            {text}
          </Text>
        ) : (
          text
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansMedium(15), lineHeight: 21, color: colors.WHITE },
  number: { textDecorationLine: 'underline' },
});
