/*
 * Draws one piece of a progress bar, filled or empty as the parent says.
 */
import { View } from 'react-native';
import { EmptyProgress } from '@/components/ui/icons/EmptyProgress';
import { FilledProgress } from '@/components/ui/icons/FilledProgress';

/**
 * Up to 49 wide, and narrower when the row has less room.
 */
const bar = { width: 49, maxWidth: '100%', height: 4, borderRadius: 8 } as const;

export const ProgressView = ({ isFilled }: { isFilled: boolean }) => (
  <View style={{ flexShrink: 1, padding: 2 }}>
    {isFilled ? <FilledProgress style={bar} /> : <EmptyProgress style={bar} />}
  </View>
);
