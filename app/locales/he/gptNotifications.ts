export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'בוקר טוב! 🌞',
    description: 'תעד את ארוחת הבוקר כשהקפה עוד חם. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'תכנן מראש! 📅',
    description: 'חשוב כבר עכשיו על ארוחת הצהריים. 🥪 גם נשנוש בתיק עוזר. 🍎',
  },
  gpt_breakfast_3: {
    title: 'קח איתך נשנוש! 🥜',
    description: 'אגוזים או פרי עדיפים על המכונה. תכנן את הנשנושים עכשיו. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'קודם תמונה, אחר כך ביס! 📸',
    description: 'צלם את ארוחת הבוקר לפני שאתה מתחיל לאכול. 🍳',
  },
  gpt_breakfast_5: {
    title: 'ביצים או שיבולת שועל? 🥚',
    description: 'מה שלא תבחר, תעד ושים לב כמה זמן זה משביע. 🥣',
  },
  gpt_breakfast_6: {
    title: 'ארוחת בוקר טובה יותר עם תוכנית',
    description: 'בוא נתכנן את ארוחות היום, מהביס הראשון ועד האחרון. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'ארוחת הערב מתחילה עכשיו',
    description: 'הוצא אותה מהמקפיא לפני שאתה יוצא. 🧊 מה יהיה הערב?',
  },
  gpt_breakfast_8: {
    title: 'התחלה איטית זה בסדר. 🐢',
    description: 'אכול כשאתה רעב, ותעד כשזה קורה. 🥣',
  },
  gpt_breakfast_9: {
    title: 'בוקר טוב, רעב שכמוך! 👋',
    description: 'בוא נתעד קודם את ארוחת הבוקר ונחשוב על הצהריים אחר כך. 🥗',
  },
  gpt_breakfast_10: {
    title: 'בא לך משהו מתוק היום? 🍦',
    description: 'הכנס אותו לתוכנית עכשיו ותיהנה בלי ייסורי מצפון. 😋',
  },
  gpt_breakfast_11: {
    title: 'לקום ולתעד! 🌅',
    description: 'ארוחת בוקר לוקחת כמה דקות. התיעוד לוקח כמה שניות. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'ראש של בוקר! 🤙',
    description: 'החלט על הארוחות עכשיו, לפני שתהיה רעב מכדי לבחור. 🧠',
  },
  gpt_breakfast_13: {
    title: 'תדלק לפני שאתה יוצא! 🚴‍♂️',
    description: 'ארוחת בוקר טובה מלווה אותך כל הבוקר. תעד אותה קודם. 🥚',
  },
  gpt_breakfast_14: {
    title: 'הוסף קצת צבע! 🌈',
    description: 'פירות יער, עגבניות או תרד משפרים כל ארוחת בוקר. 🍓',
  },
  gpt_breakfast_15: {
    title: 'התחל עם חלבון! 🍳',
    description: 'ביצים, יוגורט או קטניות בבוקר משביעים לאורך זמן. 💪',
  },
  gpt_breakfast_16: {
    title: 'יום עמוס לפניך! 💼',
    description: 'בחר את ארוחת הצהריים עכשיו, כדי שהיום לא יבחר במקומך. 📌',
  },
  gpt_breakfast_17: {
    title: 'הקדם את הרעב של אחר הצהריים! 🍫',
    description: 'חשקים אוהבים ארוחה שדילגו עליה. תכנן נשנוש להמשך. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'נסה את הטריק הקטן הזה! 🪄✨',
    description: 'תעד את ארוחת הבוקר לפני שאתה אוכל אותה. טריק קטן שעובד. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'קודם כל מים! 💧🥛',
    description: 'שתה כוס, אחר כך ארוחת בוקר ואז תיעוד מהיר. ✅',
  },
  gpt_breakfast_20: {
    title: 'זכור את הסיבה שלך.',
    description: 'שמור בראש למה התחלת כשאתה מתכנן את ארוחות היום.',
  },
  gpt_track_calories_1: {
    title: 'תיעודים קטנים, תמונה גדולה! 🧩',
    description: 'כל ארוחה שתתעד מגלה עוד קצת על איך שאתה אוכל. 🔍',
  },
  gpt_track_calories_2: {
    title: 'אתה יכול! 💪',
    description: 'תעד את ארוחות היום, והיעד קרוב ביום אחד. 🎯',
  },
  gpt_track_calories_3: {
    title: 'צעד אחר צעד, קלוריה אחר קלוריה. 📊',
    description: 'כך מגיעים ליעד המשקל. תעד את הארוחה הבאה. 👣',
  },
  gpt_track_calories_4: {
    title: 'פספסת ארוחה? 🤷',
    description: 'הוסף אותה עכשיו מהזיכרון. הערכה גסה עדיפה על כלום.',
  },
  gpt_track_calories_5: {
    title: 'צא להליכה! 🚶‍♀️',
    description: 'ואז תעד אותה. כל תנועה שייכת ליום שלך. 👟',
  },
  gpt_track_calories_6: {
    title: 'גם שמן נחשב! 🫒',
    description: 'כל כף במחבת מצטברת. תעד אותה עם הארוחה. 🥄',
  },
  gpt_track_calories_7: {
    title: 'שמור על הקצב! 🥁',
    description: 'תעד מיד אחרי האוכל, ולא יהיה מה להשלים. 🎶',
  },
  gpt_track_calories_8: {
    title: 'לא צריך ימים מושלמים! 🙂',
    description: 'ארוחת ערב גדולה אחת לא תהרוס את השבוע. תעד והמשך הלאה.',
  },
  gpt_track_calories_9: {
    title: 'טריק לימים עמוסים! ⚡️',
    description: 'שמור את מה שאתה אוכל הרבה, ותעד שוב בהקשה אחת. ❤️',
  },
  gpt_track_calories_10: {
    title: 'רואים כמה רחוק הגעת! 🏔️',
    description: 'פתח את הנתונים וראה את כל הימים שתיעדת. 📈',
  },
  gpt_track_calories_11: {
    title: 'אוכל בחוץ הערב? 🍝',
    description: 'צלם את הצלחת לפני הביס הראשון, ואז תיהנה. 📸',
  },
  gpt_track_calories_12: {
    title: 'אף אחד לא נותן ציון ליומן שלך. 🤝',
    description: 'תיעוד כן עוזר לך הכי הרבה. הכנס גם את העוגיות. 🍪',
  },
  gpt_track_calories_13: {
    title: 'רעב? אז תאכל! 🍽️',
    description: 'אם זה רק שעמום, הליכה קצרה תעזור יותר. תעד את מה שאתה אוכל.',
  },
  gpt_track_calories_14: {
    title: 'המשך בתנופה! 🚴‍♂️',
    description: 'הרצף שלך גדל עם כל יום שאתה מתעד. 🔥',
  },
  gpt_track_calories_15: {
    title: 'שמור על ההשראה! 🌈',
    description: 'נסה ירק שמעולם לא בישלת, ותעד מה יצא. 🥦',
  },
  gpt_track_calories_16: {
    title: 'גמיש עדיף על קפדן! 🤸‍♀️',
    description: 'השאר מקום לאוכל שאתה אוהב. בתוכנית כזאת אפשר להתמיד. 🍕',
  },
  gpt_track_calories_17: {
    title: 'ספור גם את המשקאות! 🥤',
    description: 'מיץ, לאטה, בירה: קל לשכוח, מהיר לתעד. ☕',
  },
  gpt_track_calories_18: {
    title: 'גלה מה משביע אותך.',
    description: 'היומן שלך יודע. הצץ בימים האחרונים. 👀',
  },
  gpt_track_calories_19: {
    title: 'סבלנות והתקדמות! ⏳',
    description: 'המשקל עולה ויורד. ההרגלים שלך הם מה שחשוב.',
  },
  gpt_track_calories_20: {
    title: 'הכל מתועד? ✅',
    description: 'הוסף את מה שאכלת מאז התיעוד האחרון, והיומן שלך מעודכן.',
  },
  features_push_1: {
    title: 'הגיע הזמן לתעד את הארוחה 🍽️',
    description: 'צלם את מה שאתה אוכל - זה לוקח שניות.',
  },
  features_push_1_test_has_log: {
    title: 'התחלה טובה 👌',
    description: 'הארוחה הראשונה בפנים — תעד את הבאה כשתשב לאכול.',
  },
  features_push_1_test_unfinished_log: {
    title: 'כמעט סיימת 💪',
    description: 'התחלת לתעד ארוחה. בוא נסיים אותה.',
  },
  features_push_1_test_not_started_log: {
    title: 'כשתהיה מוכן',
    description: 'ארוחה אחת מספיקה כדי להניע את התוכנית שלך.',
  },
  features_push_3_test_has_log: {
    title: 'שמור על ההרגל',
    description: 'אתמול תיעדת. התחל גם את היום כך, עם ארוחת הבוקר.',
  },
  features_push_3_test_no_logs: {
    title: 'יום חדש, התחלה חדשה 🌱',
    description: 'תעד את הארוחה הראשונה של היום — תמונה היא כל מה שצריך.',
  },
  features_push_2: {
    title: 'תוכנית המשקל שלך מוכנה 🎯',
    description: 'היא נבנתה בשבילך ומחכה - הצץ בה עכשיו.',
  },
  features_push_3: {
    title: 'היום הזה שייך ליומן שלך 📝',
    description: 'רשום את מה שאכלת עד עכשיו, כולל נשנושים.',
  },
  features_push_4: {
    title: 'צום מסקרן אותך? 🌙',
    description: 'הלילה עושה את רוב העבודה - הקש כדי לראות אם זה מתאים לך.',
  },
  features_push_5: {
    title: 'הצלחת שלך = ההתקדמות שלך 🥗',
    description: 'תעד מה יש עליה - כך תגלה מה עובד.',
  },
  features_push_6: {
    title: 'אכילה חכמה 💡',
    description: 'הטיפים האישיים שלך לאכילה מוכנים - הקש כדי לקרוא.',
  },
  features_push_7: {
    title: 'ראה תוצאות מוקדם יותר 📈',
    description: 'עקוב אחר הקלוריות, ותדע מוקדם מה לשנות.',
  },
  features_push_8: {
    title: 'עלה על המשקל ⚖️',
    description: 'הישקל בכל יום, והעליות והירידות יהפכו למגמה.',
  },
  features_push_9: {
    title: 'עייף? ⚡',
    description: 'אולי זה בגלל הארוחות — תעד אותן וגלה.',
  },
  features_push_10: {
    title: 'צעד אחד מספיק היום 👣',
    description: 'עשה אותו אל היעד - התוכנית תראה לך איך.',
  },
  weekly_weight_push: {
    monday: {
      title: 'שבוע חדש, שקילה חדשה ⚖️',
      description: 'תעדו היום את המשקל ועקבו אחר ההתקדמות.',
    },
    friday: {
      title: 'ראו את ההתקדמות השבועית 📊',
      description: 'הישקלו עכשיו והשוו ליום שני',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'תעדו ארוחה עם תמונה אחת',
    description: 'צלמו את הצלחת — Dovu סופרת בשבילכם את הקלוריות',
  },
  easyTracking_push_1_unfinished: {
    title: 'כמעט סיימנו 👍',
    description: 'צלמו את הארוחה — Dovu עושה את הספירה',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'מוכנים להיום?',
    description: 'צלמו את ארוחת הבוקר וראו את התוכנית: {{caloriesTotal}} קק״ל',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'מתחילים עם תמונה 📷',
    description: 'צלמו את ארוחת הבוקר — Dovu סופרת את הקלוריות',
  },
  easyTracking_push_3_has_log_today: {
    title: 'נותרו היום {{caloriesLeft}} קק״ל',
    description: 'הוסיפו את ארוחת הצהריים — תמונה אחת מספיקה',
  },
  easyTracking_push_3_no_log_today: {
    title: 'התוכנית שלכם היום: {{caloriesTotal}} קק״ל',
    description: 'תמונה של ארוחת הצהריים היא מקום טוב להתחיל בו',
  },
  easyTracking_push_4_active: {
    title: 'ממשיכים ככה',
    description: 'צלמו את ארוחת הבוקר וראו את היעד להיום: {{caloriesTotal}} קק״ל',
  },
  easyTracking_push_4_lapsed: {
    title: 'המשיכו מהמקום שבו עצרתם',
    description: 'צלמו ארוחה וראו את היעד להיום: {{caloriesTotal}} קק״ל',
  },
  easyTracking_push_4_never_logged: {
    title: 'תמונה אחת מספיקה 📷',
    description: 'בלי להקליד, בלי לחפש — Dovu סופרת את הקלוריות',
  },
  easyTracking_push_5_active: {
    title: 'ארוחת בוקר — תמונה אחת',
    description: 'התיעוד לוקח עכשיו שניות — צלמו וראו את היעד של {{caloriesTotal}} קק״ל',
  },
  weightLoss_push_1_not_logged: {
    title: 'התוכנית שלכם מתחילה בארוחה',
    description: 'תעדו אחת כדי להתחיל להתקדם לקראת {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'הצעד הראשון כבר בחצי הדרך',
    description: 'סיימו לתעד את הארוחה כדי להניע את התוכנית',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'יום אחד קרוב יותר ליעד',
    description: 'תעדו את ארוחות היום כדי להישאר במסלול אל {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'היום הוא יום טוב להתחיל',
    description: 'התחילו לתעד היום כדי להגיע ל‑{{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'אתם בדרך הנכונה',
    description: 'תעדו את ארוחת הצהריים כדי להמשיך לקראת {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'נשארים במסלול אל {{goalWeight}}',
    description: 'תעדו את ארוחת הצהריים וראו איך עובר היום שלכם',
  },
  weightLoss_push_4_active: {
    title: 'המאמץ שלכם מצטבר',
    description: 'תעדו היום כדי להישאר במסלול אל {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'יום שהתפספס הוא רק יום',
    description: 'תעדו ארוחה כדי לחזור למסלול אל {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'ארוחה אחת מספיקה כדי להתחיל',
    description: 'תעדו אותה והתקדמו לראשונה לקראת {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'ההרגל שלכם מתגבש',
    description: 'המשיכו לתעד כדי להגיע ל‑{{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'התובנה הראשונה במרחק ארוחה אחת',
    description: 'תעדו אותה, ו‑Dovu תתחיל ללמוד איך אתם אוכלים',
  },
  insights_push_1_unfinished: {
    title: 'התובנה הראשונה שלכם קרובה',
    description: 'סיימו את התיעוד, ו‑Dovu תחפש דפוסים',
  },
  insights_push_2_logged_yesterday: {
    title: 'דפוס מתחיל להתגבש',
    description: 'תעדו את ארוחות היום כדי לראות עוד ממנו',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'התובנות שלכם מחכות',
    description: 'תעדו את ארוחת הבוקר, ו‑Dovu תתחיל לעבוד',
  },
  insights_push_3_has_log_today: {
    title: 'נותרו היום {{caloriesLeft}} קק״ל',
    description: 'תעדו את ארוחת הצהריים כדי להשלים את התמונה',
  },
  insights_push_3_no_log_today: {
    title: 'היום עדיין דף חלק',
    description: 'תעדו את ארוחת הצהריים, ו‑Dovu תוכל ללמוד ממנה',
  },
  insights_push_4_active: {
    title: 'נתונים של יומיים',
    description: 'תעדו היום, והדפוס יתבהר',
  },
  insights_push_4_lapsed: {
    title: 'התובנות שלכם בהפסקה',
    description: 'תעדו ארוחה כדי לחדש אותן',
  },
  insights_push_4_never_logged: {
    title: 'מסקרן אתכם איך אתם באמת אוכלים?',
    description: 'תעדו ארוחה אחת, ו‑Dovu תתחיל לספר לכם',
  },
  insights_push_5_active: {
    title: 'הדפוס מ‑3 הימים האחרונים מוכן',
    description: 'בואו לראות מה Dovu מצאה בארוחות שלכם',
  },
};
