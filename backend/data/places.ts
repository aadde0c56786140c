/*
 * Lists the places that the made-up data can be set in: the states of India with their railways
 * and towns, and foreign countries with their currency, lenders and language. Small builders turn
 * compact rows into full records as the module loads, deriving codes and railway names and copying
 * what a whole region has in common into each of its countries. Two lookups translate between the
 * name and the code of a state, and hand back any place they don't know.
 */
import { townsOf } from './towns';

export interface IndianState {
  /**
   * Both the code and the towns are derived from this name, so a new spelling changes the code as
   * well and must be one that townsOf knows.
   */
  readonly name: string;
  /** Under it the preferences and the profiles keep the state. */
  readonly code: string;
  readonly railway: string;
  /**
   * The towns written in the row come first and those of townsOf after them. A town doesn't
   * identify its state: Udaipur is listed under both Rajasthan and Tripura.
   */
  readonly cities: readonly [string, ...string[]];
}

/**
 * "Jammu and Kashmir" gets the code "JAMMU_AND_KASHMIR", and "South Western" becomes "South
 * Western Railway", so rows leave out the last word. townsOf is called while INDIAN_STATES is
 * still being built and therefore can't read that list.
 */
const state = (name: string, railway: string, ...cities: [string, ...string[]]): IndianState => ({
  name,
  code: name.toUpperCase().replaceAll(' ', '_'),
  railway: `${railway} Railway`,
  cities: [...cities, ...townsOf(name)],
});

export const INDIAN_STATES: readonly [IndianState, ...IndianState[]] = [
  state('Maharashtra', 'Central', 'Mumbai', 'Pune', 'Nagpur', 'Nashik', 'Solapur', 'Kolhapur'),
  state('Uttar Pradesh', 'North Central', 'Lucknow', 'Kanpur', 'Prayagraj', 'Agra', 'Jhansi'),
  state('Tamil Nadu', 'Southern', 'Chennai', 'Coimbatore', 'Madurai', 'Salem', 'Tiruchirappalli'),
  state('Gujarat', 'Western', 'Ahmedabad', 'Surat', 'Vadodara', 'Rajkot', 'Bhavnagar'),
  state('Karnataka', 'South Western', 'Bengaluru', 'Mysuru', 'Hubballi', 'Mangaluru', 'Belagavi'),
  state('Rajasthan', 'North Western', 'Jaipur', 'Jodhpur', 'Udaipur', 'Bikaner', 'Ajmer'),
  state('Madhya Pradesh', 'West Central', 'Bhopal', 'Indore', 'Jabalpur', 'Gwalior', 'Ujjain'),
  state('West Bengal', 'Eastern', 'Kolkata', 'Howrah', 'Asansol', 'Siliguri', 'Durgapur'),
  state('Telangana', 'South Central', 'Hyderabad', 'Warangal', 'Karimnagar', 'Nizamabad'),
  state('Andhra Pradesh', 'South Coast', 'Visakhapatnam', 'Vijayawada', 'Guntur', 'Tirupati'),
  state('Kerala', 'Southern', 'Kochi', 'Thiruvananthapuram', 'Kozhikode', 'Thrissur'),
  state('Bihar', 'East Central', 'Patna', 'Gaya', 'Muzaffarpur', 'Bhagalpur'),
  state('Odisha', 'East Coast', 'Bhubaneswar', 'Cuttack', 'Rourkela', 'Sambalpur'),
  state('Punjab', 'Northern', 'Ludhiana', 'Amritsar', 'Jalandhar', 'Patiala'),
  state('Haryana', 'Northern', 'Gurugram', 'Faridabad', 'Panipat', 'Hisar'),
  state('Jharkhand', 'South Eastern', 'Ranchi', 'Jamshedpur', 'Dhanbad', 'Bokaro'),
  state('Chhattisgarh', 'South East Central', 'Raipur', 'Bilaspur', 'Bhilai', 'Korba'),
  state('Assam', 'Northeast Frontier', 'Guwahati', 'Silchar', 'Dibrugarh', 'Jorhat'),
  state('Uttarakhand', 'Northern', 'Dehradun', 'Haridwar', 'Haldwani', 'Rishikesh'),
  state('Himachal Pradesh', 'Northern', 'Shimla', 'Mandi', 'Solan', 'Dharamshala'),
  state('Jammu and Kashmir', 'Northern', 'Srinagar', 'Jammu', 'Anantnag', 'Baramulla'),
  state('Delhi', 'Northern', 'New Delhi', 'Dwarka', 'Rohini'),
  state('Goa', 'Konkan', 'Panaji', 'Margao', 'Vasco da Gama'),
  state('Tripura', 'Northeast Frontier', 'Agartala', 'Udaipur', 'Dharmanagar'),
  state('Meghalaya', 'Northeast Frontier', 'Shillong', 'Tura', 'Jowai'),
  state('Manipur', 'Northeast Frontier', 'Imphal', 'Thoubal', 'Churachandpur'),
  state('Nagaland', 'Northeast Frontier', 'Kohima', 'Dimapur', 'Mokokchung'),
  state('Mizoram', 'Northeast Frontier', 'Aizawl', 'Lunglei', 'Champhai'),
  state('Arunachal Pradesh', 'Northeast Frontier', 'Itanagar', 'Pasighat', 'Tawang'),
  state('Sikkim', 'Northeast Frontier', 'Gangtok', 'Namchi', 'Gyalshing'),
  state('Puducherry', 'Southern', 'Puducherry', 'Karaikal'),
  state('Andaman and Nicobar Islands', 'Southern', 'Port Blair', 'Diglipur'),
];

