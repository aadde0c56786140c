import type { ReactNode } from 'react';
import { TryAgainButton } from '../ui/buttons/TryAgainButton';
import { Icon } from '../ui/Icon';
import { useReconnect } from '../ui/states/useReconnect';
import { ListMessage } from './ListMessage';

interface Props {
  readonly message: string;
  readonly onRetry: () => void;
  /** Another way on. */
  readonly children?: ReactNode;
}

/** Says why there is no list or page. One that failed for want of a connection comes by itself later. */
export const FailedView = ({ message, onRetry, children }: Props) => {
  const isOnline = useReconnect(onRetry);
  return isOnline ? (
    <ListMessage
      picture={<Icon name="Failed" width={96} />}
      text={message}
      title="Something went wrong"
    >
      <TryAgainButton onPress={onRetry} />
      {children}
    </ListMessage>
  ) : (
    <ListMessage
      picture={<Icon name="Offline" width={96} />}
      text="The page comes as soon as you are connected again."
      title="You are offline"
    >
      <TryAgainButton onPress={onRetry} />
      {children}
    </ListMessage>
  );
};
