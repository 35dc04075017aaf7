import { StyleSheet } from 'react-native';
import { TextButton } from '@/components/ui/TextButton';

type KnowLinkProps = {
  title: string;
  /** Tells the links of a page apart for those who only hear them. */
  about?: string;
  isOpen?: boolean;
  onPress: () => void;
};

export const KnowLink = ({ title, about, isOpen, onPress }: KnowLinkProps) => (
  <TextButton
    title={title}
    accessibilityLabel={about ? `${title}, ${about}` : title}
    aria-expanded={isOpen}
    onPress={onPress}
    style={styles.link}
  />
);

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start', paddingVertical: 4 } });
