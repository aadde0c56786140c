/*
 * Holds the templates from which tender notices can be written, and derives from them the phrases
 * that people search for. Each row of the table passes through one positional helper that turns it
 * into a Notice, with its amounts given in Indian units. Once the table is built, its titles and
 * items are cut into pairs of neighbouring words, and these join the handwritten keywords in one
 * list without duplicates. All of this runs once, when the module loads, so the helper and the
 * units must stand above the table, and the table and the pair splitter above the keyword list.
 */
import type { Field } from './authorities';
import type { Language } from './places';

/**
 * The compiler checks the type of each row against these four. In the table AUCTION goes with the
 * rows under "Auctions", and no other row has it.
 */
type ProcurementType = 'WORKS' | 'GOODS' | 'SERVICES' | 'AUCTION';

/** A kind of work that authorities put out to tender, with the words that its notices use. */
export interface Notice {
  /**
   * No two rows share a category, so it identifies a row. The contracts made up in contracts.ts
   * use some of the same spellings as their sectors; a category renamed here has to be renamed
   * there too, or the two stop matching under one filter value.
   */
  readonly category: string;
  /**
   * Several rows share a parent, such as the four under "Civil Works". It is typed out in each
   * row, so a different spelling in one of them would silently start a new group.
   */
  readonly parentCategory: string;
  readonly type: ProcurementType;
  /**
   * The tuple type demands at least one field, so an empty list fails to compile and code that
   * takes the first field needs no check for undefined. The same holds for the titles.
   */
  readonly fields: readonly [Field, ...Field[]];
  /** Usual amounts in rupees. */
  readonly low: number;
  /**
   * In each row this is above low, often by a factor of a thousand or more: roads run from 15
   * lakh, which is 1.5 million, to 250 crore, which is 2.5 billion. The type can't enforce the
   * order, so a new row has to keep it.
   */
  readonly high: number;
  /** {place} and {near} are towns of one state, {n} a number and {km} a stretch of road. */
  readonly titles: readonly [string, ...string[]];
  /** The first title in other languages. */
  readonly translations?: { readonly [L in Language]?: string };
  /** Lines of the bill of quantities. */
  readonly items: readonly string[];
  /**
   * Written as a person would type them, with capitals only where the term has them, as in "CCTV"
   * or "LED". They cover single words, which the pairs cut from titles and items can't supply.
   */
  readonly keywords: readonly string[];
}

/**
 * With these three units the amounts in the table read the way Indian notices state them. They are
 * plain rupee counts, so 50 * THOUSAND is 50000.
 */
const THOUSAND = 1e3;
/**
 * A lakh is a hundred thousand, so 80 * LAKH is 8 million rupees.
 */
const LAKH = 1e5;
/**
 * A crore is a hundred lakh, so 3 * CRORE is 30 million rupees.
 */
const CRORE = 1e7;

/**
 * The arguments go by position, and the compiler can't tell some of them apart. The parent comes
 * before the category, though the interface names them the other way round, and items come before
 * keywords; swapping either pair still compiles and puts the words in the wrong place.
 * Translations come last because most rows have none; the property is then present but undefined.
 */
const notice = (
  [parentCategory, category]: readonly [string, string],
  type: ProcurementType,
  fields: readonly [Field, ...Field[]],
  [low, high]: readonly [number, number],
  titles: readonly [string, ...string[]],
  items: readonly string[],
  keywords: readonly string[],
  translations?: Notice['translations'],
): Notice => ({
  category,
  parentCategory,
  type,
  fields,
  low,
  high,
  titles,
  items,
  keywords,
  translations,
});

/**
 * Rows of one parent stand together, and their order carries over to KEYWORDS. Placeholders belong
 * in titles and translations only: the items have none. A translation stands for the first title,
 * so it should use the placeholders of that title: the French line for bridges has {n}, {place}
 * and {near}, just as the English one does. If the first title is replaced or moved, its
 * translations have to follow. {km} occurs only under "Roads"; elsewhere a length is written as
 * {n} followed by the unit.
 */
