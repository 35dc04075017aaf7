/*
 * Draws stories as picture tiles in a strip and opens the pressed one in the web view. The list is
 * cut to maxCount first, and both the layout and the rank that is reported follow the cut list. A
 * press posts the banner event, tells the parent and then navigates, in that order.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import type { VisualStory } from '@/api/contentTypes';
import { AppRoutes } from '@/common/routes';
import { useReader } from '@/components/shared/booking/useReader';
import { CachedImage } from '@/components/ui/CachedImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { consultation } from '@/config/strings/consultations';
import { generateTestID } from '@/helpers/testId';
import { dataToRenderWithMaxCount } from '@/helpers/values';
import { useConsultData } from '@/providers/ConsultData';
import { CardStrip } from '../../home/sections/CardStrip';
import { postBannerClicked } from '../../home/sections/events';
import type { SectionCardProps } from '../../home/types';

/** Illustrated stories about health, each on a page of its own. */
export function VisualStories({ data, maxCount, onItemClick }: SectionCardProps<VisualStory>) {
  const navigation = useNavigation<Navigation>();
  const { width } = useWindowDimensions();
  const { isCorporateUser, otherConsultPackages } = useConsultData();
  const reader = useReader();
  const shown = dataToRenderWithMaxCount(data, maxCount);
  // Counted after the cut, so a single visible story gets the wide tile and the larger type even
  // if data holds more.
  const isAlone = shown.length === 1;

  // The rank counts from 1: the caller passes index + 1, so the first tile reports 1.
  function open({ title, visualStoryTargetUrl: url }: VisualStory, rank: number) {
    postBannerClicked(reader, title, { isCorporateUser, otherConsultPackages });
    // ItemCountWidget carries the limit, not the number of tiles drawn, and is empty when no limit
    // was given.
    onItemClick?.(
      { ItemCountWidget: maxCount, ItemRank: rank, ItemTitle: title, ItemID: 'NA' },
      'Item Selected',
    );
    navigation.navigate(AppRoutes.CommonWebView, { url, isGoBack: true, title });
  }

  // A lone tile is the window less 32, so 358 in a window of 390; otherwise each is 184 wide. The
  // picture comes before the words and fills the tile, so the words are painted over it.
  return (
    <CardStrip onItemClick={onItemClick}>
      {shown.map((story, index) => (
        <Touchable
          key={index}
          {...generateTestID('button-visualStory')}
          accessibilityLabel={story.title ?? ''}
          opacity={0.7}
          onPress={() => open(story, index + 1)}
          style={[styles.tile, { width: isAlone ? width - 32 : 184 }]}
        >
          <CachedImage
            source={{ uri: story.visualStoryImageUrl ? `${story.visualStoryImageUrl}?imwidth=300` : '' }}
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
          />
          <View style={styles.words}>
            <Text style={[styles.title, isAlone && styles.largeTitle]}>{story.title}</Text>
            <Text style={[styles.hint, isAlone && styles.largeHint]}>
              {consultation.tapToContinueExploring}
            </Text>
          </View>
        </Touchable>
      ))}
    </CardStrip>
  );
}

/**
 * The large styles hold only a font size and come second in their arrays, so they keep the font
 * and colour of the base style. The hidden overflow clips the picture to the round corners.
 */
const styles = StyleSheet.create({
  tile: { overflow: 'hidden', height: 257, borderRadius: 8, backgroundColor: colors.LIGHT_BLUE },
  words: { flex: 1, justifyContent: 'space-between', padding: 16 },
  title: { ...fonts.IBMPlexSansSemiBold(14), textAlign: 'center', color: colors.WHITE },
  largeTitle: { fontSize: 20 },
  hint: { ...fonts.IBMPlexSansMedium(12), textAlign: 'center', color: colors.WHITE },
  largeHint: { fontSize: 16 },
});
