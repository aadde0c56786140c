import { CardDownload } from './CardDownload';
import { CardNotes } from './CardNotes';
import { FollowStrip } from './FollowStrip';
import { FootBox } from './FootBox';
import type { ItemPlace } from './itemActions';

/** What can be done with a record from its card. */
export const CardFoot = (place: ItemPlace) => (
  <FootBox>
    <CardNotes {...place} />
    <FollowStrip {...place} />
    <CardDownload {...place} />
  </FootBox>
);
