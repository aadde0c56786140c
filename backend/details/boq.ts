/*
 * Splits the value of a tender over invented items. The generator is made from the id alone, and
 * both the detail page and the workbook get their items here.
 */
import type { BoqItem } from '../../App/tenders/records/recordParts';
import type { Entry } from '../data/entries';
import { NOTICES } from '../data/notices';
import { randomOf } from '../data/random';

const UNITS = ['Cum', 'Sqm', 'Nos', 'Metre', 'Kg'] as const;
const PARTS = [
  'as per the drawings',
  'including carriage and all taxes',
  'complete in all respects as directed by the engineer in charge, with all tools, plant and labour',
  'of approved make',
] as const;

/** The bill of quantities of an Indian tender. Its amounts add up to the tender's. */
export const boqOf = ({ id, entity, record, sizes }: Entry): readonly BoqItem[] => {
  const notice = NOTICES.find(({ category }) => category === record.sectorNames?.[0]);
  const random = randomOf(id);
  if (entity !== 'TENDER_LISTING' || !notice) return [];
  // The draw stands first, so it is taken even when `sizes` fixes the count.
  if (random.chance(0.15) && !sizes?.boqItems) return [];
  const usual = random.chance(0.2) ? random.int(5, 60) : notice.items.length;
  const count = sizes?.boqItems ?? usual;
  const shares = Array.from({ length: count }, () => 0.2 + random.next());
  const total = shares.reduce((sum, share) => sum + share, 0);
  return shares.map((share, index) => {
    const quantity = random.int(1, 900);
    // With a value of 1,000,000 and shares of 0.5 and 1, the first amount is 333,333; for a
    // quantity of 900 its rate is 370.37. Without a value, amount and rate stay empty too.
    const amount = record.value && Math.round((record.value * share) / total);
    return {
      itemDescription: `${notice.items[index % notice.items.length]}, ${random.pick(PARTS)}`,
      quantity,
      units: random.pick(UNITS),
      rate: amount && Math.round((amount / quantity) * 100) / 100,
      amount,
      updated: index === 0 && record.updatedFields?.includes('value'),
    };
  });
};
