/*
 * A card that unfolds into a list of links, each opening its address in the in-app web view. The
 * card only keeps whether it is open; title, icon and pages come from the caller. Pressing a link
 * goes through useNavigation, so the card must be rendered below a navigator.
 */
import { useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Down } from '@/components/ui/icons/Down';
import { ListCard } from '@/components/ui/ListCard';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/**
 * Each url is also the React key of its link, so it must be unique within one list. The title
 * serves as the visible text, the accessibility label and part of the test id.
 */
type AboutCardProps = {
  title: string;
  icon: ReactNode;
  pages: readonly { title: string; url: string }[];
};

/** Opens to a list of pages on one of the web sites. */
export function AboutCard({ title, icon, pages }: AboutCardProps) {
  const navigation = useNavigation<Navigation>();
  // Each card has its own flag, so opening one does not close another. The links are mounted only
  // while it is true, and the style that adjusts the padding is applied under the same condition.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <ListCard
      title={title}
      leftIcon={icon}
      rightIcon={isOpen ? <Down /> : undefined}
      onPress={() => setIsOpen(!isOpen)}
      container={isOpen && styles.open}
    >
      {isOpen && (
        <View style={styles.pages}>
          {pages.map((page) => (
            <Touchable
              key={page.url}
              {...generateTestID(`button-${page.title}`)}
              role="link"
              accessibilityLabel={page.title}
              onPress={() =>
                navigation.navigate(AppRoutes.CommonWebView, {
                  url: page.url,
                  showVeloraPharmacyIcon: true,
                })
              }
              style={styles.page}
            >
              <Text style={styles.text}>{page.title}</Text>
            </Touchable>
          ))}
        </View>
      )}
    </ListCard>
  );
}

const styles = StyleSheet.create({
  // Keeps the title where it stands in the closed card.
  open: { paddingTop: 5 },
  pages: { paddingLeft: 36, paddingBottom: 8 },
  page: { minHeight: 44, justifyContent: 'center' },
  text: { ...fonts.IBMPlexSansMedium(15), color: colors.SHERPA_BLUE },
});
