import LoginActions from '../../accounts/loginSlice';
import { launch, refusal, success } from '../../root/launchForTest';
import TendersActions from '../slice/tendersSlice';

jest.useFakeTimers();

const here = { tenderId: 'here' };
const abroad = { tenderId: 'abroad' };
const pageOf = (content: readonly object[]) =>
  success({ tenderData: { content, number: 0, totalElements: content.length } });

test.each([
  ['nothing', pageOf([]), [], true],
  ['something', pageOf([abroad]), [], false],
  ['who knows what', refusal(500, 'No'), [], false],
  ['something that the server lists only in a moment', pageOf([]), [abroad], false],
])(
  'where %s is followed abroad, only nothing leaves the followed tenders to be cleared',
  async (_, ...known) => {
    const [followedAbroad, active, isClearable] = known;
    const app = await launch({
      '/api/tender/v2': (body) => {
        const asked = JSON.stringify(body);
        if (!asked.includes('GLOBAL_TENDER')) return pageOf([here]);
        return asked.includes('ACTIVE') ? pageOf(active) : followedAbroad;
      },
      '/api/v1/user-preference/saved-tenders/v2/abroad': success(),
    });
    app.api.setToken('s1');
    await app.dispatch(LoginActions.loginSuccess({ token: 's1' }));
    await app.dispatch(TendersActions.tendersRequest('active', {}, false, 'GLOBAL_TENDERS'));
    for (const tender of active)
      await app.dispatch(
        TendersActions.tendersToggleSaved(tender, true, 'listing', 0, 'GLOBAL_TENDERS'),
      );
    await app.dispatch(TendersActions.tendersRequest('saved', {}));
    expect(app.state().tenders.isClearable).toEqual({ ALL_TENDERS: isClearable });
    await app.dispatch(
      TendersActions.tendersToggleSaved(abroad, true, 'detail', 0, 'GLOBAL_TENDERS'),
    );
    expect(app.state().tenders.isClearable).toEqual({ ALL_TENDERS: false });
  },
);
