/*
 * Completes a contract record for its detail page. Contracts that carry their own written detail
 * are merged with it, and the rest get invented contacts and requirements from a generator made
 * from the id. Documents come from the same entry, though only their descriptions are passed on,
 * not the file data.
 */
import type { ContractDetail } from '../../App/tenders/records/detailRecords';
import type { ContractRequirement } from '../../App/tenders/records/recordParts';
import { LABOUR_SKILLS, LABOURERS } from '../contracts/workLists';
import { emailOf, indianMobile, personName } from '../data/companies';
import type { Entry } from '../data/entries';
import { type Random, randomOf } from '../data/random';
import { documentsOf } from '../documents/documents';

const MATERIALS = [
  { name: 'Cement', brand: 'Portland 53', unit: 'Bags', rate: 385 },
  { name: 'TMT Steel', brand: 'Fe 500D', unit: 'Tonnes', rate: 56500 },
  { name: 'HDPE Pipe', brand: 'PE 100', unit: 'Metres', rate: 240 },
] as const;
const SERVICES = [
  { serviceCategory: 'Machinery on Hire', serviceNeeded: 'Excavator with operator' },
  { serviceCategory: 'Machinery on Hire', serviceNeeded: 'Tipper' },
  { serviceCategory: 'Survey', serviceNeeded: 'Total station survey' },
  { serviceCategory: 'Testing', serviceNeeded: 'Soil testing' },
] as const;

/**
 * A material gets a drawn quantity beside its fixed rate, while a service is handed out as the
 * shared constant itself. Any other classification, or none, asks for labour.
 */
const requirementOf = (random: Random, classification?: string): ContractRequirement => {
  if (classification === 'MATERIAL')
    return { ...random.pick(MATERIALS), quantity: random.int(5, 900) };
  return classification === 'SERVICES'
    ? random.pick(SERVICES)
    : { labourSkill: random.pick(LABOUR_SKILLS), expectedLabour: random.pick(LABOURERS) };
};

export const contractDetail = (entry: Entry<ContractDetail>): ContractDetail => {
  // The record is spread last, so its current fields win over those of the written detail.
  if (entry.written) return { ...entry.written.detail, ...entry.record };
  const random = randomOf(entry.id);
  const { record } = entry;
  // Drawn ahead of the result because the e-mail address is derived from the same name.
  const contactName = personName(random);
  const city = record.location?.district ?? '';
  return {
    ...record,
    sectors: record.sectorNames?.map((sectorName) => ({ sectorName })),
    contractRequirements: Array.from({ length: random.int(1, 3) }, () =>
      requirementOf(random, record.contractClassification),
    ),
    gstNumber: '27ABCDE1234F1Z5',
    contactName,
    contactEmail: random.chance(0.9) ? emailOf(contactName) : undefined,
    contactNumber: indianMobile(random),
    siteAddress: `Plot ${random.int(1, 90)}, Industrial Area, ${city}`,
    rawLocation: city,
    documents: documentsOf(entry).map(({ document }) => document),
  };
};
