/*
 * Shows the work description, folded to its head when long, with a link that opens the rest.
 */
import { useState } from 'react';
import { BoxLink } from '../../detail/frame/BoxLink';
import { SubjectFrame } from '../../detail/head/SubjectFrame';
import { easeLayout } from '../../ui/easeLayout';
import { MarkupText } from '../../ui/text/MarkupText';
import { foldMarkup } from './foldMarkup';

/** What the work of a contract is, as its owner has written it. */
export const WorkDescription = ({ html }: { readonly html: string }) => {
  // Goes from false to true only, so an opened text stays open while the component is mounted.
  const [isOpen, setOpen] = useState(false);
  // A text of 190 characters or fewer comes back with isFolded false, so no link is shown.
  const { text, isFolded } = foldMarkup(html, isOpen);
  const open = () => {
    easeLayout();
    setOpen(true);
  };
  return (
    <SubjectFrame title="Work Description">
      <MarkupText html={text} />
      {isFolded && <BoxLink onPress={open} text="...more" />}
    </SubjectFrame>
  );
};
