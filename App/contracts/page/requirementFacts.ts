import { CONTRACTS_CLASSIFICATION } from '../../core/Constants';
import { decoded } from '../../core/decoded';
import { ownValue, type TextMap } from '../../core/textMap';
import type { ListRecord } from '../../tenders/records/listRecords';
import type { ContractRequirement } from '../../tenders/records/recordParts';

interface Columns {
  readonly formLabels: readonly string[];
  readonly formValues: readonly (keyof ContractRequirement)[];
}
const COLUMNS: TextMap<Columns> = CONTRACTS_CLASSIFICATION;

/** A brand says little without its material, a quantity without its unit, a rate without its sign. */
const completed = (entry: ContractRequirement): ContractRequirement => {
  const { name, brand, quantity, unit, rate } = entry;
  return {
    ...entry,
    brand: name && brand ? `${name} (${brand})` : name || brand,
    quantity: quantity && unit ? `${quantity} ${unit}` : quantity,
    rate: rate && `₹ ${rate}`,
  };
};

/** What a contract needs, entry by entry; which columns that has follows from its kind. */
export const requirementFacts = ({
  contractClassification = '',
  contractRequirements = [],
}: ListRecord) => {
  const { formLabels = [], formValues = [] } = ownValue(COLUMNS, contractClassification) ?? {};
  return contractRequirements.map(completed).map((entry) =>
    formLabels.map((title, place) => {
      const field = formValues[place];
      const value = field && entry[field];
      return { title, value: value === undefined ? undefined : decoded(String(value)) };
    }),
  );
};
