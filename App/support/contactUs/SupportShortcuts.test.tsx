/*
 * Checks that the chat shortcut falls back from the WhatsApp app's own link to its web page.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { openLink } from '../../platform/services/linkOpener';
import { SupportShortcuts } from './SupportShortcuts';

jest.mock('../../platform/services/linkOpener', () => ({ openLink: jest.fn() }));

test('the chat opens in WhatsApp, and where nothing takes its links on its page', async () => {
  const opened: string[] = [];
  // Rejecting the app's scheme plays a device without WhatsApp. Other addresses are noted, so
  // `opened` ends up with just the fallback.
  jest.mocked(openLink).mockImplementation(async (address) => {
    if (address.startsWith('whatsapp:')) throw new Error('This link cannot be opened');
    opened.push(address);
  });
  render(<SupportShortcuts isCallable={false} />);
  fireEvent.press(screen.getByRole('link', { name: /^Chat with/ }));
  await waitFor(() => expect(opened).toEqual([expect.stringMatching(/^https:.*\?phone=/)]));
});
