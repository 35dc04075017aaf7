import type { Destination } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { StorageKeys } from '@/common/storageKeys';
import type { LinkTarget } from '@/helpers/ports';
import { storage } from '@/platform/storage';
import { openStack } from '../openLinkedRoute';
import { ownData } from '../ownData';

/** The record that the attribution service gave for one link; it is deleted as it is read. */
async function takeStored() {
  const keys = [StorageKeys.documentId, StorageKeys.mobileNumber, StorageKeys.uhid];
  const [documentId, mobileNumber, uhid] = await storage.getMany(keys);
  await storage.removeMany(keys);
  return { documentId, mobileNumber, uhid };
}

function listOf(link: LinkTarget, documentId: string | null | undefined): Destination {
  const { routeName, allProfile } = link;
  if (routeName === AppRoutes.ClinicalDocumentListing)
    return {
      name: AppRoutes.ClinicalDocumentListing,
      params: { allProfileClick: false },
    };
  if (routeName === AppRoutes.PhrPrescription)
    return {
      name: AppRoutes.ConsultRxScreen,
      params: {
        source: 'prescriptionDeepLink',
        callDataBool: true,
        allProfileClick: true,
        documentId,
      },
    };
  return {
    name: AppRoutes.TestReportScreen,
    params: {
      source: 'deeplink',
      callDataBool: true,
      allProfileClick: Boolean(allProfile),
      documentId,
    },
  };
}

/** Opens a list of health records at the record that the link names, when it is one of the family's. */
export async function openHealthRecordLink(link: LinkTarget) {
  const stored = await takeStored();
  const { currentPatient, ownsNumber, ownsProfile, ownsUhid } = await ownData();
  const documentId = link.documentId || stored.documentId;
  const mobileNumber = link.mobileNumber || stored.mobileNumber;
  const uhid = link.patientUhid || stored.uhid;
  const patientId = link.routeName === AppRoutes.PhrPrescription ? currentPatient?.id : link.patientId;

  const home = { name: AppRoutes.HealthRecordsHome, params: { movedFrom: 'deeplink' } };
  // Links give a profile's own identifier where they have no hospital ID.
  const isOwn = ownsNumber(mobileNumber) && ownsProfile(patientId) && (ownsUhid(uhid) || ownsProfile(uhid));
  openStack(isOwn ? [home, listOf(link, documentId)] : [home]);
}
