export const settingsTexts = {
  settings: {
    title: 'הגדרות',
    viewStatistics: 'הצגת נתונים',
    viewAll: 'הצג הכל',
    healthData: 'נתוני בריאות',
    appSettings: 'הגדרות האפליקציה',
    beginAgain: {
      title: 'התחלה מחדש',
      alert: {
        title: 'להתחיל מחדש?',
        description:
          'הפעולה תמחק את ההתקדמות ואת כל הרישומים שלכם ותאפשר לחשב מחדש את יעד הקלוריות. אתם בטוחים שברצונכם להמשיך?',
        startFresh: 'התחלה חדשה',
      },
    },
    stopFastingTracker: {
      title: 'עצירת מעקב הצום',
      alert: {
        title: 'לעצור את מעקב הצום?',
        description: 'הפעולה תעצור את תוכנית הצום הפעילה. תוכלו להפעיל אותה מחדש בכל עת',
        stopPlan: 'עצירת התוכנית',
      },
    },
    burnedCalories: {
      title: 'קלוריות שנשרפו',
      description: 'הוסיפו פעילות ליעד היומי',
    },
    metricSystem: {
      title: 'שיטה מטרית',
      switch: {
        turnOff: 'כבו כדי להשתמש ביחידות אימפריאליות',
        turnOn: 'הפעילו כדי להשתמש ביחידות מטריות',
      },
    },
    language: 'שפה',
    speech: 'הכתבה',
    account: 'חשבון',
    signIn: 'התחברות',
    profile: 'פרופיל',
    signOut: 'התנתקות',
    wantToSignOut: 'להתנתק?',
    other: 'עוד',
    rate: 'דירוג האפליקציה',
    support: 'יצירת קשר עם התמיכה',
    termsConditions: 'תנאי שימוש',
    confidentiality: 'מדיניות פרטיות',
    supportError: {
      title: 'לקוח המייל שלכם לא מוגדר',
      openMail: 'פתיחת אפליקציית מייל',
    },
    calorieGoal: {
      title: 'יעד קלוריות',
      description:
        'כשאתם משנים את יעד הקלוריות ידנית, זכרו שהדבר עשוי להשפיע על הירידה במשקל או על יעדי הבריאות.',
      kcalDay: 'קק״ל / יום',
      save: 'שמור',
      alert: {
        title: 'היעד נמוך מדי',
        description:
          'מטעמי בריאות, יעד הקלוריות היומי חייב להיות לפחות 1500 קק״ל לנשים ו-1800 קק״ל לגברים. בחרו יעד גבוה יותר כדי להמשיך.',
        gotIt: 'הבנתי',
      },
      unsafe: 'עם היעד היומי הנוכחי, ייתכן שתרדו במשקל יותר ממה שטוב לכם.',
      raise: 'להעלות ל־{{value}}',
      keep: 'להישאר ב־{{value}}',
    },
    fastingReminders: 'תזכורות צום',
    macrosView: {
      title: 'תצוגת מאקרו',
      description: 'הקישו על הדמות כדי לראות את חלוקת המאקרו',
    },
  },
  deleteAccount: {
    title: 'מחיקת חשבון',
    areYouSure: 'אתם בטוחים שברצונכם למחוק את החשבון?',
    intro: 'כל הנתונים שלכם באפליקציה יימחקו מיד — ללא אפשרות שחזור.',
    deviceTitle: 'למחוק את כל הנתונים במכשיר הזה?',
    accountStays: 'אם יש לכם חשבון, הוא יישאר. כדי למחוק גם אותו, התחברו קודם.',
    signedOutTitle: 'נותקתם מהחשבון',
    signedOutDescription: 'החשבון שלכם לא נמחק, והכל עדיין כאן. התחברו שוב ואז מחקו אותו.',
    errorTitle: 'אירעה שגיאה במחיקת החשבון.',
    errorOk: 'אישור',
    errorSupport: 'תמיכה',
    description: 'גם התמונות והחשבון שלכם יימחקו.',
  },
  catReview: 'מה דעתכם לכתוב ביקורת? מיאו-מיאו...',
  tryNewLook: 'נסו מראה חדש!',
  customizeYourTracking: 'התאימו את המעקב לעצמכם',
  customizeYourTrackingFirstDescription:
    'לברווז יש חברים חדשים! אמרו שלום לבונה, לקפיברה, לפנדה, לחתול ולחייזר.',
  customizeYourTrackingDescriptionSecond2:
    'הקישו על הכפתור „כפה” ובחרו את הסקין האהוב עליכם — קדימה!',
};
