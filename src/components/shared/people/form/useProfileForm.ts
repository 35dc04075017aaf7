/*
 * Holds the state of a form about a person and guards its saving. The fields call the returned
 * setters, and the screen calls `submit` with its own way of saving, which runs only when
 * `problemOf` finds nothing. On mounting, a stored flag decides whether the form is about the
 * user; if so, the relation is fixed and stays fixed when the gender changes.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { CommonLogEvent } from '@/platform/logging';
import { showAlert } from '@/platform/alerts';
import { storage } from '@/platform/storage';
import {
  emptyForm,
  ownRelation,
  problemOf,
  typedName,
  usualRules,
  withGender,
  type FormProblem,
  type GenderKey,
  type ProfileForm,
} from './model';

export const logSignUp = (text: string) => void CommonLogEvent(AppRoutes.SignUp, text);

/** What is entered of a person, and what is wrong with it. */
export function useProfileForm(rules = usualRules) {
  const [form, setForm] = useState(emptyForm);
  const [isOwnProfile, setIsOwnProfile] = useState(false);
  const [problem, setProblem] = useState<FormProblem>();
  const { isBusy, run } = useSaving((failure) => {
    logSignUp('Error going back to login');
    handleGraphQlError(failure);
  });

  useEffect(() => {
    // The next start takes up a sign-up that was left in the middle.
    void storage.set('signUp', 'true').catch(() => {});
    void storage.get('preVeloraUser').then(
      (flag) => {
        if (flag !== 'true') return;
        setIsOwnProfile(true);
        // The flag arrives after the first render, so it is merged into the form as it is by then,
        // and anything already typed is kept.
        setForm((now) => ({ ...now, relation: ownRelation }));
      },
      () => {},
    );
  }, []);

  // Builds on the latest state and not on the rendered `form`, so that several changes before the
  // next render do not undo each other.
  const change = (part: Partial<ProfileForm>) => setForm((now) => ({ ...now, ...part }));

  /** Saves a form without faults. */
  async function submit(save: (form: ProfileForm) => Promise<void>) {
    // A second press during a save is ignored, which keeps the form from being saved twice.
    if (isBusy) return;
    Keyboard.dismiss();
    logSignUp('Sign button clicked');
    const found = problemOf(form, rules);
    // Also clears the last problem when nothing is found now.
    setProblem(found);
    if (found) {
      // Problems with an `at` are shown at their field; the others have no such place and need an
      // alert.
      if (!found.at) showAlert('Error', found.text);
      return;
    }
    await run('SignUp_save', () => save(form));
  }

  return {
    form,
    /** The form is about the user, so the relation is not asked for. */
    isOwnProfile,
    problem,
    isBusy,
    setForm,
    change,
    typeFirstName: (text: string) =>
      setForm((now) => ({ ...now, firstName: typedName(now.firstName, text) })),
    typeLastName: (text: string) => setForm((now) => ({ ...now, lastName: typedName(now.lastName, text) })),
    typeEmail: (text: string) => {
      // The error goes with the first edit; the address is not checked again until the next
      // submit.
      if (problem?.at === 'email') setProblem(undefined);
      change({ email: text.trim() });
    },
    chooseGender: (gender: GenderKey) => {
      if (problem?.at === 'gender') setProblem(undefined);
      logSignUp('set gender clicked');
      // `withGender` drops the relation when the gender changes. On the user's own profile the
      // relation field is hidden and could not be filled again, so it is put back here.
      setForm((now) => ({ ...withGender(now, gender), ...(isOwnProfile && { relation: ownRelation }) }));
    },
    submit,
  };
}

export type ProfileFormState = ReturnType<typeof useProfileForm>;
