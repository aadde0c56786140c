import { recordOf, type Shaped, text } from './shapes';

export const GST_NUMBER_LENGTH = 15;
/** So long a form that was sent waits for the registry; without an answer the number is unverified. */
export const LONGEST_LOOK_UP_MS = 15_000;

const registeredAddress = recordOf({
  doorNumber: text,
  floorNumber: text,
  buildingName: text,
  street: text,
  location: text,
  dst: text,
  city: text,
  pinCode: text,
  stateName: text,
});

const registryEntry = recordOf({
  gstin: text,
  businessName: text,
  businessType: text,
  constitutionOfBusiness: text,
  principalPlaceOfBusinessFields: recordOf({
    additionalPlaceOfBusinessAddress: registeredAddress,
  }),
});

/** The server's look at the tax registry for one GST number, as far as it has come. */
export const gstTask = recordOf({
  taskStatus: text,
  responseDto: recordOf({ responseData: recordOf({ data: registryEntry }) }),
});

/** What a profile keeps of a company's registration. */
export const gstBasic = recordOf({
  address: text,
  city: text,
  companyName: text,
  companyType: text,
  pincode: text,
  state: text,
  gstNumber: text,
});

type GstTask = Shaped<typeof gstTask>;
export type GstBasic = Shaped<typeof gstBasic>;

/** A finished look-up, with its summary. */
export interface GstDetail extends GstTask {
  readonly gstBasic?: GstBasic;
}

const registryEntryOf = ({ responseDto }: GstTask): Shaped<typeof registryEntry> =>
  responseDto?.responseData?.data ?? {};

const registeredAddressOf = (task: GstTask): Shaped<typeof registeredAddress> =>
  registryEntryOf(task).principalPlaceOfBusinessFields?.additionalPlaceOfBusinessAddress ?? {};

/** Each part of an address is followed by a comma, the last one too: so the profiles have it. */
const addressOf = ({
  doorNumber,
  floorNumber,
  buildingName,
  street,
  location,
  dst,
  city,
}: Shaped<typeof registeredAddress>): string =>
  [doorNumber, floorNumber, buildingName, street, location || dst || city]
    .map((part) => (part ? `${part}, ` : ''))
    .join('');

/** What the registry doesn't say stays undefined, and so isn't sent. */
export const summaryOf = (task: GstTask): GstBasic => {
  const { businessName, constitutionOfBusiness, gstin } = registryEntryOf(task);
  const place = registeredAddressOf(task);
  return {
    address: addressOf(place),
    city: place.city,
    companyName: businessName,
    companyType: constitutionOfBusiness,
    pincode: place.pinCode,
    state: place.stateName,
    gstNumber: gstin,
  };
};
