import type { Shape } from '../shapes';
import type { ApiResponse } from './reply';

/** Brings what a reply holds into its declared shape, so that nobody further in has to doubt it. */
export const shapedReply = async <Payload>(
  shape: Shape<Payload>,
  asked: Promise<ApiResponse>,
): Promise<ApiResponse<Payload>> => {
  const reply = await asked;
  return { ...reply, data: reply.data && { ...reply.data, data: shape(reply.data.data) } };
};
