import { type PhysicalActivity } from '@/app/state/body/types';
import { Icons } from '@/app/ui/icons';
import { getPhysicalActivityItem } from './physicalActivityItems';

/** Health Connect's "other workout". The activity list uses its key for core training. */
const OTHER_WORKOUT = 0;

const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

/** Converts type names such as SWIMMING_OPEN_WATER or TableTennis to words. */
const toWords = (name: string) =>
  /^[A-Z]+(_[A-Z]+)+$/.test(name)
    ? name.split('_').map(capitalize).join(' ')
    : name.replace(/^([A-Z][a-z]+)+$/, words => words.replace(/\B[A-Z]/g, ' $&'));

export function describeActivity({
  key,
  titleKey: describedName,
  title,
  fromHealthApp,
}: PhysicalActivity) {
  const item = fromHealthApp && key === OTHER_WORKOUT ? undefined : getPhysicalActivityItem(key);
  return {
    Icon: item?.icon ?? Icons.px32.FigureOther,
    /** Undefined for activities without a translation: show their `name`. */
    titleKey: item?.titleKey,
    name: describedName ?? toWords(title ?? ''),
  };
}
