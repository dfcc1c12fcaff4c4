import { type TFunction } from 'i18next';
import { type ComponentType } from 'react';
import { type TextKey } from '@/app/locales/assembleTexts';

/** The analytics events of a flow. */
export interface FlowEvents {
  shown: (pageKey: string) => void;
  action: (pageKey: string, values?: readonly unknown[]) => void;
}

// A page that serves several flows takes the answers of each, so these are methods: their parameters
// may be narrower than the page's own.
interface AnswersAccess<Answers extends object> {
  onboardingData: Answers;
  /** Lays some answers over those given before. */
  updateOnboardingData(answers: Partial<Answers>): void;
}

/** What every page is drawn with. */
export interface PageProps<Answers extends object = object> extends AnswersAccess<Answers> {
  pageKey: string;
  dataKey?: string;
  /** Leaves this page. Once the person has left it by themselves, it does nothing. */
  nextPage: () => void;
  analyticEvents: FlowEvents;
}

interface BottomButton<Answers extends object> {
  titleKey?: TextKey;
  getIsButtonDisabled?: (answers: Answers) => boolean;
  /** In place of moving on; calls `next` itself. A press while its promise is open starts nothing. */
  onPress?: (
    next: () => void,
    answers: Answers,
    update: (answers: Partial<Answers>) => void,
    events: FlowEvents,
  ) => void | Promise<unknown>;
}

interface PageRules<Answers extends object> {
  /** The page's name in the flow and in analytics. */
  pageKey: string;
  /** Under which the page stores its answer. */
  dataKey?: keyof Answers & string;
  /** Shown where given, even when empty. */
  bottomButton?: BottomButton<Answers>;
  /** The page after this one; the flow ends where there is none. */
  getNextPageKey?: (answers: Answers) => string | undefined;
  canSkip?:
    true | { onPress: (answers: Answers, update: (answers: Partial<Answers>) => void) => void };
  skipTextKey?: TextKey;
  /** Only `false` keeps the person from going back. */
  canGoBack?: boolean;
  /** Shown in the bar above the page. */
  titleKey?: TextKey;
  statusBarStyle?: 'light-content' | 'dark-content';
}

/** One page of a flow. */
export interface OnboardingPageRecord<Answers extends object> extends PageRules<Answers> {
  Component: ComponentType<PageProps<Answers>>;
  /** What the component takes beyond the `PageProps`, asked for at each drawing. */
  getComponentProps?: (answers: Answers, t: TFunction) => object;
}

export type PageMap<Answers extends object> = Record<string, OnboardingPageRecord<Answers>>;

type OwnProps<Props> = Omit<Props, keyof PageProps>;

type Look<Answers, Props> = { Component: ComponentType<Props> } & (object extends OwnProps<Props>
  ? { getComponentProps?: (answers: Answers, t: TFunction) => OwnProps<Props> }
  : { getComponentProps: (answers: Answers, t: TFunction) => OwnProps<Props> });

/**
 * Gives the function that makes a flow's records, and checks that each component gets its props:
 *
 *     const page = pagesWith<Answers>();
 *     const height = page({ pageKey: 'Height', Component: WheelPage, getComponentProps: … });
 */
export const pagesWith =
  <Answers extends object>() =>
  <Props extends object>(record: PageRules<Answers> & Look<Answers, Props>) =>
    record as unknown as OnboardingPageRecord<Answers>;

export const toPageMap = <Answers extends object>(
  records: readonly OnboardingPageRecord<Answers>[],
): PageMap<Answers> => Object.fromEntries(records.map(record => [record.pageKey, record]));
