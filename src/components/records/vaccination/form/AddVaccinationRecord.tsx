/*
 * Draws the form on which a vaccination is added or changed. The route's params go to
 * useVaccinationForm, which holds the values and the saving; the fields here show entry and date
 * and report changes back through change, type and setDay. The date picker and the spinner lie
 * outside the scrolled card, and flags of the same hook decide when they show.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { DatePicker } from '@/components/ui/DatePicker';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { Header } from '@/components/ui/Header';
import { CalendarBlackIcon } from '@/components/ui/icons/CalendarBlackIcon';
import { Spinner } from '@/components/ui/Spinner';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { calendarRead } from '@/helpers/dates';
import { RecordFor } from '../../form/RecordFor';
import { doseOf, doses } from '../vaccinations';
import { MenuField } from './MenuField';
import type { AddVaccinationParams } from './params';
import { useVaccinationForm } from './useVaccinationForm';

/**
 * A name serves as both key and value: MenuField reports the key of the chosen row but shows and
 * matches by value, so the stored name is also the text on screen. Were the two to differ, the
 * field would show the key.
 */
const vaccines = ['Covisheild', 'Covaxin', 'Sputnik', 'Pfizer'].map((name) => ({ key: name, value: name }));

/**
 * Opened without params, the default {} stands in and the form has no key. The form is a component
 * of its own because React drops a component's state when its key changes; hooks called right here
 * would keep theirs.
 */
export function AddVaccinationRecord() {
  const { params = {} } = useRoute<RouteProp<{ Form: AddVaccinationParams | undefined }>>();
  // Another record fills the form anew.
  return <VaccinationForm key={params.selectedRecordID} params={params} />;
}

/** Adds a vaccination, or changes one. */
function VaccinationForm({ params }: { params: AddVaccinationParams }) {
  const form = useVaccinationForm(params);
  const { whose, entry, change } = form;
  // An empty date stays undefined, so the field shows its placeholder and the picker gets no date
  // to begin with.
  const date = form.date ? calendarRead(form.date) : undefined;

  // The dose is stored as a key but shown as its label: '1' goes through doseOf to 'Dose 1', and
  // MenuField finds the row by that label. An empty choice skips doseOf, which would otherwise
  // turn it into 'Dose 2' before anything was chosen.
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={form.goBack} title={form.frame.title} />
      <FormScrollView bounces={false} contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <RecordFor
            label={whose.canPick ? 'Record For*' : 'Record For'}
            whose={whose}
            picked={form.picked}
            params={params}
            isField
            onPick={form.pick}
          />
          <TextInputComponent
            label="Vaccination Date*"
            placeholder="DD/MM/YYYY"
            value={date?.format(common.date_placeholder_text) ?? ''}
            editable={false}
            onPressNonEditableTextInput={form.pickDate}
            icon={<CalendarBlackIcon style={styles.calendar} />}
          />
          <MenuField
            label="Vaccination name*"
            placeholder="Vaccination Name"
            options={vaccines}
            value={entry.name}
            onChoose={(name) => change({ name })}
          />
          <MenuField
            label="Vaccination Dose*"
            placeholder="Vaccination Dose"
            options={doses}
            value={entry.choice && doseOf(entry.choice).value}
            onChoose={(choice) => change({ choice })}
          />
          <TextInputComponent
            label="Vaccination Center*"
            placeholder="Hospital/Clinic name"
            keyboardType="ascii-capable"
            value={entry.place}
            onChangeText={(text) => form.type('place', text)}
          />
          <TextInputComponent
            label="Registration ID*"
            placeholder="Reg. no"
            value={entry.number}
            onChangeText={(text) => form.type('number', text)}
          />
          <Button title={form.frame.button} onPress={form.save} style={styles.save} />
        </View>
      </FormScrollView>
      <DatePicker
        isDateTimePickerVisible={form.isPickingDate}
        date={date?.toDate()}
        handleDatePicked={form.setDay}
        hideDateTimePicker={form.closeDate}
      />
      <Spinner visible={form.isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20, paddingBottom: 60 },
  card: { ...viewStyles.cardViewStyle, paddingHorizontal: 16, paddingBottom: 24 },
  calendar: { width: 20, height: 20 },
  save: { marginTop: 24 },
});
