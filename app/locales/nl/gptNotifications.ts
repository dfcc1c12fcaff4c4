export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Goedemorgen! 🌞',
    description: 'Log je ontbijt terwijl de koffie nog warm is. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Plan vooruit! 📅',
    description: 'Bedenk nu alvast je lunch. 🥪 Een tussendoortje in je tas helpt ook. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Neem iets lekkers mee! 🥜',
    description: 'Noten of fruit winnen het van de snoepautomaat. Plan nu je tussendoortjes. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Eerst de foto, dan de eerste hap! 📸',
    description: 'Maak een foto van je ontbijt voordat je begint. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Ei of havermout? 🥚',
    description: 'Wat je ook kiest: log het en merk hoelang je vol zit. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Ontbijten gaat beter met een plan',
    description: 'Zet de maaltijden van vandaag op een rij, van de eerste hap tot de laatste. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Het diner van vanavond begint nu',
    description: 'Haal het uit de vriezer voordat je weggaat. 🧊 Wat wordt het?',
  },
  gpt_breakfast_8: {
    title: 'Rustig opstarten mag. 🐢',
    description: 'Eet als je trek hebt, en log het meteen. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Hallo, trek? 👋',
    description: 'Eerst je ontbijt loggen, dan pas aan de lunch denken. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Zin in iets zoets vandaag? 🍦',
    description: 'Plan het nu in en geniet er straks zonder twijfel van. 😋',
  },
  gpt_breakfast_11: {
    title: 'Opstaan en loggen! 🌅',
    description: 'Ontbijten kost een paar minuten. Loggen een paar seconden. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Een goed begin! 🤙',
    description: 'Bepaal nu wat je vandaag eet, voordat je te veel honger hebt om te kiezen. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Tank bij voordat je gaat! 🚴‍♂️',
    description: 'Een goed ontbijt rijdt de hele ochtend met je mee. Log het eerst. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Breng kleur op je bord! 🌈',
    description: 'Bessen, tomaten of spinazie maken elk ontbijt beter. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Begin met eiwit! 🍳',
    description: 'Met eieren, yoghurt of bonen als ontbijt zit je langer vol. 💪',
  },
  gpt_breakfast_16: {
    title: 'Drukke dag voor de boeg! 💼',
    description: 'Kies nu je lunch, dan doet de dag het niet voor je. 📌',
  },
  gpt_breakfast_17: {
    title: 'Wees de middagdip voor! 🍫',
    description: 'Trek krijg je vooral na een overgeslagen maaltijd. Plan iets voor later. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Probeer dit trucje eens! 🪄✨',
    description: 'Log je ontbijt voordat je het eet. Een klein trucje dat blijft hangen. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Eerst water! 💧🥛',
    description: 'Neem een glas, dan je ontbijt en log het daarna even. ✅',
  },
  gpt_breakfast_20: {
    title: 'Denk aan je reden.',
    description: 'Houd voor ogen waarom je dit doet als je de maaltijden van vandaag plant.',
  },
  gpt_track_calories_1: {
    title: 'Kleine notities, groot overzicht! 🧩',
    description: 'Elke maaltijd die je logt, laat iets meer zien van hoe je eet. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Jij kunt dit! 💪',
    description: 'Log de maaltijden van vandaag en je doel is weer een dag dichterbij. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Stap voor stap, calorie voor calorie. 📊',
    description: 'Zo haal je een gewichtsdoel. Log je volgende maaltijd. 👣',
  },
  gpt_track_calories_4: {
    title: 'Maaltijd vergeten? 🤷',
    description: 'Voeg hem nu uit je hoofd toe. Ongeveer goed is beter dan niets.',
  },
  gpt_track_calories_5: {
    title: 'Ga een stukje wandelen! 🚶‍♀️',
    description: 'En log het daarna. Elke beweging hoort bij je dag. 👟',
  },
  gpt_track_calories_6: {
    title: 'Olie telt ook mee! 🫒',
    description: 'Een lepel in de pan tikt aan. Log hem mee met je maaltijd. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Houd je ritme vast! 🥁',
    description: 'Log meteen na het eten, dan hoef je niets in te halen. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Het hoeft niet perfect! 🙂',
    description: 'Eén groot diner maakt je week niet ongedaan. Log het en ga verder.',
  },
  gpt_track_calories_9: {
    title: 'Een truc voor drukke dagen! ⚡️',
    description: 'Bewaar wat je vaak eet en log het voortaan met één tik. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Kijk eens hoever je al bent! 🏔️',
    description: 'Open je statistieken en bekijk alle dagen die je hebt bijgehouden. 📈',
  },
  gpt_track_calories_11: {
    title: 'Eet je vanavond buiten de deur? 🍝',
    description: 'Maak een foto van je bord voor de eerste hap en geniet ervan. 📸',
  },
  gpt_track_calories_12: {
    title: 'Je dagboek krijgt geen cijfer. 🤝',
    description: 'Eerlijk loggen helpt je het meest. Dus ook die koekjes. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Honger? Eet dan! 🍽️',
    description: 'Is het alleen verveling, dan helpt een wandelingetje meer. Log wat je neemt.',
  },
  gpt_track_calories_14: {
    title: 'Blijf doortrappen! 🚴‍♂️',
    description: 'Je reeks groeit met elke dag die je logt. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Blijf nieuwsgierig! 🌈',
    description: 'Probeer een groente die je nog nooit hebt klaargemaakt, en log wat het wordt. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Soepel wint van streng! 🤸‍♀️',
    description: 'Laat ruimte voor wat je graag eet. Zo’n plan houd je vol. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Tel je drankjes mee! 🥤',
    description: 'Sap, latte, bier: snel vergeten, snel gelogd. ☕',
  },
  gpt_track_calories_18: {
    title: 'Ontdek waar je lang mee vooruit kunt.',
    description: 'Je dagboek weet het. Kijk eens terug naar de afgelopen dagen. 👀',
  },
  gpt_track_calories_19: {
    title: 'Geduld en vooruitgang! ⏳',
    description: 'Je gewicht gaat op en neer. Het gaat om je gewoonten.',
  },
  gpt_track_calories_20: {
    title: 'Alles bijgewerkt? ✅',
    description:
      'Voeg toe wat je sinds de laatste keer hebt gegeten, dan is je dag tot nu toe compleet.',
  },
  features_push_1: {
    title: 'Tijd om je maaltijd te loggen 🍽️',
    description: 'Maak een foto van wat je eet - het is zo gebeurd.',
  },
  features_push_1_test_has_log: {
    title: 'Goed begin 👌',
    description: 'Je eerste maaltijd staat erin — log de volgende zodra je aan tafel gaat.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Bijna klaar 💪',
    description: 'Je bent begonnen met het loggen van een maaltijd. Maak het even af.',
  },
  features_push_1_test_not_started_log: {
    title: 'Klaar wanneer jij dat bent',
    description: 'Eén maaltijd is genoeg om met je plan te beginnen.',
  },
  features_push_3_test_has_log: {
    title: 'Houd de gewoonte vast',
    description: 'Gisteren heb je gelogd. Begin vandaag net zo, met je ontbijt.',
  },
  features_push_3_test_no_logs: {
    title: 'Nieuwe dag, nieuw begin 🌱',
    description: 'Log je eerste maaltijd van de dag — een foto is genoeg.',
  },
  features_push_2: {
    title: 'Je gewichtsplan is klaar 🎯',
    description: 'Het is voor jou gemaakt en staat klaar - bekijk het nu.',
  },
  features_push_3: {
    title: 'Vandaag hoort in je dagboek 📝',
    description: 'Leg vast wat je tot nu toe hebt gegeten, ook de tussendoortjes.',
  },
  features_push_4: {
    title: 'Benieuwd naar vasten? 🌙',
    description: 'De nacht doet het meeste werk - tik om te zien of het bij je past.',
  },
  features_push_5: {
    title: 'Je bord = vooruitgang 🥗',
    description: 'Log wat erop ligt - zo ontdek je wat werkt.',
  },
  features_push_6: {
    title: 'Slim eten 💡',
    description: 'Je persoonlijke eettips staan klaar - tik om ze te lezen.',
  },
  features_push_7: {
    title: 'Zie sneller resultaat 📈',
    description: 'Houd je calorieën bij, dan weet je op tijd wat je kunt bijstellen.',
  },
  features_push_8: {
    title: 'Stap op de weegschaal ⚖️',
    description: 'Weeg je elke dag, dan wordt al dat op en neer een trend.',
  },
  features_push_9: {
    title: 'Moe? ⚡',
    description: 'Misschien ligt het aan je maaltijden — log ze en ontdek het.',
  },
  features_push_10: {
    title: 'Eén stap is genoeg vandaag 👣',
    description: 'Zet hem richting je doel - je plan laat zien welke.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Nieuwe week, nieuwe meting ⚖️',
      description: 'Log vandaag je gewicht en volg je voortgang.',
    },
    friday: {
      title: 'Bekijk je voortgang van deze week 📊',
      description: 'Weeg je nu en vergelijk met maandag',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Log een maaltijd met één foto',
    description: 'Maak een foto van uw bord — Dovu telt de calorieën voor u',
  },
  easyTracking_push_1_unfinished: {
    title: 'Bijna klaar 👍',
    description: 'Maak de foto — Dovu doet het telwerk',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Klaar voor vandaag?',
    description: 'Maak een foto van uw ontbijt en bekijk uw plan van {{caloriesTotal}} kcal',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Begin met een foto 📷',
    description: 'Maak een foto van uw ontbijt — Dovu telt de calorieën',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Nog {{caloriesLeft}} kcal over vandaag',
    description: 'Voeg uw lunch toe — één foto is genoeg',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Uw plan voor vandaag: {{caloriesTotal}} kcal',
    description: 'Een foto van uw lunch is een goed begin',
  },
  easyTracking_push_4_active: {
    title: 'Ga zo door',
    description: 'Maak een foto van uw ontbijt en bekijk uw {{caloriesTotal}} kcal voor vandaag',
  },
  easyTracking_push_4_lapsed: {
    title: 'Ga verder waar u was gebleven',
    description: 'Maak een foto van een maaltijd en bekijk uw {{caloriesTotal}} kcal voor vandaag',
  },
  easyTracking_push_4_never_logged: {
    title: 'Eén foto is genoeg 📷',
    description: 'Niet typen, niet zoeken — Dovu telt de calorieën',
  },
  easyTracking_push_5_active: {
    title: 'Ontbijt in één foto',
    description: 'Loggen kost nu seconden — maak een foto en bekijk uw {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Uw plan begint met een maaltijd',
    description: 'Log er één en zet koers naar {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Uw eerste stap is half gezet',
    description: 'Maak het loggen van uw maaltijd af en uw plan gaat van start',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Weer een dag dichterbij',
    description: 'Log de maaltijden van vandaag en blijf op koers naar {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Vandaag is een goede dag om te beginnen',
    description: 'Begin vandaag met loggen om {{goalWeight}} te bereiken',
  },
  weightLoss_push_3_has_log_today: {
    title: 'U bent onderweg',
    description: 'Log uw lunch en ga verder richting {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Blijf op koers naar {{goalWeight}}',
    description: 'Log uw lunch en zie hoe uw dag verloopt',
  },
  weightLoss_push_4_active: {
    title: 'Uw inzet telt op',
    description: 'Log vandaag en blijf op koers naar {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Een gemiste dag is maar één dag',
    description: 'Log een maaltijd en ga weer op weg naar {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Beginnen kost één maaltijd',
    description: 'Log hem en zet uw eerste stap richting {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Uw gewoonte krijgt vorm',
    description: 'Blijf loggen om {{goalWeight}} te bereiken',
  },
  insights_push_1_not_logged: {
    title: 'Nog één maaltijd tot uw eerste inzicht',
    description: 'Log hem en Dovu begint te leren hoe u eet',
  },
  insights_push_1_unfinished: {
    title: 'Uw eerste inzicht is dichtbij',
    description: 'Maak uw log af, dan kan Dovu naar patronen zoeken',
  },
  insights_push_2_logged_yesterday: {
    title: 'Er tekent zich een patroon af',
    description: 'Log de maaltijden van vandaag om er meer van te zien',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Uw inzichten wachten op u',
    description: 'Log uw ontbijt en Dovu gaat aan de slag',
  },
  insights_push_3_has_log_today: {
    title: 'Nog {{caloriesLeft}} kcal over vandaag',
    description: 'Log uw lunch om het beeld compleet te maken',
  },
  insights_push_3_no_log_today: {
    title: 'Vandaag is nog een leeg blad',
    description: 'Log uw lunch, dan kan Dovu ervan leren',
  },
  insights_push_4_active: {
    title: 'Twee dagen aan gegevens',
    description: 'Log vandaag en het patroon wordt duidelijker',
  },
  insights_push_4_lapsed: {
    title: 'Uw inzichten staan op pauze',
    description: 'Log een maaltijd om ze weer op te pakken',
  },
  insights_push_4_never_logged: {
    title: 'Benieuwd hoe u echt eet?',
    description: 'Log één maaltijd en Dovu begint het u te vertellen',
  },
  insights_push_5_active: {
    title: 'Uw patroon van 3 dagen is klaar',
    description: 'Kom kijken wat Dovu in uw maaltijden vond',
  },
};
