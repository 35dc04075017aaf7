/*
 * Lists the appointments to which shared files can go and passes the pressed one to `pick`.
 * Loading, choosing and going back all lie in `usePostShare`; the screen only draws their state.
 */
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { renderPostShareAppointmentLoadingShimmer } from '@/components/ui/shimmer/consultations';
import { SectionName } from '@/components/ui/SectionName';
import { viewStyles } from '@/components/ui/theme';
import { ShareCard } from './ShareCard';
import { usePostShare } from './usePostShare';

const SELECT = 'Select appointments ';

/** Asks with which doctor files of another application are to be shared. */
export function PostShareAppointmentSelectorScreen() {
  const { appointments, goBack, pick } = usePostShare();
  // The shimmer depends on the state and the cards on the answer. When a load fails without an
  // answer, neither appears and the heading stands alone.
  return (
    <View style={viewStyles.container}>
      <Header title="SEND TO" leftIcon="backArrow" onPressLeftIcon={goBack} />
      <ScrollView bounces={false} keyboardDismissMode="on-drag" contentContainerStyle={styles.list}>
        <SectionName leftText={SELECT} />
        {appointments.state === 'loading' && renderPostShareAppointmentLoadingShimmer()}
        {appointments.answer?.map((appointment) => (
          <ShareCard key={appointment.id} appointment={appointment} onPress={() => pick(appointment)} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingVertical: 20 },
});
