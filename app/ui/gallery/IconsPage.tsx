import { type IconComponent, Icons } from '@/app/ui/icons';
import { GallerySection } from './GallerySection';

const GROUPS = Object.entries(Icons).flatMap(([group, icons]) =>
  typeof icons === 'function' ? [] : [{ group, icons: Object.values<IconComponent>(icons) }],
);

export function IconsPage() {
  return (
    <GallerySection isRow title="Icons, by size">
      {GROUPS.flatMap(({ group, icons }) =>
        icons.map((Icon, index) => <Icon key={`${group}-${index}`} />),
      )}
    </GallerySection>
  );
}
