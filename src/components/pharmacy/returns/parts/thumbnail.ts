import { StyleSheet } from 'react-native';

/** The frame of what is shown small until it is tapped. */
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
