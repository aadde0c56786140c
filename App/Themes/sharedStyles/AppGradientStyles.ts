/*
 * Offers the shared screen styles as a shallow copy of their own.
 */
import { ApplicationStyles } from '../ApplicationStyles';

export const AppGradientStyles = { ...ApplicationStyles.screen };
