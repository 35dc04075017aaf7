/*
 * Keeps the choices made on the linking screen and carries out the change. Taps go through the
 * functions of the model, each giving a new selection or the same one. Confirming closes the
 * question and saves; after a success it updates the linked ids, refreshes the family and leaves
 * for the page of the family. After a failure the selection stays, so the user can try again. The
 * loading flag belongs to the shared UI elements, so each way out of a change has to reset it.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { askForFamily } from '@/components/shared/people/saving/changes';
import { useFamily } from '@/components/shared/people/saving/useFamily';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { unsure } from '@/config/strings/lostAnswers';
import { deLinkUHIDs, linkUHIDs } from '@/graphql/calls/account';
import { useClient } from '@/graphql/client/context';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapPHR } from '@/helpers/analytics/recordEvents';
import { goTo } from '@/helpers/goTo';
import { isUnsure, settle } from '@/helpers/settle';
import { CommonBugFender } from '@/platform/logging';
import type { Member } from '../../family/model';
import { isSaved, linkedSet, shownMembers, startOf, tap, withLinks, type LinkUHIDParams } from './model';

export function useLinkUHID({ action, profiles: given }: LinkUHIDParams) {
  const navigation = useNavigation();
  const client = useClient();
  const { allCurrentPatients, currentPatient } = useAllCurrentPatients();
  const { refresh } = useFamily();
  const { setisUHID } = useAppCommonData();
  const { loading, setLoading, showVelAlert } = useUIElements();
  const profiles = given ?? allCurrentPatients;
  // Worked out on the first render only, so a family that changes later does not undo the user's
  // choices.
  const [selection, setSelection] = useState(() => startOf(profiles));
  const [isConfirming, setIsConfirming] = useState(false);
  const isDelinking = action === 'delink';
  // The whole set after the change: with 'A' linked and 'C' chosen, linking gives 'A' and 'C';
  // with 'A' and 'D' linked and 'A' chosen, delinking leaves 'D'.
  const linked = linkedSet(action, profiles, selection);

  async function save() {
    const { primary, chosen } = selection;
    await settle({
      async send() {
        // Delinking sends just the ids to release, while linking sends the whole set, earlier
        // links included.
        await (isDelinking ? deLinkUHIDs(client, primary, [...chosen]) : linkUHIDs(client, primary, linked));
        return true;
      },
      ask: () => askForFamily(client),
      // Gives true or undefined, not false: a family without the change holds no result.
      resultIn: (family) => isSaved(action, family, selection) || undefined,
    });
    // Reached only when the change went through, as an error above leaves the function first.
    setisUHID((known) => (isDelinking ? known.filter((uhid) => !chosen.includes(uhid)) : linked));
  }

  async function confirm() {
    setLoading(true);
    setIsConfirming(false);
    try {
      await save();
    } catch (error) {
      setLoading(false);
      void CommonBugFender('LinkUHIDs', error);
      showVelAlert({
        title: common.uhOh,
        description: isUnsure(error) ? unsure.familyLinked : common.tryAgainLater,
      });
      // The choices are kept, and neither the event nor the change of page below may follow a
      // failure.
      return;
    }
    setLoading(false);
    const event = isDelinking ? CleverTapEventName.PHR_USER_DELINKING : CleverTapEventName.PHR_USER_LINKING;
    postCleverTapPHR({ ...currentPatient }, event, isDelinking ? 'DELINK UHID' : 'LINK UHID');
    // Nobody waits for this, and its failure is swallowed: the change is already saved, and
    // withLinks describes it without a new load.
    void refresh(withLinks(selection.primary, linked)).catch(() => {});
    goTo({ name: AppRoutes.ManageProfile });
  }

  return {
    members: shownMembers(profiles, selection),
    selection,
    isChoosingPrimary: !selection.primary,
    isBusy: loading,
    isConfirming,
    goBack: () => navigation.goBack(),
    // The inner call is the imported function, not this property of the same name.
    tap: ({ profile, bond }: Member) => setSelection(tap(action, selection, profile.uhid, bond)),
    startSelecting: () => setSelection({ ...selection, isSelecting: true }),
    // If nobody was tapped the candidate is still empty, so the primary stays empty and the first
    // phase goes on.
    takePrimary: () => setSelection({ ...selection, primary: selection.candidate }),
    // With nothing chosen the question does not open.
    askToConfirm: () => setIsConfirming(selection.chosen.length > 0),
    stopConfirming: () => setIsConfirming(false),
    confirm: () => void confirm(),
  };
}
