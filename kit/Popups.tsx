/*
 * Offers a button for each alert, loader and popup. They take two paths: the alerts, the loader
 * and the medicine feedback are requested through useUIElements and need its provider above this
 * component, while the offline and the other feedback popups are drawn here, in a Modal, according
 * to local state.
 */
import { useState, type ReactNode } from 'react';
import { Modal } from 'react-native';
import { Button } from '@/components/ui/Button';
import { FeedbackPopup } from '@/components/ui/FeedbackPopup';
import { NoInterNetPopup } from '@/components/ui/NoInterNetPopup';
import { useUIElements } from '@/components/ui/UIElements';
import { Section } from './Section';

export function Popups() {
  const { showVelAlert, hideVelAlert, setLoading, setMedFeedback } = useUIElements();
  // A single value, so at most one of these popups is open. Anything but 'offline' is passed on as
  // the `type` of FeedbackPopup, so a new value must be one that it accepts.
  const [popup, setPopup] = useState<'offline' | 'CONSULT' | 'DIAGNOSTICS'>();
  // Serves every way out of the local popups: the Modal's close request, such as the back button
  // on Android, as well as the callbacks of the popups. It takes no argument, so
  // `setShowFeedbackPopup` closes the popup whatever it is called with.
  const close = () => setPopup(undefined);

  const alert = () =>
    showVelAlert({ title: 'Hi :)', description: 'Your appointment is confirmed for tomorrow at 9:30 AM.' });
  // With `unDismissable` set, the ways out are the ones given here: the close icon and both
  // actions call hideVelAlert, and no order is touched.
  const alertWithActions = () =>
    showVelAlert({
      title: 'Cancel this order?',
      description: 'The amount comes back to your account within seven days.',
      unDismissable: true,
      showCloseIcon: true,
      onCloseIconPress: hideVelAlert,
      CTAs: [
        { text: 'KEEP IT', type: 'white-button', onPress: hideVelAlert },
        { text: 'CANCEL', type: 'orange-button', onPress: hideVelAlert },
      ],
    });
  // Nothing else here ends the loader, so the timer does it after three seconds.
  const load = () => {
    setLoading(true);
    setTimeout(() => setLoading(false), 3000);
  };

  return (
    <Section title="Alert, loader, popups">
      <Button title="ALERT" onPress={alert} />
      <Button title="ALERT WITH ACTIONS" onPress={alertWithActions} />
      <Button title="LOADER" onPress={load} />
      <Button
        title="LOADER AND ALERT"
        onPress={() => {
          // Loader and alert are requested in the same press, so the provider has to deal with
          // both at once. The timer in `load` ends the loader and leaves the alert alone.
          load();
          alert();
        }}
      />
      <Button title="NO INTERNET" onPress={() => setPopup('offline')} />
      <Button title="CONSULT FEEDBACK" onPress={() => setPopup('CONSULT')} />
      <Button title="LAB TEST FEEDBACK" onPress={() => setPopup('DIAGNOSTICS')} />
      <Button
        title="MEDICINE FEEDBACK"
        onPress={() =>
          setMedFeedback({
            visible: true,
            title: 'Medicines — #12345',
            subtitle: 'Delivered On: 3 Mar 2025',
            transactionId: '12345',
          })
        }
      />
      {popup && (
        <OverThePage onClose={close}>
          {popup === 'offline' ? (
            <NoInterNetPopup onClickClose={close} />
          ) : (
            <FeedbackPopup
              isVisible
              type={popup}
              title="We value your feedback! :)"
              description="How was your overall experience?"
              info={{ title: 'Dr. Meera Nair', description: 'Today, 9:30 AM' }}
              transactionId="1"
              onComplete={close}
              setShowFeedbackPopup={close}
            />
          )}
        </OverThePage>
      )}
    </Section>
  );
}

/** A screen draws its popups over itself; this page is one long scroll, so they need a layer. */
const OverThePage = ({ children, onClose }: { children: ReactNode; onClose: () => void }) => (
  <Modal transparent onRequestClose={onClose}>
    {children}
  </Modal>
);
