import type { AppUserInfo } from '../../accounts/accountTypes';

/** Percent of the business profile that is filled in. */
export const getPercentage = (info: AppUserInfo = {}): number => {
  const counted = [
    info.companyName,
    info.gstInfo?.gstNumber,
    info.businessTypes,
    info.turnover,
    info.operatingLocations,
    info.website,
    info.yearOfEstablishment,
    info.name,
    info.mobile,
    info.designation,
    info.email,
  ];
  // An empty list is an answer, too.
  return Math.round((100 * counted.filter(Boolean).length) / counted.length);
};
