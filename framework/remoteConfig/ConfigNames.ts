export const ConfigNames = {
  YOGA_VIDEO_ENABLED: 'trivelon_yoga_video_switcher',
  /** Server of the yoga videos: `cloudinary`, or any other value for `YOGA_ALT_MEDIA_URL`. */
  CONTENT_CLOUD: 'trivelon_content_cloud',
  /** Only has a default: the app doesn't read it. */
  TRV_ONBOARDING_SLIM_PHOTO_ENABLED: 'trv_onboarding_slim_photo_enabled',
  TRV_SHOW_SOFT_UPDATE_SCREEN: 'trv_show_soft_update_screen',
  TRV_SHOW_HARD_UPDATE_SCREEN: 'trv_show_hard_update_screen',
  /** Experiments: a JSON object from their IDs to values that `parseCommand` accepts. */
  TRV_REMOTE_EXPS: 'trv_remote_exps',
} as const;

export const defaultRemoteConfig: Record<string, string> = {
  [ConfigNames.YOGA_VIDEO_ENABLED]: 'true',
  [ConfigNames.CONTENT_CLOUD]: 'cloudinary',
  [ConfigNames.TRV_ONBOARDING_SLIM_PHOTO_ENABLED]: 'true',
  [ConfigNames.TRV_SHOW_SOFT_UPDATE_SCREEN]: 'false',
  [ConfigNames.TRV_SHOW_HARD_UPDATE_SCREEN]: 'false',
  [ConfigNames.TRV_REMOTE_EXPS]: '{}',
};
