import { recordOf, type Shape } from '../core/shapes';
import { profileFields } from '../profile/profileTypes';
import type { RoleDetail } from './accountTypes';

/** The account as the server sends it, with the profile in its declared shape. */
export const roleDetail: Shape<RoleDetail> = recordOf({ appUserInfoDto: profileFields });
