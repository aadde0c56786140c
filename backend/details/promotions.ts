import type { PromotionSlots } from '../../App/tenders/records/recordParts';

const IMAGES = [
  { image: 'water.png', keywords: 'water%20supply' },
  { image: 'roads.png', keywords: 'road|bridge' },
  { image: 'partners.png', keywords: '' },
] as const;

/** The images of the promotional slots, none twice; they lead to lists of the web front end. */
export const promotionsAt = (origin: string, slots: readonly string[]): PromotionSlots => {
  const frontEnd = process.env.FE_URL ?? `${origin}/web`;
  const images = IMAGES.map(({ image, keywords }) => ({
    imgMobile: `${origin}/images/${image}`,
    url: keywords && `${frontEnd}/all-tenders/active?filter=KEYWORD:${keywords}&`,
  }));
  const imagesOf = (slot: number) => images.filter((_, index) => index % slots.length === slot);
  return Object.fromEntries(
    slots.map((slot, index) => [slot, { planSlotMap: { DEFAULT: imagesOf(index) } }]),
  );
};