export const NOTICES: readonly [Notice, ...Notice[]] = [
  notice(
    ['Civil Works', 'Roads'],
    'WORKS',
    ['roads', 'defence'],
    [15 * LAKH, 250 * CRORE],
    [
      'Strengthening and widening of the {place} to {near} road from {km}',
      'Periodic renewal of the {place} bypass with bituminous concrete from {km}',
      'Construction of cement concrete road and side drains at {n} locations in {place}',
    ],
    ['Granular sub base', 'Dense bituminous macadam', 'Thermoplastic road marking', 'Kerb stones'],
    ['road', 'bitumen', 'highway', 'drain'],
    {
      fr: 'Travaux de renforcement et d’élargissement de la route de {place} à {near}, {km}',
      es: 'Obras de refuerzo y ensanche de la carretera de {place} a {near}, {km}',
    },
  ),
  notice(
    ['Civil Works', 'Bridges'],
    'WORKS',
    ['roads', 'rail'],
    [80 * LAKH, 180 * CRORE],
    [
      'Construction of a {n} metre high level bridge on the {place} to {near} road',
      'Rehabilitation of the river bridge near {place} with new bearings and expansion joints',
    ],
    ['Bored cast in situ piles', 'Pre-stressed girders', 'Elastomeric bearings'],
    ['bridge', 'piling', 'girder'],
    { fr: 'Construction d’un pont de {n} mètres sur la route de {place} à {near}' },
  ),
  notice(
    ['Civil Works', 'Buildings'],
    'WORKS',
    ['buildings', 'education', 'health', 'police'],
    [8 * LAKH, 90 * CRORE],
    [
      'Construction of staff quarters with {n} units at {place}',
      'Special repairs and waterproofing of the office building at {place}',
      'Construction of additional classrooms and toilet blocks at {place}',
    ],
    ['Earthwork in excavation', 'Reinforced cement concrete', 'Brick masonry', 'Vitrified tiles'],
    ['building', 'construction', 'waterproofing', 'tiles'],
    { es: 'Construcción de {n} viviendas para el personal en {place}' },
  ),
  notice(
    ['Civil Works', 'Painting'],
    'WORKS',
    ['buildings', 'education', 'rail'],
    [1 * LAKH, 80 * LAKH],
    [
      'Internal and external painting of the buildings at {place}',
      'Repainting of the compound wall and gates at {place}',
    ],
    ['Acrylic exterior paint', 'Wall putty', 'Scaffolding'],
    ['painting', 'repair'],
  ),
  notice(
    ['Water and Sanitation', 'Water Supply'],
    'WORKS',
    ['water', 'city'],
    [12 * LAKH, 320 * CRORE],
    [
      'Augmentation of the water supply scheme for {place} with {n} km of distribution network',
      'Laying of ductile iron pipeline from {place} to {near} with pump house',
      'Drilling of {n} borewells with submersible pumps around {place}',
    ],
    ['Ductile iron pipes', 'Sluice valves', 'Submersible pump', 'Elevated storage reservoir'],
    ['water supply', 'pipeline', 'pump', 'borewell'],
    { fr: 'Extension du réseau d’eau potable de {place} sur {n} km' },
  ),
  notice(
    ['Water and Sanitation', 'Sewerage'],
    'WORKS',
    ['city', 'water'],
    [40 * LAKH, 210 * CRORE],
    [
      'Construction of a sewage treatment plant of {n} MLD capacity at {place}',
      'Cleaning and lining of the trunk sewer in {place}',
    ],
    ['Sequential batch reactor', 'Manhole covers', 'HDPE pipes'],
    ['sewage', 'sewer', 'treatment plant'],
  ),
  notice(
    ['Water and Sanitation', 'Irrigation'],
    'WORKS',
    ['water', 'forest'],
    [10 * LAKH, 140 * CRORE],
    [
      'Lining and restoration of the {place} branch canal and its distributaries',
      'Construction of {n} check dams in {place} district',
    ],
    ['Canal lining', 'Stone pitching', 'Sluice gates'],
    ['canal', 'dam', 'irrigation'],
  ),
  notice(
    ['Water and Sanitation', 'Solid Waste'],
    'SERVICES',
    ['city'],
    [20 * LAKH, 60 * CRORE],
    [
      'Door to door collection and transport of solid waste in {n} wards of {place}',
      'Biomining of legacy waste at the {place} dumping yard',
    ],
    ['Collection vehicles', 'Compactor', 'Sanitation workers'],
    ['waste', 'garbage', 'sanitation'],
  ),
  notice(
    ['Electrical', 'Substations'],
    'WORKS',
    ['power', 'rail'],
    [50 * LAKH, 280 * CRORE],
    [
      'Construction of a 132/33 kV substation at {place} with associated transmission line',
      'Augmentation of {n} substations in the {place} circle',
    ],
    ['Power transformer', 'Circuit breakers', 'ACSR conductor', 'Control and relay panels'],
    ['substation', 'transformer', 'transmission line'],
    { es: 'Construcción de la subestación de 132/33 kV en {place} y su línea de transmisión' },
  ),
  notice(
    ['Electrical', 'Cables and Conductors'],
    'GOODS',
    ['power', 'industry', 'rail'],
    [3 * LAKH, 45 * CRORE],
    [
      'Supply of {n} km of XLPE armoured cable to the stores at {place}',
      'Procurement of distribution transformers for {place}',
    ],
    ['XLPE cable', 'Cable lugs', 'Distribution transformer'],
    ['cable', 'transformer', 'conductor'],
  ),
  notice(
    ['Electrical', 'Street Lighting'],
    'WORKS',
    ['city', 'roads'],
    [2 * LAKH, 22 * CRORE],
    [
      'Replacement of {n} street lights by LED fittings in {place}',
      'Annual maintenance of street lighting in {place}',
    ],
    ['LED luminaire', 'Octagonal pole', 'Feeder pillar'],
    ['street light', 'LED', 'maintenance'],
  ),
  notice(
    ['Electrical', 'Solar Power'],
    'WORKS',
    ['power', 'water'],
    [6 * LAKH, 190 * CRORE],
    [
      'Design, supply and installation of a {n} kW rooftop solar plant at {place}',
      'Installation of solar pumps for farmers in {place} district',
    ],
    ['Solar modules', 'String inverters', 'Mounting structure'],
    ['solar', 'rooftop', 'inverter'],
    { fr: 'Fourniture et installation d’une centrale solaire de {n} kW à {place}' },
  ),
  notice(
    ['Information Technology', 'Computers'],
    'GOODS',
    ['education', 'police', 'health', 'city'],
    [1 * LAKH, 30 * CRORE],
    [
      'Supply of {n} desktop computers and printers to offices in {place}',
      'Supply of servers and storage for the data centre at {place}',
    ],
    ['Desktop computer', 'Laser printer', 'UPS 1 kVA', 'Rack server'],
    ['computer', 'printer', 'server', 'UPS'],
    { es: 'Suministro de {n} ordenadores e impresoras para las oficinas de {place}' },
  ),
  notice(
    ['Information Technology', 'Software'],
    'SERVICES',
    ['city'],
    [4 * LAKH, 55 * CRORE],
    [
      'Development and maintenance of an e-governance portal for {place}',
      'Hiring of an agency for a GIS based property survey in {place}',
    ],
    ['Software licence', 'Annual technical support', 'Data migration'],
    ['software', 'GIS survey', 'portal'],
  ),
  notice(
    ['Information Technology', 'Surveillance'],
    'GOODS',
    ['police', 'city', 'rail'],
    [2 * LAKH, 70 * CRORE],
    ['Supply and installation of {n} CCTV cameras with a control room at {place}'],
    ['Bullet camera', 'Network video recorder', 'Optical fibre cable'],
    ['CCTV', 'camera', 'surveillance'],
  ),
  notice(
    ['Healthcare', 'Medical Equipment'],
    'GOODS',
    ['health', 'defence'],
    [1 * LAKH, 40 * CRORE],
    [
      'Procurement of {n} ICU beds and patient monitors for the hospital at {place}',
      'Supply, installation and commissioning of a CT scanner at {place}',
    ],
    ['Patient monitor', 'ICU bed', 'Syringe pump', 'Ventilator'],
    ['hospital', 'medical equipment', 'ventilator'],
    { fr: 'Fourniture de {n} lits de réanimation pour l’hôpital de {place}' },
  ),
  notice(
    ['Healthcare', 'Medicines'],
    'GOODS',
    ['health'],
    [50 * THOUSAND, 65 * CRORE],
    [
      'Rate contract for medicines and surgical consumables for {place}',
      'Supply of essential drugs to {n} health centres around {place}',
    ],
    ['Paracetamol 500 mg', 'Surgical gloves', 'Intravenous fluids'],
    ['medicine', 'surgical', 'drugs'],
  ),
  notice(
    ['Services', 'Manpower'],
    'SERVICES',
    ['health', 'power', 'education', 'industry', 'city'],
    [2 * LAKH, 18 * CRORE],
    [
      'Hiring of an agency for {n} outsourced staff at {place}',
      'Engagement of skilled and unskilled manpower for the offices at {place}',
    ],
    ['Data entry operator', 'Multi tasking staff', 'Supervisor'],
    ['manpower', 'outsourcing', 'staff'],
  ),
  notice(
    ['Services', 'Security Services'],
    'SERVICES',
    ['education', 'power', 'energy', 'industry'],
    [2 * LAKH, 14 * CRORE],
    ['Security services with {n} guards for the premises at {place}'],
    ['Security guard', 'Armed guard', 'Security supervisor'],
    ['security', 'guard'],
  ),
  notice(
    ['Services', 'Housekeeping'],
    'SERVICES',
    ['health', 'rail', 'education'],
    [1 * LAKH, 11 * CRORE],
    [
      'Housekeeping and mechanised cleaning of the premises at {place}',
      'Cleaning of coaches at the {place} depot',
    ],
    ['Scrubbing machine', 'Cleaning staff', 'Disinfectant'],
    ['housekeeping', 'cleaning'],
  ),
  notice(
    ['Services', 'Vehicle Hiring'],
    'SERVICES',
    ['power', 'water', 'energy', 'police'],
    [80 * THOUSAND, 3 * CRORE],
    ['Hiring of {n} vehicles with drivers for official use at {place}'],
    ['Utility vehicle on monthly hire', 'Additional kilometres'],
    ['vehicle', 'hiring', 'transport'],
  ),
  notice(
    ['Services', 'Consultancy'],
    'SERVICES',
    ['roads', 'city', 'water', 'rail'],
    [5 * LAKH, 35 * CRORE],
    [
      'Consultancy for the detailed project report of the {place} to {near} corridor',
      'Project management consultancy for urban works in {place}',
    ],
    ['Topographical survey', 'Detailed project report', 'Key experts'],
    ['consultancy', 'survey', 'project report'],
    { es: 'Consultoría para el estudio de factibilidad del corredor {place} - {near}' },
  ),
  notice(
    ['Services', 'Catering'],
    'SERVICES',
    ['education', 'health', 'rail'],
    [1 * LAKH, 6 * CRORE],
    ['Running of the canteen for {n} persons at {place}'],
    ['Breakfast', 'Lunch', 'Dinner'],
    ['catering', 'canteen', 'food'],
  ),
  notice(
    ['Railways and Metro', 'Track Works'],
    'WORKS',
    ['rail'],
    [30 * LAKH, 160 * CRORE],
    [
      'Through sleeper renewal between {place} and {near} stations',
      'Construction of a limited height subway near {place} station',
    ],
    ['Ballast', 'Pre-stressed concrete sleepers', 'Rail welding'],
    ['railway', 'track', 'sleeper', 'subway'],
  ),
  notice(
    ['Railways and Metro', 'Signalling'],
    'WORKS',
    ['rail'],
    [25 * LAKH, 95 * CRORE],
    ['Provision of electronic interlocking at {n} stations of the {place} section'],
    ['Signalling cable', 'Point machines', 'Axle counters'],
    ['signalling', 'interlocking', 'railway'],
  ),
  notice(
    ['Machinery', 'Earthmoving Equipment'],
    'GOODS',
    ['city', 'defence', 'industry'],
    [10 * LAKH, 25 * CRORE],
    [
      'Supply of {n} backhoe loaders to {place}',
      'Procurement of hydraulic excavators for the works at {place}',
    ],
    ['Backhoe loader', 'Hydraulic excavator', 'Spare parts kit'],
    ['excavator', 'loader', 'machinery'],
  ),
  notice(
    ['Machinery', 'Pumps and Valves'],
    'GOODS',
    ['energy', 'power', 'water', 'industry'],
    [60 * THOUSAND, 8 * CRORE],
    [
      'Supply of {n} gate valves and centrifugal pumps to {place}',
      'Overhauling of boiler feed pumps at {place}',
    ],
    ['Centrifugal pump', 'Gate valve', 'Mechanical seal'],
    ['pump', 'valve', 'boiler'],
  ),
  notice(
    ['Oil and Gas', 'Pipelines'],
    'WORKS',
    ['energy'],
    [90 * LAKH, 310 * CRORE],
    [
      'Laying of the {place} to {near} natural gas pipeline with terminals',
      'Construction of a retail outlet on the {place} bypass',
    ],
    ['Line pipe', 'Cathodic protection', 'Horizontal directional drilling'],
    ['gas', 'pipeline', 'terminal'],
  ),
  notice(
    ['Furniture and Office', 'Furniture'],
    'GOODS',
    ['education', 'police', 'buildings'],
    [40 * THOUSAND, 5 * CRORE],
    ['Supply of {n} dual desks and office furniture to {place}'],
    ['Dual desk', 'Office table', 'Steel almirah'],
    ['furniture', 'desk', 'chair'],
  ),
  notice(
    ['Furniture and Office', 'Stationery and Printing'],
    'GOODS',
    ['education', 'city', 'health'],
    [25 * THOUSAND, 2 * CRORE],
    [
      'Printing and supply of registers and forms for {place}',
      'Annual rate contract for stationery at {place}',
    ],
    ['A4 paper', 'Printed registers', 'Toner cartridge'],
    ['printing', 'stationery', 'paper'],
  ),
  notice(
    ['Agriculture and Forestry', 'Plantation'],
    'WORKS',
    ['forest', 'roads', 'city'],
    [1 * LAKH, 9 * CRORE],
    [
      'Plantation of {n} saplings with two years of maintenance around {place}',
      'Development of a public garden at {place}',
    ],
    ['Saplings', 'Tree guards', 'Drip irrigation'],
    ['plantation', 'garden', 'saplings'],
  ),
  notice(
    ['Agriculture and Forestry', 'Seeds and Fertilisers'],
    'GOODS',
    ['forest'],
    [70 * THOUSAND, 28 * CRORE],
    ['Supply of {n} tonnes of certified seed and fertiliser to {place}'],
    ['Certified wheat seed', 'Urea', 'Organic manure'],
    ['seed', 'fertiliser'],
  ),
  notice(
    ['Auctions', 'Scrap'],
    'AUCTION',
    ['rail', 'power', 'industry', 'defence'],
    [50 * THOUSAND, 12 * CRORE],
    [
      'E-auction of {n} tonnes of ferrous scrap lying at {place}',
      'Disposal of condemned vehicles and transformers at {place}',
    ],
    ['Ferrous scrap', 'Used transformer oil', 'Condemned vehicles'],
    ['scrap', 'auction', 'disposal'],
  ),
  notice(
    ['Auctions', 'Property and Shops'],
    'AUCTION',
    ['city', 'rail'],
    [2 * LAKH, 20 * CRORE],
    [
      'Auction of {n} shops on lease in the municipal market at {place}',
      'Licence of the parking lot near {place} station',
    ],
    ['Shop on lease', 'Parking licence'],
    ['auction', 'shop', 'parking', 'lease'],
  ),
];

