import { View } from 'react-native';
import { EmptyProgress } from '@/components/ui/icons/EmptyProgress';
import { FilledProgress } from '@/components/ui/icons/FilledProgress';

const bar = { width: 49, height: 4, borderRadius: 8 };

export const ProgressView = ({ isFilled }: { isFilled: boolean }) => (
  <View style={{ padding: 2 }}>
    {isFilled ? <FilledProgress style={bar} /> : <EmptyProgress style={bar} />}
  </View>
);
