import type { Destination } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { StorageKeys } from '@/common/storageKeys';
import { goTo } from '@/helpers/goTo';
import type { LinkTarget } from '@/helpers/ports';
import { storage } from '@/platform/storage';
import type { LinkHost } from '../linkHost';
import { openStack } from '../openLinkedRoute';
import { ownData } from '../ownData';

/** The record that the attribution service gave for one link; it is deleted as it is read. */
async function takeStored() {
  const keys = [StorageKeys.documentId, StorageKeys.mobileNumber, StorageKeys.uhid];
  const [documentId, mobileNumber, uhid] = await storage.getMany(keys);
  await storage.removeMany(keys);
  return { documentId, mobileNumber, uhid };
}

function listOf({ routeName, allProfile = true }: LinkTarget, documentId?: string | null): Destination {
  if (routeName === AppRoutes.ClinicalDocumentListing)
    return { name: routeName, params: { allProfileClick: false, callDataBool: true } };
  const linked = { documentId, allProfileClick: Boolean(allProfile), callDataBool: true };
  return routeName === AppRoutes.PhrPrescription
    ? { name: AppRoutes.ConsultRxScreen, params: { ...linked, source: 'prescriptionDeepLink' } }
    : { name: AppRoutes.TestReportScreen, params: { ...linked, source: 'deeplink' } };
}

/**
 * Opens a list of health records at the record that the link names, when it is one of the family's. The records' home
 * stands below the list, or the page on which the user has followed the link.
 */
export async function openHealthRecordLink({ isInApp }: LinkHost, link: LinkTarget) {
  const stored = await takeStored();
  const { currentPatient, ownsNumber, ownsProfile, ownsUhid } = await ownData();
  const documentId = link.documentId || stored.documentId;
  const mobileNumber = link.mobileNumber || stored.mobileNumber;
  const uhid = link.patientUhid || stored.uhid;
  const patientId = link.routeName === AppRoutes.PhrPrescription ? currentPatient?.id : link.patientId;

  const home: Destination = { name: AppRoutes.HealthRecordsHome, params: { movedFrom: 'deeplink' } };
  // Links give a profile's own identifier where they have no hospital ID.
  const isOwn = ownsNumber(mobileNumber) && ownsProfile(patientId) && (ownsUhid(uhid) || ownsProfile(uhid));
  const shown = isOwn ? listOf(link, documentId) : home;
  if (isInApp) goTo({ ...shown, needsTabBar: true });
  else openStack(isOwn ? [home, shown] : [home]);
}
