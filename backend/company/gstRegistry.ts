import { randomUUID } from 'node:crypto';
import type { GstDetail } from '../../App/core/gstTask';
import { companyName } from '../data/companies';
import { INDIAN_STATES } from '../data/places';
import { createRandom } from '../data/random';

export const GST = /^\d{2}[A-Z]{5}\d{4}[A-Z][1-9]Z[0-9A-Z]$/i;

/** The states by the two digits with which their GST numbers begin. */
const STATE_CODES = new Map([
  ['01', 'Jammu and Kashmir'],
  ['02', 'Himachal Pradesh'],
  ['03', 'Punjab'],
  ['05', 'Uttarakhand'],
  ['06', 'Haryana'],
  ['07', 'Delhi'],
  ['08', 'Rajasthan'],
  ['09', 'Uttar Pradesh'],
  ['10', 'Bihar'],
  ['11', 'Sikkim'],
  ['12', 'Arunachal Pradesh'],
  ['13', 'Nagaland'],
  ['14', 'Manipur'],
  ['15', 'Mizoram'],
  ['16', 'Tripura'],
  ['17', 'Meghalaya'],
  ['18', 'Assam'],
  ['19', 'West Bengal'],
  ['20', 'Jharkhand'],
  ['21', 'Odisha'],
  ['22', 'Chhattisgarh'],
  ['23', 'Madhya Pradesh'],
  ['24', 'Gujarat'],
  ['27', 'Maharashtra'],
  ['29', 'Karnataka'],
  ['30', 'Goa'],
  ['32', 'Kerala'],
  ['33', 'Tamil Nadu'],
  ['34', 'Puducherry'],
  ['35', 'Andaman and Nicobar Islands'],
  ['36', 'Telangana'],
  ['37', 'Andhra Pradesh'],
]);

/** The fourth letter of the company's tax number says what it is. */
const CONSTITUTIONS = new Map([
  ['P', 'Proprietorship'],
  ['F', 'Partnership'],
  ['L', 'Public Limited'],
]);

const registered = (gstin: string) => {
  const stateName = STATE_CODES.get(gstin.slice(0, 2));
  const state = INDIAN_STATES.find(({ name }) => name === stateName);
  if (!state) return undefined;
  // The same number always names the same company.
  const random = createRandom([...gstin].reduce((sum, sign) => sum * 31 + sign.charCodeAt(0), 7));
  const city = random.pick(state.cities);
  return {
    gstin,
    businessName: companyName(random, city),
    constitutionOfBusiness: CONSTITUTIONS.get(gstin.charAt(5)) ?? 'Private Limited',
    businessType: 'Works Contract',
    principalPlaceOfBusinessFields: {
      additionalPlaceOfBusinessAddress: {
        doorNumber: String(random.int(1, 400)),
        floorNumber: '',
        buildingName: 'Corporate Park',
        street: 'Station Road',
        location: '',
        dst: city,
        city,
        pinCode: String(random.int(110001, 799999)),
        stateName,
      },
    },
  };
};

/** How often a look-up is still under way when the app asks. */
const POLLS = 3;

/**
 * Looks GST numbers up, as a task that takes a while. Their last sign says how it ends: "0" is a
 * number that nobody has, "9" one that is looked for without end, and "8" a company of which the
 * registry knows nothing but the number.
 */
export const createGstRegistry = () => {
  const tasks = new Map<string, { readonly gstin: string; polls: number }>();
  return {
    start: (gst: string): string => {
      const id = randomUUID();
      tasks.set(id, { gstin: gst.toUpperCase(), polls: 0 });
      return id;
    },
    /** The task, or nothing when there is none with this id. */
    poll: (id: string): GstDetail | undefined => {
      const task = tasks.get(id);
      if (!task) return undefined;
      task.polls += 1;
      const last = task.gstin.slice(-1);
      if (last === '9' || task.polls <= POLLS) return { taskStatus: 'IN_PROGRESS' };
      tasks.delete(id);
      const data = last === '8' ? { gstin: task.gstin } : registered(task.gstin);
      return last === '0' || !data
        ? { taskStatus: 'COMPLETED_FAILED' }
        : { taskStatus: 'COMPLETED_SUCCESS', responseDto: { responseData: { data } } };
    },
  };
};
