/*
 * Checks the values that requirementFacts makes of one entry, including joined texts, missing
 * fields and a kind without columns.
 */
import type { ContractRequirement } from '../../tenders/records/recordParts';
import { requirementFacts } from './requirementFacts';

test.each<[string, ContractRequirement, unknown[]]>([
  [
    'MATERIAL',
    { name: 'Cement', brand: 'Portland 53', quantity: '500', unit: 'Bags', rate: '350' },
    ['Cement (Portland 53)', '500 Bags', '₹ 350'],
  ],
  ['MATERIAL', { name: 'Sand', brand: '', quantity: '7' }, ['Sand', '7', undefined]],
  ['LABOUR', { labourSkill: 'Masonry', expectedLabour: '10' }, ['Masonry', '10']],
  ['BARTER', { name: 'Sand' }, []],
])('what a contract for %s asks for', (contractClassification, entry, values) => {
  // One entry gives one list, so the first is enough. For BARTER that list is itself empty.
  const [facts = []] = requirementFacts({ contractClassification, contractRequirements: [entry] });
  expect(facts.map(({ value }) => value)).toEqual(values);
});
