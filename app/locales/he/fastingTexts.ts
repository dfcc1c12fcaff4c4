export const fastingTexts = {
  fasting: {
    title: 'צום',
    plan: 'תוכנית {{value}}',
    yourFasts: 'הצומות שלכם',
    hereWillBeYourFastingHistory: 'כאן תופיע היסטוריית הצום שלכם',
    startFast: 'התחלת צום',
    endFast: 'סיום צום',
    youFastEndsIn: 'הצום מסתיים בעוד',
    extraFastingTime: 'זמן צום נוסף',
    youFastedFor: 'זמן הצום שלכם',
    untilNextFasting: 'עד הצום הבא',
    sinceLastFasting: 'מאז הצום האחרון',
    timeToFast: 'הגיע הזמן לצום',
    fastingUntil: 'צום של {{fastingHours}} שעות, עד {{fastingUntil}}',
    fastingEnded: 'צום של {{fastingHours}} שעות, הסתיים: {{fastingUntil}}',
    eatingUntil: 'חלון אכילה של {{eatingHours}} שעות, עד {{eatingUntil}}',
    eatingEnded: 'חלון אכילה של {{eatingHours}} שעות, הסתיים: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: 'עוד ~{{hours}} שע׳ עד שהגוף עובר לשריפת שומן',
    yourBodySwitchesToFatBurning: 'הגוף שלכם עובר לשריפת שומן',
    fatBurningHours: 'כבר ~{{hours}} שע׳ של שריפת שומן',
    enjoyYourMealsAndStart: 'תיהנו מהארוחות והתחילו לצום כשתהיו מוכנים',
    startFastWhenYouReady: 'התחילו לצום כשתהיו מוכנים',
    nowEat: '🍎 לאכול!',
    nowFast: '🔥 לצום!',
    enableNotificationsToReachYourFastingGoals: '<bold>הפעילו התראות</bold> כדי להגיע ליעדי הצום',
    fastingPlans: 'תוכניות צום',
    modals: {
      intro: {
        title: 'הערב הוא הזמן הטוב ביותר להתחיל לצום',
        gotIt: 'הבנתי',
        description:
          'דלגו על ארוחה עיקרית אחת ותנו ללילה לעשות את רוב העבודה. את החלק הארוך של הצום תעבירו בשינה.',
      },
      fastingStartTime: {
        title: 'הצום מתחיל בסוף הארוחה האחרונה',
        todayAt: 'היום ב-{{at}}',
        anotherTime: 'שעה אחרת',
      },
      lastEating: {
        title: 'מתי אכלתם בפעם האחרונה?',
        description: 'זו תהיה שעת ההתחלה של הצום הבא',
      },
      fastingEnd: {
        title: 'מתי הסתיים הצום?',
        description: 'זו תהיה שעת ההתחלה של חלון האכילה',
        recordFast: 'תיעוד הצום',
      },
      fastingLessGoal: {
        description: 'עדיין לא הגעתם ליעד. אתם בטוחים שברצונכם לסיים את הצום?',
      },
      fastingLess9: {
        description: 'כשעוברות פחות מ-9 שעות בין ארוחות, זה לא נחשב לצום ולא יופיע בהיסטוריה.',
        cancelThisFast: 'ביטול הצום הזה',
      },
      longFasting: {
        title: 'צום ארוך מאוד',
        description: 'באמת צמתם במשך {{hours}} השעות האחרונות? צום ארוך כל כך דורש השגחה של רופא.',
        yes: 'כן',
      },
    },
    endThisFast: 'לסיים את הצום הזה?',
    continueFast: 'המשך הצום',
    changeEndTime: 'שינוי שעת הסיום',
    totalFastingTime: 'זמן צום כולל',
    hrsMin: '<mono>{{hrs}}</mono> שע׳  <mono>{{min}}</mono> דק׳',
    fatBurnDuration: '🔥 שריפת שומן: ~{{hours}}<mono>{{minutes}}</mono> דק׳',
    hrs: '<mono>{{hours}}</mono> שע׳  ',
    goalNotReached: 'לא הגעתם ליעד הצום לסירוגין',
    great: 'נהדר!',
    alert: {
      title: 'לתעד אוכל באמצע הצום?',
      description: 'אתם נמצאים עכשיו בחלון הצום שלכם',
    },
    notifications: {
      fasting: {
        completeTitle: 'הצום הסתיים💯',
        completeDescription: 'אפשר לאכול שוב',
      },
      eating: {
        completeTitle: 'זמן לצום🔥',
        completeDescription: 'התחילו לצום כדי להתקרב לתוצאה שאתם רוצים',
      },
    },
    onboarding: {
      title: 'צום לסירוגין',
      pages: {
        about: {
          title: 'בצום חשוב מתי אוכלים, לא מה אוכלים',
          include: 'כולל',
          sleepTime: 'זמן שינה',
          fastingPeriod: 'תקופת צום',
          avoidConsuming: 'להימנע מקלוריות',
          eatingPeriod: 'תקופת אכילה',
          enjoyMeals: 'ליהנות מהארוחות',
          supportedBy: 'בתמיכת <bold>16,473</bold> מומחים',
          description: 'צום לסירוגין הוא דפוס אכילה קבוע שבו תקופות של צום ואכילה מתחלפות',
          weOffer: 'מה שתמצאו כאן מבוסס על מדע ומותאם לכם',
        },
        stages: {
          title: 'שלבי הצום',
          description: 'במהלך הצום הגוף עובר כמה שלבים',
          '11ofFasting': '11-12 שעות צום',
          transition: 'מעבר למצב צום',
          '12ofFasting': '12 שעות צום ויותר',
          deepFasting: 'צום עמוק וקטוזיס',
          whenTheBody: 'אחרי שהגוף ניצל את הגלוקוז מהארוחה האחרונה, הוא פונה למאגרי השומן',
          theBodyEnters:
            'הגוף מתחיל לאט להפוך שומן לגופי קטון ולהשתמש בהם כאנרגיה. עד לקטוזיס מלא עובר לעיתים קרובות יותר מיום.',
          rememberThat:
            'אצלכם השלבים עשויים להתחיל מוקדם או מאוחר יותר. אל תצומו מתחת לגיל 18, בהיריון, בהנקה או אחרי הפרעת אכילה; אם יש לכם סוכרת או שאתם נוטלים תרופות, שאלו קודם את הרופא.',
        },
        plans: {
          title: 'בחרו תוכנית צום',
          descriptionTwo: 'הצום שלכם, הכללים שלכם. בחרו את מה שמתאים לכם',
          recommended: 'מומלץ',
          sixteenEight:
            'תוכנית הצום הפופולרית והמאוזנת ביותר. 16 שעות צום, 8 שעות אכילה. קצב קל שמכניס לצום בלי לחץ',
          fourteenTen: 'התחלה קלה: 14 שעות צום ואכילה בחלון של 10 שעות',
          twentyFour: '20 שעות צום. 1-2 ארוחות ביום בחלון של 4 שעות',
          twentyTwoTwo: '22 שעות צום. ארוחה אחת ביום בחלון של שעתיים',
        },
        schedule: {
          title: 'לוח הצום שלכם',
          fasting: 'צום',
          eating: 'אכילה',
          eatingWindowStart: 'תחילת חלון האכילה',
          mostOften:
            'רוב האנשים מדלגים על ארוחת הבוקר או הערב, או אוכלים רק פעם או פעמיים ביום, לפי התוכנית. כדי לדעת על איזו ארוחה לדלג, בחרו את שעת הארוחה הראשונה.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'התחלה קלה: 14 שעות צום ואכילה בחלון של 10 שעות',
    },
    sixteenEight: {
      description: 'התוכנית הפופולרית ביותר שלנו! 16 שעות צום, 8 שעות אכילה',
    },
    twentyFour: {
      description: '20 שעות צום. 1-2 ארוחות ביום בחלון של 4 שעות',
    },
    twentyTwoTwo: {
      description: '22 שעות צום. ארוחה אחת ביום בחלון של שעתיים',
    },
    sixOne: {
      description: 'יום צום אחד בשבוע. לא יותר מ-500 קלוריות ביום צום',
    },
    fiveTwo: {
      description: 'שני ימי צום בשבוע, עם הפסקה של יומיים ביניהם. אל תשכחו לשתות מים',
    },
  },
};
