/** The texts that the framework's own alerts show. */
export const PBStringKeys = {
  checkNotificationTitle: 'checkNotificationTitle',
  checkNotification: 'checkNotification',
  cancel: 'cancel',
  inSettings: 'inSettings',
  deleteAccount_areYouSure: 'deleteAccount.areYouSure',
  deleteAccount_intro: 'deleteAccount.intro',
  deleteAccount_description: 'deleteAccount.description',
  deleteAccount_title: 'deleteAccount.title',
  deleteAccount_errorTitle: 'deleteAccount.errorTitle',
  deleteAccount_errorOk: 'deleteAccount.errorOk',
  deleteAccount_errorSupport: 'deleteAccount.errorSupport',
  settings_supportError_description: 'settings.supportError.title',
  settings_supportError_openMail: 'settings.supportError.openMail',
} as const;
