import dayjs from 'dayjs';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { OnboardingGender } from '@/app/state/userProperties/onboardingAnswers';
import { type OnboardingData } from './OnboardingData';

const isMale = ({ gender }: OnboardingData) => gender === OnboardingGender.male;

export const getDefaultHeight = (answers: OnboardingData) => (isMale(answers) ? 180 : 170);
export const getDefaultWeight = (answers: OnboardingData) => (isMale(answers) ? 75 : 55);

const todayAt = (hour: number) => dayjs().startOf('day').hour(hour).format(DATE_TIME_STRING_FORMAT);

export const getInitialOnboardingData = (): OnboardingData => ({
  firstMealTime: todayAt(9),
  lastMealTime: todayAt(19),
});
