import { lazy, Suspense, useEffect, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View, type KeyDownEvent } from 'react-native';
import { firstScreenStands, nextScreenIsHere } from '@/common/firstScreen';
import { onSignOut } from '@/common/session';
import type { Sound } from '@/platform/sound';
import { Spinner } from './Spinner';
import { UIElementsContext, type MedFeedback, type VelAlertOptions } from './UIElementsContext';
import { useBackPress } from './useBackPress';

export { useUIElements } from './UIElementsContext';

const later = () => import('./laterElements');

const MedAndTestFeedbackPopup = lazy(async () => {
  const { MedAndTestFeedbackPopup: popup } = await (await later()).feedbackPopup();
  return { default: popup };
});

const fetchAlertLayer = async () => (await later()).alertLayer();
const AlertLayer = lazy(fetchAlertLayer);

/**
 * Adds an alert to those that wait; the first one shows. It replaces the others, except those that must be answered.
 * The same message may arrive by two ways and is one alert.
 */
function withAlert(alerts: VelAlertOptions[], added: VelAlertOptions) {
  const isSame = ({ title, description }: VelAlertOptions) =>
    title === added.title && description === added.description;
  return alerts.some(isSame)
    ? alerts.map((alert) => (isSame(alert) ? added : alert))
    : [...alerts.filter(({ untilAnswered }) => untilAnswered), added];
}

/** Pressing any of the actions closes the alert first. */
const closedByActions = (alert: VelAlertOptions, close: () => void): VelAlertOptions => ({
  ...alert,
  CTAs: alert.CTAs?.map((action) => ({
    ...action,
    onPress: () => {
      close();
      action.onPress?.();
    },
  })),
});

const noFeedback: MedFeedback = { visible: false, title: '', subtitle: '', transactionId: '' };

const fetchCallSounds = async () => (await later()).callSounds();
const maxVolume = async () => (await fetchCallSounds()).maxVolume();
const setPrevVolume = async () => (await fetchCallSounds()).setPrevVolume();

type CallSounds = { audioTrack: Sound; joinAudioTrack: Sound; disconnectAudioTrack: Sound };
let callSounds: Promise<CallSounds> | undefined;

async function loadCallSounds(): Promise<CallSounds> {
  const { loadSound } = await (await later()).sound();
  return {
    audioTrack: loadSound('incallmanager_ringtone.mp3'),
    joinAudioTrack: loadSound('join_sound.mp3'),
    disconnectAudioTrack: loadSound('left_sound.mp3'),
  };
}

/** What takes no touches must not be pressed from a keyboard either. */
function ignoreKey(event: KeyDownEvent) {
  event.stopPropagation();
  if (event.nativeEvent.key === 'Enter' || event.nativeEvent.key === ' ') event.preventDefault();
}

/** The application's one alert, one loader and one set of call sounds, over whatever it wraps. */
export function UIElementsProvider({ children }: { children: ReactNode }) {
  const [loading, setLoading] = useState(false);
  const [alerts, setAlerts] = useState<VelAlertOptions[]>([]);
  const [medFeedback, setMedFeedback] = useState(noFeedback);
  const [sounds, setSounds] = useState<CallSounds>();

  useEffect(() => {
    callSounds ??= nextScreenIsHere.then(loadCallSounds);
    // Without its sounds a call still works.
    callSounds.then(setSounds, () => {});
    // The alert's code is fetched ahead: it may have to say that the connection is gone.
    firstScreenStands.then(fetchAlertLayer).catch(() => {});
  }, []);

  // Alerts also lie over login, where the next user must not see those of the last one.
  useEffect(
    () =>
      onSignOut(() => {
        setAlerts((present) => present.filter(({ isForEverybody }) => isForEverybody));
        setMedFeedback(noFeedback);
        setLoading(false);
      }),
    [],
  );

  const showVelAlert = (options: VelAlertOptions) => {
    Keyboard.dismiss();
    setAlerts((present) => withAlert(present, options));
  };
  const hideVelAlert = () => setAlerts((present) => present.filter(({ untilAnswered }) => untilAnswered));
  const takeBackAlert = (options: VelAlertOptions) =>
    setAlerts((present) => present.filter((other) => other !== options));
  const [alert] = alerts;
  const closeAlert = () => takeBackAlert(alert);

  const pressOutside = () => {
    if (!alert?.unDismissable) closeAlert();
    alert?.onPressOutside?.();
  };
  useBackPress(loading || Boolean(alert), pressOutside);

  return (
    <UIElementsContext
      value={{
        loading,
        setLoading,
        showVelAlert,
        hideVelAlert,
        takeBackAlert,
        setMedFeedback,
        setPrevVolume,
        maxVolume,
        ...sounds,
      }}
    >
      <View style={styles.fill}>
        <View
          style={styles.fill}
          pointerEvents={loading ? 'none' : 'auto'}
          onKeyDownCapture={loading ? ignoreKey : undefined}
        >
          {children}
          {medFeedback.visible && (
            <Suspense fallback={null}>
              <MedAndTestFeedbackPopup feedback={medFeedback} onComplete={() => setMedFeedback(noFeedback)} />
            </Suspense>
          )}
          {loading && <Spinner />}
        </View>
        {alert && (
          <Suspense>
            <AlertLayer
              options={alert.untilAnswered ? closedByActions(alert, closeAlert) : alert}
              onPressOutside={pressOutside}
              onHide={closeAlert}
            />
          </Suspense>
        )}
      </View>
    </UIElementsContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
