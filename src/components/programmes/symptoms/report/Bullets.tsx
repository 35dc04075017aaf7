import { View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { texts } from './texts';

/** A short heading over its points. */
export const Bullets = ({ heading, lines }: { heading?: string; lines: readonly string[] }) => (
  <View>
    <Text style={texts.name}>{heading}</Text>
    {lines.map((line, at) => (
      <Text key={`${at} ${line}`} style={texts.plain}>{`  • ${line}`}</Text>
    ))}
  </View>
);
