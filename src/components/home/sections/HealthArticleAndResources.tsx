/*
 * Builds one card from three parts: a picture band with a heading, a block about articles, and the
 * help buttons. The outer component splits its props between the last two: title, description and
 * the article handler go to the content block, the rest to CovidHelpButtonContainer. It is
 * memoised, so it skips a render only while the parent passes the same strings and the same
 * handler functions.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { tileStyles } from '@/components/shared/homePages/tiles/tileStyles';
import { LatestArticle } from '@/components/ui/icons/LatestArticle';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { CovidHelpButtonContainer, type HelpActions } from './CovidHelpButtonContainer';
import { IconTitleButton } from './IconTitleButton';

type ContentProps = { title: string; description: string; onPressReadArticles: () => void };

/** The way to articles, and to pages that help to stay healthy. */
export const HealthArticleAndResources = memo(function HealthArticleAndResources({
  title,
  description,
  onPressReadArticles,
  ...helpActions
}: ContentProps & HelpActions) {
  // Whatever is not named in the parameters lands in helpActions and is passed on to the help
  // buttons. A new prop meant for the content block must therefore be named there too.
  return (
    <View style={[tileStyles.tile, styles.card]}>
      <View style={styles.band}>
        <Picture
          source={require('@/images/home/health_articles.webp')}
          resizeMode="stretch"
          style={styles.picture}
        />
        <Text style={styles.heading}>{common.healthcareEcosystemBannerText}</Text>
        <Text style={styles.intro}>{common.healthcareEcosystemBannerDescription}</Text>
      </View>
      <HealthArticleAndResourcesContent
        title={title}
        description={description}
        onPressReadArticles={onPressReadArticles}
      />
      <CovidHelpButtonContainer {...helpActions} />
    </View>
  );
});

/**
 * Ends with a dashed line because the help buttons follow directly below it in the card.
 */
export const HealthArticleAndResourcesContent = ({
  title,
  description,
  onPressReadArticles,
}: ContentProps) => (
  <View style={styles.content}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.description}>{description}</Text>
    <IconTitleButton
      iconBase={LatestArticle}
      title={common.readLatestArticles}
      onPress={onPressReadArticles}
    />
    <View style={styles.divider} />
  </View>
);

/**
 * The picture fills the band out of the layout flow and comes first among its children, so the
 * texts are drawn over it. The content block has no bottom padding, as the button container below
 * brings 16 of its own.
 */
const styles = StyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16 },
  band: { height: 150, justifyContent: 'center', gap: 8, paddingHorizontal: 16 },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  heading: { ...fonts.IBMPlexSansBold(20), lineHeight: 26, color: colors.WHITE },
  // Beside the person in the picture.
  intro: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, maxWidth: '68%', color: colors.WHITE },
  content: { padding: 16, paddingBottom: 0 },
  title: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, color: colors.COMPLETE_STATUS_TEXT },
  description: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 20,
    marginTop: 2,
    marginBottom: 12,
    color: colors.LIGHT_BLUE,
  },
  divider: {
    height: 1,
    marginTop: 16,
    borderWidth: 0.5,
    borderStyle: 'dashed',
    borderColor: colors.PALE_GRAY,
  },
});
