/*
 * Puts the state of a record's document download on an action bar button. The phase from
 * useAllDocuments picks the colour, the title and what stands in the icon's place, while one press
 * handler serves both Download and Stop.
 */
import { DownloadRing } from '../../documents/DownloadRing';
import { useAllDocuments } from '../../documents/useAllDocuments';
import { Colors } from '../../Themes/Colors';
import { Spinner } from '../../ui/states/Spinner';
import { BarAction } from './BarAction';
import type { ItemPlace } from './itemActions';

/** Downloads all documents from the page of their record. */
export const BarDownload = ({ item, index, ...place }: ItemPlace) => {
  const { phase, file, press } = useAllDocuments({ record: item, tenderIndex: index, ...place });
  const isEmpty = phase === 'none';
  // Undefined lets BarAction fall back to its framed icon, as in none and ready.
  const progress = {
    none: undefined,
    ready: undefined,
    starting: <Spinner size={24} />,
    running: <DownloadRing file={file} />,
  };
  return (
    <BarAction
      color={isEmpty ? Colors.darkSlateBlueAlpha40 : Colors.accentBlue}
      icon="DownloadIcon"
      isDisabled={isEmpty}
      onPress={press}
      title={phase === 'running' ? 'Stop' : 'Download'}
    >
      {progress[phase]}
    </BarAction>
  );
};
