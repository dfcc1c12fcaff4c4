export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Guten Morgen! 🌞',
    description: 'Tracke dein Frühstück, solange der Kaffee noch heiß ist. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Plane voraus! 📅',
    description:
      'Überleg dir jetzt schon dein Mittagessen. 🥪 Ein Snack in der Tasche hilft auch. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Pack dir einen Snack ein! 🥜',
    description: 'Nüsse oder Obst schlagen jeden Automaten. Plane deine Snacks jetzt. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Erst das Foto, dann der erste Bissen! 📸',
    description: 'Fotografiere dein Frühstück, bevor du loslegst. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Eier oder Haferflocken? 🥚',
    description: 'Plane dein Frühstück und achte darauf, wie lange es satt macht. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Mit Plan schmeckt das Frühstück besser',
    description:
      'Lass uns die Mahlzeiten für heute planen, vom ersten bis zum letzten Bissen. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Das Abendessen beginnt jetzt',
    description: 'Hol es aus dem Gefrierfach, bevor du gehst. 🧊 Was gibt es heute?',
  },
  gpt_breakfast_8: {
    title: 'Ein langsamer Start ist okay. 🐢',
    description: 'Iss, wenn du Hunger hast, und tracke es dann. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Hallo, Hunger! 👋',
    description: 'Lass uns erst das Frühstück tracken und dann ans Mittagessen denken. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Heute Lust auf Süßes? 🍦',
    description: 'Plane es jetzt ein und genieße es ganz ohne schlechtes Gewissen. 😋',
  },
  gpt_breakfast_11: {
    title: 'Aufstehen & tracken! 🌅',
    description: 'Frühstück dauert ein paar Minuten. Tracken nur ein paar Sekunden. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Gut in den Morgen! 🤙',
    description: 'Entscheide jetzt, was du heute isst, bevor der Hunger es tut. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Erst auftanken, dann los! 🚴‍♂️',
    description: 'Ein gutes Frühstück trägt dich durch den Morgen. Tracke es vorher. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Bring Farbe auf den Teller! 🌈',
    description: 'Mit Beeren, Tomaten oder Spinat wird jedes Frühstück besser. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Starte mit Eiweiß! 🍳',
    description: 'Eier, Joghurt oder Bohnen am Morgen halten dich länger satt. 💪',
  },
  gpt_breakfast_16: {
    title: 'Voller Tag heute! 💼',
    description: 'Wähle dein Mittagessen jetzt, damit es nicht der Zufall tut. 📌',
  },
  gpt_breakfast_17: {
    title: 'Überliste den Nachmittag! 🍫',
    description:
      'Heißhunger kommt, wenn eine Mahlzeit ausfällt. Plane einen Snack für später. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Probier diesen kleinen Trick! 🪄✨',
    description:
      'Tracke dein Frühstück, bevor du es isst. Ein winziger Hack, der hängen bleibt. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Zuerst ein Glas Wasser! 💧🥛',
    description: 'Dann das Frühstück, dann schnell tracken. ✅',
  },
  gpt_breakfast_20: {
    title: 'Denk an deinen Grund.',
    description: "Behalte dein 'Warum' im Kopf, wenn du die Mahlzeiten für heute planst.",
  },
  gpt_track_calories_1: {
    title: 'Kleine Logs, großes Bild! 🧩',
    description: 'Jede getrackte Mahlzeit zeigt dir ein Stück mehr davon, wie du isst. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Du schaffst das! 💪',
    description: 'Tracke deine Mahlzeiten von heute, und dein Ziel ist einen Tag näher. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Schritt für Schritt, Kalorie für Kalorie. 📊',
    description: 'So erreicht man sein Wunschgewicht. Tracke deine nächste Mahlzeit. 👣',
  },
  gpt_track_calories_4: {
    title: 'Eine Mahlzeit vergessen? 🤷',
    description: 'Trag sie jetzt aus dem Gedächtnis nach. Grob geschätzt ist besser als gar nicht.',
  },
  gpt_track_calories_5: {
    title: 'Geh eine Runde spazieren! 🚶‍♀️',
    description: 'Und tracke sie danach. Jede Bewegung gehört zu deinem Tag. 👟',
  },
  gpt_track_calories_6: {
    title: 'Öl zählt auch! 🫒',
    description: 'Ein Löffel in der Pfanne läppert sich. Tracke ihn mit. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Bleib im Rhythmus! 🥁',
    description: 'Tracke gleich nach dem Essen, dann musst du nichts nachholen. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Kein Tag muss perfekt sein! 🙂',
    description: 'Ein großes Abendessen ruiniert keine Woche. Tracken und weitermachen.',
  },
  gpt_track_calories_9: {
    title: 'Ein Hack für volle Tage! ⚡️',
    description: 'Speichere, was du oft isst, und tracke es mit einem Tipp erneut. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Schau, wie weit du bist, Superstar! 🏔️',
    description: 'Öffne deine Statistiken und sieh dir alle getrackten Tage an. 📈',
  },
  gpt_track_calories_11: {
    title: 'Heute Abend essen gehen? 🍝',
    description: 'Fotografiere den Teller vor dem ersten Bissen, dann genieße ihn. 📸',
  },
  gpt_track_calories_12: {
    title: 'Niemand benotet dein Tagebuch. 🤝',
    description: 'Ehrliches Tracking bringt dir den Erfolg. Also rein mit den Keksen. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Hunger? Dann iss! 🍽️',
    description: 'Ist es nur Langeweile, hilft ein kurzer Spaziergang mehr. Tracke, was du isst.',
  },
  gpt_track_calories_14: {
    title: 'Bleib im Sattel! 🚴‍♂️',
    description: 'Deine Serie wächst mit jedem Tag, den du trackst. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Lass dich inspirieren! 🌈',
    description: 'Koch ein Gemüse, das du noch nie gekocht hast, und tracke, was daraus wird. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Flexibel schlägt streng! 🤸‍♀️',
    description: 'Lass Platz für das, was du gern isst. So hältst du deinen Plan durch. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Getränke zählen mit! 🥤',
    description: 'Saft, Latte, Bier: schnell vergessen, schnell getrackt. ☕',
  },
  gpt_track_calories_18: {
    title: 'Finde heraus, was dich satt macht.',
    description: 'Dein Erfolg steckt in deinen Logs. Schau dir die letzten Tage an. 👀',
  },
  gpt_track_calories_19: {
    title: 'Geduld & Fortschritt! ⏳',
    description: 'Dein Gewicht geht auf und ab. Was zählt, sind deine Gewohnheiten.',
  },
  gpt_track_calories_20: {
    title: 'Alles getrackt? ✅',
    description:
      'Trag nach, was du seit dem letzten Mal gegessen hast, dann ist dein Tag bis jetzt komplett.',
  },
  features_push_1: {
    title: 'Zeit, deine Mahlzeit zu tracken 🍽️',
    description: 'Fotografiere, was du gerade isst - in Sekunden erledigt.',
  },
  features_push_1_test_has_log: {
    title: 'Guter Anfang 👌',
    description:
      'Deine erste Mahlzeit ist drin. Protokolliere die nächste, sobald du am Tisch sitzt.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Fast geschafft 💪',
    description: 'Du hast angefangen, eine Mahlzeit zu protokollieren — mach sie jetzt fertig.',
  },
  features_push_1_test_not_started_log: {
    title: 'Bereit, wenn du es bist',
    description: 'Protokolliere eine einzige Mahlzeit — mehr braucht dein Plan zum Start nicht.',
  },
  features_push_3_test_has_log: {
    title: 'Bleib deiner Gewohnheit treu',
    description: 'Gestern hast du getrackt. Beginne heute genauso, mit dem Frühstück.',
  },
  features_push_3_test_no_logs: {
    title: 'Neuer Tag, neuer Start 🌱',
    description: 'Protokolliere deine erste Mahlzeit des Tages. Ein Foto genügt.',
  },
  features_push_2: {
    title: 'Dein Gewichtsplan ist fertig 🎯',
    description: 'Er ist für dich gemacht und wartet schon - sieh ihn dir an.',
  },
  features_push_3: {
    title: 'Der heutige Tag gehört ins Tagebuch 📝',
    description: 'Tracke, was du bisher gegessen hast, Snacks inklusive.',
  },
  features_push_4: {
    title: 'Neugierig aufs Fasten? 🌙',
    description: 'Das meiste erledigt die Nacht - tippe und sieh, ob es zu dir passt.',
  },
  features_push_5: {
    title: 'Dein Teller = dein Fortschritt 🥗',
    description: 'Tracke, was darauf liegt, und finde heraus, was für dich funktioniert.',
  },
  features_push_6: {
    title: 'Cleveres Essen 💡',
    description: 'Deine persönlichen Ernährungstipps sind da - tippe, um sie zu lesen.',
  },
  features_push_7: {
    title: 'Sieh früher Ergebnisse 📈',
    description: 'Tracke deine Kalorien — dann weißt du früh, was du ändern kannst.',
  },
  features_push_8: {
    title: 'Ab auf die Waage ⚖️',
    description: 'Wiege dich jeden Tag - dann wird aus dem Auf und Ab ein Trend.',
  },
  features_push_9: {
    title: 'Müde? ⚡',
    description: 'Vielleicht liegt es an deinen Mahlzeiten. Tracke sie und finde es heraus.',
  },
  features_push_10: {
    title: 'Ein Schritt genügt heute 👣',
    description: 'Mach ihn in Richtung Ziel - dein Plan zeigt dir, welchen.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Neue Woche, neues Check-in ⚖️',
      description: 'Tragen Sie heute Ihr Gewicht ein und verfolgen Sie Ihren Fortschritt.',
    },
    friday: {
      title: 'Ihr Wochenfortschritt auf einen Blick 📊',
      description: 'Jetzt wiegen und mit Montag vergleichen',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Eine Mahlzeit mit nur einem Foto eintragen',
    description: 'Teller fotografieren – Dovu zählt die Kalorien für Sie',
  },
  easyTracking_push_1_unfinished: {
    title: 'Fast geschafft 👍',
    description: 'Foto machen – Dovu zählt’s',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Bereit für heute?',
    description: 'Frühstück fotografieren und Ihren Plan mit {{caloriesTotal}} kcal sehen',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Starten Sie mit einem Foto 📷',
    description: 'Frühstück fotografieren – Dovu zählt die Kalorien',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Heute noch {{caloriesLeft}} kcal übrig',
    description: 'Mittagessen hinzufügen – ein Foto genügt',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Ihr Plan heute: {{caloriesTotal}} kcal',
    description: 'Ein Foto vom Mittagessen ist ein guter Anfang',
  },
  easyTracking_push_4_active: {
    title: 'Bleiben Sie dran',
    description: 'Frühstück fotografieren und Ihre {{caloriesTotal}} kcal für heute sehen',
  },
  easyTracking_push_4_lapsed: {
    title: 'Machen Sie da weiter, wo Sie aufgehört haben',
    description: 'Eine Mahlzeit fotografieren und Ihre {{caloriesTotal}} kcal für heute sehen',
  },
  easyTracking_push_4_never_logged: {
    title: 'Ein Foto genügt 📷',
    description: 'Kein Tippen, kein Suchen: Dovu zählt die Kalorien',
  },
  easyTracking_push_5_active: {
    title: 'Frühstück – ein Foto',
    description:
      'Eintragen dauert nur noch Sekunden: Foto machen und Ihre {{caloriesTotal}} kcal sehen',
  },
  weightLoss_push_1_not_logged: {
    title: 'Ihr Plan beginnt mit einer Mahlzeit',
    description: 'Tragen Sie eine ein, um Ihrem Ziel von {{goalWeight}} näher zu kommen',
  },
  weightLoss_push_1_unfinished: {
    title: 'Der erste Schritt ist halb getan',
    description: 'Mahlzeit fertigstellen und Ihren Plan starten',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Einen Tag näher am Ziel',
    description:
      'Tragen Sie die heutigen Mahlzeiten ein, um auf Kurs für {{goalWeight}} zu bleiben',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Heute ist ein guter Tag, um anzufangen',
    description: 'Tragen Sie ab heute alles ein, um {{goalWeight}} zu erreichen',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Sie sind auf einem guten Weg',
    description: 'Tragen Sie Ihr Mittagessen ein, um {{goalWeight}} näher zu kommen',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Bleiben Sie auf Kurs für {{goalWeight}}',
    description: 'Tragen Sie Ihr Mittagessen ein und sehen Sie, wie Ihr Tag läuft',
  },
  weightLoss_push_4_active: {
    title: 'Ihr Einsatz zahlt sich aus',
    description: 'Tragen Sie heute etwas ein, um auf Kurs für {{goalWeight}} zu bleiben',
  },
  weightLoss_push_4_lapsed: {
    title: 'Ein verpasster Tag ist nur ein Tag',
    description: 'Tragen Sie eine Mahlzeit ein, um wieder auf Kurs für {{goalWeight}} zu kommen',
  },
  weightLoss_push_4_never_logged: {
    title: 'Eine Mahlzeit genügt für den Anfang',
    description: 'Tragen Sie sie ein, um auf dem Weg zu {{goalWeight}} zu starten',
  },
  weightLoss_push_5_active: {
    title: 'Ihre Gewohnheit nimmt Form an',
    description: 'Tragen Sie weiter alles ein, um {{goalWeight}} zu erreichen',
  },
  insights_push_1_not_logged: {
    title: 'Nur eine Mahlzeit bis zum ersten Insight',
    description: 'Tragen Sie sie ein – Dovu lernt, wie Sie essen',
  },
  insights_push_1_unfinished: {
    title: 'Sie sind ganz nah am ersten Insight',
    description: 'Mahlzeit fertigstellen – Dovu sucht dann nach Mustern',
  },
  insights_push_2_logged_yesterday: {
    title: 'Ein Muster zeichnet sich ab',
    description: 'Tragen Sie die heutigen Mahlzeiten ein, um mehr davon zu sehen',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Ihre Insights warten',
    description: 'Tragen Sie Ihr Frühstück ein – Dovu macht sich an die Arbeit',
  },
  insights_push_3_has_log_today: {
    title: 'Heute noch {{caloriesLeft}} kcal übrig',
    description: 'Tragen Sie Ihr Mittagessen ein – dann ist das Bild komplett',
  },
  insights_push_3_no_log_today: {
    title: 'Heute ist noch ein leeres Blatt',
    description: 'Tragen Sie Ihr Mittagessen ein, damit Dovu daraus lernen kann',
  },
  insights_push_4_active: {
    title: 'Daten aus zwei Tagen',
    description: 'Tragen Sie heute etwas ein – das Muster wird klarer',
  },
  insights_push_4_lapsed: {
    title: 'Ihre Insights sind pausiert',
    description: 'Tragen Sie eine Mahlzeit ein, dann geht es weiter',
  },
  insights_push_4_never_logged: {
    title: 'Neugierig, wie Sie wirklich essen?',
    description: 'Probieren Sie’s mit einer Mahlzeit, und Dovu zeigt es Ihnen',
  },
  insights_push_5_active: {
    title: 'Ihr 3-Tage-Muster ist bereit',
    description: 'Sehen Sie nach, was Dovu in Ihren Mahlzeiten gefunden hat',
  },
};
