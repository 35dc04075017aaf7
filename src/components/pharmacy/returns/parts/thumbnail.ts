import { StyleSheet } from 'react-native';

/** The frame of a small picture or document. */
export const thumbnail = StyleSheet.create({
  frame: {
    width: 64,
    height: 64,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: '#00B38E',
  },
});
