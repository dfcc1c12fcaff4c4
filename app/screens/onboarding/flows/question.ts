import { type TFunction } from 'i18next';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { type TextKey } from '@/app/locales/buildTranslations';
import { type Scene } from '@/app/ui/animations';
import {
  type AnswerItem,
  type FlowPageDefinition,
  OnboardingPageSelection,
  OnboardingPageSelectionMode,
  createPageBuilder,
} from '@/app/ui/pageEngine';
import { type OnboardingData } from '../answers/OnboardingData';
import { type OnboardingPageWithImage } from '../pages/OnboardingPageWithImage';

export const page = createPageBuilder<OnboardingData>();

/** A page with an image and texts, but without a question. */
export const infoPage = (
  Component: typeof OnboardingPageWithImage,
  name: 'clock' | 'empathy' | 'habit' | 'notification' | 'ultimateChoice' | 'weAreHere',
  image: number | Scene,
  bottomButton: FlowPageDefinition<OnboardingData>['bottomButton'] = {},
) =>
  page({
    Component,
    getComponentProps: (_, t) => ({
      title: t(`onboarding.pagesUpdated.${name}.title`),
      description: t(`onboarding.pagesUpdated.${name}.description`),
      image,
    }),
    bottomButton,
  });

type Answer = string | boolean;

interface Question<Value extends Answer> {
  dataKey: keyof OnboardingData;
  /** Prefix of the translation keys. Derived from `dataKey` by default. */
  keyPrefix?: string;
  titleKey?: TextKey;
  descriptionKey?: TextKey;
  /** Stored values by translation key, in display order. */
  answers: Record<string, Value>;
  /** By stored value. Either all answers have an emoji, or none. */
  emoji?: Record<NoInfer<Value & string>, string>;
  /** Returns the key of an answer's description. The key of its title then ends with `.title`. */
  describe?: (name: string) => string;
  getLabel?: (
    t: TFunction,
    value: AnswerItem['value'],
    answers: OnboardingData,
  ) => string | undefined;
  /** Overrides for experiments. Evaluated on each render. */
  getExperimentOverrides?: () =>
    Partial<Pick<Question<NoInfer<Value>>, 'answers' | 'describe'>> | undefined;
  canAlignBottom?: boolean;
  /** Analytics user property that is set to the answer. */
  userProperty?: string;
}

export const getDescriptionKey = (name: string) => `${name}.description`;

interface MultipleQuestion<Value extends Answer> extends Question<Value> {
  /** The answer that deselects all others. */
  none?: string;
}

function getQuestionProps<Value extends Answer>(
  question: Question<Value>,
  data: OnboardingData,
  t: TFunction,
) {
  const { titleKey, descriptionKey, emoji, getLabel, canAlignBottom, getExperimentOverrides } =
    question;
  const { keyPrefix = `onboarding.pagesUpdated.${question.dataKey}` } = question;
  const { answers, describe } = { ...question, ...getExperimentOverrides?.() };
  const translate = (name: string) => t(`${keyPrefix}.${name}` as TextKey);
  const items = Object.entries(answers).map(([name, value]): AnswerItem => ({
    value,
    title: translate(describe ? `${name}.title` : name),
    description: describe && translate(describe(name)),
    emoji: emoji?.[value as Value & string],
    label: getLabel?.(t, value, data),
  }));
  return {
    title: titleKey ? t(titleKey) : translate('title'),
    description: descriptionKey && t(descriptionKey),
    items,
    canAlignBottom,
  };
}

const trackUserProperty = (name: string | undefined, value: unknown) => {
  if (name) AnalyticsEvents.setUserProperties({ [name]: value });
};

/** A question with a single answer. Selecting one continues to the next page. */
export const question = <Value extends Answer>(content: Question<Value>) =>
  page({
    dataKey: content.dataKey,
    Component: OnboardingPageSelection,
    getComponentProps: (data, t) => ({
      ...getQuestionProps(content, data, t),
      mode: OnboardingPageSelectionMode.singleSelect,
      onSelect: ([value]) => trackUserProperty(content.userProperty, value),
    }),
  });

/** A question with multiple answers and a button to continue. */
export const multipleQuestion = <Value extends Answer>(content: MultipleQuestion<Value>) =>
  page({
    dataKey: content.dataKey,
    Component: OnboardingPageSelection,
    getComponentProps(data, t) {
      const props = getQuestionProps(content, data, t);
      return {
        ...props,
        singleSelectionItems: props.items.filter(({ value }) => value === content.none),
        onSelect: values => trackUserProperty(content.userProperty, values),
      };
    },
    bottomButton: {
      getIsButtonDisabled(data) {
        const selected = data[content.dataKey];
        return !Array.isArray(selected) || selected.length === 0;
      },
    },
  });
