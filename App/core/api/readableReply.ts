import { isRecord } from '../textMap';
import { type ApiResponse, isCompanyMissing } from './reply';

const NO_MESSAGE = 'Some error occurred, please try after some time';
const NO_CONTENT = 204;

const withoutApology = (message: string): string =>
  message.replace(/System is experiencing some turbulence[.,]*/g, '').trim();

/**
 * Gives every failed reply one text to show. A reply that isn't the JSON record every endpoint
 * answers with (cut off, or written by something between the app and the server) has failed,
 * whatever its status says.
 */
export const readableReply = <Payload>(reply: ApiResponse<Payload>): ApiResponse<Payload> => {
  const { data } = reply;
  if (!isRecord(data)) {
    return reply.ok && reply.status === NO_CONTENT
      ? reply
      : { ...reply, ok: false, data: { errorMessage: NO_MESSAGE } };
  }
  if (reply.ok && isCompanyMissing(reply)) return { ...reply, ok: false };
  const { errorMessage = reply.ok ? undefined : NO_MESSAGE } = data;
  if (typeof errorMessage === 'string')
    return reply.ok
      ? reply
      : { ...reply, data: { ...data, errorMessage: withoutApology(errorMessage) } };
  // Callers have texts of their own for a message that is no text.
  return errorMessage ? { ...reply, data: { ...data, errorMessage: undefined } } : reply;
};
