import type { PictureProps } from './Drawing';
import { WhatsAppMark } from './WhatsAppMark';

/** The mark in its own green. */
export const WhatsAppLogo = ({ width, height }: PictureProps) => (
  <WhatsAppMark fill="#25d366" height={height} width={width} />
);
