/*
 * Draws the booking steps as a row of icons and headings, and lets the user return to a step that
 * is done. The current page picks a row of states, which is matched to the steps by position; the
 * state then decides the icon, the text colour, the line that follows and whether the step can be
 * pressed. A press first resets the added plan values in the shared cart if there are any, then
 * navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { Fragment, type ComponentType } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';
import type { Navigation, ScreenName } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { resetOrvanaAddedValues } from '@/components/shared/plans/labTestPlans';
import { TimelinePatientDone } from '@/components/ui/icons/TimelinePatientDone';
import { TimelinePatientProgress } from '@/components/ui/icons/TimelinePatientProgress';
import { TimelineReviewProgress } from '@/components/ui/icons/TimelineReviewProgress';
import { TimelineReviewUnselected } from '@/components/ui/icons/TimelineReviewUnselected';
import { TimelineScheduleDone } from '@/components/ui/icons/TimelineScheduleDone';
import { TimelineScheduleProgress } from '@/components/ui/icons/TimelineScheduleProgress';
import { TimelineScheduleUnselected } from '@/components/ui/icons/TimelineScheduleUnselected';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { SCREEN_NAMES, TIMELINE_HEADING } from '@/config/tables/labTestWords';
import type { ReportDetails } from '@/helpers/labTests/lines';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';

type State = 'upcoming' | 'progress' | 'done';
type Icon = ComponentType<{ style?: StyleProp<ImageStyle> }>;
/**
 * A step without a route cannot be opened, and a state without an icon shows the heading alone.
 */
type Step = { heading: string; route?: ScreenName; icons: Partial<Record<State, Icon>> };

/**
 * The order matters: each row of statesOn is read by the index of the step in this list.
 */
const steps: readonly Step[] = [
  {
    heading: TIMELINE_HEADING.ADD_PATIENT,
    route: AppRoutes.AddPatients,
    icons: { progress: TimelinePatientProgress, done: TimelinePatientDone },
  },
  {
    heading: TIMELINE_HEADING.SCHEDULE,
    route: AppRoutes.TestSlotSelection,
    icons: {
      upcoming: TimelineScheduleUnselected,
      progress: TimelineScheduleProgress,
      done: TimelineScheduleDone,
    },
  },
  {
    heading: TIMELINE_HEADING.REVIEW,
    icons: { upcoming: TimelineReviewUnselected, progress: TimelineReviewProgress },
  },
];

const { PATIENT, CART, SCHEDULE, REVIEW } = SCREEN_NAMES;
/**
 * On CART the patients are done but the schedule has not begun, so no step is in progress there.
 */
const statesOn: Record<string, readonly State[]> = {
  [PATIENT]: ['progress', 'upcoming', 'upcoming'],
  [CART]: ['done', 'upcoming', 'upcoming'],
  [SCHEDULE]: ['done', 'progress', 'upcoming'],
  [REVIEW]: ['done', 'done', 'progress'],
};

type BookingProgressStepsProps = {
  currentPage: (typeof SCREEN_NAMES)[keyof typeof SCREEN_NAMES];
  /** Of the change of a placed order only the review is left. */
  isModify: boolean;
  /**
   * Shows steps that are done as plain views, so none can be pressed.
   */
  disableTouch: boolean;
  /**
   * Handed on unchanged to the screen that a press opens.
   */
  reportGenDetails?: ReportDetails;
};

/** How far the booking has come. What is done can be opened again. */
export function BookingProgressSteps(props: BookingProgressStepsProps) {
  const { currentPage, isModify, disableTouch, reportGenDetails } = props;
  const navigation = useNavigation<Navigation>();
  const cart = useDiagnosticsCart();
  // A page without a row in statesOn gets "upcoming" for each step, and the patient step then has
  // no icon.
  const shown = steps.map((step, at) => ({ ...step, state: statesOn[currentPage]?.[at] ?? 'upcoming' }));

  function open(route: ScreenName) {
    // Has to come before the navigation, so that the next screen does not open with the added plan
    // still in the cart.
    if (cart.isOrvanaAddedToCart) resetOrvanaAddedValues(cart);
    navigation.navigate(route, { reportGenDetails });
  }

  return (
    <View style={[styles.bar, isModify && styles.alone]}>
      {(isModify ? shown.slice(-1) : shown).map(({ heading, route, icons, state }, at) => {
        // The capital letter is needed: JSX takes a lower-case name for a built-in element and not
        // for a variable.
        const Picture = icons[state];
        // The check of the route also narrows its type, so that open can take it without a cast.
        // The review has no route and is never done, so it stays a plain view.
        const canOpen = state === 'done' && route !== undefined && !disableTouch;
        const content = (
          <>
            {Picture && <Picture style={styles.icon} />}
            <Text style={[styles.text, state !== 'upcoming' && styles.reached]}>{heading}</Text>
          </>
        );
        // The line before a step is thick when the step before it is done: on SCHEDULE the first
        // line is thick and the second thin. With isModify the review alone is drawn, at index 0,
        // so there is no line.
        return (
          <Fragment key={heading}>
            {at > 0 && <View style={[styles.line, shown[at - 1]?.state === 'done' && styles.thick]} />}
            {canOpen ? (
              <Touchable accessibilityLabel={heading} onPress={() => open(route)} style={styles.step}>
                {content}
              </Touchable>
            ) : (
              <View style={styles.step}>{content}</View>
            )}
          </Fragment>
        );
      })}
    </View>
  );
}

/**
 * The line starts 12 below the top of the row, half the icon height of 24, to meet the icons at
 * their middle. Change both together.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: colors.WHITE,
  },
  alone: { justifyContent: 'center' },
  step: { alignItems: 'center', gap: 2 },
  icon: { width: 24, height: 24 },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  reached: { color: colors.APP_GREEN },
  line: { flex: 1, height: 1, marginTop: 12, marginHorizontal: 6, backgroundColor: colors.SHERPA_BLUE },
  thick: { height: 3, backgroundColor: colors.APP_GREEN },
});
