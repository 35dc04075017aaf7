import { useRoute } from '@react-navigation/native';
import { Text } from '@/components/ui/Text';

/** Told the name and the parameters of each screen that opens in place of a real one. */
export const opened = jest.fn<void, [string, object | undefined]>();

/** Stands in for the screens that a tested one leads to. */
export function Opened() {
  const { name, params } = useRoute();
  opened(name, params);
  return <Text>Opened</Text>;
}
