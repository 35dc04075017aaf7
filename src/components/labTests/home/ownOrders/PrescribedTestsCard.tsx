/*
 * Draws one prescription: the words about it on the left, a pad icon for viewing it on the right
 * and the booking button at the foot. The texts come as props, and the card changes no more than
 * their letter case and, for the doctor's name and qualification, some punctuation. Both presses
 * go straight out to the parent's handlers, without any state in between.
 */
import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/common/maybe';
import { PrescriptionPad } from '@/components/ui/icons/PrescriptionPad';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';

/**
 * The optional texts may be null, absent or empty, and in all three cases their line is left out.
 */
type PrescribedTestsCardProps = {
  heading1?: Maybe<string>;
  docName?: Maybe<string>;
  docQualification?: Maybe<string>;
  dateTime?: Maybe<string>;
  patientName?: Maybe<string>;
  /**
   * Shown in capitals but put unchanged into the test ID, so “Book Now” gives `button-Book Now`
   * and a new wording changes the ID as well.
   */
  buttonTitle: string;
  onPressBookNow: () => void;
  onPressViewPrescription: () => void;
};

/** What a doctor has prescribed, and the way to book it. */
export function PrescribedTestsCard(props: PrescribedTestsCardProps) {
  // The name and the qualification pass through inCapitals, which strips dots, commas and round
  // brackets but leaves hyphens and apostrophes: “Dr. O'Neil-Roy, M.D.” becomes “DR O'NEIL-ROY
  // MD”.
  const { heading1, docName, docQualification, dateTime, patientName, buttonTitle } = props;
  const action = nameFormater(buttonTitle, 'upper');
  // The pad is a picture without words, so its label says whose prescription it opens, with “the
  // doctor” where the name is null or absent.
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <View style={styles.words}>
          {!!heading1 && <Text style={styles.heading}>{heading1}</Text>}
          {!!docName && (
            <View style={styles.doctor}>
              <Text numberOfLines={2} style={styles.name}>
                {inCapitals(docName)}
              </Text>
            </View>
          )}
          {!!docQualification && <Text style={styles.text}>{inCapitals(docQualification)}</Text>}
          {!!dateTime && <Text style={styles.text}>{dateTime}</Text>}
          {!!patientName && (
            <Text numberOfLines={2} style={styles.patient}>
              {patientName}
            </Text>
          )}
        </View>
        <Touchable
          {...generateTestID('button-presc')}
          accessibilityLabel={`Prescription of ${docName ?? 'the doctor'}`}
          onPress={props.onPressViewPrescription}
        >
          <PrescriptionPad resizeMode="contain" style={styles.pad} />
        </Touchable>
      </View>
      <Touchable
        {...generateTestID(`button-${buttonTitle}`)}
        accessibilityLabel={action}
        onPress={props.onPressBookNow}
        style={styles.book}
      >
        <Text style={styles.action}>{action}</Text>
      </Touchable>
    </View>
  );
}

/** Without the signs of titles and degrees, but with those of names. */
const inCapitals = (text: string) => text.replace(/[.,()]/g, '').toUpperCase();

/**
 * `flexGrow` stretches the card to the height of its page, and the automatic top margin of `book`
 * pushes the button to the foot, so buttons line up across pages even where lines are missing.
 * `doctor` keeps 50 free, enough for two name lines of 23, so that a short name does not pull up
 * what follows.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, flexGrow: 1, minHeight: 220, padding: 16 },
  top: { flexDirection: 'row', justifyContent: 'space-between' },
  words: { width: '85%', gap: 4 },
  heading: { ...fonts.IBMPlexSansMedium(12.5), lineHeight: 18, color: colors.SHERPA_BLUE },
  doctor: { minHeight: 50 },
  name: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 23, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  patient: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.APP_GREEN },
  pad: { width: 40, height: 40 },
  book: { alignSelf: 'flex-end', marginTop: 'auto' },
  action: { ...fonts.IBMPlexSansBold(14), lineHeight: 24, color: colors.APP_YELLOW },
});
