/** Nobody but the agencies themselves knows the abbreviation that heads their lists. */
export const MFA_MEANING = 'MFA: multilateral funding agencies, such as the World Bank';
