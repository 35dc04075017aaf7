/*
 * Draws the band between the header and the chat from texts worked out beforehand by
 * useConsultStatus. It chooses no words itself, only which parts stand there and how much space
 * they need. Whatever the caller passes as children comes last, below the progress bar.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import type { Room } from '../core/types';
import { ConsultProgressBar } from '../popups/ConsultProgressBar';
import type { ConsultStatusTexts } from './useConsultStatus';

type ConsultStatusProps = PropsWithChildren<{ room: Room; status: ConsultStatusTexts }>;

/** The progress of the consultation, below the header. */
export function ConsultStatus({ room, status, children }: ConsultStatusProps) {
  const { appointment, state } = room;
  const { wasOpenAtEntry, line, isNamed } = status;
  // Either text brings the top padding. The bottom padding is added only where the progress bar is
  // left out, which is when the consultation was completed before the room was opened.
  return (
    <View style={[styles.block, (isNamed || !!line) && styles.withText, !wasOpenAtEntry && styles.alone]}>
      {isNamed && (
        <Text style={[styles.doctor, !!line && styles.aboveLine]}>{appointment.doctorInfo.displayName}</Text>
      )}
      {!!line && <Text style={styles.line}>{line}</Text>}
      {wasOpenAtEntry && (
        <ConsultProgressBar currentPosition={state.step} style={state.step > 0 && styles.begun} />
      )}
      {children}
    </View>
  );
}

/**
 * The doctor's name keeps 11 below it when it stands alone and 5 when the line follows.
 */
const styles = StyleSheet.create({
  block: { backgroundColor: colors.WHITE },
  withText: { paddingTop: 11 },
  alone: { paddingBottom: 11 },
  doctor: {
    ...fonts.IBMPlexSansSemiBold(16),
    marginBottom: 11,
    color: colors.LIGHT_BLUE,
    textAlign: 'center',
  },
  aboveLine: { marginBottom: 5 },
  begun: { marginTop: 5 },
  line: {
    ...fonts.IBMPlexSansMedium(13),
    paddingHorizontal: 16,
    color: colors.TEXT_LIGHT_BLUE,
    textAlign: 'center',
  },
});
