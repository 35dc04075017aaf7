import { StorageKeys } from '@/common/storageKeys';
import type { LinkData } from '@/platform/attribution/openings';
import { storage } from '@/platform/storage';
import { reportInstallAsSource } from './launchSource';
import { ports, type LinkTarget } from './ports';

const { deferredDeepLink, paymentDeepLinkData, carePersonaId, mobileNumber, documentId, uhid } = StorageKeys;
const patientId = 'patientId';
const allProfile = 'allProfile';

export type CarePersona = { carePersonaId?: string | null; mobileNumber?: string | null };
type HealthRecord = {
  documentId: string | null;
  mobileNumber: string | null;
  patientId: string | null;
  allProfile: boolean;
};

/** Where the address of a link leads. */
export const targetOf = (address: unknown) =>
  typeof address === 'string' && address ? ports.linkRouter?.handleOpenURL(address) : undefined;

/** Keeps a value of the link; one that the link lacks must not remain from an earlier link. */
const keep = (key: string, value: unknown) =>
  void (value ? storage.set(key, String(value)) : storage.remove(key)).catch(() => {});

/** Keeps where a link leads for after the sign-in. A link that leads nowhere is not kept. */
export function parkTarget(target: LinkTarget | undefined) {
  if (target) keep(deferredDeepLink, JSON.stringify(target));
}

/**
 * Keeps a link to a care persona, a test report or a health record, with what its screen needs to know. One that is
 * several of these counts as that many sources of the install.
 */
export function parkPersonalLink(link: LinkData, onCarePersona?: (persona: CarePersona) => void) {
  const isTestReport = link.campaign === 'digitizedTestReportLink';
  const neededByKind = [
    link.carePersonaId ? [carePersonaId] : [],
    isTestReport ? [documentId, patientId] : [],
    link.uhid ? [documentId, uhid] : [],
  ].filter((needed) => needed.length);
  if (!neededByKind.length) return;
  if (link.carePersonaId) onCarePersona?.(link as CarePersona);
  for (const needed of neededByKind) {
    reportInstallAsSource();
    for (const key of needed) keep(key, link[key]);
  }
  keep(mobileNumber, link.mobileNumber);
  if (isTestReport) keep(allProfile, true);
  parkTarget(targetOf(link.deep_link_value));
}

function recordIn(text: string | null): Record<string, unknown> | undefined {
  try {
    const record: unknown = JSON.parse(text ?? 'null');
    return record && typeof record === 'object' ? (record as Record<string, unknown>) : undefined;
  } catch {
    return undefined;
  }
}

/** What the payment screen needs to know of a link to it. Taken once. */
export async function takePaymentLink(routeName?: string) {
  if (routeName !== 'PaymentMethods') return undefined;
  const payment = recordIn(await storage.get(paymentDeepLinkData));
  await storage.remove(paymentDeepLinkData);
  return payment;
}

type Followers = {
  onNoLink: () => void;
  onCarePersona?: (persona: CarePersona) => void;
  onHealthRecord?: (record: HealthRecord) => void;
};

/** Opens the link that waited for the sign-in. One that cannot be read counts as none. */
export async function deferredDeepLinkRedirectionData({
  onNoLink,
  onCarePersona,
  onHealthRecord,
}: Followers) {
  const [parked, persona, mobile, document, patient, all] = await storage.getMany([
    deferredDeepLink,
    carePersonaId,
    mobileNumber,
    documentId,
    patientId,
    allProfile,
  ]);
  const target = recordIn(parked ?? null) as LinkTarget | undefined;
  if (!target?.routeName || !ports.linkRouter) {
    if (parked) await storage.remove(deferredDeepLink);
    onNoLink();
    return;
  }

  const used: string[] = [deferredDeepLink, carePersonaId, mobileNumber];
  onCarePersona?.({ carePersonaId: persona, mobileNumber: mobile });
  if (target.routeName === 'HealthRecordHome') {
    used.push(documentId, patientId, allProfile);
    onHealthRecord?.({
      documentId: document ?? null,
      mobileNumber: mobile ?? null,
      patientId: patient ?? null,
      allProfile: all === 'true',
    });
  }
  const params = { ...target.params, ...(await takePaymentLink(target.routeName)) };
  // `pushTheView` cannot read the stored id any more: it is removed below.
  const id = target.carePersonaId || persona || undefined;
  ports.linkRouter.pushTheView({ ...target, params, carePersonaId: id });
  await storage.removeMany(used);
}
