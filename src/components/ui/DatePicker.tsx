import { lazy, Suspense } from 'react';
import { Overlay } from './Overlay';

const DatePickerCard = lazy(() =>
  import('./DatePickerCard').then((module) => ({ default: module.DatePickerCard })),
);

type DatePickerProps = {
  isDateTimePickerVisible?: boolean;
  /** Picks a time of day in place of a date. */
  time?: boolean;
  date?: Date;
  minimumDate?: Date;
  /** Allows nothing after the present moment. */
  maximumDate?: boolean;
  /** Lifts every upper limit. */
  shouldShowFutureTime?: boolean;
  handleDatePicked: (date: Date) => void;
  hideDateTimePicker: () => void;
};

/** Wheels in a dialog. It does not close by itself: clear the flag that opens it in both callbacks. */
export function DatePicker({
  isDateTimePickerVisible,
  time = false,
  date,
  minimumDate,
  maximumDate = true,
  shouldShowFutureTime = false,
  handleDatePicked,
  hideDateTimePicker,
}: DatePickerProps) {
  if (!isDateTimePickerVisible) return null;
  return (
    <Overlay name="Choose a date" onClose={hideDateTimePicker}>
      <Suspense fallback={null}>
        <DatePickerCard
          time={time}
          date={date}
          earliest={minimumDate}
          allowsFuture={!maximumDate || shouldShowFutureTime}
          onConfirm={handleDatePicked}
          onCancel={hideDateTimePicker}
        />
      </Suspense>
    </Overlay>
  );
}
