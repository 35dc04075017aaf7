import { View } from 'react-native';
import { EmptyProgress } from '@/components/ui/icons/EmptyProgress';
import { FilledProgress } from '@/components/ui/icons/FilledProgress';

export const ProgressView = ({ isFilled }: { isFilled: boolean }) => (
  <View style={{ padding: 2 }}>{isFilled ? <FilledProgress /> : <EmptyProgress />}</View>
);
