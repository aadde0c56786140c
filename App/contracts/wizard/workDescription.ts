import { stripHTMLTags } from '../../core/CommonUtils';
import { numDifferentiation } from '../../search/filters/amounts/numDifferentiation';
import { getSafeTextFromHtml } from '../../search/records/recordHelpers';
import type { ContractRequirement } from '../../search/records/recordParts';
import { escaped } from '../../ui/text/markupOf';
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

const naming = (sectors: readonly string[]): string =>
  `for a contract of categories ${sectors.join(', ')}`;

/** Describes the work from what the form says about it. */
export const describeWork = (
  { kind, contractRequirements, rawLocation }: Work,
  sectors: readonly string[],
): string => {
  const needs = contractRequirements.map((row) => ` ${PARTS[kind](row).join(' ')}`).join(', ');
  const place = named('at location ', rawLocation);
  return `Looking for ${needs} ${place} ${naming(sectors)}`;
};

/**
 * The description after the categories have changed: its end, which names them, follows unless
 * somebody has edited it or gone on writing.
 */
export const withCategories = (
  html: string,
  before: readonly string[],
  now: readonly string[],
): string => {
  const named = escaped(naming(before));
  const place = html.lastIndexOf(named);
  const rest = html.slice(place + named.length);
  const isEnd = place >= 0 && getSafeTextFromHtml(rest).replaceAll('&nbsp;', ' ').trim() === '';
  return isEnd ? html.slice(0, place) + escaped(naming(now)) + rest : html;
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
