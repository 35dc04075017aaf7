import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';

type KnowLinkProps = {
  title: string;
  /** Tells the links of a page apart for those who only hear them. */
  about?: string;
  isOpen?: boolean;
  onPress: () => void;
};

export const KnowLink = ({ title, about, isOpen, onPress }: KnowLinkProps) => (
  <Touchable
    accessibilityLabel={about ? `${title}, ${about}` : title}
    aria-expanded={isOpen}
    onPress={onPress}
    style={styles.link}
  >
    <Text style={viewStyles.yellowTextStyle}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start', paddingVertical: 4 } });
