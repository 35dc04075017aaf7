/*
 * Puts a whole glucose reading on one scrolling page: a picture with a way back, a heading with
 * its explanation, the grid of fields, the value itself and a submit button. All values and
 * actions come from useReadingForm, and the screen keeps no copy of them. The same form object
 * goes to the grid, so choices made there and the number typed here end up in one set of values. A
 * notice from the form appears above the fields and also marks what is still empty.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { BackArrow } from '@/components/ui/icons/BackArrow';
import { GreyInfoIcon } from '@/components/ui/icons/GreyInfoIcon';
import { InfoMessage } from '@/components/ui/InfoMessage';
import { News } from '@/components/ui/News';
import { Picture } from '@/components/ui/Picture';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text, TextInput } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useKeyboardShown } from '@/components/ui/useKeyboardShown';
import { AppConfig } from '@/config/AppConfig';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import { SMBG_SUBMIT_USER_INFO_MESSAGE } from '@/config/tables/glucoseHelp';
import { generateTestID } from '@/helpers/testId';
import { osName } from '@/platform/os';
import { FieldGrid } from './FieldGrid';
import { InfoToolTip } from './InfoToolTip';
import { Field } from './model';
import { useReadingForm } from './useReadingForm';

/** A glucose reading on one page. */
export function OldUserSubmitScreen() {
  const form = useReadingForm();
  // One notice drives three things: the alert, the red border of an empty value and the red boxes
  // in the grid. A value such as "4.5" brings the alert but no red border, since the field is not
  // empty.
  const { values, notice } = form;
  const { width } = useWindowDimensions();
  // Decides where the submit button goes. Without a keyboard it sits in the bar at the bottom.
  // With one, Android shows it at the end of the form, and on other systems it is away until the
  // keyboard closes.
  const isTyping = useKeyboardShown();
  // The whole table is handed to the grid, which leaves out the entry for the value; that one is
  // drawn here as a text input.
  const { submitValues } = AppConfig.Configuration.SMBG_HAPPY_FLOW_QUESTIONNAIRE;
  // Serves as the visible question and as the accessible name of the input. If the table has no
  // such entry, the question, the input and the unit are all left out.
  const question = submitValues.find(({ id }) => id === Field.VALUE)?.heading;
  // Built once and placed in one of two spots below. Only its colour follows isReady: it can be
  // pressed at any time, because pressing too early is what tells the user what is missing.
  const submit = (
    <Button
      title={texts.submitValTxt}
      onPress={form.submit}
      style={{ backgroundColor: form.isReady ? colors.Blue3 : colors.Grey3 }}
    />
  );

  return (
    <View style={viewStyles.newContainer}>
      <FormScrollView bounces={false} bottomOffset={35} contentContainerStyle={styles.content}>
        <Picture source={require('@/images/dt/diabetes.webp')} style={{ width, height: 200 }} />
        <Touchable {...generateTestID(`button-${texts.backToHome}`)} onPress={form.leave} style={styles.back}>
          <BackArrow style={styles.arrow} resizeMode="contain" />
          <Text style={styles.backText}>{texts.backToHome}</Text>
        </Touchable>
        <View style={styles.form}>
          <View style={styles.headingRow}>
            <Text role="heading" aria-level={1} style={styles.heading}>
              {texts.glucoseValTxt}
            </Text>
            <View style={styles.info}>
              <InfoToolTip arrayData={SMBG_SUBMIT_USER_INFO_MESSAGE} />
            </View>
          </View>
          {!!notice && (
            <News role="alert" says={notice}>
              <InfoMessage
                content={notice}
                isCard={false}
                iconComponent={<GreyInfoIcon style={styles.noticeIcon} />}
                containerStyle={styles.notice}
                textStyle={styles.noticeText}
              />
            </News>
          )}
          <FieldGrid fields={submitValues} form={form} />
          {!!question && (
            <>
              <Text style={styles.question}>{question}</Text>
              <View style={styles.value}>
                <TextInput
                  testID="textInput-glucose"
                  accessibilityLabel={question}
                  // With a point: a keyboard without one would make 104 of 10.4.
                  inputMode="decimal"
                  maxLength={3}
                  value={values.glucose}
                  onChangeText={form.type}
                  style={[styles.input, !!notice && !values.glucose && styles.missing]}
                />
                <Text style={styles.unit}>{texts.glucoseUnitTxt}</Text>
              </View>
            </>
          )}
          {isTyping && osName === 'android' && submit}
        </View>
      </FormScrollView>
      {!isTyping && <StickyBottomComponent>{submit}</StickyBottomComponent>}
    </View>
  );
}

/**
 * The info icon is placed absolutely, so it takes no room in its row and the heading stays centred
 * on the page. In the input's style array, missing comes last so that its red replaces the grey
 * border.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 90 },
  back: { position: 'absolute', top: 12, left: 16, flexDirection: 'row', alignItems: 'center', gap: 8 },
  arrow: { width: 20, height: 14, tintColor: colors.Grey2 },
  backText: { ...fonts.IBMPlexSansMedium(14), color: colors.Grey2 },
  form: { gap: 16, padding: 16 },
  headingRow: { alignItems: 'center', justifyContent: 'center' },
  heading: { ...fonts.IBMPlexSansSemiBold(18), color: colors.Grey1 },
  info: { position: 'absolute', right: 0 },
  notice: {
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.RED_11,
    backgroundColor: colors.RED_12,
  },
  noticeIcon: { width: 16, height: 16, tintColor: colors.RED_5, transform: [{ rotate: '180deg' }] },
  noticeText: { ...fonts.IBMPlexSansRegular(12), fontStyle: 'italic', color: colors.RED_5, opacity: 1 },
  question: { ...fonts.IBMPlexSansMedium(16), marginTop: 8, textAlign: 'center', color: colors.Grey1 },
  value: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  input: {
    ...fonts.IBMPlexSansSemiBold(18),
    width: 72,
    height: 44,
    textAlign: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.Grey6,
    color: colors.Grey1,
  },
  missing: { borderColor: colors.RED_11 },
  unit: { ...fonts.IBMPlexSansRegular(14), color: colors.Grey2 },
});
