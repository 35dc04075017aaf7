import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ForPatient } from '@/components/shared/people/who/ForPatient';
import { FailureCard } from '@/components/ui/FailureCard';
import { DownArrow } from '@/components/ui/icons/DownArrow';
import { renderAppointmentShimmer } from '@/components/ui/shimmer/consultations';
import { Text } from '@/components/ui/Text';
import { colors, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { useIsBack } from '@/helpers/useIsBack';
import { useConsultData } from '@/providers/ConsultData';
import { AppointmentCard } from '../card/AppointmentCard';
import { BookFirst } from '../card/BookFirst';
import type { AppointmentRecord } from '../record';
import { idOf, type ListState, type Selection } from './model';
import type { AppointmentList } from './useAppointmentList';

type AppointmentTabProps = { list: AppointmentList; selection: Selection };

/** The appointments, or what there is to say in their place. */
export function AppointmentTab({ list, selection }: AppointmentTabProps) {
  const { state } = list;
  if (state.kind === 'rows') return <Rows list={list} state={state} />;
  if (state.kind === 'waiting') return renderAppointmentShimmer();
  if (state.kind === 'empty')
    return <BookFirst missing="No appointments yet" whose={<ForPatient patientIds={[idOf(selection)]} />} />;
  return <FailureCard text="Your appointments could not be loaded." onPress={list.loadAgain} />;
}

type RowsProps = { list: AppointmentList; state: Extract<ListState, { kind: 'rows' }> };

function Rows({ list, state: { rows, end, isOutdated } }: RowsProps) {
  const { selectedAppointmentIndex: index } = useConsultData();
  const scroller = useRef<FlashListRef<AppointmentRecord>>(null);

  const showLastOpened = useEffectEvent(() => {
    if (index < rows.length) void scroller.current?.scrollToIndex({ index, animated: true });
  });
  const isBack = useIsBack();
  useEffect(() => {
    if (isBack) showLastOpened();
  }, [isBack]);

  return (
    <View style={styles.fill}>
      {isOutdated && (
        <FailureCard text="Your appointments could not be loaded anew." onPress={list.loadAgain} />
      )}
      <FlashList
        keyboardShouldPersistTaps="handled"
        ref={scroller}
        data={rows}
        keyExtractor={(_, at) => String(at)}
        renderItem={({ item, index: at }) => <AppointmentCard appointment={item} index={at} />}
        ListFooterComponent={<End end={end} onPress={list.loadMore} />}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

type EndProps = { end: RowsProps['state']['end']; onPress: () => void };

function End({ end, onPress }: EndProps) {
  if (!end) return null;
  if (end === 'loadingMore')
    return (
      <ActivityIndicator
        size="large"
        color={colors.APP_GREEN}
        accessibilityLabel="Loading"
        style={styles.end}
      />
    );
  if (end === 'moreFailed')
    return <FailureCard text="The previous appointments could not be loaded." onPress={onPress} />;
  return (
    <View style={styles.end}>
      <Touchable {...generateTestID('button-previousAppointments')} onPress={onPress} style={styles.more}>
        <Text style={viewStyles.yellowTextStyle}>Previous Appointments</Text>
        <DownArrow />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingTop: 8, paddingBottom: 24 },
  end: { alignItems: 'center', gap: 8, marginVertical: 16, marginHorizontal: 20 },
  more: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
