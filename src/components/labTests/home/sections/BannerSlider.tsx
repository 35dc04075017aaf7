/*
 * Shows banners as a carousel that turns by itself, with a row of dots below. The carousel reports
 * each turn through onTurn, and the shown index kept here moves the dots. A press hands the banner
 * and its index to the caller, which decides where it leads.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { LabTestBanner } from '@/api/contentTypes';
import { bannerFit } from '@/components/ui/bannerFit';
import { CachedImage } from '@/components/ui/CachedImage';
import { PageCarousel } from '@/components/ui/PageCarousel';
import { Touchable } from '@/components/ui/Touchable';
import { withQuery } from '@/helpers/links';
import { generateTestID } from '@/helpers/testId';
import { Dots } from './Dots';

type BannerSliderProps = {
  data: LabTestBanner[];
  /**
   * Used as a minimum, so a picture can be taller.
   */
  imgHeight: number;
  carouselWidth: number;
  /** Milliseconds that a banner stays. */
  scrollInterval: number;
  /**
   * The index is found by identity in data and starts at 0, whereas the spoken label counts from
   * 1.
   */
  handleOnPress: (banner: LabTestBanner, index: number) => void;
};

export function BannerSlider({ data, imgHeight, carouselWidth, ...props }: BannerSliderProps) {
  const [shown, setShown] = useState(0);
  return (
    <View>
      <PageCarousel
        data={data}
        width={carouselWidth}
        interval={props.scrollInterval}
        onTurn={setShown}
        renderItem={(banner) => (
          <Touchable
            {...generateTestID('button-sliderImage')}
            accessibilityLabel={banner.bannerTitle || `Offer ${data.indexOf(banner) + 1} of ${data.length}`}
            opacity={0.8}
            onPress={() => props.handleOnPress(banner, data.indexOf(banner))}
          >
            <CachedImage
              source={{ uri: pictureOf(banner, carouselWidth) }}
              resizeMode={bannerFit(carouselWidth)}
              transition={200}
              style={{ width: '100%', minHeight: imgHeight }}
            />
          </Touchable>
        )}
      />
      <Dots count={data.length} current={shown} />
    </View>
  );
}

/**
 * Asks the server for a picture of the slider's width, in whole units: 359.6 becomes "359". A
 * banner without an image gives an empty address.
 */
const pictureOf = ({ bannerImage }: LabTestBanner, width: number) =>
  bannerImage ? withQuery(bannerImage, { imwidth: String(Math.floor(width)) }) : '';
