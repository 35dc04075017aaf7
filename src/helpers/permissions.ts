import { ifKnown } from './text';
import type { Maybe } from '@/common/maybe';
import { onSignOut } from '@/common/session';
import { callRelatedPermissions } from '@/config/strings/callPermissions';
import {
  checkPermission,
  openSettings,
  requestPermission,
  type PermissionStatus,
  type PermissionWord,
} from '@/platform/permissions';
import { showAlert } from '@/platform/alerts';
import { osName } from '@/platform/os';
import { storage } from '@/platform/storage';
import { roundedAge, type Profile } from './analytics/people';
import { postCleverTapEvent } from './analytics/senders';
import { CommonBugFender } from '@/platform/logging';

type Action = () => void;

const reportedAs: Partial<Record<PermissionWord, string>> = { camera: 'Camera', microphone: 'Microphone' };

function reportAnswer(
  word: PermissionWord,
  isGranted: boolean,
  screenName?: string,
  patient?: Maybe<Profile>,
) {
  const name = reportedAs[word];
  if (!name) return;
  postCleverTapEvent('Consult permissions', {
    'Screen Name': screenName,
    [name]: isGranted,
    'Patient name': patient?.firstName,
    'Patient UHID': patient?.uhid,
    'Patient age': roundedAge(patient),
    'Patient gender': patient?.gender,
  });
}

const standingOffers = new Set<string>();
// The buttons of a dialog lead nowhere once its session is over.
onSignOut(() => standingOffers.clear());

/** After a refusal only the system settings help. Who is refused twice at a time is told once. */
export function offerSettings(word: PermissionWord, message: string) {
  if (standingOffers.has(message)) return;
  standingOffers.add(message);
  const close = () => void standingOffers.delete(message);
  const goToSettings = () => {
    close();
    void openSettings();
    // The consult room asks again when the user comes back.
    void storage.set('permissionHandler', 'true').catch(() => {});
  };
  const buttons = [
    { text: 'Cancel', onPress: close },
    { text: 'Ok', onPress: goToSettings },
  ];
  // Android closes a dialog when the next one opens.
  showAlert(word.toUpperCase(), message, buttons, { onDismiss: close });
}

/**
 * Asks for a permission and goes on when it is granted; after a refusal it offers the system settings. The
 * screen and the patient are for the reports about it.
 */
export async function permissionHandler(
  word: PermissionWord,
  message: string,
  onGranted: Action,
  screenName?: string,
  patient?: Maybe<Profile>,
  onRefused?: Action,
) {
  try {
    const status = await requestPermission(word);
    if (status === 'undetermined') return;
    const isGranted = status === 'authorized';
    if (isGranted) onGranted();
    reportAnswer(word, isGranted, screenName, patient);
    if (isGranted) return;
    onRefused?.();
    offerSettings(word, message);
  } catch {
    // The question could not be asked: the user can tap again.
  }
}

/** The camera, then the microphone. */
export const callPermissions = (
  onDone?: Action,
  screenName?: string,
  patient?: Maybe<Profile>,
  onRefused?: Action,
) =>
  permissionHandler(
    'camera',
    'Enable camera from settings for calls during consultation.',
    () =>
      void permissionHandler(
        'microphone',
        'Enable microphone from settings for calls during consultation.',
        () => onDone?.(),
        screenName,
        patient,
        onRefused,
      ),
    screenName,
    patient,
    onRefused,
  );

const storageFor = (message: string) => (onGranted?: Action) =>
  permissionHandler('storage', message, () => onGranted?.());

export const storagePermissions = storageFor(
  'Enable storage from settings for uploading documents during consultation.',
);
export const storagePermissionsToDownload = storageFor(
  'Enable storage from settings for downloading the test report',
);

/** Asks for the storage; other systems than older Androids grant it without a question. */
export async function requestReadSmsPermission(
  tag = 'HelperFunction_requestReadSmsPermission_try',
): Promise<PermissionStatus | undefined> {
  try {
    return await requestPermission('storage');
  } catch (error) {
    void CommonBugFender(tag, error);
    return undefined;
  }
}

/** What the user has decided so far. */
export async function checkPermissions<Word extends PermissionWord>(words: readonly Word[]) {
  try {
    const entries = await Promise.all(
      words.map(async (word) => [word, await checkPermission(word)] as const),
    );
    return Object.fromEntries(entries) as Record<Word, PermissionStatus>;
  } catch {
    throw new Error('Unable to get permissions.');
  }
}

const isMissing = (status: PermissionStatus) => status === 'denied' || status === 'undetermined';

function explanationFor(camera: PermissionStatus, microphone: PermissionStatus) {
  const { camAndMPPermission, onlyCameraPermission, onlyMPPermission } = callRelatedPermissions;
  if (isMissing(camera) && isMissing(microphone)) return camAndMPPermission;
  if (camera === 'authorized' && isMissing(microphone)) return onlyMPPermission;
  if (isMissing(camera) && microphone === 'authorized') return onlyCameraPermission;
  return undefined;
}

type AlertButton = { text: string; type: 'orange-link'; onPress: Action };
type Explanation = {
  screenName?: string;
  patient?: Maybe<Profile>;
  /** The doctor's name, or "the doctor". */
  doctor: string;
  showVelAlert: (alert: {
    title: string;
    description: string;
    unDismissable: boolean;
    ctaContainerStyle: { justifyContent: 'flex-end' };
    CTAs: AlertButton[];
  }) => void;
  hideVelAlert: Action;
  /** Counts on Android; on iOS the user always has to choose. */
  isUnDismissable?: boolean;
  /** Runs after either choice. */
  onChosen?: Action;
};

/** Explains before a consultation why it needs what is still missing, and then asks for it. */
export async function overlyCallPermissions(explanation: Explanation) {
  const { patient, doctor, screenName, showVelAlert, hideVelAlert, onChosen } = explanation;
  const choose = (event: Parameters<typeof postCleverTapEvent>[0]) => {
    hideVelAlert();
    postCleverTapEvent(event, { screen: 'Appointment Screen' });
    onChosen?.();
  };
  try {
    const { camera, microphone } = await checkPermissions(['camera', 'microphone']);
    const text = explanationFor(camera, microphone);
    if (!text) return;
    showVelAlert({
      title: `Hi${ifKnown` ${patient?.firstName}`} :)`,
      description: text.replace('{0}', () => doctor),
      unDismissable: osName === 'ios' || Boolean(explanation.isUnDismissable),
      ctaContainerStyle: { justifyContent: 'flex-end' },
      CTAs: [
        {
          text: 'NOT NOW',
          type: 'orange-link',
          onPress: () => choose('User clicked on Not now for permissions'),
        },
        {
          text: 'ALLOW',
          type: 'orange-link',
          onPress: () => {
            choose('User clicked on Allow for permissions');
            void callPermissions(undefined, screenName, patient);
          },
        },
      ],
    });
  } catch {
    // The call itself asks again.
  }
}
