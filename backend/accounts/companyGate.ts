import { createMiddleware } from 'hono/factory';
import { reply } from '../replies';
import type { Env } from './session';

/** Searching by hand, following, and saving filters. */
const GUARDED = /searchBar=true|POST .*(\/saved-tenders\/|\/userEntityActivity\/|\/api\/filters\/)/;

/** Refuses some accounts what is only for companies with a name and a GST number. */
export const companyGate = createMiddleware<Env>(async (c, next) => {
  const { isCompanyNeeded = false, userInfo } = c.get('account') ?? {};
  const isKnown = Boolean(userInfo?.companyName && userInfo.gstNumber);
  if (!isCompanyNeeded || isKnown || !GUARDED.test(`${c.req.method} ${c.req.url}`)) return next();
  return reply(c, {
    success: true,
    errorCode: 'MISSING_COMPANY_NAME_OR_GST',
    errorMessage: 'Please add your company name and GST number.',
  });
});
