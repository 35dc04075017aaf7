/*
 * Keeps the answers to the glucose questions together with the step the user stands at, and hands
 * out the callbacks that change both. The model decides which step follows and keeps the entries
 * sorted with one per question; the callbacks here build new entries from those of the current
 * render and then move the step. The kind of reading steers the rest, so it is answered first. A
 * change of patient or the handover to the submit screen empties the answers and returns to the
 * first question.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import type { StackNavigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { publish } from '@/platform/bus';
import { useDiscardPrompt } from '../patient/useDiscardPrompt';
import { useProgrammePatient } from '../patient/useProgrammePatient';
import { changedPrick, prickTexts } from '../time';
import { checkIfLettersDigitsAndSpace, type GlucoseEntry } from '../vocabulary';
import { Question, readingLabel, stepAfter, stepBefore, withAnswer } from './model';

/**
 * A prick is held as texts and also as the moment itself, because pick needs the moment to work
 * out the next change.
 */
const prickAnswer = (prickedAt: number) => {
  const { date, time } = prickTexts(prickedAt);
  return { selectedOption: time, optionalValue: date, prickedAt };
};

/** The way through the questions. */
export function useQuestions() {
  const navigation = useNavigation<StackNavigation>();
  const askToDiscard = useDiscardPrompt();
  const [step, setStep] = useState<number>(Question.READING);
  const [entries, setEntries] = useState<GlucoseEntry[]>([]);
  /** Off after a choice of the meal: its description is chosen anew, also where there was one. */
  const [isOptionTapped, setOptionTapped] = useState(false);
  const patientId = useProgrammePatient()?.id;
  const [answeredFor, setAnsweredFor] = useState(patientId);

  function beginAfresh() {
    setEntries([]);
    setStep(Question.READING);
  }
  // The answers were about the patient who was chosen before.
  if (patientId !== answeredFor) {
    // Setting state during a render makes React render again at once, before the old answers can
    // show. Without this update the condition would stay true and the renders would never end.
    setAnsweredFor(patientId);
    beginAfresh();
  }

  const answerTo = (id: number) => entries.find((entry) => entry.id === id);
  const reading = answerTo(Question.READING)?.selectedOption ?? '';
  const details = answerTo(Question.DETAILS);
  const prickedAt = answerTo(Question.PRICK)?.prickedAt;

  const leave = () => askToDiscard(() => publish(PubSubTypes.Back));
  const goBack = () => setStep(stepBefore(step, reading));
  // A swipe would leave without asking whether to discard the answers.
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
  useBackPress(useIsFocused(), () => (step > Question.READING ? goBack() : leave()));

  return {
    step,
    reading,
    answered: entries.filter(({ id }) => id < step),
    chosen: answerTo(step)?.selectedOption,
    details: details?.optionalValue ?? '',
    isDescribed: Boolean(isOptionTapped && details?.optionalValue),
    prickedAt,
    leave,
    goBack,
    /** Drops all other answers: which questions follow depends on the kind of reading. */
    chooseReading(title: string) {
      const selectedOption = readingLabel(title);
      setEntries(withAnswer([], Question.READING, { selectedOption }));
      setStep(stepAfter(Question.READING, selectedOption));
    },
    choose(selectedOption: string) {
      const isDetails = step === Question.DETAILS;
      // Only the details carry a free text, and it outlives a change of the option.
      const optionalValue = isDetails ? (details?.optionalValue ?? '') : '';
      const answers = withAnswer(entries, step, { selectedOption, optionalValue });
      const isLast = step === Question.GAP;
      // Answering GAP also stamps PRICK with the present moment, so the last step opens with a
      // time filled in. Answering GAP again replaces a moment picked earlier.
      setEntries(isLast ? withAnswer(answers, Question.PRICK, prickAnswer(Date.now())) : answers);
      setOptionTapped(step !== Question.MEAL);
      // The details stay open for a description until goOn is called. The steps run 1, 2, 3, 4, 5,
      // or 1, 4, 5 after a fasting reading.
      if (!isDetails) setStep(stepAfter(step, reading));
    },
    describe(optionalValue: string) {
      // An empty text passes, so that a description can be cleared; one that fails the check
      // leaves the entries as they were.
      if (optionalValue && !checkIfLettersDigitsAndSpace(optionalValue)) return;
      const selectedOption = details?.selectedOption ?? '';
      setEntries(withAnswer(entries, Question.DETAILS, { selectedOption, optionalValue }));
    },
    goOn: () => setStep(stepAfter(step, reading)),
    pick(part: 'day' | 'time', picked: Date) {
      const moment = changedPrick(prickedAt ?? Date.now(), picked, part);
      setEntries(withAnswer(entries, Question.PRICK, prickAnswer(moment)));
    },
    /** After a return from the form the questions begin afresh. */
    proceed() {
      // The entries passed on are those of this render, so emptying the state afterwards does not
      // touch them.
      navigation.push(AppRoutes.OldUserSubmitScreen, { movedFrom: AppRoutes.DataEntryScreen, entries });
      beginAfresh();
    },
  };
}

export type Questions = ReturnType<typeof useQuestions>;
