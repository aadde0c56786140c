/*
 * Shows one promotional image from the remote settings in the store. The mode selects the slot,
 * the slot gives the list of images, and SeasonalImage picks one of them to draw.
 */
import { useSelector } from 'react-redux';
import type { AppState } from '../../core/store/AppState';
import { isIos } from '../../platform/device/deviceInfo';
import { type PromotionImage, promotionSlots } from '../../tenders/records/recordParts';
import { isGlobalTendersMode, type TenderMode } from '../../tenders/tenderModes';
import { BannerImage } from './BannerImage';
import { imagesOf, usePickedImage } from './usePickedImage';

type FestiveSettings = Pick<AppState['misc'], 'festiveElementsData' | 'iosFestivePromotionStatus'>;

/** The season's images for a mode, while the remote settings show any. */
export const getFestiveBannerImages = (
  { festiveElementsData, iosFestivePromotionStatus }: FestiveSettings,
  tenderMode: TenderMode,
): readonly PromotionImage[] | undefined => {
  // iOS has a switch of its own; while it is off, the images are held back there whatever the
  // settings contain.
  if (isIos() && !iosFestivePromotionStatus) return undefined;
  const slot = isGlobalTendersMode(tenderMode)
    ? 'PROMOTION_LONG_IMAGES_GLOBAL'
    : 'PROMOTION_LONG_IMAGES';
  return imagesOf(promotionSlots(festiveElementsData), slot);
};

const SeasonalImage = ({ images }: { readonly images: readonly PromotionImage[] }) => {
  const image = usePickedImage(images);
  return image ? <BannerImage image={image} /> : null;
};

/** An image of the season, the same for every record. It goes when the season offers others or none. */
export const LongBanner = ({ tenderMode }: { readonly tenderMode: TenderMode }) => {
  // Two selectors, as a single one returning a new object would draw the banner again after every
  // dispatch.
  const festiveElementsData = useSelector(({ misc }: AppState) => misc.festiveElementsData);
  const iosFestivePromotionStatus = useSelector(
    ({ misc }: AppState) => misc.iosFestivePromotionStatus,
  );
  const images = getFestiveBannerImages(
    { festiveElementsData, iosFestivePromotionStatus },
    tenderMode,
  );
  if (!images) return null;
  // Images "a" and "b" give the key "a b". Another list gives another key, so React mounts
  // SeasonalImage anew and the earlier pick is dropped.
  return <SeasonalImage images={images} key={images.map(({ imgMobile }) => imgMobile).join(' ')} />;
};
