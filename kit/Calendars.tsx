/*
 * Shows two calendars that share one date, so a press in either moves both and the text between
 * them.
 */
import { useState } from 'react';
import { CalendarView, type CalendarType } from '@/components/ui/CalendarView';
import { Text } from '@/components/ui/Text';
import { Section } from './Section';

export function Calendars() {
  const [date, setDate] = useState(() => new Date());
  // Keeps the first date as state, so the earliest day allowed stays put while the chosen one
  // changes.
  const [today] = useState(date);
  const [type, setType] = useState<CalendarType>('WEEK');
  return (
    <Section title="Calendar">
      <CalendarView
        date={date}
        minDate={today}
        calendarType={type}
        onCalendarTypeChanged={setType}
        onPressDate={setDate}
      />
      <Text>{date.toDateString()}</Text>
      <CalendarView date={date} showWeekView={false} onPressDate={setDate} />
    </Section>
  );
}
