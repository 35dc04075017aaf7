/*
 * Turns the state of the appointment list into a view: a shimmer while waiting, an invitation to
 * book when there are no rows, or else the scrolling cards. The footer of the cards follows the
 * state's "end" and asks the list for more when pressed. When the user comes back to the screen,
 * the list scrolls to the index kept in the consult data.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FlashList } from '@/components/ui/FlashList';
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
import type { ListState } from './model';
import type { AppointmentList } from './useAppointmentList';

/** The appointments, or what there is to say in their place. */
export function AppointmentTab({ list }: { list: AppointmentList }) {
  const { state } = list;
  // The check on the kind narrows the state, so Rows can rely on rows and end being there.
  if (state.kind === 'rows') return <Rows list={list} state={state} />;
  return state.kind === 'waiting' ? renderAppointmentShimmer() : <BookFirst />;
}

type RowsProps = { list: AppointmentList; state: Extract<ListState, { kind: 'rows' }> };

/**
 * It mounts only once there are rows, so its scroll position and ref are lost whenever the state
 * leaves 'rows'.
 */
function Rows({ list, state: { rows, end } }: RowsProps) {
  const { selectedAppointmentIndex: index } = useConsultData();
  const scroller = useRef<FlashListRef<AppointmentRecord>>(null);

  // An effect event reads the newest index and rows without being a dependency. Otherwise each
  // loaded page would scroll the list again.
  const showLastOpened = useEffectEvent(() => {
    // The kept index may lie past the rows now listed: with 5 rows, index 4 scrolls and index 7
    // does nothing.
    if (index < rows.length) void scroller.current?.scrollToIndex({ index, animated: true });
  });
  const isBack = useIsBack();
  // Runs on mount and when isBack changes, not when rows arrive.
  useEffect(() => {
    if (isBack) showLastOpened();
  }, [isBack]);

  // Keys are positions, so the first card keeps key "0" whichever appointment it shows. The card
  // gets the same position as its index.
  return (
    <FlashList
      ref={scroller}
      data={rows}
      keyExtractor={(_, at) => String(at)}
      renderItem={({ item, index: at }) => <AppointmentCard appointment={item} index={at} />}
      ListFooterComponent={<End end={end} onPress={list.loadMore} />}
      contentContainerStyle={styles.content}
    />
  );
}

type EndProps = { end: RowsProps['state']['end']; onPress: () => void };

/**
 * Nothing for a list without a further end, a spinner while more is loading, and the button in the
 * remaining case. The spinner replaces the button, so a second press cannot ask for the same page.
 */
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
  content: { paddingTop: 8, paddingBottom: 24 },
  end: { alignItems: 'center', gap: 8, marginVertical: 16, marginHorizontal: 20 },
  more: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
