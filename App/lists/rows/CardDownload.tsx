/*
 * Offers the download of a record's documents as a foot button, and starts it as well when
 * DOWNLOAD_ALL is emitted for that record. Both ways end in the press handler of useAllDocuments,
 * whose phase also picks tone, text and progress.
 */
import { DOWNLOAD_EVENTS, useAppEvent } from '../../documents/appEventEmitter';
import { DownloadRing } from '../../documents/DownloadRing';
import { useAllDocuments } from '../../documents/useAllDocuments';
import { Colors } from '../../Themes/Colors';
import { Spinner } from '../../ui/states/Spinner';
import { FootButton } from './FootButton';
import type { ItemPlace } from './itemActions';

interface Props extends ItemPlace {
  readonly text?: string;
  /** Another button of the card is its main one. */
  readonly isPlain?: boolean;
}

/** Downloads all documents of a card's record. */
export const CardDownload = ({
  item,
  index,
  text = 'Download',
  isPlain = false,
  ...place
}: Props) => {
  const { phase, file, press } = useAllDocuments({ record: item, tenderIndex: index, ...place });
  useAppEvent<{ readonly itemId?: string }>(DOWNLOAD_EVENTS.DOWNLOAD_ALL, ({ itemId }) => {
    // While a download runs the same press is labelled Stop, so the event may press only in the
    // ready phase.
    if (itemId === file.recordId && phase === 'ready') press();
  });
  // Matches the text colour of the tone chosen below.
  const color = isPlain ? Colors.secondaryBlue : Colors.white;
  const progress = {
    none: undefined,
    ready: undefined,
    starting: <Spinner color={color} size={18} />,
    running: <DownloadRing color={color} file={file} />,
  };
  // FootButton disables itself in both off tones, so the none phase needs no isDisabled.
  const [on, off] = isPlain ? (['plain', 'off'] as const) : (['filled', 'filledOff'] as const);
  return (
    <FootButton
      icon="DownloadIconNew"
      isBusy={phase === 'starting' || phase === 'running'}
      onPress={press}
      progress={progress[phase]}
      text={phase === 'running' ? 'Stop' : text}
      tone={phase === 'none' ? off : on}
    />
  );
};
