import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { target } from '@/platform/os';
import { Text } from './Text';
import { wordsIn } from './wordsIn';

/** A price that does not apply, or no longer: struck out, and named as such for screen readers. */
export const OldPrice = ({ style, ...props }: ComponentProps<typeof Text>) => (
  <Text
    {...props}
    // In browsers a plain text bears no name.
    role={target === 'web' ? 'img' : undefined}
    accessibilityLabel={`Instead of ${wordsIn(props.children)}`}
    style={[styles.struck, style]}
  />
);

const styles = StyleSheet.create({ struck: { textDecorationLine: 'line-through' } });
