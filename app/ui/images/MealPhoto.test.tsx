import { renderToStaticMarkup } from 'react-dom/server';
import { expect, it, vi } from 'vitest';
import { Images } from '@/app/assets/images';
import { MealPhoto } from './MealPhoto';

vi.mock('expo-image', () => ({
  Image: ({ placeholder }: { placeholder: unknown }) => JSON.stringify(placeholder),
}));
// Phones return the URI of a photo even if its file is missing.
vi.mock('@/platform/photos/photoUri', () => ({ usePhotoUri: (path?: string) => path }));

it('shows an apple if the file of a photo is missing', () => {
  const html = renderToStaticMarkup(<MealPhoto path="/meal/missing.jpg" />);
  expect(html).toContain(Images.meal.apple);
});
