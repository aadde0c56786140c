import { EVENT_TYPES } from '../../analytics/analyticsEvents';
import { recordEvent } from '../../analytics/recordEvent';
import { getScreenName } from '../../analytics/screenNames';
import type { BoxProps } from '../frame/boxProps';
import { BannerImage } from './BannerImage';
import { imagesOf, usePickedImage } from './usePickedImage';

const bannerOf =
  (slot: string) =>
  ({ record }: Pick<BoxProps, 'record'>) => {
    const image = usePickedImage(imagesOf(record.detailBanners, slot));
    const tell = () =>
      void recordEvent(EVENT_TYPES.BANNER_CLICKED, {
        // By the time it is sent, the banner's page is open.
        Screen: getScreenName(),
        'Flow action': 'Clicked',
        'Slot name': slot,
        'File name': image?.imgMobile,
      });
    return image ? <BannerImage image={image} onOpen={tell} /> : null;
  };

/** The promotional images that come with a record. */
export const TopPromoBanner = bannerOf('PROMOTION_LONG_IMAGES');
export const BottomPromoBanner = bannerOf('PROMOTION_LONG_IMAGES_1');
