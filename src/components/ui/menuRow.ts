/*
 * Types for one row of a menu: the option it shows, and the state, press handler and styles handed
 * to it.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export type MaterialMenuOption = {
  key: string | number;
  value: string | number;
  relation?: string | null;
  photoUrl?: string | null;
  /** The profile's hospital ID is the primary one. */
  isPrimary?: boolean | null;
};

export type MenuRowProps = {
  option: MaterialMenuOption;
  selected: boolean;
  isNew: boolean;
  onPress: () => void;
  containerStyle: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
};
