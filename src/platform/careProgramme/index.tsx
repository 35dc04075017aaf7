import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, Modal, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { callService } from '@/platform/localServices';
import { WebPage } from '@/platform/webPage';

/** What the partner's kit wants to know before it shows a programme. */
export type CareProgramme = {
  /** A token that the partner has made for this person; it holds for a few minutes. */
  token: string;
  uhid: string;
  name: string;
  programmeId: string;
  programmeKey: string;
  /** The back end that the partner shall talk to; empty for one that it does not know. */
  environment: string;
  /** Where the partner's messages reach this phone. */
  deviceToken: string;
};

type CareProgrammeViewProps = {
  programme: CareProgramme;
  /** The user has left the programme. */
  onClose: () => void;
  onFailed: (error: unknown) => void;
};

/** A care programme over the whole screen. */
export function CareProgrammeView({ programme, onClose, onFailed }: CareProgrammeViewProps) {
  const [page, setPage] = useState<string>();
  const fail = useEffectEvent(onFailed);
  useEffect(() => {
    let isShown = true;
    callService<{ page: string }>('care-programme', programme).then(
      (answer) => isShown && setPage(answer.page),
      (error: unknown) => isShown && fail(error),
    );
    return () => {
      isShown = false;
    };
  }, [programme]);

  return (
    <Modal animationType="slide" onRequestClose={onClose}>
      <SafeAreaView style={styles.screen}>
        {page === undefined ? (
          <ActivityIndicator size="large" accessibilityLabel="Loading" style={styles.waiting} />
        ) : (
          <WebPage
            title="Care programme"
            url={page}
            onMessage={(text) => text === '"back"' && onClose()}
            onFailed={() => onFailed(new Error('The programme did not load'))}
          />
        )}
      </SafeAreaView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  waiting: { flex: 1 },
});
