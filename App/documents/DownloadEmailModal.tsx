import { EMAIL_REGEX } from '../core/regexPatterns';
import { EmailForm } from '../ui/form/EmailForm';
import { MailCard } from '../ui/MailCard';

interface Props {
  readonly onClose: () => void;
  readonly onSubmit: (answer: { readonly email: string }) => void;
}

const problemOf = (email: string): string => {
  if (email === '') return 'Email cannot be empty';
  return EMAIL_REGEX.test(email) ? '' : 'Invalid email';
};

/** Asks for the e-mail address that a download waits for. */
export const DownloadEmailModal = ({ onClose, onSubmit }: Props) => (
  <MailCard
    description={'Please add your email id to get tender\ndetails on your email'}
    onClose={onClose}
    title="Add email id"
  >
    <EmailForm
      check={problemOf}
      onSubmit={(email) => {
        onClose();
        onSubmit({ email });
      }}
      submitText="Submit"
    />
  </MailCard>
);
