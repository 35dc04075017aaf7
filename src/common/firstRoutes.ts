/** The routes that the start and login open. The other two hundred names come with the screens behind them. */
export const FirstRoutes = {
  SplashScreen: 'SplashScreen',
  Login: 'Login',
  OTPVerification: 'OTPVerification',
  MultiSignup: 'MultiSignup',
  TabBar: 'TabBar',
  CommonWebView: 'CommonWebView',
} as const;
