/*
 * Checks which page a banner tap is counted for when the tap itself moves the app to another page.
 * The app is launched, placed on one page, and the navigation mock enters a second page as soon as
 * it is called.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import MiscActions from '../../core/MiscSlice';
import { navigateToUrlIfExist } from '../../links/navigateToUrl';
import { sentToEngagement } from '../../platform/services/engagement.web';
import { launch } from '../../root/launchForTest';
import { TopPromoBanner } from './PromoBanner';

jest.mock('../../links/navigateToUrl', () => ({ navigateToUrlIfExist: jest.fn() }));
jest.useFakeTimers();

test('a tap on a banner counts for the page that showed it, not for the one that it opens', async () => {
  const app = await launch({});
  const openPage = (name: string) => void app.dispatch(MiscActions.enterPage(name));
  // A page name read after navigation would be 'detail', and the last expectation would fail.
  jest.mocked(navigateToUrlIfExist).mockImplementation(() => openPage('detail'));
  openPage('result-detail');
  const image = { imgMobile: 'https://img.test/a.png', url: 'https://fe.test/tender/detail/t1' };
  // With a single image the random pick always lands on index 0.
  const detailBanners = { PROMOTION_LONG_IMAGES: { planSlotMap: { DEFAULT: [image] } } };
  render(<TopPromoBanner record={{ detailBanners }} />);
  fireEvent.press(screen.getByRole('link', { name: 'Promotion' }));
  await app.pass(1000);
  expect(sentToEngagement.at(-1)).toMatchObject({
    name: 'Banner Click',
    properties: { Screen: 'result-detail', 'File name': image.imgMobile },
  });
});
