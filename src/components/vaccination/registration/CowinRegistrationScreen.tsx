/*
 * Puts the steps of the registration on one screen: the form until a code has been sent, then the
 * page for the code, and at last the notice on top. A single useRegistration call feeds them all,
 * so the entries outlive the change of pages.
 */
import { View } from 'react-native';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { Header } from '@/components/ui/Header';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { CodePage } from './CodePage';
import { FormPage } from './FormPage';
import { RegisteredNotice } from './RegisteredNotice';
import { useRegistration } from './useRegistration';

/** Registers whoever is vaccinated with the government's registry. */
export function CowinRegistrationScreen() {
  const work = useRegistration();
  // The referenceId is compared with undefined below because it may be '' when the registry names
  // none, and the notice has to appear even then.
  const { referenceId, isCodeSent, isBusy } = work;
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={work.goBack} title="COWIN REGISTRATION" />
      <FormScrollView>{isCodeSent ? <CodePage work={work} /> : <FormPage work={work} />}</FormScrollView>
      <Spinner visible={isBusy} />
      {referenceId !== undefined && (
        <RegisteredNotice referenceId={referenceId} onClose={work.closeNotice} onDone={work.goBack} />
      )}
    </View>
  );
}
