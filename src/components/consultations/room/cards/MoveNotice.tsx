import { StyleSheet, View } from 'react-native';
import { dateFormatterDDMM } from '@/helpers/dateDisplay';
import { codes, type ChatMessage } from '../protocol';
import { Bubble, Words } from './Bubble';

/** Why an appointment has to be moved, and to when if that is known: a colleague's time is not the new one. */
export const MoveNotice = ({ record, doctor }: { record: ChatMessage; doctor: string }) => (
  <View style={styles.column}>
    <Bubble>
      <Words>
        We&apos;re sorry that doctor is not available and you have to reschedule this appointment, however you
        can reschedule it for free.
      </Words>
    </Bubble>
    {record.message === codes.anotherTime && (
      <Bubble>
        <Words>
          {`Unfortunately ${doctor} had to reschedule your appointment. Your new appointment time is ${dateFormatterDDMM(record.transferInfo?.transferDateTime, 'DD MMM YYYY, h:mm A.')}`}
        </Words>
      </Bubble>
    )}
  </View>
);

const styles = StyleSheet.create({ column: { width: 282, maxWidth: '100%', gap: 8, marginTop: 8 } });
