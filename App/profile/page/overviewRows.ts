/*
 * Turns the stored account data into the label and value rows of the company overview, and decides
 * whether there is anything to show. Codes are translated through tables that the caller passes
 * in, and the current year is a parameter too, so the result depends on the arguments and fixed
 * constants alone. Fields without a usable value read '-' and keep their row.
 */
import type { AppUserInfo } from '../../accounts/accountTypes';
import { TURNOVER_VALUES } from '../../core/Constants';
import type { Country } from '../../core/contact/country';
import { ownValue, type TextMap } from '../../core/textMap';
import { spelledCode } from '../../tenders/filters/filterValues';
import type { NamedChoice } from '../profileTypes';

/** The lists that know how people write the names of a profile. */
interface NameTables {
  readonly businessTypes: readonly NamedChoice[];
  readonly states: readonly NamedChoice[];
  readonly countries: readonly Country[];
}

export interface ProfileRow {
  readonly label: string;
  readonly value: string;
  /** Confirms the value. */
  readonly badge?: string;
}

/**
 * Business types and operating locations need at least one entry to count, but operating countries
 * count as soon as the list exists, even when it is empty. Personal fields such as name or e-mail
 * don't count.
 */
export const isOverviewEmpty = (info: AppUserInfo): boolean =>
  ![
    info.companyName,
    info.gstInfo?.gstNumber,
    info.businessTypes?.length,
    info.turnover,
    info.operatingLocations?.length,
    info.website,
    info.yearOfEstablishment,
    info.companyType,
    info.operatingCountries,
  ].some(Boolean);

/** A name that its list lacks is left out; a list that hasn't come yet lacks nothing. */
const written = (names: readonly string[] = [], table: readonly NamedChoice[]): string =>
  names
    .flatMap(
      (name) =>
        (table.length
          ? table.find((entry) => entry.name === name)?.displayName
          : spelledCode(name)) ?? [],
    )
    .join(', ');

const turnovers: TextMap<{ readonly displayName: string }> = TURNOVER_VALUES;

/**
 * With 2024 as this year, '2022' reads '2022 - (2) Years', while '2023' has an age of 1 and stays
 * '2023'. A year in the future or one that isn't a number fails the comparison as well and is
 * shown as it is.
 */
const establishedIn = (year: string | undefined, thisYear: number): string => {
  if (!year) return '-';
  const age = thisYear - Number(year);
  return age > 1 ? `${year} - (${age}) Years` : year;
};

/** What the profile tells of the company; a user abroad has no Indian registration. */
export const overviewRows = (
  info: AppUserInfo,
  isIndianUser: boolean,
  { businessTypes, states, countries }: NameTables,
  thisYear: number,
): readonly ProfileRow[] => {
  // The number inside gstInfo goes before the plain gstNumber, and it alone earns the badge.
  const verified = info.gstInfo?.gstNumber;
  const registration: readonly ProfileRow[] = [
    {
      label: 'GST Number',
      value: verified || info.gstNumber || '-',
      badge: verified && 'Verified',
    },
    { label: 'Company Type', value: info.companyType || '-' },
  ];
  return [
    ...(isIndianUser ? registration : []),
    { label: 'Company Name', value: info.companyName || '-' },
    { label: 'Year of Establishment', value: establishedIn(info.yearOfEstablishment, thisYear) },
    { label: 'Business Type', value: written(info.businessTypes, businessTypes) || '-' },
    { label: 'Turnover', value: ownValue(turnovers, info.turnover ?? '')?.displayName ?? '-' },
    isIndianUser
      ? { label: 'Operating Locations', value: written(info.operatingLocations, states) || '-' }
      : { label: 'Operating Countries', value: written(info.operatingCountries, countries) || '-' },
    { label: 'Website', value: info.website || '-' },
  ];
};
