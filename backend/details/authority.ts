/*
 * Invents contact data for the authority behind a record, drawing from the generator of the
 * caller. An extra draw here therefore shifts what the caller draws afterwards.
 */
import type { ListRecord } from '../../App/tenders/records/listRecords';
import { emailOf, websiteOf } from '../data/companies';
import type { Random } from '../data/random';

const OFFICES = [
  'Executive Engineer',
  'Stores Officer',
  'Tender Cell',
  'Accounts Officer',
] as const;

/** How to reach the authority that published a record. */
export const authorityOf = (random: Random, { purchaserName = '', location }: ListRecord) => {
  // Offices are taken from the front, so a later one never appears without those before it.
  const emails = OFFICES.slice(0, random.int(0, OFFICES.length)).map((office) =>
    emailOf(`${office} ${location?.district ?? ''}`),
  );
  // Missing parts are dropped before joining; the country stands in for a missing state.
  const place = [location?.district, location?.state ?? location?.country?.name].filter(Boolean);
  return {
    purchaser: {
      purchaserName,
      cleanedName: purchaserName,
      purchaserUrl: random.chance(0.8) ? websiteOf(purchaserName) : undefined,
    },
    purchaserEmails: emails,
    contactPersonInfoDto: {
      address: `Office of the ${OFFICES[0]}, Station Road, ${place.join(', ')}`,
      emails,
    },
  };
};
