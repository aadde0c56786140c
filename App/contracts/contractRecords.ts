import { listOf, recordOf, type Shape, type Shaped, text } from '../core/shapes';
import { pageOf } from '../tenders/lists/pageShapes';
import type { ContractDetail } from '../tenders/records/detailRecords';
import { listRecord } from '../tenders/records/readRecords';
import { isContract } from '../tenders/records/recordHelpers';

/** A contract as its owner's requests bring it. One without an id could never be saved again. */
export const savedContract: Shape<ContractDetail> = (value) => {
  const record = listRecord(value);
  return isContract(record) ? record : undefined;
};

const category = recordOf({ name: text });
export type ContractCategory = Shaped<typeof category>;

export const categoryPage = pageOf(category);

/** The skills, and the numbers of workers. */
export const labourLists = recordOf({ first: listOf(text), second: listOf(text) });

const serviceCategory = recordOf({ category: text, subcategories: listOf(text) });
export type ServiceCategory = Shaped<typeof serviceCategory>;
export const serviceCategories = listOf(serviceCategory);

const material = recordOf({ name: text, units: listOf(text) });
export type MaterialInfo = Shaped<typeof material>;
export const materials = listOf(material);
