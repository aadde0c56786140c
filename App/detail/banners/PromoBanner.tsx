import { EVENT_TYPES } from '../../analytics/analyticsEvents';
import { recordEvent } from '../../analytics/recordEvent';
import type { BoxProps } from '../frame/boxProps';
import { BannerImage } from './BannerImage';
import { imagesOf, usePickedImage } from './usePickedImage';

const bannerOf =
  (slot: string) =>
  ({ record }: BoxProps) => {
    const image = usePickedImage(imagesOf(record.detailBanners, slot));
    const tell = () =>
      void recordEvent(EVENT_TYPES.BANNER_CLICKED, {
        'Flow action': 'Clicked',
        'Slot name': slot,
        'File name': image?.imgMobile,
      });
    return image ? <BannerImage image={image} onOpen={tell} /> : null;
  };

/** The promotional images that come with a record. */
export const TopPromoBanner = bannerOf('PROMOTION_LONG_IMAGES');
export const BottomPromoBanner = bannerOf('PROMOTION_LONG_IMAGES_1');
