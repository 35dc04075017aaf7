/*
 * Chooses how one row of the chat is drawn. MessageItem sets the spacing and the date line, then
 * hands the row to the patient's or the doctor's side according to row.isPatients. Each side tests
 * the record against the known codes in order, returns at the first match, and falls back to an
 * ordinary bubble. No state is held here: the result follows from the row, the appointment and
 * isExplained.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { isCalledOff } from '../../appointments/changes/model';
import { followUpChatLimit } from '../core/model';
import { isPrescriptionOf } from '../core/state';
import type { RoomAppointment } from '../core/appointment';
import { FollowUpChatGuideLines } from '../popups/FollowUpChatGuideLines';
import { codes, isCallEnd } from '../protocol';
import { PrescriptionActionsCard } from '../sharing/PrescriptionActionsCard';
import { AssessmentSummaryCard } from './AssessmentSummaryCard';
import { BesideAvatar, Bubble, DateLine, DoctorAvatar, MascotAvatar, TimeLine } from './Bubble';
import { CallRecordCard } from './CallRecordCard';
import { AutomatedMessageBubble, DoctorMessageBubble } from './DoctorMessageBubble';
import { LinkedWordsText } from './LinkedWordsText';
import { MeetingLinkCard } from './MeetingLinkCard';
import type { Row } from './model';
import { RescheduleNoticeCard } from './RescheduleNoticeCard';
import { PrescriptionCard } from './PrescriptionCard';
import { SharedDocument } from './SharedDocument';
import { TransferCard } from './TransferCard';

type MessageItemProps = {
  row: Row;
  appointment: RoomAppointment;
  /** Shows below the message why the appointment has to be moved. */
  isExplained: boolean;
};

/** One record of the chat. */
export function MessageItem(props: MessageItemProps) {
  const { row } = props;
  // The assessment is recognised by automatedText, whereas most other kinds are recognised by
  // message. Its row gets no date line even when it begins a new day.
  const isAssessment = row.record.automatedText === codes.assessment;
  // Where the patient starts to speak, a spacer of 16 takes the place of the usual top margin of
  // 8, so exactly one of the two applies to a row.
  const isPatientsFirst = row.isPatients && row.isFirst;
  return (
    <View style={[styles.item, !isPatientsFirst && styles.apart]}>
      {row.isNewDay && !isAssessment && <DateLine record={row.record} />}
      {isPatientsFirst && <View style={styles.space} />}
      {row.isPatients ? <PatientSide row={row} /> : <DoctorSide {...props} />}
    </View>
  );
}

/**
 * The order matters: a record with the assessment code in automatedText must be caught before its
 * message is looked at, or it could end up as plain words in a bubble.
 */
function PatientSide({ row: { record } }: { row: Row }) {
  if (record.automatedText === codes.assessment) return <AssessmentSummaryCard record={record} />;
  if (isCallEnd(record)) return <CallRecordCard record={record} isPatients />;
  if (record.message === codes.document) return <SharedDocument record={record} isPatients />;
  return (
    <View style={styles.right}>
      <Bubble style={styles.patient}>
        <LinkedWordsText text={record.message ?? ''} style={styles.patientWords} />
      </Bubble>
      <TimeLine record={record} />
    </View>
  );
}

/**
 * The element type admits undefined so that includes can be asked about a message that may be
 * absent, without a cast.
 */
const shortNotes: (string | undefined)[] = [codes.steps, codes.autoResponse];
/**
 * A code belongs in one of the two lists to be drawn as an automated message. Those listed here
 * also get the wide bubble; a code in neither list falls through to the doctor's own bubble.
 */
const wideNotes: (string | undefined)[] = [
  codes.firstMessage,
  codes.secondMessage,
  codes.askLanguage,
  codes.juniorThanks,
  codes.willConnect,
  codes.moveOrCancel,
  codes.startsInFifteen,
  codes.startsInTen,
];

/**
 * Rows that the service writes carry the mascot, and rows from the doctor carry the doctor's
 * picture. The header and the follow-up rules stand without either.
 */
function DoctorSide({ row, appointment, isExplained }: MessageItemProps) {
  const { record, isFirst } = row;
  const { message } = record;
  const { displayName, thumbnailUrl } = appointment.doctorInfo;
  const doctor = displayName ?? '';
  // When the row is not the first of its side this is false, so BesideAvatar still wraps the
  // message but gets no picture to show.
  const mascot = isFirst && <MascotAvatar />;
  const face = isFirst && <DoctorAvatar address={thumbnailUrl} />;
  // This is false unless the row is to be explained and the appointment is not called off. React
  // draws nothing for false, so the branches below can place it without a test of their own.
  const notice = isExplained && !isCalledOff(appointment) && (
    <BesideAvatar avatar={mascot}>
      <RescheduleNoticeCard record={record} doctor={doctor} />
    </BesideAvatar>
  );

  if (message === codes.header) return <Text style={styles.header}>{record.automatedText}</Text>;
  if (message === codes.followUpRules)
    return <FollowUpChatGuideLines followChatLimit={followUpChatLimit()} />;
  // The notice stands outside the centred view, below the transfer card, so that it keeps the left
  // edge of the other messages.
  if (message === codes.transfer)
    return (
      <>
        <View style={styles.centred}>
          <BesideAvatar avatar={mascot}>
            <TransferCard entry={row} />
          </BesideAvatar>
        </View>
        {notice}
      </>
    );
  // This record has no card of its own: without a notice, its row shows at most the date line and
  // the spacing.
  if (message === codes.anotherTime) return notice;
  // The preview is drawn for any prescription in the chat, but the card with actions only for one
  // that isPrescriptionOf ties to this appointment.
  if (message === codes.prescription)
    return (
      <>
        <BesideAvatar avatar={mascot}>
          <PrescriptionCard record={record} />
        </BesideAvatar>
        {isPrescriptionOf(appointment.id, record) && (
          <BesideAvatar avatar={mascot}>
            <PrescriptionActionsCard record={record} />
          </BesideAvatar>
        )}
      </>
    );
  // Membership in either list leads here, and the second lookup only sets the width.
  if (shortNotes.includes(message) || wideNotes.includes(message))
    return (
      <BesideAvatar avatar={mascot}>
        <AutomatedMessageBubble record={record} isWide={wideNotes.includes(message)} />
      </BesideAvatar>
    );
  // What is left sits beside the doctor's picture. A record that matches none of these kinds is
  // drawn as the doctor's words, so a new code without a branch would appear there too.
  return (
    <BesideAvatar avatar={face}>
      {isCallEnd(record) ? (
        <CallRecordCard record={record} isPatients={false} />
      ) : message === codes.meetingElsewhere ? (
        <MeetingLinkCard url={record.url} doctor={doctor} />
      ) : message === codes.document ? (
        <SharedDocument record={record} isPatients={false} />
      ) : (
        <DoctorMessageBubble record={record} doctor={doctor} />
      )}
    </BesideAvatar>
  );
}

const styles = StyleSheet.create({
  item: { marginHorizontal: 20 },
  apart: { marginTop: 8 },
  space: { height: 16 },
  centred: { alignItems: 'center' },
  right: { alignItems: 'flex-end', marginLeft: 38 },
  patient: { backgroundColor: colors.BLUMINE },
  patientWords: { ...fonts.IBMPlexSansMedium(15), lineHeight: 21, color: colors.WHITE },
  header: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 18,
    marginVertical: 8,
    color: colors.TEXT_LIGHT_BLUE,
    textAlign: 'center',
  },
});