/** The code of a state, by its name or by the code itself; any other place stays as it is. */
export const codeOfState = (place: string): string =>
  INDIAN_STATES.find(({ name, code }) => name === place || code === place)?.code ?? place;

/**
 * Only codes are compared, with their exact case: "TAMIL_NADU" gives "Tamil Nadu". A name matches
 * no code and comes back unchanged, so it does no harm to call this on a name.
 */
export const nameOfState = (place: string): string =>
  INDIAN_STATES.find(({ code }) => code === place)?.name ?? place;

/**
 * Titles of notices are written in English and translated, where at all, into the other two.
 * Countries with another language of their own, such as Germany or Brazil, therefore carry 'en'.
 */
export type Language = 'en' | 'fr' | 'es';

export interface ForeignCountry {
  readonly name: string;
  readonly region: string;
  /** The union of states it belongs to. */
  readonly union: string;
  readonly currency: string;
  /**
   * Units of the currency that make one US dollar, so an amount is divided by it to get dollars:
   * 1290 KES at 129 are 10 USD. It can be below 1, as for OMR, but must not be 0.
   */
  readonly perUsd: number;
  readonly lenders: readonly [string, ...string[]];
  readonly language: Language;
  readonly cities: readonly [string, ...string[]];
}

type Money = readonly [currency: string, perUsd: number];
/**
 * The part of a country's record that is the same across its region; taking it from ForeignCountry
 * keeps the two in step.
 */
type Area = Pick<ForeignCountry, 'region' | 'union' | 'lenders'>;

const area = (region: string, union: string, ...lenders: [string, ...string[]]): Area => ({
  region,
  union,
  lenders,
});

/**
 * Shared so that the name is spelled alike in each area. It has to stand above the areas, which
 * read it as they are built.
 */
const WORLD_BANK = 'World Bank';
const EAST_AFRICA = area('Eastern Africa', 'African Union', WORLD_BANK, 'African Development Bank');
const WEST_AFRICA = area('Western Africa', 'African Union', WORLD_BANK, 'African Development Bank');
const NORTH_AFRICA = area('Northern Africa', 'African Union', 'African Development Bank');
const SOUTH_ASIA = area('South Asia', 'SAARC', 'Asian Development Bank', WORLD_BANK);
const SOUTH_EAST_ASIA = area('South East Asia', 'ASEAN', 'Asian Development Bank', WORLD_BANK);
const CENTRAL_ASIA = area('Central Asia', 'CIS', 'Asian Development Bank', WORLD_BANK);
const GULF = area('Middle East', 'Gulf Cooperation Council', 'Islamic Development Bank');
const EUROPE = area('Western Europe', 'European Union', 'European Investment Bank');
/**
 * Differs from EUROPE in the region alone.
 */
const EAST_EUROPE = area('Eastern Europe', 'European Union', 'European Investment Bank');
const SOUTH_AMERICA = area(
  'South America',
  'Organization of American States',
  'Inter American Development Bank',
  WORLD_BANK,
);
const NORTH_AMERICA = area(
  'North America',
  'Organization of American States',
  'Inter American Development Bank',
);

/**
 * Spreading the area copies its fields, but the lenders array itself is shared by all countries of
 * that area, so it must not be changed in place.
 */
const country = (
  name: string,
  where: Area,
  [currency, perUsd]: Money,
  language: Language,
  ...cities: [string, ...string[]]
): ForeignCountry => ({ name, ...where, currency, perUsd, language, cities });

/**
 * For the countries here that pay in euros. Poland and Romania belong to the same union but bring
 * currencies of their own.
 */
const EURO: Money = ['EUR', 0.92];

/**
 * Senegal and Ivory Coast share the XOF, with its rate written out in both rows; a change to one
 * has to be made in the other.
 */
