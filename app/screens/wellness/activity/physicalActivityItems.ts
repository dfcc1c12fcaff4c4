import { isIOS } from '@/platform/os';
import { type PhysicalActivity, PhysicalActivityKey as Key } from '@/app/state/body/types';
import { type IconComponent, Icons } from '@/app/ui/icons';

const { px32 } = Icons;

/** Apple Health key, Health Connect exercise type, translation key, icon and kcal per hour. */
const ACTIVITIES = [
  [Key.walking, 79, 'walking', px32.FigureWalk, 280],
  [Key.running, 56, 'running', px32.FigureRun, 700],
  [Key.cycling, 8, 'cycling', px32.FigureOutdoorCycle, 650],
  [Key.elliptical, 25, 'elliptical', px32.FigureElliptical, 600],
  [
    Key.traditionalStrengthTraining,
    70,
    'traditionalStrengthTraining',
    px32.FigureStrengthtrainingTraditional,
    430,
  ],
  [Key.swimming, 74, 'swimming', px32.FigurePoolSwim, 700],
  [Key.stairClimbing, 68, 'stairStepper', px32.FigureStairStepper, 500],
  [
    Key.highIntensityIntervalTraining,
    36,
    'highIntensityIntervalTraining',
    px32.FigureHighIntensityIntervalTraining,
    850,
  ],
  [Key.jumpRope, 41, 'jumpRope', px32.FigureJumprope, 700],
  [Key.yoga, 83, 'yoga', px32.FigureYoga, 350],
  // Health Connect has a single type for strength training: the last entry is used.
  [
    Key.functionalStrengthTraining,
    70,
    'functionalStrengthTraining',
    px32.FigureStrengthtrainingFunctional,
    500,
  ],
  [Key.mixedCardio, 13, 'mixedCardio', px32.FigureMixedCardio, 650],
  // Health Connect has no type for core training: 0 is its "other workout".
  [Key.coreTraining, 0, 'coreTraining', px32.FigureCoreTraining, 430],
  [Key.rowing, 53, 'indoorRowing', px32.FigureIndoorRowing, 550],
  [Key.hiking, 37, 'hiking', px32.FigureHiking, 500],
  [Key.pilates, 48, 'pilates', px32.FigurePilates, 300],
  [Key.dance, 16, 'dance', px32.FigureDance, 600],
] as const;

export interface PhysicalActivityItem {
  key: NonNullable<PhysicalActivity['key']>;
  titleKey: `physicalActivities.${(typeof ACTIVITIES)[number][2]}`;
  icon: IconComponent;
  kcalByMin: number;
}

const items = ACTIVITIES.map(
  ([appleKey, exerciseType, name, icon, kcalByHour]): PhysicalActivityItem => ({
    key: isIOS() ? appleKey : exerciseType,
    titleKey: `physicalActivities.${name}`,
    icon,
    kcalByMin: kcalByHour / 60,
  }),
);

if (!isIOS()) items.sort((a, b) => Number(a.key) - Number(b.key));

/** Activities that can be logged manually, by their key in Apple Health or Health Connect. */
export const physicalActivityItems = new Map(items.map(item => [item.key, item]));

export const getPhysicalActivityItem = (key: PhysicalActivity['key']) =>
  key === undefined ? undefined : physicalActivityItems.get(key);

export const getBurnedKcal = ({ kcalByMin }: PhysicalActivityItem, minutes: number): number =>
  Math.round(kcalByMin * minutes);
