import { stripHTMLTags } from '../../core/CommonUtils';
import { decoded } from '../../core/decoded';
import { numDifferentiation } from '../../tenders/filters/amounts/numDifferentiation';
import type { ContractRequirement } from '../../tenders/records/recordParts';
import { markupOf } from '../../ui/text/markupOf';
import type { RequirementKey } from '../contractRequirements';

/** Nothing for what isn't a number yet. */
export const rupeeText = (amount: string | number): string =>
  Number.isNaN(Number(amount)) ? '' : (numDifferentiation(amount, 'CONTRACTS') ?? '');

const named = (lead: string, text = '', tail = ''): string => (text ? lead + text + tail : '');

/** What is there of the parts, with one blank between them. */
const joined = (parts: readonly string[]): string => parts.filter(Boolean).join(' ');

type RateText = typeof rupeeText;

/** As it was typed, since bidders reckon with it. The server may write the number in its own way. */
const fullRate: RateText = (rate) => (Number(rate) ? `₹ ${Number(rate)}` : '');

/** How a description may give the rate; earlier versions shortened it. */
export const RATE_TEXTS: readonly RateText[] = [fullRate, rupeeText];

type PartsOf = (row: ContractRequirement, rateText: RateText) => string[];

/** The parts of what one row asks for; those that are missing are empty. */
const PARTS: { readonly [Key in RequirementKey]: PartsOf } = {
  material: ({ quantity = '', unit, name, brand, rate = '' }, rateText) => [
    String(quantity),
    named('', unit, ' of'),
    name || 'materials',
    named('of ', brand, ' brand'),
    named('at ', rateText(rate), ' per unit'),
  ],
  labour: ({ expectedLabour = '', labourSkill }) => [
    String(expectedLabour),
    'labourers',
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

/** The markup of a description made from what the form says about the work. */
export const describeWork = (
  { kind, contractRequirements, rawLocation }: Work,
  sectors: readonly string[],
  rateText = fullRate,
): string => {
  const needs = contractRequirements.map((row) => joined(PARTS[kind](row, rateText))).join(', ');
  const text = joined([
    'Looking for',
    needs,
    named('at location ', rawLocation),
    `for a contract of categories ${sectors.join(', ')}`,
  ]);
  return markupOf(decoded(text));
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
