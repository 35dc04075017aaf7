import { AppConfig } from '@/config/AppConfig';
import { sessionRecording, type RecordedView } from '@/platform/sessionRecording';
import { storage } from '@/platform/storage';
import { CommonBugFender } from '@/platform/logging';

/** Recordings show outlines in place of the screens themselves, and the names that the screens give. */
export function configureUXCam() {
  void sessionRecording.start({
    key: AppConfig.Configuration.API_KEY_UX_CAM,
    schematic: true,
    automaticScreenNames: false,
    improvedScreenCapture: true,
  });
}

/** Names the screen that shows. */
export function tagScreenForUxCam(screenName?: string | null) {
  if (screenName) void sessionRecording.tagScreen(screenName);
}

export function addUxCamUserProperty(key: string, value: string | number | boolean | null | undefined) {
  if (key && value !== null && value !== undefined) void sessionRecording.setUserProperty(key, value);
}

type Profile = { id?: string; firstName?: string | null; lastName?: string | null };
type StoredAnswer = { data?: { getPatientByMobileNumber?: { patients?: Profile[] | null } | null } | null };

/** Says whose recording it is, as far as the device knows. */
export async function configureInitialUxCamProperty() {
  try {
    const [isMember, answer] = await storage.getMany(['isOrvanaMember', 'currentPatient']);
    addUxCamUserProperty('Orvana Member', isMember || 'no');
    if (!answer) return;
    const profile = (JSON.parse(answer) as StoredAnswer).data?.getPatientByMobileNumber?.patients?.[0];
    if (profile?.id) addUxCamUserProperty('PatientId', profile.id);
    if (profile?.firstName && profile.lastName)
      void sessionRecording.setUser(`${profile.firstName} ${profile.lastName}`);
  } catch (error) {
    void CommonBugFender('configureInitialUxCamProperty', error);
  }
}

/** Keeps a view out of every recording; to be given as its `ref`. */
export function hideSectionForUxCam(view: RecordedView | null | undefined) {
  if (view) void sessionRecording.hideView(view);
}

const covering = (screens: string[]) =>
  ({ type: 'overlay', color: 0xff00ee, hideGestures: true, screens }) as const;

/** Covers whole screens, as while a payment is made. */
export const applyOcclusionForUxcam = (screenNames: string[]) =>
  void sessionRecording.applyOcclusion(covering(screenNames));
export const removeOcclusionForUxcam = (screenNames: string[]) =>
  void sessionRecording.removeOcclusion(covering(screenNames));

const paymentPages = new Map([
  ['consult', 'Consult Payment Page'],
  ['diagnostics', 'Diagnostic Payment Page'],
  ['pharma', 'Pharmacy Payment Page'],
  ['subscription', 'Orvana Payments'],
]);

export const paymentPageNameForUxcam = (businessLine: string) =>
  paymentPages.get(businessLine) ?? 'Payment Page';
