/*
 * Calls the Hono app's own request method, with no server or port in between, and joins the parsed
 * reply to the HTTP status, so that a test can check both in one object.
 */
import type { Hono } from 'hono';
import type { ReplyBody } from '../App/core/api/reply';
import { readJson } from '../App/core/api/transport';

/** Sends the requests of a test as the app would. */
export const asker =
  <Payload>(backend: Hono) =>
  async (method: string, path: string, body?: unknown, token?: string) => {
    const response = await backend.request(path, {
      method,
      headers: { 'Content-Type': 'application/json', ...(token && { 'X-QDX-TOKEN': token }) },
      body: typeof body === 'string' ? body : JSON.stringify(body),
    });
    const reply = readJson<Payload>(await response.text()) as Required<ReplyBody<Payload>>;
    return { status: response.status, ...reply };
  };
