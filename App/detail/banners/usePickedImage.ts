import { useState } from 'react';
import type { PromotionImage, PromotionSlots } from '../../tenders/records/recordParts';

/** The images of a slot that every user may see. */
export const imagesOf = (
  slots: PromotionSlots | undefined,
  name: string,
): readonly PromotionImage[] | undefined =>
  slots && Object.hasOwn(slots, name) ? slots[name]?.planSlotMap?.DEFAULT : undefined;

/** One of the images by chance. It stays, whatever images come later. */
export const usePickedImage = (
  images: readonly PromotionImage[] | undefined,
  random = Math.random,
): PromotionImage | undefined => {
  const [picked, setPicked] = useState<PromotionImage>();
  if (!picked && images?.length) setPicked(images[Math.floor(random() * images.length)]);
  return picked;
};
