/*
 * Shows a section's banner images in a sideways strip and opens the page behind the one that is
 * tapped. A tap navigates first, then tells the page through `onItemClick` and sends the analytics
 * event, both with the same rank.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { Reader } from '@/components/shared/booking/useReader';
import { followLink } from '@/components/shared/homePages/medibar/followLink';
import { CachedImage } from '@/components/ui/CachedImage';
import { Touchable } from '@/components/ui/Touchable';
import { pictureInWidth } from '@/helpers/pictureWidth';
import { generateTestID } from '@/helpers/testId';
import { dataToRenderWithMaxCount } from '@/helpers/values';
import { postPictureClicked } from '../screen/events';
import type { BannerImage, OnItemClick, Section } from '../types';
import { CardStrip } from './CardStrip';

/**
 * Used both for the size of the picture on screen and for the width asked for in its address, so
 * the two stay in step.
 */
const WIDTH = 280;

type BannerCarouselProps = { section: Section; reader: Reader; onItemClick: OnItemClick };

/** Pictures of the operator, each with a page behind it. */
export function BannerCarousel({ section, reader, onItemClick }: BannerCarouselProps) {
  const navigation = useNavigation<Navigation>();
  // A section without metadata or images gives an empty list, and the strip is then drawn without
  // cards.
  const images = dataToRenderWithMaxCount(section.metadata?.banner_images ?? [], section.max_count);

  function open({ type, value }: BannerImage, rank: number) {
    // Only the type 'url' opens the in-app web view; other types hand their value to `followLink`.
    if (type === 'url')
      navigation.navigate(AppRoutes.CommonWebView, { url: value ?? undefined, isGoBack: true });
    else void followLink(value ?? '');
    onItemClick(
      { ItemCountWidget: section.max_count, ItemRank: rank, ItemTitle: value, ItemID: type },
      'Item Selected',
    );
    postPictureClicked(reader, section, rank);
  }

  // Ranks count from 1, so the first image is reported as 1. The strip gets no `onItemClick` here,
  // so dragging it is not reported.
  return (
    <CardStrip>
      {images.map((image, index) => (
        <Touchable
          key={index}
          {...generateTestID('button-bannerImage')}
          accessibilityLabel={`${section.section_title ?? 'Banner'} ${index + 1}`}
          opacity={0.5}
          onPress={() => open(image, index + 1)}
        >
          <CachedImage
            source={{ uri: pictureInWidth(image.image_url, WIDTH) }}
            resizeMode="contain"
            style={styles.image}
          />
        </Touchable>
      ))}
    </CardStrip>
  );
}

const styles = StyleSheet.create({ image: { width: WIDTH, height: 120, borderRadius: 5 } });