/**
 * Words that can't be part of a search phrase. The anchors make the pattern match whole words:
 * without them "station" would be dropped for the "at" inside it. The last two branches take any
 * word that begins with a brace or a digit, so placeholders such as {place} and figures such as
 * "132/33" or "500" never reach the keywords, while "A4" stays because it begins with a letter.
 * Case is ignored, as a small word may open a line.
 */
const SMALL_WORDS =
  /^(?:and|the|of|at|by|for|in|on|to|from|with|an|a|near|around|between|\{.*|\d.*)$/i;

/** The pairs of words that name something in a line: "cement concrete", "patient monitor". */
const pairsIn = (line: string): string[] => {
  // A comma becomes a word of its own, so that it separates its neighbours. "Design, supply and
  // installation" splits into "Design", ",", "supply", "and", "installation"; without the added
  // space the first pair would be "Design, supply", which nobody means as one term.
  const words = line.replace(/,/g, ' ,').split(' ');
  // Dropping the first word shifts the index by one: at index place, word is words[place + 1] and
  // words[place] is the word before it. Each word from the second on is thus paired with its
  // predecessor. A line of one word, such as "Ballast", leaves nothing to walk through and gives
  // no pairs.
  return words.slice(1).flatMap((word, place) => {
    // The empty string only satisfies the type of an indexed read; place stays at least two below
    // the number of words, so the fallback isn't reached.
    const pair = [words[place] ?? '', word];
    // One unsuitable part rejects the pair, and the empty array makes flatMap leave it out.
    // "Construction of cement concrete road and side drains" yields "cement concrete", "concrete
    // road" and "side drains"; "Paracetamol 500 mg" yields nothing, since the figure is in both of
    // its pairs. The spelling is kept here. KEYWORDS compares in lower case, where a repeated
    // phrase keeps its first place but takes its last spelling: "detailed project" from a
    // consultancy title ends up as "Detailed project", because the items follow the titles.
    return pair.some((part) => part === ',' || SMALL_WORDS.test(part)) ? [] : [pair.join(' ')];
  });
};

/** What people search notices for. */
export const KEYWORDS: readonly string[] = [
  ...new Map(
    NOTICES.flatMap(({ keywords, titles, items }) => [
      ...keywords,
      ...[...titles, ...items].flatMap(pairsIn),
    ]).map((keyword) => [keyword.toLowerCase(), keyword]),
  ).values(),
];
