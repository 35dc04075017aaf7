import Constants from 'expo-constants';

/** What the web pages inside the application call themselves towards their servers. */
export const getUserAgent = async () => (await Constants.getWebViewUserAgentAsync()) ?? '';
