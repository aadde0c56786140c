import { flag, listOf, number, oneOf, recordOf, type Shape, text } from '../../core/shapes';
import { isRecord } from '../../core/textMap';
import type { FilterDescriptor } from './filterTypes';

const descriptors = listOf(
  recordOf({
    tenderFilterName: text,
    labelName: text,
    hintText: text,
    order: number,
    filterDataType: oneOf(['STRING', 'STRING_KEYWORDS', 'DOUBLE', 'DATE', '']),
    filterInputType: oneOf(['SELECT', 'AUTOCOMPLETE', 'NESTED', 'FLAT', 'RANGE', '']),
    apiKey: text,
    source: listOf(text),
    plural: text,
    fullView: flag,
    displayUpfront: flag,
    isMoreFilter: flag,
    alphabets: flag,
    isSingleSelect: flag,
    isFixedValue: flag,
    fixedValue: listOf(text),
  }),
);

/** Without these nobody knows which filter it is, or how to edit it. */
const NEEDED = ['tenderFilterName', 'labelName', 'filterDataType', 'filterInputType', 'source'];

const isDescriptor = (filter: unknown): filter is FilterDescriptor =>
  isRecord(filter) && NEEDED.every((field) => filter[field] !== undefined);

/** The filters that the server offers. They replace those in use, so they must come whole. */
export const filterDescriptors: Shape<readonly FilterDescriptor[]> = (value) => {
  const read: readonly unknown[] = descriptors(value) ?? [];
  return read.length > 0 && read.every(isDescriptor) ? read : undefined;
};
