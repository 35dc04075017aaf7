/*
 * Keeps the selection and the open filter of the appointment list, and joins the hooks that supply
 * the rest. Loaded rows come back through one callback, which first follows a request to open an
 * appointment and then, for a first page, asks for the call permissions. A change of the selection
 * reaches both the list and the permission question, and closing the notice of a move reloads the
 * list.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { publish } from '@/platform/bus';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { ListParams, Selection } from './model';
import { useAppointmentList } from './useAppointmentList';
import { useCallQuestions } from './useCallQuestions';
import { useFollowRequest } from './useFollowRequest';
import { useNotices } from './useNotices';
import { usePackages } from './usePackages';

export function useConsultList(params: ListParams) {
  const isFocused = useIsFocused();
  const { setTabRouteJourney } = useAppCommonData();
  const [selection, setSelection] = useState<Selection>('ALL');
  const [isChoosing, setIsChoosing] = useState(false);
  const follow = useFollowRequest(params);
  const askBeforeCalls = useCallQuestions(selection);
  // `isFirst` is set if no rows were known yet or after `beginAnew`, so loading more rows does not
  // ask for permissions again.
  const list = useAppointmentList(selection, (rows, isFirst) => {
    follow(rows);
    if (isFirst) askBeforeCalls(rows);
  });
  // These two are taken out of `notices`, so the screen gets them only through `closeNotice` and
  // `crossNotice`, which also reload the list.
  const { closeRescheduled, markRescheduled, ...notices } = useNotices(params);

  useEffect(() => tagScreenForUxCam(uxCamScreenName.ordersAndAppointmentsPage), []);
  // Runs whenever the screen gains focus, not just when it mounts. The route current until then
  // becomes the previous one; without a journey, both are the home of the consultations.
  useEffect(() => {
    if (isFocused)
      setTabRouteJourney((journey) => ({
        previousRoute: journey?.currentRoute ?? AppRoutes.ConsultHomeScreen,
        currentRoute: AppRoutes.ConsultHomeScreen,
      }));
  }, [isFocused, setTabRouteJourney]);
  // The back key goes back a screen, while the arrow of the header leads home.
  useBackPress(isFocused, () => publish(PubSubTypes.Back));

  function closeNotice() {
    closeRescheduled();
    list.beginAnew();
  }

  return {
    ...notices,
    list,
    packages: usePackages(params.movedFrom === 'deeplink'),
    selection,
    select: setSelection,
    isChoosing,
    openFilter: () => setIsChoosing(true),
    closeFilter: () => setIsChoosing(false),
    closeNotice,
    // The mark is written without waiting for storage, so the notice closes at once.
    crossNotice() {
      markRescheduled();
      closeNotice();
    },
  };
}
