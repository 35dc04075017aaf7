/*
 * Draws the first step of the registration: personal details, gender, and the photo ID that will
 * be carried to the appointment. Each entry goes through work.change, which stores it and renews
 * its hint, and the page is drawn again from the form that results. The button at the end stays
 * disabled until isComplete accepts the form as a whole, and then requests the code. No state is
 * kept here, so the entries are still there when the user is sent back from the code page.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { ChoiceButton } from '@/components/ui/ChoiceButton';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import { Text } from '@/components/ui/Text';
import { TextInputComponent, type TextInputComponentProps } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';
import { vaccineBooking } from '@/config/strings/vaccination';
import { ChooserField } from '../choosers/ChooserField';
import { genders, isComplete, photoIds, type RegistrationForm } from './model';
import { pageStyles } from './pageStyles';
import type { RegistrationWork } from './useRegistration';

/** What the registry wants to know, filled in as far as the profile tells it. */
export function FormPage({ work }: { work: RegistrationWork }) {
  // Hints share their keys with the form. A text is shown under its field, while false or a
  // missing key shows nothing.
  const { form, hints, change } = work;
  // Ties one text entry to the form field of that name, with its hint below. It is called as a
  // function and not used as a component: being made anew on each render, a component would be
  // mounted afresh with every letter, and the entry would lose its focus. The value and the
  // handler come after the spread, so props cannot replace them. The empty string stands in for a
  // field that is null or undefined, as uhid may be.
  const field = (name: keyof RegistrationForm, props: TextInputComponentProps) => (
    <View>
      <TextInputComponent {...props} value={form[name] ?? ''} onChangeText={(text) => change(name, text)} />
      {!!hints[name] && (
        <Text role="alert" style={styles.hint}>
          {hints[name]}
        </Text>
      )}
    </View>
  );
  // The phone takes 13 characters, which is '+91' and ten digits, as in '+919830140009'. For the
  // photo ID the form keeps the key and the page looks up the words for it: 'PAN_CARD' is shown as
  // 'PAN Card'. As long as none is chosen the key is '', the lookup finds nothing and the value is
  // undefined. Gender works alike, with the key in the form and the title on the button.
  return (
    <View style={pageStyles.page}>
      <View style={pageStyles.card}>
        <Text role="heading" aria-level={2} style={styles.greeting}>
          Hi:)
        </Text>
        <Text style={pageStyles.text}>
          Registration on CoWIN is mandatory, Velorahub will help complete the registration for you or link an
          existing CoWIN registration with Velorahub. Please verify the following information:
        </Text>
        <View style={styles.line} />
        <Text style={styles.label}>Your Details:</Text>
        {field('name', { label: 'Full Name (As per Govt. ID)', placeholder: 'Enter your full name' })}
        {field('birthYear', {
          label: 'Birth Year',
          placeholder: 'Enter your year of birth',
          keyboardType: 'numeric',
          maxLength: 4,
        })}
        <Text style={styles.label}>Gender</Text>
        <View role="radiogroup" aria-label="Gender" style={styles.genders}>
          {genders.map(([gender, title]) => (
            <ChoiceButton
              key={gender}
              title={title}
              isChosen={form.gender === gender}
              onPress={() => change('gender', gender)}
              style={styles.gender}
            />
          ))}
        </View>
        {field('phone', {
          label: 'Phone number',
          placeholder: 'Enter your mobile phone number',
          keyboardType: 'phone-pad',
          maxLength: 13,
        })}
        <Text style={pageStyles.text}>
          Your Photo Id will be verified at the time of your vaccination appointment. Please provide the
          details of the Photo Id you will carry for vaccination.
        </Text>
        <Text style={styles.label}>Photo Id Type</Text>
        <MaterialMenu
          options={photoIds}
          selectedText={form.photoId}
          selectedTextStyle={{ color: colors.APP_GREEN }}
          menuContainerStyle={{ minWidth: 220 }}
          onPress={({ key }) => change('photoId', key)}
        >
          <ChooserField
            value={photoIds.find(({ key }) => key === form.photoId)?.value}
            placeholder="Please choose photo ID Type ?"
          />
        </MaterialMenu>
        {field('photoIdNumber', {
          label: 'Photo ID Number',
          placeholder: 'Enter number as per selected document',
          // So that the hint fits into the field of a small phone.
          inputStyle: fonts.IBMPlexSansMedium(15),
          autoCapitalize: 'characters',
        })}
      </View>
      <Text style={pageStyles.text}>
        In case you have already registered on CoWIN, we will not be able to change your details.
      </Text>
      <Button title={vaccineBooking.verify_title} disabled={!isComplete(form)} onPress={work.requestCode} />
      <Text style={styles.note}>
        Your ID card information is only being forwarded to CoWIN. Rest assured, Velorahub will not be storing
        this sensitive information anywhere on its system.
      </Text>
    </View>
  );
}

/**
 * The line is an empty view of which just the dashed upper border is seen. With flex 1 the gender
 * buttons share their row equally.
 */
const styles = StyleSheet.create({
  greeting: { ...fonts.IBMPlexSansSemiBold(18), color: colors.SHERPA_BLUE },
  line: { marginVertical: 8, borderTopWidth: 1, borderStyle: 'dashed', borderColor: colors.LIGHT_GREY },
  label: { ...fonts.IBMPlexSansMedium(14), marginTop: 8, color: colors.INPUT_TEXT },
  hint: { ...fonts.IBMPlexSansMedium(11), lineHeight: 16, color: colors.DEEP_RED },
  genders: { flexDirection: 'row', gap: 12, marginVertical: 8 },
  gender: { flex: 1 },
  note: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE },
});
