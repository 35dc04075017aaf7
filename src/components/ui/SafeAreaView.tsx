import { use } from 'react';
import { View, type ViewProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { noEdges } from './windowEdges';

/** The page of a layer over the whole window. A screen needs none. */
export function SafeAreaView({ style, ...props }: ViewProps) {
  const { top, right, bottom, left } = use(SafeAreaInsetsContext) ?? noEdges;
  return (
    <View
      {...props}
      style={[style, { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left }]}
    />
  );
}