export const FOREIGN_COUNTRIES: readonly [ForeignCountry, ...ForeignCountry[]] = [
  country('Kenya', EAST_AFRICA, ['KES', 129], 'en', 'Nairobi', 'Mombasa', 'Kisumu', 'Nakuru'),
  country('Tanzania', EAST_AFRICA, ['TZS', 2600], 'en', 'Dar es Salaam', 'Dodoma', 'Arusha'),
  country('Uganda', EAST_AFRICA, ['UGX', 3700], 'en', 'Kampala', 'Gulu', 'Mbarara'),
  country('Ethiopia', EAST_AFRICA, ['ETB', 120], 'en', 'Addis Ababa', 'Dire Dawa', 'Hawassa'),
  country('Nigeria', WEST_AFRICA, ['NGN', 1550], 'en', 'Lagos', 'Abuja', 'Kano', 'Ibadan'),
  country('Ghana', WEST_AFRICA, ['GHS', 15], 'en', 'Accra', 'Kumasi', 'Tamale'),
  country('Senegal', WEST_AFRICA, ['XOF', 605], 'fr', 'Dakar', 'Thies', 'Kaolack'),
  country('Ivory Coast', WEST_AFRICA, ['XOF', 605], 'fr', 'Abidjan', 'Yamoussoukro', 'Korhogo'),
  country('Morocco', NORTH_AFRICA, ['MAD', 9.9], 'fr', 'Casablanca', 'Rabat', 'Tangier'),
  country('Egypt', NORTH_AFRICA, ['EGP', 49], 'en', 'Cairo', 'Alexandria', 'Aswan'),
  country('Bangladesh', SOUTH_ASIA, ['BDT', 119], 'en', 'Dhaka', 'Chattogram', 'Khulna', 'Sylhet'),
  country('Nepal', SOUTH_ASIA, ['NPR', 135], 'en', 'Kathmandu', 'Pokhara', 'Biratnagar'),
  country('Sri Lanka', SOUTH_ASIA, ['LKR', 298], 'en', 'Colombo', 'Kandy', 'Galle', 'Jaffna'),
  country('Bhutan', SOUTH_ASIA, ['BTN', 84], 'en', 'Thimphu', 'Phuntsholing', 'Paro'),
  country('Indonesia', SOUTH_EAST_ASIA, ['IDR', 15900], 'en', 'Jakarta', 'Surabaya', 'Medan'),
  country('Philippines', SOUTH_EAST_ASIA, ['PHP', 58], 'en', 'Manila', 'Cebu', 'Davao'),
  country('Vietnam', SOUTH_EAST_ASIA, ['VND', 25300], 'en', 'Hanoi', 'Da Nang', 'Can Tho'),
  country('Uzbekistan', CENTRAL_ASIA, ['UZS', 12800], 'en', 'Tashkent', 'Samarkand', 'Bukhara'),
  country('Kazakhstan', CENTRAL_ASIA, ['KZT', 495], 'en', 'Almaty', 'Astana', 'Shymkent'),
  country('United Arab Emirates', GULF, ['AED', 3.67], 'en', 'Dubai', 'Abu Dhabi', 'Sharjah'),
  country('Saudi Arabia', GULF, ['SAR', 3.75], 'en', 'Riyadh', 'Jeddah', 'Dammam'),
  country('Oman', GULF, ['OMR', 0.38], 'en', 'Muscat', 'Salalah', 'Sohar'),
  country('France', EUROPE, EURO, 'fr', 'Lyon', 'Marseille', 'Toulouse', 'Nantes'),
  country('Spain', EUROPE, EURO, 'es', 'Madrid', 'Valencia', 'Seville', 'Zaragoza'),
  country('Germany', EUROPE, EURO, 'en', 'Hamburg', 'Leipzig', 'Stuttgart', 'Bremen'),
  country('Poland', EAST_EUROPE, ['PLN', 3.95], 'en', 'Warsaw', 'Krakow', 'Gdansk', 'Wroclaw'),
  country('Romania', EAST_EUROPE, ['RON', 4.6], 'en', 'Bucharest', 'Cluj Napoca', 'Timisoara'),
  country('Peru', SOUTH_AMERICA, ['PEN', 3.75], 'es', 'Lima', 'Arequipa', 'Trujillo'),
  country('Colombia', SOUTH_AMERICA, ['COP', 4350], 'es', 'Bogota', 'Medellin', 'Cali'),
  country('Brazil', SOUTH_AMERICA, ['BRL', 5.8], 'en', 'Sao Paulo', 'Recife', 'Curitiba'),
  country('United States', NORTH_AMERICA, ['USD', 1], 'en', 'Houston', 'Denver', 'Atlanta'),
  country('Canada', NORTH_AMERICA, ['CAD', 1.4], 'en', 'Toronto', 'Calgary', 'Halifax'),
];
