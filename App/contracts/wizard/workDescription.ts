import { stripHTMLTags } from '../../core/CommonUtils';
import { numDifferentiation } from '../../search/filters/numDifferentiation';
import type { ContractRequirement } from '../../search/records/recordParts';
import type { RequirementKey } from '../contractRequirements';

export const rupeeText = (amount: string | number): string =>
  numDifferentiation(amount, 'CONTRACTS') ?? '';

const named = (lead: string, text = '', tail = ''): string => (text ? lead + text + tail : '');

/** The parts of what one row asks for. A part that is missing leaves its blank. */
const PARTS: { readonly [Key in RequirementKey]: (row: ContractRequirement) => string[] } = {
  material: ({ quantity = '', name, brand, rate = '' }) => [
    quantity,
    `${named('', name, ' ')}materials`,
    named('of ', brand, ' brand'),
    named('at ', rupeeText(rate), ' per unit'),
  ],
  labour: ({ expectedLabour, labourSkill }) => [
    `${named('', expectedLabour, ' ')}labourers`,
    named('in ', labourSkill),
  ],
  services: ({ serviceNeeded, serviceCategory }) => [
    serviceNeeded || 'services',
    named('in ', serviceCategory),
  ],
};

interface Work {
  readonly kind: RequirementKey;
  readonly contractRequirements: readonly ContractRequirement[];
  readonly rawLocation: string;
}

/** Describes the work from what the form says about it. */
export const describeWork = (
  { kind, contractRequirements, rawLocation }: Work,
  sectors: readonly string[],
): string => {
  const needs = contractRequirements.map((row) => ` ${PARTS[kind](row).join(' ')}`).join(', ');
  const place = named('at location ', rawLocation);
  return `Looking for ${needs} ${place} for a contract of categories ${sectors.join(', ')}`;
};

const LEAST_HEIGHT = 250;
const TALL = [
  ['<h1>', 50],
  ['<h2>', 30],
  ['<h3>', 20],
] as const;

/** How high the editor has to be for such a text. */
export const editorHeight = (html: string): number => {
  const [, lineHeight = 15] = TALL.find(([tag]) => html.includes(tag)) ?? [];
  return Math.max(LEAST_HEIGHT, (stripHTMLTags(html).length * lineHeight) / 25);
};
