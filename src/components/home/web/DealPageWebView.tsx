/*
 * Lays out the deal page: a header with logo and cart, the web view in the middle and the tab bar
 * below. Decisions are left to useDealPage, which gives the address, the flags and the handlers.
 * The web view asks it before following a link, reports each move to it and lets it leave when
 * loading fails.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { BottomTabBar } from '@/components/ui/BottomTabBar';
import { Header } from '@/components/ui/Header';
import { CartIcon } from '@/components/ui/icons/CartIcon';
import { Spinner } from '@/components/ui/Spinner';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { WebPage } from '@/platform/webPage';
import type { HomeNavigation } from '@/components/shared/homePages/types';
import { RefusedPage } from '@/components/shared/sitePages/RefusedPage';
import { useDealPage, type DealPageParams } from './useDealPage';

/**
 * The tab bar takes two event senders; on this page its presses send nothing through them.
 */
const sendNothing = () => {};

/** A deal of the pharmacy or a partner's campaign, whose links lead into the application. */
export function DealPageWebView() {
  // The route may come without params. The empty object lets the hook take its fields apart all
  // the same.
  const { params = {} } = useRoute<RouteProp<{ DealPageWebView: DealPageParams | undefined }>>();
  const navigation = useNavigation<HomeNavigation>();
  const state = useDealPage(params);

  // The refusal and the web view exclude each other. An allowed page still waits for its address,
  // which is undefined while the token is being fetched; the spinner covers that gap because
  // loading starts as true. A campaign differs in two ways: it gets the "mobile_app" user agent
  // and has no tab bar.
  return (
    <View style={styles.screen}>
      <Header
        leftIcon="logo"
        onPressLeftIcon={() => navigation.navigate(AppRoutes.TabBar)}
        rightComponent={
          <Touchable {...generateTestID('button-cart')} accessibilityLabel="Cart" onPress={state.openCart}>
            <CartIcon />
          </Touchable>
        }
      />
      <View style={styles.screen}>
        {!state.mayOpenPage && <RefusedPage />}
        {state.mayOpenPage && !!state.address && (
          <WebPage
            url={state.address}
            userAgent={state.isCampaign ? 'mobile_app' : undefined}
            onNavigate={state.move}
            mayOpen={state.mayOpen}
            onFailed={state.leave}
          />
        )}
        <Spinner visible={state.mayOpenPage && state.isLoading} backgroundColor={colors.WHITE} />
      </View>
      {!state.isCampaign && (
        <BottomTabBar
          showPopUp={false}
          postHomeFireBaseEvent={sendNothing}
          postHomeCleverTapEvent={sendNothing}
          currentPatient={state.patient}
          isDiagnosticOrvanaSubscription={false}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.WHITE } });
