export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'מעקב קלוריות ומאקרו.\nפשוט.',
    },
    getStarted: 'יוצאים לדרך',
    gender: {
      title: 'מה המין שלכם?',
      description:
        'המין הביולוגי עוזר לנו להתאים את התוצאות לפי הבדלים בחילוף החומרים, במסת השריר ובהורמונים',
    },
    height: {
      title: 'מה הגובה שלכם?',
    },
    weight: {
      title: 'מה המשקל הנוכחי שלכם?',
    },
    targetWeight: {
      title: 'מה משקל היעד שלכם?',
    },
    bmr: {
      title: 'קצב חילוף החומרים הבסיסי המשוער שלכם',
      description:
        'ה-BMR הוא מספר הקלוריות שהגוף צריך במנוחה, רק כדי לתפקד. תנועה ואימונים מתווספים אליו.',
    },
    activityLevel: {
      title: 'מה רמת הפעילות שלכם?',
      description: 'בחרו את רמת הפעילות היומית מחוץ לאימונים, כמו עבודה, תחביבים ותנועה יומיומית',
      sedentary: {
        title: 'נמוכה',
        description: 'בדרך כלל פחות מ-5,000 צעדים ביום',
      },
      moderately: {
        title: 'בינונית',
        description: 'בדרך כלל 5,000-15,000 צעדים ביום',
      },
      veryActive: {
        title: 'גבוהה',
        description: 'בדרך כלל יותר מ-15,000 צעדים ביום',
      },
    },
    stepGoal: {
      title: 'קבעו יעד צעדים יומי',
      description: 'אנחנו ממליצים על כ-10,000 צעדים ביום כדי לשמור על הכושר ועל הבריאות',
      unit: 'צעדים',
    },
    exercise: {
      title: 'באיזו תדירות אתם מתאמנים?',
      description: 'בחרו כמה אימוני ספורט, אירובי או כוח אתם מתכננים בשבוע',
      sessionsAWeek: {
        zero: '0 אימונים בשבוע',
        oneToThree: '1-3 אימונים בשבוע',
        fourToSix: '4-6 אימונים בשבוע',
        sevenPlus: '7 אימונים ויותר בשבוע',
      },
    },
    training: {
      title: 'אתם מתאמנים עכשיו או מתכננים להתחיל?',
      description: 'בלי לחץ — זה רק יעזור לנו להתאים את יעדי הקלוריות והפעילות',
      relaxedActivity: 'ללא פעילות או פעילות קלה',
      lifting: 'אימוני כוח',
      cardio: 'אירובי או ספורט פנאי',
      cardioAndLifting: 'אירובי וכוח',
    },
    amr: {
      title: 'הוצאת האנרגיה היומית המשוערת שלכם',
      description:
        'ה-TDEE הוא מספר הקלוריות שאתם שורפים ביום שלם, כולל תנועה ואימונים. זה מה שדרוש כדי לשמור על המשקל הנוכחי.',
    },
    workouts: {
      title: 'לכלול את קלוריות האימון ביעד היומי?',
      include: {
        title: 'כן, לכלול את קלוריות האימון',
        description: 'היעד היומי משתנה לפי הקלוריות שנשרפו באימון',
      },
      keepSeparate: {
        title: 'לא, לשמור אותן בנפרד',
        description: 'היעד היומי נשאר קבוע, לפי רמת הפעילות המשוערת. קלוריות שנשרפו עדיין מתועדות.',
      },
    },
    diet: {
      title: 'מה סוג התזונה שלכם?',
      balanced: {
        title: 'מאוזנת',
        description: 'שילוב שווה של פחמימות, חלבון ושומן',
      },
      lowCarb: {
        title: 'דלת פחמימות',
        description: 'פחות פחמימות, יותר חלבון ושומן',
      },
      keto: {
        title: 'קטו',
        description: 'מעט מאוד פחמימות, הרבה שומן',
      },
      highProtein: {
        title: 'עתירת חלבון',
        description: 'תוספת חלבון לבניית השריר ולשמירה עליו',
      },
      lowFat: {
        title: 'דלת שומן',
        description: 'פחות שומן, ארוחות קלות יותר',
      },
      vegetarian: {
        title: 'צמחונית',
        description: 'תזונה מהצומח, בלי בשר ודגים',
      },
    },
    recommended: 'מומלץ',
    mealRouting: {
      title: 'מתי אתם אוכלים בדרך כלל את הארוחה הראשונה והאחרונה ביום?',
    },
    speed: {
      recommendation: 'הקצב המומלץ תואם את הנחיות בריאות הציבור למבוגרים.',
    },
    magic: {
      progress: {
        analyzingInformation: 'מנתחים את הנתונים שלכם...',
        creatingPersonalizedPlan: 'יוצרים את התוכנית האישית שלכם...',
        allSet: 'הכל מוכן',
        planReady: 'התוכנית שלכם מוכנה!',
      },
      title: 'תופרים לכם תוכנית',
      customizingHealthPlan: 'מתאימים את תוכנית הבריאות',
      applyingBmrFormula: 'מיישמים את נוסחת ה-BMR',
      estimatingYourMetabolicAge: 'מעריכים את הגיל המטבולי',
      finalizingResults: 'משלימים את התוצאות',
    },
  },
};
