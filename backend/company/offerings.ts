/*
 * Builds one list of offerings out of two tables and searches it. Goods take their id from their
 * code, services from their position after 10,000, so the two ranges can't meet as long as the
 * codes have four digits. A search reads the finished list and changes nothing, so its results
 * keep the order of the tables, goods before services.
 */
import type { UserOffering } from '../../App/profile/profileTypes';

/** Goods with their HSN codes, as the tax authority groups them. */
const GOODS: readonly (readonly [code: string, name: string])[] = [
  ['2505', 'Natural Sand'],
  ['2515', 'Marble and Travertine'],
  ['2516', 'Granite and Sandstone'],
  ['2517', 'Crushed Stone and Gravel'],
  ['2523', 'Portland Cement'],
  ['2713', 'Bitumen'],
  ['3208', 'Paints and Varnishes'],
  ['3214', 'Putty and Sealants'],
  ['3816', 'Refractory Cements'],
  ['3917', 'PVC Pipes and Fittings'],
  ['3925', 'Plastic Water Tanks'],
  ['4011', 'Tyres'],
  ['4407', 'Sawn Timber'],
  ['4412', 'Plywood'],
  ['4820', 'Registers and Notebooks'],
  ['6307', 'Safety Jackets'],
  ['6506', 'Safety Helmets'],
  ['6810', 'Precast Concrete Blocks'],
  ['6811', 'Fibre Cement Sheets'],
  ['6901', 'Clay Bricks'],
  ['6907', 'Ceramic Tiles'],
  ['6910', 'Sanitary Ware'],
  ['7005', 'Float Glass'],
  ['7213', 'Steel Wire Rods'],
  ['7214', 'TMT Steel Bars'],
  ['7304', 'Seamless Steel Pipes'],
  ['7308', 'Steel Bridges and Structures'],
  ['7314', 'Wire Mesh and Fencing'],
  ['7318', 'Nuts, Bolts and Screws'],
  ['7610', 'Aluminium Windows and Doors'],
  ['8413', 'Water Pumps'],
  ['8415', 'Air Conditioners'],
  ['8421', 'Water Purifiers'],
  ['8426', 'Cranes'],
  ['8429', 'Road Rollers and Excavators'],
  ['8443', 'Printers'],
  ['8471', 'Computers'],
  ['8474', 'Concrete Mixers'],
  ['8481', 'Valves'],
  ['8501', 'Electric Motors'],
  ['8502', 'Generating Sets'],
  ['8504', 'Transformers'],
  ['8536', 'Switches and Fuses'],
  ['8537', 'Control Panels'],
  ['8541', 'Solar Panels'],
  ['8544', 'Electric Cables'],
  ['8703', 'Passenger Vehicles'],
  ['8704', 'Trucks'],
  ['9018', 'Medical Instruments'],
  ['9402', 'Hospital Beds'],
  ['9403', 'Office Furniture'],
  ['9405', 'LED Street Lights'],
];

/**
 * The order matters: the first service gets the id 10000 and the last of these 14 gets 10013, so a
 * name put in the middle shifts the ids of those after it. The last two, at index 12 and 13, are
 * the ones marked as new.
 */
const SERVICES = [
  'Road Construction',
  'Bridge Construction',
  'Building Construction',
  'Water Supply Works',
  'Electrical Installation',
  'Housekeeping Services',
  'Security Services',
  'Manpower Supply',
  'Architectural Consultancy',
  'Soil Testing',
  'Software Development',
  'Vehicle Hiring',
  'Catering Services',
  'Waste Collection',
];

/** Beyond the codes of the goods. */
const FIRST_SERVICE = 10_000;

/** All that a company can say it offers. */
export const OFFERINGS: readonly UserOffering[] = [
  ...GOODS.map(([code, name]) => ({
    offeringId: Number(code),
    offeringName: name,
    codeType: 'HSN',
    codeValue: [code],
  })),
  ...SERVICES.map((name, index) => ({
    offeringId: FIRST_SERVICE + index,
    offeringName: name,
    // People suggested the last ones, and nobody has looked at them yet.
    ...(index >= SERVICES.length - 2 && { statusType: 'New', showUnderReview: true }),
  })),
];

/**
 * A name matches anywhere, a code only from its start: "2523" finds Portland Cement alone, and
 * "cement" also finds Refractory Cements and Fibre Cement Sheets. Services have no code and are
 * found by name only.
 */
export const searchOfferings = (query: string): readonly UserOffering[] => {
  const wanted = query.trim().toLowerCase();
  // An empty text is part of every name, so an empty query, or one of blanks, returns the whole
  // list.
  return OFFERINGS.filter(
    ({ offeringName = '', codeValue = [] }) =>
      offeringName.toLowerCase().includes(wanted) ||
      codeValue.some((code) => code.startsWith(wanted)),
  );
};
