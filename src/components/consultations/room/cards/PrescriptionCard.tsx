/*
 * Shows a shared prescription as a preview with a button that leads to the consultation's details.
 * The record's transferInfo supplies the PDF address, the appointment and the doctor; the open
 * room supplies the appointment type and the context for analytics. A tap posts the event, writes
 * the log and then navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { appointments } from '@/config/strings/appointments';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { CommonLogEvent } from '@/platform/logging';
import { useOpenRoom } from '../core/context';
import { postConsultRoomEvent } from '../events/senders';
import type { ChatMessage } from '../protocol';
import { TimeLine } from './Bubble';
import { PdfPreview } from './PdfPreview';

export function PrescriptionCard({ record }: { record: ChatMessage }) {
  const { room } = useOpenRoom();
  const { appointmentType } = room.appointment;
  const navigation = useNavigation<Navigation>();
  // A record without transferInfo still gets a card: the empty object leaves the members
  // undefined, and the empty address makes the preview show its icon.
  const { appointmentId, doctorInfo, pdfUrl = '' } = record.transferInfo ?? {};

  const view = () => {
    postConsultRoomEvent(room, CleverTapEventName.VIEW_PRESCRIPTION_IN_CONSULT_DETAILS);
    void CommonLogEvent(AppRoutes.ChatRoom, 'Navigate to consult details');
    // The doctor is passed on only with an id. Writing the id again after the spread tells the
    // type checker that it is present, which the test alone does not do for the spread object.
    navigation.navigate(AppRoutes.ConsultDetails, {
      CaseSheet: appointmentId,
      DoctorInfo: doctorInfo?.id ? { ...doctorInfo, id: doctorInfo.id } : undefined,
      appointmentType,
      DisplayId: '',
    });
  };

  // The time line is outside the bordered card, so the card's minimum height and padding do not
  // include it.
  return (
    <View>
      <View style={styles.card}>
        <Text style={styles.title}>{appointments.presShared}</Text>
        <PdfPreview url={pdfUrl} style={styles.preview} />
        <Button title="VIEW PRESCRIPTION" onPress={view} />
      </View>
      <TimeLine record={record} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    width: 244,
    minHeight: 230,
    gap: 10,
    borderWidth: 1,
    borderColor: colors.SEPARATOR_LINE,
    borderRadius: 10,
    padding: 11,
    backgroundColor: colors.WHITE,
  },
  preview: { height: 110 },
  title: { ...fonts.IBMPlexSansMedium(13), color: colors.LIGHT_BLUE },
});
