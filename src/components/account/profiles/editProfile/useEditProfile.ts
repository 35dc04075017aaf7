/*
 * Drives the screen that completes, modifies, edits or adds a profile, holding the form, the
 * opened profile, the photo and the busy states. Saving first checks the form; an edit is then
 * sent directly, while the other modes ask for confirmation and create a profile. Both paths wait
 * for a running photo upload, refresh the family and go back. An edit is merged with a freshly
 * fetched copy of the profile, so three versions matter: the form, the profile as opened and the
 * profile as stored.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { useAllCurrentPatients } from '@/providers/patients';
import { PubSubTypes } from '@/common/pubSubTypes';
import { StorageKeys } from '@/common/storageKeys';
import { useBackPress } from '@/components/ui/useBackPress';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { Relation } from '@/graphql/enums/patients';
import { caughtUp } from '@/helpers/caughtUp';
import { useLoad } from '@/helpers/useLoad';
import { useSaving } from '@/helpers/useSaving';
import { publish } from '@/platform/bus';
import { storage } from '@/platform/storage';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { typedName } from '@/components/shared/people/form/model';
import type { RelationOption } from '@/components/shared/people/form/relations';
import {
  askForPatient,
  createProfileAddition,
  deleteProfile,
  editProfile,
} from '@/components/shared/people/saving/changes';
import { useFamily } from '@/components/shared/people/saving/useFamily';
import { useSwitchPatient } from '@/components/shared/people/useSwitchPatient';
import * as events from './events';
import {
  canBe,
  cleared,
  fieldsOf,
  formOf,
  isUnchanged,
  problemOf,
  withGender,
  type GenderKey,
  type Mode,
} from './model';
import type { EditProfileParams } from '@/components/shared/people/editProfileParams';
import { openHelp } from './openHelp';
import { usePhoto } from './usePhoto';

export function useEditProfile(params: EditProfileParams) {
  const client = useClient();
  const { allCurrentPatients: family, currentPatient } = useAllCurrentPatients();
  const { refreshAfterSave, refreshAfterDelete } = useFamily();
  const switchPatient = useSwitchPatient();
  const { showVelAlert, hideVelAlert } = useUIElements();
  const membership = useSelector(pharmacyOrvanaAttributesSelector);
  const [opened, setOpened] = useState(params.profileData);
  const [form, setForm] = useState(() => formOf(opened));
  // The stored address follows the opened profile, so a fresher copy brings its own picture unless
  // one was set here.
  const photo = usePhoto(opened?.photoUrl ?? '');
  const [isEdit, setIsEdit] = useState(Boolean(params.isEdit));
  const [isConfirming, setIsConfirming] = useState(false);
  const [isOpeningHelp, setIsOpeningHelp] = useState(false);
  const { isBusy, run } = useSaving(() =>
    showVelAlert({ title: 'Network Error!', description: 'Please try again later.' }),
  );
  const busy = isBusy || isOpeningHelp;
  // The function itself is the state initialiser, so one addition is kept across renders and a
  // repeated confirm goes to the same one.
  const [addition] = useState(createProfileAddition);

  const mode = modeOf();
  // The order matters: with both isModify and isEdit set the mode is 'modify', so saving asks for
  // confirmation and adds a profile where 'edit' would update the opened one.
  function modeOf(): Mode {
    if (params.addingFirstMember && !currentPatient?.uhid) return 'first';
    if (params.isModify) return 'modify';
    return isEdit ? 'edit' : 'add';
  }
  const member = {
    patient: currentPatient,
    family,
    membershipAdded: membership['Orvana Membership Added'],
  };
  useLoad('EditProfile_getPatient', async () => opened && askForPatient(client, opened), {
    key: mode === 'edit' ? opened?.id : '',
    // The user may have typed while the request ran, so the updater takes the form as it is now
    // and merges it. Here opened is still the earlier profile although setOpened has been called,
    // because new state shows only in the next render; the merge needs that earlier version.
    onAnswer(stored) {
      setOpened(stored);
      setForm((now) => caughtUp(now, formOf(opened), formOf(stored)));
    },
  });
  const change = (part: Partial<typeof form>) => setForm((now) => ({ ...now, ...part }));
  // The saves call this directly, as leave refuses while they are running.
  const goBack = () => publish(PubSubTypes.Back, undefined);

  function leave() {
    // Whoever leaves in the middle of a save would not learn what became of it.
    if (busy) return;
    goBack();
    params.onPressBackButton?.();
  }
  useBackPress(true, leave);

  async function saveEdit() {
    // The url of this render may be older than an upload that is still running, so the settled
    // address goes first. Undefined means that no new address came, and then the shown one is
    // compared.
    const photoUrl = await photo.settled();
    if (!opened || isUnchanged(form, photoUrl ?? photo.url, opened)) return goBack();
    // Fetched again just before writing, so that the merge works against the profile as it is
    // stored now. Where no new photo came, the stored address is sent and not the one from when
    // the screen opened.
    const stored = await askForPatient(client, opened);
    const saved = await editProfile(client, {
      id: opened.id,
      ...fieldsOf(caughtUp(form, formOf(opened), formOf(stored)), photoUrl ?? stored.photoUrl ?? ''),
    });
    // Only a profile that becomes the account holder in this edit is made the current patient; one
    // that was the holder already changes nothing here. The saved fields win over the opened ones.
    if (saved.relation === Relation.ME && opened.relation !== Relation.ME) {
      switchPatient({ ...opened, ...saved });
      void storage.remove(StorageKeys.selectUserId).catch(() => {});
    }
    // Not awaited, so the screen closes at once, and a failed refresh does not turn a finished
    // save into an error.
    void refreshAfterSave(saved).catch(() => {});
    goBack();
  }

  async function add() {
    // The settled address goes first here too. A missing facility id adds no key at all to the
    // profile.
    const profile = {
      ...fieldsOf(form, (await photo.settled()) ?? photo.url),
      mobileNumber: params.mobileNumber ?? currentPatient?.mobileNumber,
      ...(params.facilityId && { facilityId: params.facilityId }),
    };
    const saved = await addition.add(client, profile, family);
    // Awaited, unlike after an edit, so that the refresh has ended before the patient is switched
    // and the callbacks run. Its failure is ignored because the profile already exists by then.
    await refreshAfterSave(saved).catch(() => {});
    // A visit from 'Consult' ends here, with neither a switch of patient nor a callback.
    if (params.screenName === 'Consult') return goBack();
    // Before the callbacks: the page that asked may put back what belongs to its visit, such as the address.
    switchPatient(saved);
    // Exactly one kind of callback is tried: 'Symptom Tracker' gets the bare profile, other
    // screens get it wrapped with its id.
    if (params.screenName === 'Symptom Tracker') params.goBackCallback?.(saved);
    else params.onNewProfileAdded?.({ added: true, id: saved.id, profileData: saved });
    goBack();
  }

  function save() {
    Keyboard.dismiss();
    const problem = problemOf(form, params);
    // The promise is kept so that the vaccination event below can follow the save event. With a
    // problem there is no save event, and it resolves at once.
    const told = problem ? Promise.resolve() : events.saveClicked(member);
    if (problem) showVelAlert({ title: 'Alert!', description: problem });
    else if (mode === 'edit') void run('EditProfile_updateUserProfile', saveEdit);
    else setIsConfirming(true);
    if (params.isForVaccination && !isEdit)
      void told.then(() => events.vaccinationDetailsSaved(currentPatient));
  }

  // The question is closed first, so that a refusal can be shown in its place. The current patient
  // is checked before the account holder, so someone who is both reads the message about the
  // default profile.
  function remove() {
    hideVelAlert();
    const refuse = (description: string) => showVelAlert({ title: 'Alert', description });
    if (!opened) return;
    if (opened.id === currentPatient?.id)
      refuse("This profile can't be deleted as it is selected as default");
    else if (opened.relation === Relation.ME) refuse("Self profile can't be deleted");
    else
      void run('EditProfile_deleteUserProfile', async () => {
        await deleteProfile(client, opened.id);
        void refreshAfterDelete(opened.id).catch(() => {});
        goBack();
      });
  }

  return {
    mode,
    form,
    photo,
    busy,
    isConfirming,
    /** In modify mode there is nothing to save before something has changed. */
    canSave: mode !== 'modify' || !isUnchanged(form, photo.url, opened),
    change,
    typeFirstName: (text: string) => change({ firstName: typedName(form.firstName, text) }),
    typeLastName: (text: string) => change({ lastName: typedName(form.lastName, text) }),
    chooseGender: (gender: GenderKey) => setForm((now) => withGender(now, gender, Boolean(opened))),
    // A refused choice leaves the earlier relation in the form.
    chooseRelation: (relation: RelationOption) => {
      if (canBe(relation, family, opened)) change({ relation });
      else showVelAlert({ title: 'Velora', description: "'Self' is already choosen for another profile." });
    },
    /** Turns the screen into one for a new member. */
    startNewMember: () => {
      setIsEdit(false);
      setForm(cleared);
      // An empty string counts as a chosen address and hides the opened profile's picture, since
      // usePhoto falls back to the stored one only on undefined.
      photo.set('');
    },
    save,
    stopConfirming: () => setIsConfirming(false),
    confirm: () => {
      setIsConfirming(false);
      // Not awaited, so the events below are sent without regard to how the save ends.
      void run('EditProfile_newProfile', add);
      if (mode === 'modify' || params.type === 'Choose Another') events.orderPatientEdited(form, params);
      void events.confirmClicked(member);
    },
    askToDelete: () =>
      showVelAlert({
        title: 'Hi!',
        description: 'Are you sure you want to delete this profile ?',
        CTAs: [
          { text: 'NO', type: 'white-button', onPress: hideVelAlert },
          { text: 'YES', onPress: remove },
        ],
      }),
    openHelp: async () => {
      // Counts as busy, so leave does nothing meanwhile; the finally clears it even when opening
      // help fails.
      setIsOpeningHelp(true);
      await openHelp(client, form.email).finally(() => setIsOpeningHelp(false));
    },
    leave,
    goBack,
  };
}

export type EditProfileState = ReturnType<typeof useEditProfile>;
