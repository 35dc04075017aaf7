import { createContext, useContext, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { Sound } from '@/platform/sound';

export type AlertAction = {
  text: string;
  onPress?: () => void;
  type?: 'orange-link' | 'white-button' | 'orange-button';
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export type VelAlertOptions = {
  title?: string;
  description?: string;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  opacity?: number;
  /** Neither the back key nor a tap beside the card closes it. */
  unDismissable?: boolean;
  /** Later alerts wait until the user has closed this one, which each of its actions does. */
  untilAnswered?: boolean;
  /** The alert stays when the user's session ends. */
  isForEverybody?: boolean;
  /** Runs after every back key press and every tap beside the card, closed or not. */
  onPressOutside?: () => void;
  /** With `physical`, `physicalText` stands in place of the description. */
  physical?: boolean;
  physicalText?: ReactNode;
  removeTopIcon?: boolean;
  showCloseIcon?: boolean;
  onCloseIconPress?: () => void;
  /** Stands in place of the "OK, GOT IT" button. */
  children?: ReactNode;
  CTAs?: AlertAction[];
  ctaContainerStyle?: StyleProp<ViewStyle>;
  /** Runs in place of closing the alert. */
  onPressOk?: () => void;
};

export type MedFeedback = { visible: boolean; title: string; subtitle: string; transactionId: string };

export type UIElements = {
  loading: boolean;
  /** A plain flag: the first `setLoading(false)` hides the loader, whoever showed it. */
  setLoading: (flag: boolean) => void;
  /** Replaces an alert that shows, unless that one must be answered. */
  showVelAlert: (options: VelAlertOptions) => void;
  hideVelAlert: () => void;
  /** Takes back this one alert, whatever else shows. */
  takeBackAlert: (options: VelAlertOptions) => void;
  setMedFeedback: (record: MedFeedback) => void;
  setPrevVolume: () => Promise<void>;
  maxVolume: () => Promise<void>;
  /** The three sounds are absent until they are loaded. */
  audioTrack?: Sound;
  joinAudioTrack?: Sound;
  disconnectAudioTrack?: Sound;
};

// Outside the provider nothing can be shown, so the functions that show something are absent there.
const outsideProvider = { loading: false, setPrevVolume: async () => {}, maxVolume: async () => {} };

export const UIElementsContext = createContext(outsideProvider as unknown as UIElements);

export const useUIElements = () => useContext(UIElementsContext);
