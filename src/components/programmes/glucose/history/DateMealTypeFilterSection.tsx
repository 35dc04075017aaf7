/*
 * Shows a patient's readings as a chart or a table, with controls for the kind, the period and the
 * view. The choices live in this component's state and are passed to `useReadings`, which supplies
 * the readings and their history. For the chart, `pointsOf` and `scaleOf` turn these into what
 * `DotChart` draws; the table takes the readings as they are. The kind narrows the chart only, the
 * period both views. Changes of kind, period and view are each reported as an event.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Day } from '@/helpers/days';
import { LineChartIcon } from '@/components/ui/icons/LineChartIcon';
import { MenuBarIcon } from '@/components/ui/icons/MenuBarIcon';
import { Overlay } from '@/components/ui/Overlay';
import { renderConsultPackagePostPurchaseShimmerBottom } from '@/components/ui/shimmer/packages';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import {
  DTGraphEnagementEvent,
  SMBG_GRAPH_ENAGEMENT_CT_SOURCE as sources,
} from '@/helpers/programmes/glucose';
import { nameFormater } from '@/helpers/text';
import { DropDownOptionList } from '../form/DropDownOptionList';
import { useProgrammePatient } from '../patient/useProgrammePatient';
import { CALENDAR_YEAR_MONTH_DATE_FORMAT, DEFAULT_GRAPH_DAYS_NUMBER } from '../time';
import { lineMenuType, READING_TYPE_FILTER, type MealType, type ReadingType } from '../vocabulary';
import { DotChart } from './DotChart';
import { EmptyChart } from './EmptyChart';
import { FilterPill } from './FilterPill';
import { pointsOf, scaleOf, type Days } from './model';
import { PeriodCalendar } from './PeriodCalendar';
import { ReadingsTableView } from './ReadingsTableView';
import { useReadings } from './useReadings';

/** Milliseconds for which the chosen days show in the calendar. */
const CALENDAR_STAYS = 1000;

const { LINE, MENU } = lineMenuType;
const modes = [
  [LINE, 'Show a chart', LineChartIcon],
  [MENU, 'Show a table', MenuBarIcon],
] as const;

/**
 * `value` is what comes back when an option is pressed, so it has to stay the raw kind; only the
 * heading is made readable.
 */
const typeOptions = READING_TYPE_FILTER.map((value) => ({
  heading: nameFormater(value, 'title') ?? '',
  subheading: '',
  icon: '',
  value,
  hasTextField: false,
}));

type DateMealTypeFilterSectionProps = {
  /** The patient whose readings show, if it is not the chosen one. */
  patientId?: string | null;
  /** The kind of readings that shows first. */
  readingValue: ReadingType;
  /**
   * Narrows nothing here: it is handed back to `onChangeFilter` along with the new kind.
   */
  mealTypeValue?: MealType | null;
  /** "YYYY-MM-DD", as long as the user picks no days. */
  startDateProps: string;
  endDateProps: string;
  headingText?: string;
  /** The name of the page. */
  source: string;
  /**
   * Reaches `useReadings` as its `version`; the section itself shows nothing different for it.
   */
  isSymptomSectionShown?: boolean;
  /**
   * Called when a kind is picked, not for a new period or view.
   */
  onChangeFilter?: (mealType: MealType | null | undefined, readingType: ReadingType) => void;
};

