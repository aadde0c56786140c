/*
 * Tells that a search or an index has no entries.
 */
import { Icon } from '../../ui/Icon';
import { ListMessage } from '../ListMessage';

export const NoEntryFound = () => (
  <ListMessage picture={<Icon name="SearchError" width={96} />} title="Sorry, no result found!" />
);
