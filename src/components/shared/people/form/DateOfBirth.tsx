/*
 * Shows the date of birth as a pressable field and lets the user pick another day. The chosen day
 * belongs to the parent, which passes it in as `day` and gets a new one through `onPick`; the only
 * state here is whether the picker is open. A press opens the picker, and either a picked date or
 * a dismissal closes it.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { DatePicker } from '@/components/ui/DatePicker';
import { CalendarIcon } from '@/components/ui/icons/CalendarIcon';
import { Touchable } from '@/components/ui/Touchable';
import { registerationScreenData as texts } from '@/config/strings/signUp';
import { dayOf } from '@/helpers/days';
import { generateTestID } from '@/helpers/testId';
import { LabelledValue } from './LabelledValue';
import { pickerDate, shownDate } from './model';
import { logSignUp } from './useProfileForm';

/**
 * `day` may be empty: the field then shows no value, and the picker opens 25 years before today.
 */
type DateOfBirthProps = { day: string; onPick: (day: string) => void };

export function DateOfBirth({ day, onPick }: DateOfBirthProps) {
  const [picking, setPicking] = useState(false);
  const stop = () => {
    setPicking(false);
    Keyboard.dismiss();
  };
  return (
    <>
      <Touchable
        {...generateTestID('button-dob')}
        accessibilityLabel={`${texts.dateofBirth} ${shownDate(day)}`}
        onPress={() => {
          logSignUp('Date picker display');
          Keyboard.dismiss();
          setPicking(true);
        }}
      >
        <LabelledValue
          label={texts.dateofBirth}
          value={shownDate(day)}
          icon={<CalendarIcon style={{ width: 20, height: 20 }} />}
        />
      </Touchable>
      <DatePicker
        isDateTimePickerVisible={picking}
        date={pickerDate(day)}
        handleDatePicked={(date) => {
          // The picker answers with a date object, while the form keeps its days as text, so it is
          // converted before it leaves.
          onPick(dayOf(date));
          stop();
        }}
        hideDateTimePicker={stop}
      />
    </>
  );
}
