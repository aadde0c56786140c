import { isRecord } from '../textMap';
import { type ApiResponse, isRefusal } from './reply';

const NO_MESSAGE = 'Some error occurred, please try after some time';
const NO_CONTENT = 204;

const withoutApology = (message: string): string =>
  message.replace(/System is experiencing some turbulence[.,]*/g, '').trim();

/**
 * Gives every failed reply one text to show. A good status alone is no consent: a reply has failed
 * too if it says that nothing was done, or if it isn't the JSON record that every endpoint answers
 * with (cut off, or written by something between the app and the server).
 */
export const readableReply = <Payload>(reply: ApiResponse<Payload>): ApiResponse<Payload> => {
  const { data } = reply;
  if (!isRecord(data)) {
    return reply.ok && reply.status === NO_CONTENT
      ? reply
      : { ...reply, ok: false, data: { errorMessage: NO_MESSAGE } };
  }
  if (reply.ok && !isRefusal(reply)) return reply;
  // Callers have texts of their own for what was refused without a word.
  const { errorMessage = reply.ok ? undefined : NO_MESSAGE } = data;
  const message = typeof errorMessage === 'string' ? withoutApology(errorMessage) : undefined;
  return { ...reply, ok: false, data: { ...data, errorMessage: message } };
};