/** The patient's readings as a chart or a table, narrowed to a kind and to some days. */
export function DateMealTypeFilterSection(props: DateMealTypeFilterSectionProps) {
  const { headingText, source, startDateProps: from, endDateProps: to } = props;
  const { width } = useWindowDimensions();
  const { bottom } = useWindowEdges();
  const patient = useProgrammePatient(props.patientId);
  const [mode, setMode] = useState<typeof LINE | typeof MENU>(LINE);
  // The prop gives only the first value, and later changes of it have no effect. The days differ:
  // they follow their props until the user picks some.
  const [readingType, setReadingType] = useState(props.readingValue);
  const [period, setPeriod] = useState<Days>();
  // One state for both overlays, so they can't be open together.
  const [open, setOpen] = useState<'types' | 'calendar'>();
  const close = () => setOpen(undefined);
  // A picked period replaces both days at once, never just one end.
  const days = period ?? { from, to };
  const isChart = mode === LINE;
  // The table asks without a kind and so gets them all. `readingType` keeps its value meanwhile,
  // and the chart returns with the kind chosen before.
  const { isLoading, readings, history } = useReadings({
    patientId: patient?.id,
    readingType: isChart ? readingType : undefined,
    days,
    source,
    version: props.isSymptomSectionShown,
  });

  // The tapped day becomes the first of the period, and the last is counted from it. The calendar
  // stays open for a moment so that the user sees the days marked.
  function pickDay(day: Day) {
    const last = dayjs(day).add(DEFAULT_GRAPH_DAYS_NUMBER + 1, 'day');
    setPeriod({ from: day, to: last.format(CALENDAR_YEAR_MONTH_DATE_FORMAT) });
    DTGraphEnagementEvent(patient, sources.DATE_FILTER_CHANGE);
    // Looks at what is open when the time is up: if the user has closed the calendar and opened
    // the kinds by then, the kinds stay.
    setTimeout(() => setOpen((last) => (last === 'calendar' ? undefined : last)), CALENDAR_STAYS);
  }

  function content() {
    // Only the chart gives way to the shimmer. A table that loads again keeps showing the rows it
    // has.
    if (isLoading && isChart) return renderConsultPackagePostPurchaseShimmerBottom();
    if (!readings.length) return <EmptyChart days={days} />;
    if (isChart) {
      // Reached only with at least one reading, so the scale has a value to start from. Without a
      // history the bands are null.
      const points = pointsOf(readings, history?.rangeValues ?? null);
      return <DotChart points={points} days={days} scale={scaleOf(points, history)} />;
    }
    return <ReadingsTableView startDate={days.from} endDate={days.to} patientHistoryResult={readings} />;
  }

  return (
    <View>
      {!!headingText && <SectionName leftText={headingText} style={styles.heading} />}
      <View style={styles.controls}>
        {isChart && (
          <FilterPill
            text={nameFormater(readingType, 'title') ?? ''}
            isOpen={open === 'types'}
            onPress={() => setOpen('types')}
          />
        )}
        <FilterPill
          text={[days.from, days.to].map((day) => dayjs(day).format('MMM DD')).join(' - ')}
          isOpen={open === 'calendar'}
          onPress={() => setOpen('calendar')}
        />
        <View style={styles.modes}>
          {modes.map(([value, name, Icon]) => (
            <Touchable
              key={value}
              accessibilityLabel={name}
              isChosen={value === mode}
              onPress={() => {
                DTGraphEnagementEvent(patient, sources.TOGGLE);
                setMode(value);
              }}
            >
              <Icon style={[styles.icon, value !== mode && styles.pale]} />
            </Touchable>
          ))}
        </View>
      </View>
      {isChart && <Text style={styles.hint}>{texts.clickReadTxt}</Text>}
      {content()}
      {open === 'types' && (
        <Overlay name="Kind of reading" onClose={close} style={styles.sheet}>
          <DropDownOptionList
            options={typeOptions}
            selectedOption={readingType}
            cardContainer={{ width: Math.min(width, 600) - 32, marginBottom: 24 + bottom }}
            onPressOption={({ value }) => {
              // The options are built from `READING_TYPE_FILTER`, so the string is one of its
              // kinds.
              const chosen = value as ReadingType;
              DTGraphEnagementEvent(patient, sources.MEAL_FILTER_CHANGE);
              close();
              setReadingType(chosen);
              // Passes `chosen`, because `readingType` still holds the former kind until the next
              // render.
              props.onChangeFilter?.(props.mealTypeValue, chosen);
            }}
          />
        </Overlay>
      )}
      {open === 'calendar' && (
        <Overlay name="Period" onClose={close} style={styles.sheet}>
          <PeriodCalendar period={period} onPressDay={pickDay} />
        </Overlay>
      )}
    </View>
  );
}

/**
 * `sheet` puts an overlay's content at the bottom and leaves the page visible behind it.
 */
const styles = StyleSheet.create({
  heading: { marginHorizontal: 16, marginBottom: 12 },
  controls: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginHorizontal: 16 },
  modes: { flexDirection: 'row', gap: 12, marginLeft: 'auto' },
  icon: { width: 24, height: 24 },
  pale: { opacity: 0.3 },
  hint: {
    ...fonts.IBMPlexSansRegular(10),
    fontStyle: 'italic',
    margin: 16,
    marginBottom: 8,
    color: colors.Grey3,
  },
  sheet: { justifyContent: 'flex-end', backgroundColor: 'transparent' },
});
