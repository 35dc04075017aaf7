import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { within } from '@/common/within';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { deLinkUHIDs, linkUHIDs } from '@/graphql/calls/account';
import { useClient } from '@/graphql/client/context';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapPHR } from '@/helpers/analytics/recordEvents';
import { goTo } from '@/helpers/goTo';
import { CommonBugFender } from '@/platform/logging';
import type { Member } from '../../family/model';
import { linkedSet, shownMembers, startOf, tap, type LinkUHIDParams } from './model';

const LIMIT = 30_000;

export function useLinkUHID({ action, profiles: given }: LinkUHIDParams) {
  const navigation = useNavigation();
  const client = useClient();
  const { allCurrentPatients, currentPatient } = useAllCurrentPatients();
  const { getPatientApiCall } = useAuth();
  const { setisUHID } = useAppCommonData();
  const { loading, setLoading, showVelAlert } = useUIElements();
  const profiles = given ?? allCurrentPatients;
  const [selection, setSelection] = useState(() => startOf(profiles));
  const [isConfirming, setIsConfirming] = useState(false);
  const isDelinking = action === 'delink';

  async function save() {
    if (isDelinking) {
      await within(LIMIT, deLinkUHIDs(client, selection.primary, [...selection.chosen]), 'Unlinking');
      setisUHID((linked) => linked.filter((uhid) => !selection.chosen.includes(uhid)));
      return;
    }
    const linked = linkedSet(profiles, selection);
    await within(LIMIT, linkUHIDs(client, selection.primary, linked), 'Linking');
    setisUHID(linked);
  }

  async function confirm() {
    setLoading(true);
    setIsConfirming(false);
    try {
      await save();
    } catch (error) {
      setLoading(false);
      void CommonBugFender('LinkUHIDs', error);
      showVelAlert({ title: common.uhOh, description: common.tryAgainLater });
      return;
    }
    setLoading(false);
    const event = isDelinking ? CleverTapEventName.PHR_USER_DELINKING : CleverTapEventName.PHR_USER_LINKING;
    postCleverTapPHR({ ...currentPatient }, event, isDelinking ? 'DELINK UHID' : 'LINK UHID');
    getPatientApiCall().catch(() => {});
    goTo({ name: AppRoutes.ManageProfile });
  }

  return {
    members: shownMembers(profiles, selection),
    selection,
    isChoosingPrimary: !selection.primary,
    isBusy: loading,
    isConfirming,
    goBack: () => navigation.goBack(),
    tap: ({ profile, bond }: Member) => setSelection(tap(action, selection, profile.uhid, bond)),
    startSelecting: () => setSelection({ ...selection, isSelecting: true }),
    takePrimary: () => setSelection({ ...selection, primary: selection.candidate }),
    askToConfirm: () => setIsConfirming(selection.chosen.length > 0),
    stopConfirming: () => setIsConfirming(false),
    confirm: () => void confirm(),
  };
}
