/*
 * Renders the sheet on which a patient is picked for a doctor's call. It keeps no state of its
 * own: the consultation object holds the patients, the choice and the actions, and each press goes
 * back to it. A chip calls choose, the sign-up form hands its new profile to takeNew, and the
 * button calls proceed. A choice therefore shows once chosenId and canProceed come back changed.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SignUpForm } from '@/components/shared/people/signUpForm/SignUpForm';
import { OldPrice } from '@/components/ui/OldPrice';
import { ScrollView } from '@/components/ui/ScrollView';
import { Sheet } from '@/components/ui/Sheet';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { generateTestID } from '@/helpers/testId';
import { PharmaButton } from '../../cart/shared/PharmaButton';
import { PatientChip } from '../choose/PatientChip';
import { durationText } from './model';
import type { Consultation } from './useConsultation';

type ConsultProfilesOverlayProps = {
  /**
   * The whole result of useConsultation, handed on as one object because Profiles takes it spread
   * out as its props.
   */
  consultation: Consultation;
  /** Minutes until the doctor calls; 0 where that is not known. */
  callTime: number;
};

/** Asks for whom a doctor is to prescribe. */
export function ConsultProfilesOverlay({ consultation, callTime }: ConsultProfilesOverlayProps) {
  // The hook renders again when the window changes, so the limit follows a rotation: a window 800
  // high lets the sheet grow to 400. Header and button stand outside the ScrollView and stay in
  // view while a long family scrolls.
  const { height } = useWindowDimensions();
  return (
    <Sheet
      name="Get FREE Prescription"
      onClose={consultation.close}
      style={[styles.sheet, { maxHeight: height / 2 }]}
    >
      <View style={styles.header}>
        <View style={styles.fill}>
          <Text role="heading" aria-level={2} style={styles.title}>
            Get <Text style={styles.free}>{pharmacyStrings.free}</Text> Prescription
          </Text>
          <Text style={styles.text}>from our expert doctors</Text>
        </View>
        <View>
          <OldPrice style={styles.text}>{pharmacyStrings.freeAmount}</OldPrice>
          <Text style={[styles.title, styles.free]}>{pharmacyStrings.free}</Text>
        </View>
      </View>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Text style={styles.text}>{pharmacyStrings.thisConsult}</Text>
        <Profiles {...consultation} />
        <Text style={styles.text}>
          <Text style={styles.bold}>{pharmacyStrings.note}</Text>
          {pharmacyStrings.orderBilledPatient}
        </Text>
        {callTime > 0 && (
          <Text style={styles.text}>
            {pharmacyStrings.receiveCallBy}
            <Text style={styles.bold}>{durationText(callTime)}</Text>
          </Text>
        )}
      </ScrollView>
      <PharmaButton
        buttonText={pharmacyStrings.proceed}
        isDisabled={!consultation.canProceed}
        onButtonClick={consultation.proceed}
      />
    </Sheet>
  );
}

/**
 * Shared by the sign-up form and the row of chips, so that adding a patient looks the same in
 * both.
 */
const AddLabel = () => <Text style={viewStyles.yellowTextStyle}>{pharmacyStrings.addPatient}</Text>;

function Profiles({ profiles, chosenId, choose, addPatient, takeNew }: Consultation) {
  // With nobody to choose from, the sign-up form stands in for the chips. Its new profile goes to
  // takeNew, which lists and chooses it, so the next render shows the chips.
  if (!profiles.length)
    return (
      <SignUpForm open btn={<AddLabel />} navSrc="Pharmacy profile screen" onNewProfileAdded={takeNew} />
    );
  // At most one chip matches chosenId, and none while it is undefined. A relation of 'ME' adds a
  // suffix, as in "Asha (ME)"; a missing first name counts as empty text.
  return (
    <View role="radiogroup" accessibilityLabel={pharmacyStrings.thisConsult} style={styles.profiles}>
      {profiles.map((profile) => (
        <PatientChip
          key={profile.id}
          name={`${profile.firstName ?? ''}${profile.relation === 'ME' ? ' (ME)' : ''}`}
          testID={`button-${profile.firstName}`}
          isChosen={profile.id === chosenId}
          onPress={() => choose(profile)}
        />
      ))}
      <Touchable {...generateTestID('button-addPatient')} onPress={addPatient} style={styles.add}>
        <AddLabel />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 12 },
  header: { flexDirection: 'row', gap: 12 },
  fill: { flex: 1 },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  free: { color: colors.APP_GREEN },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  bold: fonts.IBMPlexSansSemiBold(13),
  content: { gap: 10 },
  profiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  add: { justifyContent: 'center', paddingHorizontal: 4 },
});
