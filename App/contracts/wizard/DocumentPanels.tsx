/*
 * Draws the documents part of a contract form from one `state` object: a box with the chosen
 * document types as chips, then a panel for a chosen type, where files are uploaded and deleted.
 * Types and documents aren't kept here; presses call methods of `state`, and what is drawn is read
 * from `state.form`. A picked type therefore gets its chip and panel only once it stands in
 * `documentTypes`, and loses both when it leaves that list. The one thing kept locally is whether
 * the sheet of types is open.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '../../Themes/Colors';
import { Fonts } from '../../Themes/Fonts';
import { Metrics } from '../../Themes/Metrics';
import { Button } from '../../ui/buttons/Button';
import { Chip } from '../../ui/buttons/Chip';
import { TextLink } from '../../ui/buttons/TextLink';
import { BOX_PADDING, formStylesheet } from '../../ui/form/formStylesheet';
import { Icon } from '../../ui/Icon';
import { ActionSheet } from '../../ui/sheets/ActionSheet';
import { Text } from '../../ui/text/Text';
import { DOCUMENT_DESCRIPTION, type DocumentKind, DocumentTypesMap } from '../contractRequirements';
import { documentsOfType } from './documentsForm';
import type { DocumentsFormState } from './useDocumentsForm';

const QUESTION = 'Enter document types';
/**
 * Sets the order of the panels, whatever the order of choosing: with `documentTypes` of EOI, then
 * BOQ, the BOQ panel still comes first. A type outside this list gets a chip but no panel.
 */
const PANELS: readonly DocumentKind[] = ['BOQ', 'EOI', 'PROJECT_IMAGES', 'TERMS_AND_CONDITIONS'];

/**
 * Searches by the `value` of each entry, not by its key. A type without an entry is shown as its
 * raw text, so its chip can still be read and crossed out.
 */
const nameOf = (type: string): string =>
  Object.values(DOCUMENT_DESCRIPTION).find(({ value }) => value === type)?.name ?? type;

interface Props {
  readonly state: DocumentsFormState;
}

/** The chosen kinds of documents, and the way to others. */
const Types = ({ state }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  // While the list is empty, the opener shows the question as a placeholder. With a type in it
  // only the arrow is left, and `styles.small` moves it to the right end, since `space-between`
  // would put a lone child at the start. The chips take the type as their key, so a type may stand
  // here only once.
  const { documentTypes } = state.form;
  return (
    <View>
      <Text style={[formStylesheet.controlLabel, styles.label]}>Document Type</Text>
      <View style={[formStylesheet.box, styles.types]}>
        <View style={styles.chips}>
          {documentTypes.map((type) => (
            <Chip key={type} onCross={() => state.removeType(type)} text={nameOf(type)} />
          ))}
        </View>
        <Pressable
          aria-label={QUESTION}
          onPress={() => setIsOpen(true)}
          role="button"
          style={[styles.opener, documentTypes.length > 0 && styles.small]}
        >
          {documentTypes.length === 0 && (
            <Text style={[formStylesheet.text, formStylesheet.placeholder]}>{QUESTION}</Text>
          )}
          <Icon fill={Colors.darkSlateBlueAlpha70} name="ArrowDropDown" width={24} />
        </Pressable>
      </View>
      <ActionSheet
        entries={Object.keys(DocumentTypesMap)}
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
        onPick={(name) => {
          // The sheet lists the keys of `DocumentTypesMap`, while the pick is looked up by `name`,
          // so the key and the `name` of an entry have to be the same text. A pick that matches
          // nothing adds nothing.
          const kind = Object.values(DocumentTypesMap).find((one) => one.name === name);
          if (kind) state.addType(kind.value);
        }}
        title={QUESTION}
      />
    </View>
  );
};

/** The documents of one kind, and the way to add another. */
const Panel = ({ state, kind }: Props & { readonly kind: DocumentKind }) => {
  const { name, description, supportedMimes } = DOCUMENT_DESCRIPTION[kind];
  // `place` counts within the list for this kind only, so a deletion passes the document itself
  // and not its index.
  return (
    <View>
      <Text role="heading" style={styles.name}>
        {name}
      </Text>
      <Text style={styles.description}>{description}</Text>
      <View style={styles.upload}>
        <Icon fill={Colors.subText} name="ContractDocumentTypes" width={22} />
        <Text style={styles.mimes}>{supportedMimes}</Text>
        <Button isOutlined onPress={() => void state.upload(kind)} text="Upload" />
      </View>
      {documentsOfType(state.form, kind).map((document, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two may have one name, and they keep no state
        <View key={place} style={styles.document}>
          <Icon name="ContractUploaded" width={18} />
          <Text numberOfLines={2} style={styles.file}>
            {document.name}
          </Text>
          <TextLink onPress={() => state.removeDocument(document)} text="Delete" />
        </View>
      ))}
    </View>
  );
};

export const DocumentPanels = ({ state }: Props) => (
  <>
    <Types state={state} />
    {PANELS.filter((kind) => state.form.documentTypes.includes(kind)).map((kind) => (
      <Panel key={kind} kind={kind} state={state} />
    ))}
  </>
);

/**
 * `chips` can shrink and wrap while `opener` keeps a minimum size, so many chips make the box
 * taller and leave the arrow large enough to press.
 */
const styles = StyleSheet.create({
  label: { marginBottom: 7 },
  types: { paddingLeft: BOX_PADDING, paddingRight: 8 },
  chips: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6, paddingVertical: 6 },
  opener: {
    flex: 1,
    minWidth: Metrics.touchTarget,
    minHeight: Metrics.touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  small: { justifyContent: 'flex-end' },
  name: { ...Fonts.make({ weight: 'SemiBold', size: 14 }), color: Colors.darkSlateBlue },
  description: { ...Fonts.make({ size: 13 }), marginTop: 2, color: Colors.subText },
  upload: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 8,
    padding: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.colorBorderDark,
    borderRadius: 6,
  },
  mimes: { ...Fonts.make({ size: 14 }), flex: 1, color: Colors.subText },
  document: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 },
  file: { ...Fonts.make({ size: 14 }), flex: 1, color: Colors.textBlack },
});
