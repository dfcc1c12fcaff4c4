import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'הוסף',
  skip: 'דלג',
  later: 'אולי אחר כך',
  height: 'גובה',
  nutrition: 'תזונה',
  yearsOld: 'בן/בת {{value}}',
  goalEqual: 'יעד = {{value}}',
  burnedKcal: 'נשרפו: {{kcal}} קק״ל',
  cheatMealGoal: 'ארוחת צ׳יט! היעד גבוה יותר היום!',
  lowHealthScore: 'ציון בריאות נמוך',
  mediumHealthScore: 'ציון בריאות בינוני',
  highHealthScore: 'ציון בריאות גבוה',
  whatsNew: 'מה חדש',
  updateDetails: 'עדכון פרטים',
  updateDetailsDescription: 'רוצים לדייק את התוצאה? הקישו על „עדכון פרטים” וספרו לנו!',
  viewMoreDetails: 'הצגת פרטים נוספים',
  locked: 'נעול',
  catReview: 'מה דעתכם לכתוב ביקורת? מיאו-מיאו...',
  tryNewLook: 'נסו מראה חדש!',
  customizeYourTracking: 'התאימו את המעקב לעצמכם',
  customizeYourTrackingFirstDescription:
    'לברווז יש חברים חדשים! אמרו שלום לבונה, לקפיברה, לפנדה, לחתול ולחייזר.',
  customizeYourTrackingDescriptionSecond2:
    'הקישו על הכפתור „כפה” ובחרו את הסקין האהוב עליכם — קדימה!',
  settings: {
    fastingReminders: 'תזכורות צום',
    macrosView: {
      title: 'תצוגת מאקרו',
      description: 'הקישו על הדמות כדי לראות את חלוקת המאקרו',
    },
  },
  deleteAccount: {
    description: 'גם התמונות והחשבון שלכם יימחקו.',
  },
  onboarding: {
    goalAndFocus: 'יעד ומיקוד',
    bodyData: 'נתוני גוף',
    lifestyle: 'אורח חיים',
    eatingHabits: 'הרגלי אכילה',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'לבד',
        withDovuDesc: 'עם Dovu',
      },
      habit: {
        gotIt: 'הבנתי!',
      },
      clock: {
        gotIt: 'הבנתי!',
      },
      weekdays: {
        weekendCalorieGoals: 'יעדי קלוריות לסוף השבוע',
      },
      camera: {
        note: 'ודאו שכל הצלחת בתוך המסגרת',
      },
      logFirstMeal: {
        title: 'יוצאים לדרך אל היעד!\n<green>תעדו את הארוחה הראשונה!</green>',
        description: 'צלמו את מה שתאכלו בפעם הבאה. Dovu תדאג לספירה.',
        addFirstMeal: 'הוספת ארוחה ראשונה',
      },
      magicPhotoWaiting: {
        title: 'רק רגע, בבקשה',
        settingThingsInMotion: 'מתניעים את הכל',
        adjustingThePlan: 'מתאימים את התוכנית',
        gettingDovuReadyForYou: 'מכינים בשבילכם את Dovu',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'נסו',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'תופרים לכם תוכנית',
      customizingHealthPlan: 'מתאימים את תוכנית הבריאות',
      applyingBmrFormula: 'מיישמים את נוסחת ה-BMR',
      estimatingYourMetabolicAge: 'מעריכים את הגיל המטבולי',
      finalizingResults: 'משלימים את התוצאות',
    },
  },
  errorBanner: {
    title: 'אופס! הסריקה נכשלה',
    description: 'ייתכן שהתמונה מטושטשת או חשוכה, שהחיבור חלש או שאין אוכל בתמונה.',
    altDescription: 'ייתכן שהברקוד קשה לקריאה, שהחיבור חלש או שהמוצר חדש לנו.',
    retry: 'נסו שוב',
    close: 'סגירה',
    support: 'יצירת קשר עם התמיכה',
  },
  screenError: {
    title: 'אי אפשר להציג את המסך הזה',
    description: 'מה שתיעדתם שמור. פתחו שוב את המסך או המשיכו במקום אחר.',
    reopen: 'פתיחה מחדש',
  },
  productCancelAlert: {
    title: 'לצאת בלי לתעד?',
    description: 'הארוחה עדיין לא נוספה ליום שלכם.',
    discard: 'לצאת',
    keep: 'להישאר',
  },
  productConfirmAlert: {
    title: 'מה שנאכל נאכל!',
    description: 'להוסיף את הארוחה לתיעוד של היום?',
    yes: 'כן, לתעד',
    no: 'לא עכשיו',
    dontShowAgain: 'לא להציג שוב',
  },
  activeCaloriesModal: {
    trackActivity: 'תיעוד פעילות',
    title: 'קלוריות פעילות',
    includeTheBurned:
      'תעדו את הפעילות כדי לראות כמה קלוריות שרפתם. אפשר להוסיף אותן למכסה היומית כדי „לתדלק”.',
    thisAmountWill: 'הכמות הזאת תתווסף למכסת הקלוריות היומית',
    toRefuelToday: 'שרפתם היום {{kcal}} קק״ל. כדי שתוכלו לתדלק, הוספנו אותן למכסת הקלוריות היומית',
    addThemToYour: 'שרפתם היום {{kcal}} קק״ל. הוסיפו אותן ליעד היומי כדי לתדלק',
    addBurnedCalories: 'הוספת הקלוריות שנשרפו',
    base: 'בסיס',
    totalGoal: 'יעד כולל',
    burned: 'נשרפו',
    awesome: 'מעולה',
  },
  cameraTutorial: {
    title: 'צלמו תמונה ברורה',
    description: 'החזיקו את הטלפון מעל הצלחת, מצאו אור טוב ודאגו שכל האוכל יהיה במסגרת',
  },
  describeFood: 'תיאור האוכל',
  describeFoodDescription: 'ציינו פרטים כמו מנה, גודל או מרכיבים',
  scan: 'סריקה',
  dailyLog: {
    logged: 'תועדו: {{count}}',
    loggedFoods: 'מאכלים שתועדו',
    trackAgain: 'תיעוד חוזר',
    hurryUp: 'תעדו משהו טעים כדי לשנות את זה!',
    timepicker: {
      title: 'בחרו את שעת הארוחה',
      description: 'כדי שהארוחה תופיע במקום הנכון ביום שלכם',
    },
  },
  fixScreen: {
    buttonText: 'עדכון',
  },
  nutritionGoalsModal: {
    currentKcal: 'נוכחי: {{totalCalories}} קק״ל',
  },
  tabs: {
    statistics: 'נתונים',
    profile: 'פרופיל',
  },
  statistics: {
    yourStatsWillShow: 'כאן יופיעו הנתונים שלכם',
    trackYourFirstFood: 'תעדו את הארוחה הראשונה כדי לראות את ההתקדמות',
  },
  wellness: {
    sync: {
      button: 'אישור וחיבור',
    },
  },
  streak: {
    notifications: {
      title: 'יום {{dayNumber}} באתגר שלכם!',
      body: 'תעדו ארוחה היום — הרצף שלכם מחכה',
    },
  },
  newYearChallenge: {
    day7Badge: 'תג רצף של 7 ימים',
  },
  mealEdit: {
    continue: 'המשך',
    done: 'סיום',
  },
  mealPlan: {
    activeTitle: 'תוכנית הארוחות שלכם',
    logMeal: 'תיעוד של {{name}}',
  },
  photoWeightExampleModal: {
    badExample: 'תמונות לא טובות',
  },
};
