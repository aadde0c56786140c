/** What the owner of a contract chooses from to say which work, or which goods, it is about. */

export const LABOUR_SKILLS = [
  'Mason',
  'Bar Bender',
  'Carpenter',
  'Painter',
  'Helper',
  'Electrician',
  'Plumber',
  'Welder',
  'Tile Fitter',
] as const;

/**
 * Sent as a text, such as "1-10", and not as a number of people.
 */
export const LABOURERS = ['1-10', '11-25', '26-50', '50+'] as const;

/**
 * The units belong to their material: cement is counted in bags or tonnes, bricks only in pieces.
 */
export const MATERIALS = [
  { name: 'Cement', units: ['Bags', 'Tonnes'] },
  { name: 'TMT Steel', units: ['Tonnes', 'Kilograms'] },
  { name: 'HDPE Pipe', units: ['Metres'] },
  { name: 'Bricks', units: ['Pieces'] },
  { name: 'River Sand', units: ['Tonnes', 'Cubic Metres'] },
  { name: 'Ceramic Tiles', units: ['Boxes', 'Square Metres'] },
  { name: 'Paint', units: ['Litres'] },
];

/**
 * A subcategory has meaning only within its category, so the two are kept together: "Drone survey"
 * stands under "Survey" and nowhere else.
 */
export const SERVICE_CATEGORIES = [
  {
    category: 'Machinery on Hire',
    subcategories: ['Excavator with operator', 'Tipper', 'Road roller'],
  },
  { category: 'Survey', subcategories: ['Total station survey', 'Drone survey'] },
  { category: 'Testing', subcategories: ['Soil testing', 'Concrete testing'] },
  { category: 'Consultancy', subcategories: ['Structural design', 'Project management'] },
];
