/*
 * Draws the blocks of the page for a visit in person: the place, the visitor and the charge, each
 * inside a Section with a heading and a line. They read the appointment record, and Visitor also
 * takes the matching family profile. Missing data leaves out or empties the texts while the
 * heading stays. The one action is the directions button, which hands over to openDirections.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Directions } from '@/components/ui/icons/Directions';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { nameOf, roundedAge } from '@/helpers/analytics/people';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { osName } from '@/platform/os';
import type { Patient } from '@/providers/appCommonValues';
import type { AppointmentRecord } from '../../record';
import { balanceOf } from '../model';
import { openDirections } from './openDirections';

type SectionProps = { appointment: AppointmentRecord };

export function Hospital({ appointment }: SectionProps) {
  // Only the first hospital of the doctor counts. A missing or empty list gives undefined, and
  // then neither the address nor the button is drawn.
  const hospital = appointment.doctorInfo?.doctorHospital?.[0]?.facility;
  // The empty object lets the names be taken apart when there is no hospital. Of name and street
  // only the known ones are joined: "City Clinic" and "5 Main Road" give "City Clinic, 5 Main
  // Road", and a lone name gets no comma. The city stands on the next line.
  const { name, streetLine1, city } = hospital ?? {};
  // The button needs a hospital and Android. The street is not passed on, so the search for the
  // way goes by name and city.
  return (
    <Section title="LOCATION">
      {hospital && (
        <Text style={styles.text}>{`${[name, streetLine1].filter(Boolean).join(', ')}\n${city ?? ''}`}</Text>
      )}
      {hospital && osName === 'android' && (
        <Touchable
          {...generateTestID('button-directions')}
          accessibilityLabel="GET DIRECTIONS"
          onPress={() => void openDirections(name ?? '', city ?? '')}
          style={styles.directions}
        >
          <Directions />
          <Text style={viewStyles.yellowTextStyle}>GET DIRECTIONS</Text>
        </Touchable>
      )}
    </Section>
  );
}

/** For whom the visit is. */
export function Visitor({ appointment, visitor }: SectionProps & { visitor?: Patient }) {
  // The age is asked for only where a date of birth is known. Without a profile both parts drop
  // out, the text is empty and its line is not drawn.
  const facts = [visitor?.dateOfBirth && roundedAge(visitor), visitor?.gender].filter(Boolean).join(' ,');
  // The name from the profile goes first; the one on the appointment stands in when nameOf gives
  // null or undefined, for instance before the family is loaded.
  return (
    <Section title="PATIENT DETAILS">
      <Text {...generateTestID('patient name')} style={styles.text}>
        {nameOf(visitor) ?? appointment.patientName}
      </Text>
      {!!facts && (
        <Text {...generateTestID('dob')} style={styles.faded}>
          {facts}
        </Text>
      )}
    </Section>
  );
}

export function Charges({ appointment }: SectionProps) {
  // The amount goes through ifKnown together with its currency sign, so that the sign does not
  // stand alone without a balance.
  const balance = balanceOf(appointment);
  return (
    <Section title={common.totalCharges}>
      <View style={styles.card}>
        <Text style={styles.text}>{common.toPay}</Text>
        <Text style={styles.text}>{ifKnown`₹${balance}`}</Text>
      </View>
      <Text style={styles.faded}>{common.oneTimePhysicalCharge}</Text>
    </Section>
  );
}

/**
 * Being a constant, it exists only once the module has been evaluated. The components above may
 * still use it, since they run later, at render. Its title is exposed as a heading of level 2,
 * which lets screen readers move from section to section.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    <Separator style={styles.line} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  title: { ...fonts.IBMPlexSansSemiBold(13), letterSpacing: 0.5, color: colors.SHERPA_BLUE },
  line: { marginTop: 6, marginBottom: 10 },
  text: { ...fonts.IBMPlexSansMedium(15), lineHeight: 22, color: colors.SHERPA_BLUE },
  faded: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, color: colors.TEXT_LIGHT_BLUE },
  directions: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 8,
    marginTop: 8,
    paddingVertical: 10,
  },
  card: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: 12,
    padding: 16,
  },
});
