import { ListMessage } from './ListMessage';
import { TryAgainButton } from './TryAgainButton';

interface Props {
  readonly message: string;
  readonly onRetry: () => void;
}

export const FailedView = ({ message, onRetry }: Props) => (
  <ListMessage text={message} title="Something went wrong">
    <TryAgainButton onPress={onRetry} />
  </ListMessage>
);
