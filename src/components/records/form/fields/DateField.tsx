/*
 * Shows a day and lets the user change it in a date picker. The caller keeps the day as a string;
 * it is read into a calendar date for display and for the picker, and a picked date is turned back
 * into a day before it is reported. Both the pencil and the field itself open the picker through
 * the same function.
 */
import { useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { DatePicker } from '@/components/ui/DatePicker';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { calendarRead } from '@/helpers/dates';
import { dayOf } from '@/helpers/days';
import { generateTestID } from '@/helpers/testId';
import { logForm } from '../events';
import { FieldLabel } from './FieldLabel';

type DateFieldProps = {
  label: string;
  placeholder: string;
  isRequired?: boolean;
  /** A day such as 2024-12-31. */
  value: string;
  allowsFuture?: boolean;
  onChange: (day: string) => void;
  right?: ReactNode;
};

export function DateField({ label, placeholder, isRequired, value, right, ...props }: DateFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  // An empty string is not parsed. The date is then undefined, so the placeholder is shown and the
  // picker gets no starting date.
  const date = value ? calendarRead(value) : undefined;
  const text = date?.format(common.date_placeholder_text) ?? placeholder;

  // The keyboard may still be up from a text field, so it is dismissed before the picker opens.
  function open() {
    Keyboard.dismiss();
    setIsOpen(true);
  }
  return (
    <>
      <FieldLabel {...{ label, isRequired, right }} onEdit={open} />
      <Touchable
        {...generateTestID(`button-${label}`)}
        accessibilityLabel={`${label}, ${text}`}
        onPress={() => {
          logForm('Date picker visible');
          open();
        }}
        style={styles.field}
      >
        <Text style={[styles.text, !date && styles.placeholder]}>{text}</Text>
      </Touchable>
      <DatePicker
        isDateTimePickerVisible={isOpen}
        date={date?.toDate()}
        shouldShowFutureTime={props.allowsFuture}
        handleDatePicked={(picked) => {
          // The picker is closed before the day is reported. Cancelling only closes it, so the old
          // value stays.
          setIsOpen(false);
          props.onChange(dayOf(picked));
        }}
        hideDateTimePicker={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    justifyContent: 'center',
    minHeight: 44,
    borderBottomWidth: 1,
    borderColor: colors.INPUT_BORDER_SUCCESS,
  },
  text: { ...fonts.IBMPlexSansMedium(16), color: colors.SHERPA_BLUE },
  placeholder: { color: colors.placeholderTextColor },
});
