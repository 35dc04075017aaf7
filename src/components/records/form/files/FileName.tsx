import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';

/** Tells documents apart that all have the same picture. */
export const FileName = ({ name }: { name: string }) => (
  <Text numberOfLines={1} ellipsizeMode="middle" style={style}>
    {name}
  </Text>
);

const style = {
  ...fonts.IBMPlexSansMedium(11),
  maxWidth: '100%',
  marginTop: 4,
  paddingHorizontal: 6,
  color: colors.SHERPA_BLUE,
} as const;
