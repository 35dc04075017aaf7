/*
 * Asks for the clinical documents when the user presses, reports meanwhile that they are being
 * opened, and then picks the page by whether the answer holds any. Requests go through run, and
 * losing focus calls stop, so an answer counts only during the visit in which it was asked for.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { askForDocuments } from '../documents/documents';
import { recordsPressed } from './events';
import type { RecordsProfile } from './useRecordsProfile';

/** Leads to the clinical documents, or to what they are for while there are none. */
export function useWayToDocuments(isFocused: boolean, { profile, family, user, isAll }: RecordsProfile) {
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const { run, stop } = useNewestWins();
  const [isOpening, setIsOpening] = useState(false);

  useEffect(() => {
    if (!isFocused) return undefined;
    return () => {
      // An answer that comes after the user has left must not open another page.
      stop();
      // The handlers that reset the flag may not run for a stopped request, so it is reset here.
      setIsOpening(false);
    };
  }, [isFocused, stop]);

  function open() {
    recordsPressed('Clinical Documents', isAll, profile);
    setIsOpening(true);
    // An empty number of the first family member falls through to the user's, as || passes over ''
    // as well as null.
    const mobileNumber = family[0]?.mobileNumber || user?.mobileNumber;
    run(() => askForDocuments(client, { chosen: profile, isAll, mobileNumber }), {
      onAnswer(documents) {
        setIsOpening(false);
        navigation.navigate(
          documents.length ? AppRoutes.ClinicalDocumentListing : AppRoutes.ShowWelcomeMessage,
          {
            allProfileClick: isAll,
          },
        );
      },
      onFailure(error) {
        setIsOpening(false);
        void CommonBugFender('HealthRecordsHome_fetchTestData_PHR', error);
        handleGraphQlError(error);
      },
    });
  }

  return { isOpening, open };
}
