/*
 * Holds the answers of the glucose form and turns them into a saved reading. The values start from
 * the entries in the route's params, or blank, and change through the functions the hook returns.
 * `submit` checks them and hands `save` to `useSaving`; `save` sends them and puts the summary in
 * the form's place. A refusal with a reason ends up in `notice`, next to the problems found before
 * sending, while other errors are thrown on to `useSaving`, which is given an alert for them.
 */
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import type { StackNavigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useBackPress } from '@/components/ui/useBackPress';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { goTo } from '@/helpers/goTo';
import { DTSubmitCtaClicked, SUBMIT_CTA_CLICKED_CT_SOURCE as sources } from '@/helpers/programmes/glucose';
import { refusalOf } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { publish } from '@/platform/bus';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiscardPrompt } from '../patient/useDiscardPrompt';
import { useProgrammePatient } from '../patient/useProgrammePatient';
import { changedPrick } from '../time';
import type { GlucoseEntry } from '../vocabulary';
import { Field, inputOf, problemWith, typedGlucose, valuesFrom, withChoice } from './model';
import { saveReading } from './saveReading';

const { OldUserSubmitScreen: ROUTE, DTLandingScreen, DataEntryScreen, HealthRecordsHome } = AppRoutes;

export type OldUserSubmitScreenParams = { movedFrom?: string; entries?: GlucoseEntry[] };

/** A reading until it is saved. */
export function useReadingForm() {
  const { movedFrom, entries = [] } = (useRoute().params ?? {}) as OldUserSubmitScreenParams;
  // Both conditions count: coming from the data entry screen without entries gives a blank form
  // and the `MORE_THAN_3` source.
  const isJourney = movedFrom === DataEntryScreen && entries.length > 0;
  const client = useClient();
  const navigation = useNavigation<StackNavigation>();
  // The reading belongs to the patient for whom the form was opened, even if another is chosen meanwhile.
  const [patientId] = useState(useProgrammePatient()?.id);
  const patient = useProgrammePatient(patientId);
  const { setChangeInGlucoseValueCount } = useAppCommonData();
  const { setLoading, showVelAlert } = useUIElements();
  const askToDiscard = useDiscardPrompt();
  const [values, setValues] = useState(() => valuesFrom(isJourney ? entries : []));
  const [notice, setNotice] = useState('');
  const { run } = useSaving(() =>
    showVelAlert({ title: common.uhOh, description: common.somethingWentWrong }),
  );

  // The same exit serves the back press and the caller's own button, so both ask first. Only a
  // form opened from the landing screen goes back; from elsewhere the user lands on the health
  // records.
  const leave = () =>
    askToDiscard(() =>
      movedFrom === DTLandingScreen
        ? publish(PubSubTypes.Back)
        : goTo({ name: HealthRecordsHome, type: PubSubTypes.Clear }),
    );
  useBackPress(useIsFocused(), leave);
  // A swipe would leave without asking whether to discard the answers.
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);

  async function save() {
    if (!patient) return;
    setLoading(true);
    try {
      // Sent before the request, so a submit that is refused or fails is reported too.
      DTSubmitCtaClicked(patient, isJourney ? sources.JOURNEY : sources.MORE_THAN_3);
      const inputPayload = inputOf(values, patient.id);
      const responseResult = await saveReading(client, inputPayload);
      // The flag's value means nothing by itself: flipping it makes each save a change that its
      // readers can notice.
      setChangeInGlucoseValueCount((flag) => !flag);
      // In place of the form: "back" must not offer the same reading again.
      navigation.replace(AppRoutes.SummaryScreen, { movedFrom: ROUTE, responseResult, inputPayload });
    } catch (error) {
      // An error without a reason is thrown on, as the form has nothing to tell about it.
      const reason = refusalOf(error);
      if (!reason) throw error;
      setNotice(reason);
    } finally {
      // Runs after success, refusal and rethrow alike; otherwise the loader would stay over the
      // form.
      setLoading(false);
    }
  }

  return {
    values,
    notice,
    isReady: !problemWith(values),
    leave,
    clearNotice: () => setNotice(''),
    choose: (id: number, value: string) => setValues((last) => withChoice(last, id, value)),
    describe: (description: string) => setValues((last) => ({ ...last, description })),
    // Any id but `Field.TIME` counts as the day. A picked time is combined with the prick chosen
    // so far, or with now if there is none.
    pick(id: number, picked: Date) {
      const part = id === Field.TIME ? 'time' : 'day';
      // Another day begins with the time of now.
      const from = part === 'day' ? Date.now() : (values.prickedAt ?? Date.now());
      setValues((last) => ({ ...last, prickedAt: changedPrick(from, picked, part) }));
    },
    type: (text: string) => setValues((last) => ({ ...last, glucose: typedGlucose(text) })),
    // Setting the notice in either case also clears the one from the last attempt. `save` runs
    // only with values that passed the check.
    submit() {
      const problem = problemWith(values);
      setNotice(problem ?? '');
      if (!problem) void run(`submitValues_${ROUTE}`, save);
    },
  };
}

export type ReadingForm = ReturnType<typeof useReadingForm>;
