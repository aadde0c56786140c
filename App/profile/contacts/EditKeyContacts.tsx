import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import MiscActions from '../../core/MiscSlice';
import type { AppState } from '../../core/store/AppState';
import { ProfileSheet } from '../ProfileSheet';
import { ContactForm } from './ContactForm';

const Forms = ({ onClose }: { readonly onClose: () => void }) => {
  // What is edited stays the same while the sheet leaves the screen.
  const [contact] = useState(useSelector(({ misc }: AppState) => misc.keyContactMetaData) ?? {});
  const [added, setAdded] = useState(0);
  return (
    <ContactForm
      contact={contact}
      isNext={added > 0}
      // The next contact starts with an empty form.
      key={added}
      onAddMore={() => setAdded(added + 1)}
      onClose={onClose}
    />
  );
};

/** The sheet in which the people to talk to in the company are added and changed. */
export const EditKeyContacts = () => {
  const dispatch = useDispatch();
  const isOpen = useSelector(({ misc }: AppState) => misc.keyContactsModalOpen);
  const close = () => dispatch(MiscActions.setKeyContactsModalOpen(false));
  return (
    <ProfileSheet isOpen={isOpen} label="Key Contacts" onLeave={close}>
      <Forms onClose={close} />
    </ProfileSheet>
  );
};
