/*
 * Lays out the screen from top to bottom: header, doctor, tabs, list of times and the button to go
 * on. One hook, useSlotSelection, holds the state and the actions, and its result is handed down
 * as screen, so the list and the button always judge by the same data. The form for an incomplete
 * profile and the notice about a lost connection are laid over this when the state asks for them.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { CallIcon } from '@/components/ui/icons/CallIcon';
import { VideoActiveIcon } from '@/components/ui/icons/VideoActiveIcon';
import { HospitalVisit } from '@/components/ui/icons/HospitalVisit';
import { NoInterNetPopup } from '@/components/ui/NoInterNetPopup';
import { TabsComponent } from '@/components/ui/TabsComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { consultModeTab } from '@/config/strings/consultations';
import { getConsultDelayMessage } from '@/helpers/consultations/appointments';
import { useToday } from '@/helpers/useToday';
import { DoctorSummary } from './DoctorSummary';
import { IncompleteProfile } from './IncompleteProfile';
import { bookableTabs, type SlotSelectionParams } from './model';
import { SlotList } from './SlotList';
import { useSlotSelection, type SlotSelectionState } from './useSlotSelection';

/** Lets the user choose the time of a consultation, by video or at the hospital. */
export const SlotSelection = () => <SlotsFromToday key={useToday()} />;

/**
 * Mounted with today's date as its key. When the date changes React throws this component away
 * with its state and mounts a new one, so a day chosen yesterday cannot linger.
 */
function SlotsFromToday() {
  const { params } = useRoute<RouteProp<{ SlotSelection: SlotSelectionParams }>>();
  const screen = useSlotSelection(params);
  const { doctor, tab } = screen;
  // The stack keeps this screen mounted below the checkout, so whether it has the focus is passed
  // along with the handler. The header's arrow uses the same goBack, so both ways out behave
  // alike.
  useBackPress(useIsFocused(), screen.goBack);
  // The titles are also the keys of icons, so a new kind of tab needs an entry there or it comes
  // without a picture.
  const tabs = bookableTabs(doctor).map((title) => ({ title, ...icons[title] }));

  return (
    <View style={viewStyles.container}>
      <Header title="SELECT TIME SLOT" leftIcon="backArrow" onPressLeftIcon={screen.goBack} />
      <DoctorSummary
        doctor={doctor}
        tab={tab}
        isOrvanaDoctor={params.isOrvanaDoctor}
        onPressProfile={screen.openProfile}
      />
      <TabsComponent
        data={tabs}
        selectedTab={doctor && tab}
        showTitleAndIcons
        onChange={screen.changeTab}
        height={48}
      />
      <SlotList screen={screen} />
      <BottomArea screen={screen} />
      {screen.needsProfile && <IncompleteProfile screen={screen} />}
      {screen.free.status === 'offline' && <NoInterNetPopup onClickClose={screen.free.hideOffline} />}
    </View>
  );
}

function BottomArea({ screen }: { screen: SlotSelectionState }) {
  const { doctor, tab, free, chosen } = screen;
  if (screen.hasNoSlots) return null;
  // False until the free times are ready, even though the list may still show the former ones.
  // That disables the button and keeps the notice of a delay from speaking of an old time.
  const slot = free.status === 'ready' && chosen.slot;
  const isLate = doctor?.isDelayExpected && tab === consultModeTab.VIDEO_CONSULT;
  // The check of isLate comes first, because it is true only when there is a doctor; that is why
  // delayTime can be read without another check. A delay that is not given counts as 0.
  const message = isLate && slot && getConsultDelayMessage(slot, doctor.delayTime ?? 0);
  return (
    <View style={styles.bottom}>
      {!!message && (
        <View style={styles.banner}>
          <CallIcon style={styles.icon} />
          <Text style={styles.message}>{message}</Text>
        </View>
      )}
      <Button title="PROCEED" disabled={!slot} onPress={screen.proceed} />
    </View>
  );
}

const styles = StyleSheet.create({
  bottom: { gap: 10, paddingHorizontal: 20, paddingVertical: 16, backgroundColor: colors.WHITE },
  banner: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  message: { ...fonts.IBMPlexSansMedium(12), flexShrink: 1, color: colors.SHERPA_BLUE },
  tabIcon: { width: 20, height: 20 },
  unselected: { opacity: 0.4 },
});

/**
 * Runs while the module loads and reads styles, so it has to be called below them. The two
 * pictures differ in opacity alone: 0.4 for the tab that is not selected.
 */
const iconsOf = (Icon: typeof HospitalVisit) => ({
  selectedIcon: <Icon resizeMode="contain" style={styles.tabIcon} />,
  unselectedIcon: <Icon resizeMode="contain" style={[styles.tabIcon, styles.unselected]} />,
});
const icons = {
  [consultModeTab.VIDEO_CONSULT]: iconsOf(VideoActiveIcon),
  [consultModeTab.HOSPITAL_VISIT]: iconsOf(HospitalVisit),
};
