/*
 * Loads the documents for the list, narrows them to the applied type and opens or leaves pages.
 * The route's parameters decide whose documents are asked for, when they are loaded anew and where
 * leaving leads. Opening a document copies its fields into the parameters of the review page, so
 * that page can draw itself without asking the server.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { common } from '@/config/strings/common';
import { dateFormatterDDMM } from '@/helpers/dates';
import { publish } from '@/platform/bus';
import { useRecordList } from '../../useRecordList';
import { useStoragePermission } from '../../useStoragePermission';
import { useWhose } from '../../whose';
import { askForDocuments, type ClinicalDocument } from '../documents';
import { documentSeen } from '../events';
import type { ReviewParams } from '../review/params';
import type { ListingParams } from '../navigation';
import { sectionsOf } from './filters';

/** The documents, and what can be done with them. */
export function useClinicalDocuments() {
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<{ List: ListingParams | undefined }>>();
  const { allProfileClick = false, callDataBool, triggerApi } = params ?? {};
  const whose = useWhose(allProfileClick);
  const list = useRecordList({
    screen: 'ClinicalDataListingPage',
    operation: 'fetchClinicalDocumentApi',
    allProfileClick,
    version: triggerApi,
    ask: (client) => askForDocuments(client, whose),
    idOf: ({ id }) => id,
    isAlwaysTold: true,
  });
  const { entries } = list;
  // The filter is stored together with the trigger under which it was applied.
  const [filter, setFilter] = useState({ type: '', triggerApi });
  // A filter counts only while its trigger is still the current one. Say Bill was applied while
  // triggerApi was undefined: after a change backToList sets a new text such as 512.3, the two
  // differ, and type falls back to empty, which shows all documents. No effect is needed to reset
  // the state.
  const type = filter.triggerApi === triggerApi ? filter.type : '';

  useStoragePermission();

  return {
    ...list,
    allProfileClick,
    sections: entries.length ? sectionsOf(entries, type) : [],
    applyFilter: (chosen: string) => setFilter({ type: chosen, triggerApi }),

    // The event is sent before the page changes. comingFromListing tells the review page to offer
    // digitised data instead of a way to the list.
    open(document: ClinicalDocument) {
      documentSeen(whose, document);
      navigation.navigate(AppRoutes.ClinicalDocumentImageReview, {
        imageArray: document.fileInfoList ?? [],
        imageTitle: document.documentName ?? '',
        dateFormat: dateFormatterDDMM(Number(document.createddate), common.clever_tap_date_text),
        selfUpload: 'Clinical Document',
        comingFromListing: true,
        selectedID: document.id,
        documentType: document.fileType ?? '',
        isDigitized: document.documentStatus === 'DIGITIZED',
        fileTypeId: document.fileTypeId ?? '',
        allProfileClick,
        currentUHID: document.uhid,
        source: document.source ?? '',
      } satisfies ReviewParams);
    },

    // callDataBool is set when the list was opened by showListAlone or backToList; the user then
    // goes to the hub of the health records, not one page back.
    leave() {
      if (callDataBool) navigation.navigate(AppRoutes.HealthRecordsHome);
      else publish(PubSubTypes.Back);
    },
  };
}
