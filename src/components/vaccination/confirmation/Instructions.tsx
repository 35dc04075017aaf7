/*
 * Shows the instructions for a vaccination from the configured strings, with a bullet for each
 * document and a link to a page with more. Nothing here depends on the booking, so it takes no
 * props.
 */
import { Linking, StyleSheet, View } from 'react-native';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { vaccineBooking } from '@/config/strings/vaccination';
import { Bullet } from '../Bullet';

/**
 * openURL rejects when the address cannot be opened. The empty catch keeps that from becoming an
 * unhandled rejection, and the press then shows nothing.
 */
const openPage = () => void Linking.openURL(vaccineBooking.vaccination_instruction_url).catch(() => {});

export const Instructions = () => (
  <View style={styles.section}>
    <SectionName leftText={vaccineBooking.instruction_heading} isInside />
    <Text style={styles.text}>{vaccineBooking.instruction_sub_heading}</Text>
    {vaccineBooking.instuction_document_list.map((document) => (
      <Bullet key={document}>{document}</Bullet>
    ))}
    <Text style={styles.text}>
      For detailed list of instructions and FAQs,{' '}
      <Text role="link" onPress={openPage} style={styles.link}>
        CLICK HERE
      </Text>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8, margin: 20 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  link: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW },
});
