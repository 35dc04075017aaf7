/*
 * Shows an invitation with two actions on the same address: a tap on the address opens it outside
 * the app, and a tap on the icon copies it. Opening checks the address first and reports failure
 * to the user and the log, while a failed copy goes to the log alone. A successful copy sets the
 * one piece of state, which adds a confirmation line to the card.
 */
import { Linking, StyleSheet, View } from 'react-native';
import { useState } from 'react';
import { CopyIcon } from '@/components/ui/icons/CopyIcon';
import { ExternalMeetingVideoCall } from '@/components/ui/icons/ExternalMeetingVideoCall';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { externalMeetingLink } from '@/config/strings/consultRoom';
import { generateTestID } from '@/helpers/testId';
import { showAlert } from '@/platform/alerts';
import { copyText } from '@/platform/clipboard';
import { CommonBugFender } from '@/platform/logging';
import { isLink } from './model';

/** An invitation to a meeting on another service. */
export function MeetingLinkCard({ url = '', doctor }: { url?: string; doctor: string }) {
  // Nothing sets this back to false, so the confirmation stays for as long as the card is mounted.
  const [isCopied, setIsCopied] = useState(false);

  async function openMeetingLink() {
    try {
      // The error is thrown inside the try so that an address without http or https, including the
      // default empty one, ends in the same log entry and alert as an address that the system
      // fails to open.
      if (!isLink(url)) throw new Error('This is no address of a meeting');
      // Without the await, a rejected promise would escape the catch below and the user would see
      // no alert.
      await Linking.openURL(url);
    } catch (error) {
      void CommonBugFender('ChatRoom_rederExternalMeetingLink_onMeetingLinkClickedd', error);
      showAlert('Velora', externalMeetingLink.tryAgainLater);
    }
  }

  async function copyMeetingLink() {
    // The answer of copyText decides the outcome: the confirmation appears only when it is truthy,
    // otherwise an error is logged and the card stays as it was.
    if (await copyText(url)) return setIsCopied(true);
    return CommonBugFender(
      'ChatRoom_rederExternalMeetingLink_onLinkCopyClicked',
      new Error('The clipboard is closed'),
    );
  }

  // The name goes into the text through a function, so that characters such as "$&" in it are
  // inserted literally and not read as replacement patterns. A leading "Dr. " is cut first: "Dr.
  // A" puts "A" in the place of XYZ.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <ExternalMeetingVideoCall style={styles.icon} />
        <Text style={styles.text}>
          {externalMeetingLink.click_to_open.replace('XYZ', () => doctor.replace(/^Dr\. /, ''))}
        </Text>
      </View>
      <View style={styles.row}>
        <Touchable
          {...generateTestID('button-meetingLink')}
          role="link"
          onPress={() => void openMeetingLink()}
          style={styles.link}
        >
          <Text numberOfLines={2} style={styles.address}>
            {url}
          </Text>
        </Touchable>
        <Touchable
          {...generateTestID('button-copyMeetingLink')}
          accessibilityLabel="Copy the address"
          onPress={() => void copyMeetingLink()}
        >
          <CopyIcon style={styles.copy} />
        </Touchable>
      </View>
      {isCopied && (
        <Text role="status" style={styles.terms}>
          {`${externalMeetingLink.copied_to_clipboard} ${url}`}
        </Text>
      )}
      <Text style={styles.terms}>{externalMeetingLink.tnc}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, maxWidth: '100%', borderRadius: 10, padding: 14, backgroundColor: colors.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 24, height: 24 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, flexShrink: 1, color: colors.LIGHT_BLUE },
  link: { flex: 1 },
  address: { ...fonts.IBMPlexSansMedium(14), color: colors.SKY_BLUE, textDecorationLine: 'underline' },
  copy: { width: 20, height: 20 },
  terms: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.TEXT_LIGHT_BLUE },
});
