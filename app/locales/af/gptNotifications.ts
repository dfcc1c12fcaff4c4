export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Goeiemôre! 🌞',
    description: 'Log jou ontbyt terwyl die koffie nog warm is. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Beplan vooruit! 📅',
    description: 'Dink nou al aan middagete. 🥪 ’n Happie in jou sak help ook. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Pak ’n happie in! 🥜',
    description: 'Neute of vrugte klop die verkoopmasjien. Beplan nou jou happies. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Eers die foto, dan die eerste hap! 📸',
    description: 'Neem ’n foto van jou ontbyt voor jy begin eet. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Eiers of hawermout? 🥚',
    description: 'Wat jy ook al kies, log dit en voel hoe lank dit jou versadig hou. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Ontbyt is beter met ’n plan',
    description: 'Kom ons beplan vandag se maaltye, van die eerste tot die laaste hap. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Vanaand se ete begin nou',
    description: 'Haal dit uit die vrieskas voor jy ry. 🧊 Wat gaan dit wees?',
  },
  gpt_breakfast_8: {
    title: '’n Rustige begin is reg. 🐢',
    description: 'Eet wanneer jy honger is, en log dit wanneer jy dit doen. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Hallo, is jy honger? 👋',
    description: 'Kom ons log eers ontbyt en dink daarna aan middagete. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Lus vir iets soets vandag? 🍦',
    description: 'Beplan dit nou en geniet dit sonder skuldgevoel. 😋',
  },
  gpt_breakfast_11: {
    title: 'Staan op & log! 🌅',
    description: 'Ontbyt neem ’n paar minute. Om dit te log neem ’n paar sekondes. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Begin die dag met ’n plan! 🤙',
    description: 'Besluit nou oor jou maaltye, voor jy te honger is om te kies. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Maak vol voor jy ry! 🚴‍♂️',
    description: '’n Behoorlike ontbyt ry die hele oggend saam. Log dit eers. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Voeg ’n bietjie kleur by! 🌈',
    description: 'Bessies, tamaties of spinasie maak enige ontbyt beter. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Begin met proteïen! 🍳',
    description: 'Eiers, jogurt of bone vir ontbyt hou jou langer versadig. 💪',
  },
  gpt_breakfast_16: {
    title: '’n Besige dag wag! 💼',
    description: 'Kies nou jou middagete, sodat die dag dit nie vir jou kies nie. 📌',
  },
  gpt_breakfast_17: {
    title: 'Wees die middag voor! 🍫',
    description: 'Jy raak maklik lus as jy ’n maaltyd oorslaan. Beplan ’n happie vir later. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Probeer hierdie truuk! 🪄✨',
    description: 'Log ontbyt voor jy dit eet. Dis ’n klein truuk wat bly werk. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Water kom eerste! 💧🥛',
    description: 'Drink ’n glas, eet dan ontbyt en log dit vinnig. ✅',
  },
  gpt_breakfast_20: {
    title: 'Onthou hoekom jy dit doen.',
    description: 'Hou jou rede in gedagte wanneer jy vandag se maaltye beplan.',
  },
  gpt_track_calories_1: {
    title: 'Klein logs, groot prentjie! 🧩',
    description: 'Elke maaltyd wat jy log, wys ’n bietjie meer van hoe jy eet. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Jy kan dit doen! 💪',
    description: 'Log vandag se maaltye, en jou doel is een dag nader. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Stap vir stap, kalorie vir kalorie. 📊',
    description: 'So word gewigsdoelwitte bereik. Log jou volgende maaltyd. 👣',
  },
  gpt_track_calories_4: {
    title: '’n Maaltyd gemis? 🤷',
    description: 'Voeg dit nou uit jou geheue by. ’n Rowwe skatting is beter as ’n gaping.',
  },
  gpt_track_calories_5: {
    title: 'Gaan stap ’n bietjie! 🚶‍♀️',
    description: 'Log dit dan. Elke bietjie beweging hoort by jou dag. 👟',
  },
  gpt_track_calories_6: {
    title: 'Olie tel ook! 🫒',
    description: '’n Lepel vol in die pan maak ’n verskil. Log dit saam met die maaltyd. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Hou jou ritme! 🥁',
    description: 'Log sodra jy klaar geëet het, dan is daar niks om in te haal nie. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Geen dag hoef perfek te wees nie! 🙂',
    description: 'Een groot aandete bederf nie jou week nie. Log dit en gaan aan.',
  },
  gpt_track_calories_9: {
    title: '’n Truuk vir besige dae! ⚡️',
    description: 'Stoor die maaltye wat jy dikwels eet, en log dit weer met een tik. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Kyk hoe ver jy gekom het! 🏔️',
    description: 'Maak jou statistiek oop en sien al die dae wat jy gelog het. 📈',
  },
  gpt_track_calories_11: {
    title: 'Eet jy vanaand uit? 🍝',
    description: 'Neem ’n foto van die bord voor die eerste hap, en geniet dit dan. 📸',
  },
  gpt_track_calories_12: {
    title: 'Niemand gee punte vir jou dagboek nie. 🤝',
    description: '’n Eerlike log help jou die meeste. Sit die koekies by. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Honger? Eet dan! 🍽️',
    description: 'As jy net verveeld is, help ’n kort stappie meer. Log wat jy eet.',
  },
  gpt_track_calories_14: {
    title: 'Hou die wiele aan die rol! 🚴‍♂️',
    description: 'Jou reeks groei met elke dag wat jy log. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Bly geïnspireer! 🌈',
    description:
      'Probeer ’n groente wat jy nog nooit gekook het nie, en log wat jy daarvan maak. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Buigsaam klop streng! 🤸‍♀️',
    description: 'Laat plek vir die kos waarvan jy hou. Dis ’n plan waarby jy kan hou. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Tel jou drankies ook! 🥤',
    description: 'Sap, latte, bier: maklik om te vergeet, vinnig om te log. ☕',
  },
  gpt_track_calories_18: {
    title: 'Vind uit wat jou versadig hou.',
    description: 'Jou log weet. Kyk ’n bietjie na die afgelope paar dae. 👀',
  },
  gpt_track_calories_19: {
    title: 'Geduld & vordering! ⏳',
    description: 'Jou gewig gaan op en af. Dis jou gewoontes wat tel.',
  },
  gpt_track_calories_20: {
    title: 'Is alles gelog? ✅',
    description:
      'Voeg by wat jy sedert jou laaste log geëet het, dan is jou dag tot dusver volledig.',
  },
  features_push_1: {
    title: 'Tyd om jou maaltyd te log 🍽️',
    description: 'Neem ’n foto van wat jy eet - dis binne sekondes klaar.',
  },
  features_push_1_test_has_log: {
    title: 'Goeie begin 👌',
    description: 'Jou eerste maaltyd is in — log die volgende een wanneer jy gaan sit om te eet.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Amper klaar 💪',
    description: 'Jy het begin om ’n maaltyd te log. Kom ons maak dit klaar.',
  },
  features_push_1_test_not_started_log: {
    title: 'Gereed wanneer jy is',
    description: '’n Enkele maaltyd is genoeg om jou plan aan die gang te kry.',
  },
  features_push_3_test_has_log: {
    title: 'Hou die gewoonte aan die gang',
    description: 'Jy het gister gelog. Begin vandag op dieselfde manier, met ontbyt.',
  },
  features_push_3_test_no_logs: {
    title: 'Nuwe dag, nuwe begin 🌱',
    description: 'Log jou eerste maaltyd van die dag — ’n foto is al wat jy nodig het.',
  },
  features_push_2: {
    title: 'Jou gewigsplan is gereed 🎯',
    description: 'Dit is vir jou gemaak en wag vir jou - kyk nou daarna.',
  },
  features_push_3: {
    title: 'Vandag hoort in jou dagboek 📝',
    description: 'Log wat jy tot nou toe geëet het, happies ook.',
  },
  features_push_4: {
    title: 'Nuuskierig oor vas? 🌙',
    description: 'Die nag doen die meeste van die werk - tik om te sien of dit jou pas.',
  },
  features_push_5: {
    title: 'Jou bord = vordering 🥗',
    description: 'Volg wat daarop is - so vind jy uit wat werk.',
  },
  features_push_6: {
    title: 'Slim eet 💡',
    description: 'Jou persoonlike eetwenke is gereed - tik om dit te lees.',
  },
  features_push_7: {
    title: 'Sien gouer resultate 📈',
    description: 'Volg jou kalorieë, en jy sal vroeg weet wat om aan te pas.',
  },
  features_push_8: {
    title: 'Klim op die skaal ⚖️',
    description: 'Weeg jouself elke dag, en die op en af word ’n duidelike neiging.',
  },
  features_push_9: {
    title: 'Voel jy moeg? ⚡',
    description: 'Dit kan van jou maaltye kom — log hulle en vind uit.',
  },
  features_push_10: {
    title: 'Een tree is genoeg vandag 👣',
    description: 'Gee dit in die rigting van jou doel - jou plan wys jou watter een.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Nuwe week, nuwe weeg-in ⚖️',
      description: 'Log vandag jou gewig en volg jou vordering.',
    },
    friday: {
      title: 'Sien jou week se vordering 📊',
      description: 'Weeg nou om met Maandag te vergelyk',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Log ’n maaltyd met een foto',
    description: 'Neem ’n foto van jou bord — Dovu tel die kalorieë vir jou',
  },
  easyTracking_push_1_unfinished: {
    title: 'Amper daar 👍',
    description: 'Neem die foto — Dovu doen die telwerk',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Gereed vir vandag?',
    description: 'Neem ’n foto van ontbyt en sien jou {{caloriesTotal}} kcal-plan',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Begin met ’n foto 📷',
    description: 'Neem ’n foto van ontbyt — Dovu tel die kalorieë',
  },
  easyTracking_push_3_has_log_today: {
    title: '{{caloriesLeft}} kcal oor vandag',
    description: 'Voeg jou middagete by — een foto is genoeg',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Jou plan vandag: {{caloriesTotal}} kcal',
    description: '’n Foto van jou middagete is ’n goeie plek om te begin',
  },
  easyTracking_push_4_active: {
    title: 'Hou so aan',
    description: 'Neem ’n foto van ontbyt en sien jou {{caloriesTotal}} kcal vir vandag',
  },
  easyTracking_push_4_lapsed: {
    title: 'Gaan voort waar jy opgehou het',
    description: 'Neem ’n foto van ’n maaltyd en sien jou {{caloriesTotal}} kcal vir vandag',
  },
  easyTracking_push_4_never_logged: {
    title: 'Een foto is genoeg 📷',
    description: 'Geen tikwerk, geen soekery nie — Dovu tel die kalorieë',
  },
  easyTracking_push_5_active: {
    title: 'Ontbyt, een foto',
    description: 'Log nou in sekondes — neem ’n foto en sien jou {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Jou plan begin met ’n maaltyd',
    description: 'Log ’n maaltyd om te begin beweeg na {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Jou eerste tree is halfpad',
    description: 'Log jou maaltyd klaar om jou plan aan die gang te sit',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Een dag nader',
    description: 'Log vandag se maaltye om op koers te bly vir {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Vandag is ’n goeie dag om te begin',
    description: 'Begin vandag log om {{goalWeight}} te bereik',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Jy’s op pad',
    description: 'Log middagete om aan te hou beweeg na {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Bly op koers vir {{goalWeight}}',
    description: 'Log jou middagete en sien hoe jou dag verloop',
  },
  weightLoss_push_4_active: {
    title: 'Jou moeite loon',
    description: 'Log vandag om op koers te bly vir {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: '’n Gemiste dag is net ’n dag',
    description: 'Log ’n maaltyd om weer op koers te kom vir {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Een maaltyd is genoeg om te begin',
    description: 'Log een maaltyd om vordering na {{goalWeight}} te begin',
  },
  weightLoss_push_5_active: {
    title: 'Jou gewoonte kry vorm',
    description: 'Hou aan log om {{goalWeight}} te bereik',
  },
  insights_push_1_not_logged: {
    title: 'Jou eerste insig is een maaltyd ver',
    description: 'Log dit, en Dovu begin leer hoe jy eet',
  },
  insights_push_1_unfinished: {
    title: 'Jou eerste insig is naby',
    description: 'Maak jou log klaar, en Dovu kan na patrone soek',
  },
  insights_push_2_logged_yesterday: {
    title: '’n Patroon kry vorm',
    description: 'Log vandag se maaltye om meer daarvan te sien',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Jou insigte wag',
    description: 'Log jou ontbyt, en Dovu spring aan die werk',
  },
  insights_push_3_has_log_today: {
    title: '{{caloriesLeft}} kcal oor vandag',
    description: 'Log jou middagete om die prentjie volledig te maak',
  },
  insights_push_3_no_log_today: {
    title: 'Vandag is nog ’n skoon bladsy',
    description: 'Log jou middagete, en Dovu kan daaruit leer',
  },
  insights_push_4_active: {
    title: 'Twee dae se data',
    description: 'Log vandag, en die patroon word duideliker',
  },
  insights_push_4_lapsed: {
    title: 'Jou insigte is gepouseer',
    description: 'Log ’n maaltyd om dit weer op te tel',
  },
  insights_push_4_never_logged: {
    title: 'Nuuskierig oor hoe jy regtig eet?',
    description: 'Log een maaltyd, en Dovu sal jou begin vertel',
  },
  insights_push_5_active: {
    title: 'Jou 3-dae-patroon is gereed',
    description: 'Kom kyk wat Dovu in jou maaltye gevind het',
  },
};
