/*
 * Lays out a web page under a header whose logo closes the screen. All state and decisions come
 * from useSitePage; the view only connects the web page's events to it.
 */
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { Spinner } from '@/components/ui/Spinner';
import { colors } from '@/components/ui/theme';
import { isAndroid } from '@/platform/logging';
import { WebPage } from '@/platform/webPage';
import { RefusedPage } from './RefusedPage';
import { useSitePage, type SitePageProps } from './useSitePage';

/** A page of the web site on a screen of its own. */
export function SitePage(props: SitePageProps) {
  // Refusal and page exclude each other, and after a failure neither shows. Without an address
  // only the spinner stands below the header, since the status is still loading.
  const state = useSitePage(props);
  return (
    <View style={styles.screen}>
      <Header leftIcon="logo" onPressLeftIcon={state.close} />
      {state.isRefused && <RefusedPage />}
      {state.isShown && (
        <KeyboardRoom enabled={isAndroid()} style={styles.screen}>
          <WebPage
            ref={state.page}
            url={props.address}
            userAgent={props.userAgent}
            onMessage={state.hear}
            onNavigate={state.move}
            mayOpen={state.mayOpen}
            onFailed={state.fail}
          />
        </KeyboardRoom>
      )}
      <Spinner visible={state.isLoading} spinnerProps={{ color: colors.LIGHT_BLUE }} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
});
