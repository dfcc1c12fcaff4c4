import { type PhysicalActivity } from '@/app/state/body/types';
import { Icons } from '@/app/ui/icons';
import { getPhysicalActivityItem } from './catalogue';

/** "Other workout" of Health Connect, which in the catalogue stands for core training. */
const OTHER_WORKOUT = 0;

const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

/** Names out of a health store's own tables, as in SWIMMING_OPEN_WATER or TableTennis, as words. */
const toWords = (name: string) =>
  /^[A-Z]+(_[A-Z]+)+$/.test(name)
    ? name.split('_').map(capitalize).join(' ')
    : name.replace(/^([A-Z][a-z]+)+$/, words => words.replace(/\B[A-Z]/g, ' $&'));

/** The icon and the name of a stored activity, however it came here. */
export function describeActivity({ key, titleKey, title, fromHealthApp }: PhysicalActivity) {
  const item = fromHealthApp && key === OTHER_WORKOUT ? undefined : getPhysicalActivityItem(key);
  return {
    Icon: item?.icon ?? Icons.px32.FigureOther,
    /** A text of the interface; otherwise there is a name that somebody gave it. */
    titleKey: item?.titleKey,
    name: titleKey ?? toWords(title ?? ''),
  };
}
