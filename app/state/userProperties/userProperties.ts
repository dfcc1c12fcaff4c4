import { createSlice } from '@reduxjs/toolkit';
import { LanguageUtils } from '@/app/locales/languages';
import { newId } from '@/app/state/newId';
import { clearAllData } from '@/framework/redux/GlobalActions';
import { createUpdateReducer } from '@/framework/redux/createUpdateReducer';
import { Character, DietType, EatingStyle, ThemeName, UsageTarget } from './enums';
import { type UserProperties } from './types';

const initialState: UserProperties = {
  uuid: newId(),
  theme: ThemeName.light,
  isMetric: true,
  calorieNorm: 1500,
  successfulScans: 0,
  dietType: DietType.balanced,
  eatingStyle: EatingStyle.everything,
  foodAllergies: [],
  usageTarget: UsageTarget.somethingElse,
  character: Character.zavevi,
  addBurnedCalories: false,
  customDietValues: { c: 0, p: 0, f: 0 },
  languageCode: LanguageUtils.getLanguageCode(),
  speechToTextLanguageCode: LanguageUtils.getSpeechLanguageCode(),
  healthEnabled: false,
  viewedStoriesIdentifiers: [],
  completedStreaksChallenges: [],
  shownStreaksTooltips: [],
  goodPhotoModalWasShown: false,
  goodWeightPhotoModalWasShown: false,
  hasFastingAlreadyBeenStartedManually: false,
  isFastingOnboardingCompleted: false,
  newCharactersWasAnnounced: false,
  wellnessScreenWasShowed: false,
  wellnessSyncScreenWasShown: false,
  isVideoFullscreenTipShowed: false,
  speechToTextLanguageModalShown: false,
  mainScreenWasVisited: false,
  mainScreenLogButtonWasPressed: false,
  bigLogButtonModalWasShown: false,
  devShowAdvancedNutrients: false,
  devModeUnlocked: false,
};

export const userProperties = createSlice({
  name: 'userProperties',
  initialState,
  reducers: {
    update: createUpdateReducer<UserProperties>(),
  },
  extraReducers: builder =>
    builder.addCase(clearAllData, ({ uuid, usedInstallTokens }) => ({
      ...initialState,
      uuid,
      dataId: newId(),
      usedInstallTokens,
    })),
});

export type WithUserProperties = { userProperties: UserProperties };

export const userPropertiesSelectors = {
  getState: (state: WithUserProperties) => state.userProperties,
};
