/*
 * Draws a small coloured square whose icon and colour follow from the ending of a file name, with
 * a red dot at its corner when the document is marked as updated.
 */
import { StyleSheet, View } from 'react-native';
import { ownValue } from '../core/textMap';
import { Colors } from '../Themes/Colors';
import { Icon, type IconName } from '../ui/Icon';

interface Look {
  readonly icon: IconName;
  readonly color: string;
}

/**
 * Keys must be in capitals, since the ending is put in capitals before the lookup. The whole
 * ending has to match, so "docx" gets the look of OTHER.
 */
const LOOKS: { readonly [extension: string]: Look } = {
  PDF: { icon: 'PdfIcon', color: Colors.lightRed },
  DOC: { icon: 'DocIcon', color: Colors.skyBlue },
};
const OTHER: Look = { icon: 'TextIcon', color: Colors.lightGreen };

interface Props {
  readonly fileName: string;
  /** The latest change of the record concerns this document. */
  readonly isUpdated: boolean;
}

/** Shows the type of a file by its colour. */
export const DocumentTile = ({ fileName, isUpdated }: Props) => {
  // "a.b.pdf" gives "PDF". Without a dot lastIndexOf returns -1, the slice starts at 0 and the
  // whole name counts as the ending: "notes" becomes "NOTES", which has no look of its own.
  const extension = fileName.slice(fileName.lastIndexOf('.') + 1).toUpperCase();
  const { icon, color } = ownValue(LOOKS, extension) ?? OTHER;
  return (
    <View style={[styles.tile, { backgroundColor: color }]}>
      <Icon fill={Colors.white} name={icon} width={15} />
      {isUpdated && <View aria-label="Updated" role="img" style={styles.dot} />}
    </View>
  );
};

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 5,
  },
  dot: {
    position: 'absolute',
    top: -3,
    right: -3,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: Colors.red,
  },
});
