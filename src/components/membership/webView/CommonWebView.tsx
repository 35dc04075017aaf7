/*
 * Draws a web page with an optional header above it, or a notice when its address may not be
 * opened. The hook decides both and supplies the handlers: messages go to hear, page changes to
 * move, and a failure to leave, which the header button uses too. The spinner covers the first
 * load and the fetching of an appointment.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { VeloraPharmacyLogo } from '@/components/ui/icons/VeloraPharmacyLogo';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { isAndroid } from '@/platform/logging';
import { mayOpenAddress } from '@/helpers/ownHosts';
import { generateTestID } from '@/helpers/testId';
import { WebPage } from '@/platform/webPage';
import type { CommonWebViewParams } from '@/components/shared/plans/webPage/model';
import { useCommonWebView } from './useCommonWebView';

const NOT_OPENED = 'This page cannot be opened in the application.';

/** The one screen for web pages. */
export function CommonWebView() {
  // The route may be opened without params, and the hook needs an object to read from.
  const { params = {} } = useRoute<RouteProp<{ CommonWebView: CommonWebViewParams | undefined }>>();
  const { isAskVelora, title } = params;
  const state = useCommonWebView(params);
  // A refused page has the header in any case: hideHeader with an address that may not open still
  // shows it, so the user can get away.
  const hasHeader = !(isAskVelora || params.hideHeader) || !state.mayOpen;

  // An address that may open can still be absent while the token is awaited. The web page is not
  // mounted until then, and the spinner shows because loading starts as true.
  return (
    <View style={styles.screen}>
      {hasHeader && <PageHeader params={params} onLeave={state.leave} onPressHelp={state.openHelp} />}
      {state.mayOpen ? (
        <KeyboardRoom enabled={isAndroid()} style={styles.fill}>
          {!!state.address && (
            <WebPage
              ref={state.page}
              title={title}
              url={state.address}
              onMessage={state.hear}
              onNavigate={state.move}
              mayOpen={mayOpenAddress}
              onFailed={state.leave}
            />
          )}
        </KeyboardRoom>
      ) : (
        <Text role="alert" style={styles.notOpened}>
          {NOT_OPENED}
        </Text>
      )}
      <Spinner
        visible={state.mayOpen && state.isLoading}
        backgroundColor={isAskVelora ? colors.WHITE : undefined}
      />
    </View>
  );
}

type PageHeaderProps = { params: CommonWebViewParams; onLeave: () => void; onPressHelp: () => void };

/**
 * Both forms of the header call the same onLeave. Whether that goes back or home is settled in the
 * hook, so the close icon and the logo differ in looks only.
 */
function PageHeader({ params, onLeave, onPressHelp }: PageHeaderProps) {
  // Without a help button nothing is spread, so the header receives neither the icon nor its
  // handler.
  const right = params.helpButton ? { rightIcon: 'circleHelp', onPressRightIcon: onPressHelp } : {};
  // The pharmacy logo wins over isGoBack, which then no longer affects the icon.
  if (!params.showVeloraPharmacyIcon)
    return (
      <Header
        leftIcon={params.isGoBack ? 'close' : 'logo'}
        onPressLeftIcon={onLeave}
        title={params.title}
        {...right}
      />
    );
  return (
    <Header
      leftComponent={
        <Touchable {...generateTestID('button-pharmacyLogo')} accessibilityLabel="Home" onPress={onLeave}>
          <VeloraPharmacyLogo style={styles.logo} resizeMode="contain" />
        </Touchable>
      }
      title={params.title}
      {...right}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  fill: { flex: 1 },
  logo: { width: 40, height: 40 },
  notOpened: { ...fonts.IBMPlexSansMedium(15), margin: 40, textAlign: 'center', color: colors.SHERPA_BLUE },
});
