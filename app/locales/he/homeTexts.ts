import { type TextParts } from '../textParts';

export const homeTexts: TextParts['homeTexts'] = {
  main: {
    calorieSummary: {
      goal: 'יעד: {{value}}',
      left: 'נותרו',
      overBy: 'חריגה של',
      eaten: 'נאכלו',
    },
    goalTooltip: {
      title: 'היעד גבוה יותר היום!',
      more: 'מידע נוסף',
    },
    loggedFood: 'מה אכלתם',
    deleteAlert: {
      title: 'למחוק את הארוחה?',
      description: 'אתם בטוחים שברצונכם למחוק את הארוחה הזאת? לא ניתן לבטל את הפעולה.',
    },
    health: {
      connectToAppleHealth: 'חיבור ל-Apple Health',
      connectToHealthConnect: 'חיבור ל-Health Connect',
      connect: 'חיבור',
    },
  },
  dailyLog: {
    looksLike: 'עוד אין כאן כלום',
    tapPlus: 'הקישו על + כדי להוסיף את הארוחה הראשונה היום',
    logged: 'תועדו: {{count}}',
    loggedFoods: 'מאכלים שתועדו',
    trackAgain: 'תיעוד חוזר',
    hurryUp: 'תעדו משהו טעים כדי לשנות את זה!',
    timepicker: {
      title: 'בחרו את שעת הארוחה',
      description: 'כדי שהארוחה תופיע במקום הנכון ביום שלכם',
    },
  },
  goalModal: {
    title: 'כך מחושב היעד היומי',
    subtitle:
      'היעד היומי אינו קבוע — הוא משתנה לפי הצרכים הבסיסיים שלכם, ארוחות הצ׳יט שתכננתם ורמת הפעילות',
    labelBaseGoal: 'יעד בסיס',
    labelCheatMeal: 'ארוחת צ׳יט',
    labelBurnedCalories: 'קלוריות שנשרפו',
    totalLabel: 'סך הכל',
    totalValue: '{{value}} קק״ל',
    gotIt: 'הבנתי',
  },
  tabs: {
    home: 'בית',
    fasting: 'צום',
    weight: 'משקל',
    wellness: 'בריאות',
    statistics: 'נתונים',
    profile: 'פרופיל',
  },
  cheatMeal: 'ארוחת צ׳יט',
  wellness: {
    todayHealth: 'הבריאות שלכם היום',
    sync: {
      title: 'סנכרון עם Apple Health',
      titleAndroid: 'סנכרון עם Health Connect',
      connectAppleHealth:
        'חברו את Apple Health כדי שהפעילות, הצעדים והקלוריות שנשרפו יתועדו מעצמם — כך תקבלו נתונים מדויקים, תשלטו טוב יותר בתזונה ותגיעו ליעדים מהר יותר',
      connectHealthConnect:
        'חברו את Health Connect כדי שהפעילות, הצעדים והקלוריות שנשרפו יתועדו מעצמם — כך תקבלו נתונים מדויקים, תשלטו טוב יותר בתזונה ותגיעו ליעדים מהר יותר',
      button: 'אישור וחיבור',
    },
    waterIntake: {
      title: 'שתיית מים',
      water: 'מים',
      yourDailyGoal: 'היעד היומי שלכם',
      weSetAnIdealDaily: 'כמות יומית טובה לרוב המבוגרים. אם הרופא קבע לכם מגבלה, היא הקובעת',
      todayTotal: 'סך הכל היום: {{value}}',
      selectedDateTotal: 'סך הכל ב-{{date}}: {{value}}',
      metricFluid: 'מ״ל',
      imperialFluid: 'אונ׳ נוזל',
      modal: {
        title: 'הוספת מים',
        description: 'בחרו כמה שתיתם כדי לתעד את המים',
      },
      waterEntrySaved: 'השתייה נשמרה',
    },
  },
  steps: 'צעדים',
  goalSteps: 'יעד: {{value}} צעדים',
  activity: 'פעילות',
  caloriesBurned: 'קלוריות שנשרפו',
  syncWithAppleHealthTileDescription:
    'סנכרנו עם Apple Health כדי לתעד אוטומטית פעילות, צעדים וקלוריות שנשרפו',
  syncWithHealthConnectTileDescription:
    'סנכרנו עם Health Connect כדי לתעד אוטומטית פעילות, צעדים וקלוריות שנשרפו',
  stepTrackerModal: {
    title: 'מד צעדים',
    dailyGoal: 'יעד יומי',
    description: 'יעד יומי טוב לרוב המבוגרים, וגם פחות צעדים נחשבים',
    button: 'הבנתי',
  },
  addActivity: {
    title: 'מעקב פעילות',
    description: 'תארו את <bold>סוג האימון</bold> ואת <bold>משך הזמן</bold>',
    inputPlaceholder: 'לדוגמה: 45 דקות רכיבה',
    addActivity: 'הוספת פעילות',
    orSelectFromTheList: 'או בחרו מהרשימה',
    gptProgress: 'מעריכים את המאמץ ומחשבים קלוריות...',
    gptErrorTitle: 'אופס! לא הצלחנו לזהות',
    gptErrorDescription: 'ייתכן שתיאור הפעילות לא היה ברור, או שהחיבור לאינטרנט חלש או מנותק.',
    activitySaved: 'הפעילות נשמרה',
  },
  physicalActivityDurationModal: {
    description: 'בחרו כמה זמן נמשכה הפעילות',
    hrs: 'שע׳',
    min: 'דק׳',
  },
  activityHistory: {
    title: 'היסטוריית פעילות',
    totalBurnedToday: 'סך הכל נשרפו היום: {{value}} קק״ל',
    totalBurnedOnDate: 'סך הכל נשרפו ב-{{date}}: {{value}} קק״ל',
    today: 'היום',
    steps: 'צעדים',
    stepsKcal: '{{steps}} • {{kcal}} קק״ל',
  },
  physicalActivities: {
    walking: 'הליכה',
    running: 'ריצה',
    cycling: 'רכיבה על אופניים',
    elliptical: 'אליפטיקל',
    traditionalStrengthTraining: 'אימון כוח',
    swimming: 'שחייה',
    stairStepper: 'מכשיר מדרגות',
    highIntensityIntervalTraining: 'אימון אינטרוולים עצים (HIIT)',
    jumpRope: 'קפיצה בחבל',
    yoga: 'יוגה',
    functionalStrengthTraining: 'אימון כוח פונקציונלי',
    mixedCardio: 'אימון אירובי משולב',
    coreTraining: 'אימון ליבה',
    indoorRowing: 'חתירה במכשיר',
    hiking: 'טיול רגלי',
    pilates: 'פילאטיס',
    dance: 'ריקוד',
  },
  appleHealthPermissionsAlert: {
    title: 'הרשאות Apple Health',
    description:
      'כדי לשנות את ההרשאות של Apple Health, היכנסו להגדרות > אפליקציות > בריאות > גישה לנתונים ומכשירים > Dovu',
    openSettings: 'פתיחת ההגדרות',
  },
  healthConnectPermissionsAlert: {
    title: 'הרשאות Health Connect',
    description:
      'כדי לשנות הרשאות, היכנסו ל-Health Connect > הרשאות אפליקציות > בחירת אפליקציה > אישור הכל',
    openSettings: 'פתיחת Health Connect',
  },
  healthConnectNotInstalledAlert: {
    title: 'נדרשת אפליקציית Health Connect',
    description:
      'כדי לסנכרן את נתוני הבריאות, התקינו את Health Connect, האפליקציה הרשמית של Google לשיתוף בטוח של נתוני בריאות בין אפליקציות.',
  },
  photoWeightExampleModal: {
    title: 'לפני שממשיכים',
    description:
      'כדי לעקוב היטב אחר ההתקדמות, הצטלמו באופן קבוע מקרוב או בגוף מלא, מול המראה או בעזרת מישהו',
    goodExample: 'תמונות טובות',
    gotIt: 'הבנתי',
    badExample: 'תמונות לא טובות',
  },
  goalEqual: 'יעד = {{value}}',
  burnedKcal: 'נשרפו: {{kcal}} קק״ל',
  cheatMealGoal: 'ארוחת צ׳יט! היעד גבוה יותר היום!',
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
};
