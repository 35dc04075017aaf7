/*
 * Draws the page on which a patient picks a colleague and confirms the handover. The route's
 * params go straight into useChooseDoctor, which loads the list, remembers the chosen index and
 * does the booking, so the page itself keeps no state. A tap on a card sends its index to the
 * hook, and the card at that index is then drawn as chosen. While the list loads or a handover is
 * being saved, the spinner covers both cases.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { LocalStrings } from '@/config/strings/localStrings';
import { publish } from '@/platform/bus';
import { CommonLogEvent } from '@/platform/logging';
import { NoticePopup } from '../appointments/changes/NoticePopup';
import { ColleagueCard } from './ColleagueCard';
import type { ChooseDoctorParams } from './model';
import { useChooseDoctor } from './useChooseDoctor';

/**
 * Shown as a popup while the hook's isOfflineTold is true.
 */
const offline = { title: 'Hi:)', text: 'Please check you Internet connection!' };

/**
 * Asks for the way back over the bus instead of navigating here. The log entry is not awaited, so
 * it can't delay leaving.
 */
function leave() {
  void CommonLogEvent('ChooseDoctor', 'CHOOSE DOCTOR CLICKED');
  publish(PubSubTypes.Back);
}

/** Lets the patient choose which colleague takes over an appointment. */
export function ChooseDoctor() {
  const { params } = useRoute<RouteProp<{ ChooseDoctor: ChooseDoctorParams }>>();
  // The rest object, page, gathers what concerns confirming and the offline notice.
  const { listed, chosen, choose, ...page } = useChooseDoctor(params);
  return (
    <View style={viewStyles.container}>
      <Header title="CHOOSE DOCTOR" leftIcon="backArrow" onPressLeftIcon={leave} />
      <ScrollView contentContainerStyle={styles.page}>
        <Text style={styles.text}>{LocalStrings.chooseDoctorHeaderText}</Text>
        <View role="radiogroup" aria-label="Doctors" style={styles.list}>
          {listed.answer?.map((doctor, index) => (
            <ColleagueCard
              key={doctor.doctorId}
              doctor={doctor}
              isChosen={index === chosen}
              onPress={() => choose(index)}
            />
          ))}
        </View>
      </ScrollView>
      <StickyBottomComponent position={false} defaultBG>
        <Button title="CONFIRM" disabled={!page.mayConfirm} onPress={page.confirm} />
      </StickyBottomComponent>
      <Spinner visible={listed.state === 'loading' || page.isBusy} />
      {page.isOfflineTold && <NoticePopup notice={offline} onClose={page.closeOffline} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 20 },
  text: { ...fonts.IBMPlexSansMedium(15), lineHeight: 22, color: colors.SHERPA_BLUE },
  list: { gap: 12 },
});
