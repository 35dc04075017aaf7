/*
 * Checks that the kept picture fills the place of the banners while the answer is pending, and
 * gives it up once the page has failed.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Cache } from '@/helpers/cache';
import { storage } from '@/platform/storage';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { ScrollBanners } from './ScrollBanners';

test('the picture of the last visit stands in for the banners only while they may come', async () => {
  // Namespace, backend and key match those in the component; with others it would not find this
  // picture.
  const lastVisit = new Cache({
    namespace: 'medicineScrollBannerCache',
    policy: { maxEntries: 10 },
    backend: storage,
  });
  await lastVisit.set('medicineCarouselBannersFirstImage', 'https://pictures.example.com/offer.png');
  await render(
    <Provider store={store}>
      <ScrollBanners />
    </Provider>,
  );
  // The cache is read asynchronously, so the first render is still empty.
  await waitFor(() => expect(screen.toJSON()).not.toBeNull());
  await act(() => store.dispatch(pharmacyHomepageActions.setHasHomePageFailed(true)));
  expect(screen.toJSON()).toBeNull();
});
