export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Godmorgen! 🌞',
    description: 'Log din morgenmad, mens kaffen stadig er varm. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Planlæg i god tid! 📅',
    description: 'Tænk over frokosten allerede nu. 🥪 En snack i tasken hjælper også. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Pak en snack! 🥜',
    description: 'Nødder eller frugt slår snackautomaten. Planlæg dine snacks nu. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Først billedet, så første bid! 📸',
    description: 'Tag et billede af din morgenmad, før du går i gang. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Æg eller havregrød? 🥚',
    description: 'Log det, du vælger, og mærk efter, hvor længe det mætter. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Morgenmad er bedre med en plan',
    description: 'Lad os planlægge dagens måltider, fra første til sidste bid. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Aftensmaden begynder nu',
    description: 'Tag den op af fryseren, før du går. 🧊 Hvad skal du have?',
  },
  gpt_breakfast_8: {
    title: 'En langsom start er helt fin. 🐢',
    description: 'Spis, når du er sulten, og log det, når du gør. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Er du sulten? 👋',
    description: 'Lad os logge morgenmaden først og tænke på frokosten bagefter. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Lyst til noget sødt i dag? 🍦',
    description: 'Planlæg det nu, og nyd det med god samvittighed. 😋',
  },
  gpt_breakfast_11: {
    title: 'Stå op & log! 🌅',
    description: 'Morgenmaden tager et par minutter. Det tager kun sekunder at logge den. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Morgenstemning! 🤙',
    description: 'Beslut dig for dagens måltider nu, før du bliver for sulten til at vælge. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Tank op, før du kører! 🚴‍♂️',
    description: 'Ordentlig morgenmad holder hele formiddagen. Log den først. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Giv maden farve! 🌈',
    description: 'Bær, tomater eller spinat gør enhver morgenmad bedre. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Start med protein! 🍳',
    description: 'Æg, yoghurt eller bønner om morgenen holder dig mæt længere. 💪',
  },
  gpt_breakfast_16: {
    title: 'Travl dag i vente! 💼',
    description: 'Vælg din frokost nu, så dagen ikke vælger den for dig. 📌',
  },
  gpt_breakfast_17: {
    title: 'Snyd eftermiddagstrætheden! 🍫',
    description:
      'Cravings elsker, når du springer et måltid over. Planlæg en snack til senere. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Prøv det her lille trick! 🪄✨',
    description: 'Log morgenmaden, før du spiser den. Et lille hack, der hænger ved. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Vand kommer først! 💧🥛',
    description: 'Tag et glas, så din morgenmad og til sidst en hurtig log. ✅',
  },
  gpt_breakfast_20: {
    title: 'Husk, hvorfor du gør det.',
    description: "Hav dit 'hvorfor' i tankerne, når du planlægger dagens måltider.",
  },
  gpt_track_calories_1: {
    title: 'Små logs, stort overblik! 🧩',
    description: 'Hvert måltid, du logger, viser lidt mere af, hvordan du spiser. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Du har styr på det! 💪',
    description: 'Log dagens måltider, så er dit mål én dag tættere på. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Skridt for skridt, kalorie for kalorie. 📊',
    description: 'Sådan når man sit vægtmål. Log dit næste måltid. 👣',
  },
  gpt_track_calories_4: {
    title: 'Glemt et måltid? 🤷',
    description: 'Tilføj det nu efter hukommelsen. Et løst gæt er bedre end et hul.',
  },
  gpt_track_calories_5: {
    title: 'Gå en tur! 🚶‍♀️',
    description: 'Log den bagefter. Al bevægelse tæller med. 👟',
  },
  gpt_track_calories_6: {
    title: 'Olie tæller også! 🫒',
    description: 'En skefuld på panden gør en forskel. Log den sammen med maden. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Hold rytmen! 🥁',
    description: 'Log lige efter maden, så er der intet at indhente. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Ingen dag skal være perfekt! 🙂',
    description: 'En stor aftensmad ødelægger ikke din uge. Log den, og kom videre.',
  },
  gpt_track_calories_9: {
    title: 'Et hack til travle dage! ⚡️',
    description: 'Gem det, du tit spiser, og log det igen med ét tryk. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Se, hvor langt du er kommet! 🏔️',
    description: 'Åbn din statistik, og se alle de dage, du har tracket. 📈',
  },
  gpt_track_calories_11: {
    title: 'Skal du ud at spise i aften? 🍝',
    description: 'Tag et billede af tallerkenen før første bid, og nyd så maden. 📸',
  },
  gpt_track_calories_12: {
    title: 'Din dagbog får ikke karakterer. 🤝',
    description: 'En ærlig log hjælper dig mest. Tag småkagerne med. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Sulten? Så spis! 🍽️',
    description: 'Keder du dig bare, hjælper en kort gåtur mere. Log det, du spiser.',
  },
  gpt_track_calories_14: {
    title: 'Hold gang i hjulene! 🚴‍♂️',
    description: 'Din streak vokser for hver dag, du logger. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Bliv inspireret! 🌈',
    description: 'Prøv en grøntsag, du aldrig har lavet, og log, hvad det bliver til. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Hellere fleksibel end streng! 🤸‍♀️',
    description: 'Giv plads til den mad, du elsker. Det er en plan, du kan holde. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Tæl det, du drikker! 🥤',
    description: 'Juice, latte, øl: let at glemme, hurtigt at logge. ☕',
  },
  gpt_track_calories_18: {
    title: 'Find ud af, hvad der holder dig mæt.',
    description: 'Din log ved det. Se tilbage på de seneste dage af din rejse. 👀',
  },
  gpt_track_calories_19: {
    title: 'Tålmodighed & fremskridt! ⏳',
    description: 'Din vægt går op og ned. Det er dine vaner, der tæller.',
  },
  gpt_track_calories_20: {
    title: 'Er alt logget? ✅',
    description: 'Tilføj det, du har spist siden sidst, så er din dag komplet indtil nu.',
  },
  features_push_1: {
    title: 'Tid til at logge dit måltid 🍽️',
    description: 'Tag et billede af det, du spiser - det er klaret på sekunder.',
  },
  features_push_1_test_has_log: {
    title: 'God start 👌',
    description: 'Dit første måltid er på plads. Log det næste, når du sætter dig til bords.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Næsten færdig 💪',
    description: 'Du er i gang med at logge et måltid — lad os gøre det færdigt.',
  },
  features_push_1_test_not_started_log: {
    title: 'Vi er klar, når du er',
    description: 'Log ét enkelt måltid — så er din plan i gang.',
  },
  features_push_3_test_has_log: {
    title: 'Hold vanen i live',
    description: 'Du loggede i går. Begynd dagen på samme måde, med morgenmaden.',
  },
  features_push_3_test_no_logs: {
    title: 'Ny dag, ny start 🌱',
    description: 'Log dagens første måltid. Et foto er nok.',
  },
  features_push_2: {
    title: 'Din vægtplan er klar 🎯',
    description: 'Den er lavet til dig og venter - kig på den nu.',
  },
  features_push_3: {
    title: 'Få dagen med i dagbogen 📝',
    description: 'Registrer det, du har spist indtil nu, også snacks.',
  },
  features_push_4: {
    title: 'Nysgerrig på faste? 🌙',
    description: 'Natten gør det meste af arbejdet - tryk, og se, om det er noget for dig.',
  },
  features_push_5: {
    title: 'Din tallerken = dine fremskridt 🥗',
    description: 'Track det, der ligger på den, og find ud af, hvad der virker for dig.',
  },
  features_push_6: {
    title: 'Smart spisning 💡',
    description: 'Dine personlige kosttips er klar - tryk for at læse dem.',
  },
  features_push_7: {
    title: 'Se resultater hurtigere 📈',
    description: 'Track dine kalorier — så ved du tidligt, hvad du skal justere.',
  },
  features_push_8: {
    title: 'Op på vægten ⚖️',
    description: 'Vej dig hver dag - så bliver udsvingene til en tendens.',
  },
  features_push_9: {
    title: 'Føler du dig træt? ⚡',
    description: 'Det kan skyldes dine måltider. Log dem, og find ud af det.',
  },
  features_push_10: {
    title: 'Ét skridt er nok i dag 👣',
    description: 'Tag det i retning af dit mål - din plan viser vejen.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Ny uge, ny vejning ⚖️',
      description: 'Registrer din vægt i dag, og følg dine fremskridt.',
    },
    friday: {
      title: 'Se ugens fremskridt 📊',
      description: 'Vej dig nu, og sammenlign med mandag',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Log et måltid med ét foto',
    description: 'Tag et billede af tallerkenen — Dovu tæller kalorierne for dig',
  },
  easyTracking_push_1_unfinished: {
    title: 'Næsten i mål 👍',
    description: 'Tag billedet — Dovu tæller kalorierne',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Klar til i dag?',
    description: 'Tag et billede af din morgenmad, og se din plan på {{caloriesTotal}} kcal',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Start med et foto 📷',
    description: 'Tag et billede af din morgenmad — Dovu tæller kalorierne',
  },
  easyTracking_push_3_has_log_today: {
    title: '{{caloriesLeft}} kcal tilbage i dag',
    description: 'Tilføj din frokost — ét foto er nok',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Din plan i dag: {{caloriesTotal}} kcal',
    description: 'Et foto af din frokost er et godt sted at starte',
  },
  easyTracking_push_4_active: {
    title: 'Fortsæt den gode stime',
    description: 'Tag et billede af din morgenmad, og se dagens plan på {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_lapsed: {
    title: 'Fortsæt, hvor du slap',
    description: 'Tag et billede af et måltid, og se dagens plan på {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_never_logged: {
    title: 'Ét foto er nok 📷',
    description: 'Slip for at taste og søge — Dovu tæller kalorierne',
  },
  easyTracking_push_5_active: {
    title: 'Morgenmad, ét foto',
    description:
      'Nu tager det kun sekunder at logge — tag et billede, og se din plan på {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Din plan begynder med et måltid',
    description: 'Log ét, og tag hul på vejen mod {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Du er halvvejs med det første skridt',
    description: 'Log dit måltid færdigt, så er din plan i gang',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Én dag tættere på',
    description: 'Log dagens måltider, og bliv på sporet mod {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'I dag er en god dag at begynde',
    description: 'Begynd at logge i dag for at nå {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Du er på vej',
    description: 'Log din frokost, og fortsæt mod {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Bliv på sporet mod {{goalWeight}}',
    description: 'Log din frokost, og se, hvordan dagen går',
  },
  weightLoss_push_4_active: {
    title: 'Hver indsats tæller',
    description: 'Log i dag, og bliv på sporet mod {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'En glemt dag er bare en dag',
    description: 'Log et måltid, og kom tilbage på sporet mod {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Der skal kun ét måltid til',
    description: 'Log det, og tag dit første skridt mod {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Din vane tager form',
    description: 'Bliv ved med at logge for at nå {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Kun ét måltid til din første indsigt',
    description: 'Log det, så begynder Dovu at lære, hvordan du spiser',
  },
  insights_push_1_unfinished: {
    title: 'Din første indsigt er tæt på',
    description: 'Gør din log færdig, så kan Dovu lede efter mønstre',
  },
  insights_push_2_logged_yesterday: {
    title: 'Et mønster tager form',
    description: 'Log dagens måltider for at se mere af det',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Dine indsigter venter',
    description: 'Log din morgenmad, så går Dovu i gang',
  },
  insights_push_3_has_log_today: {
    title: '{{caloriesLeft}} kcal tilbage i dag',
    description: 'Log din frokost, så er billedet komplet',
  },
  insights_push_3_no_log_today: {
    title: 'I dag er stadig en blank side',
    description: 'Log din frokost, så Dovu kan lære af den',
  },
  insights_push_4_active: {
    title: 'To dage med data',
    description: 'Log i dag, så bliver mønsteret tydeligere',
  },
  insights_push_4_lapsed: {
    title: 'Dine indsigter er sat på pause',
    description: 'Log et måltid for at komme i gang igen',
  },
  insights_push_4_never_logged: {
    title: 'Nysgerrig på, hvordan du egentlig spiser?',
    description: 'Log ét måltid, så giver Dovu dig de første svar',
  },
  insights_push_5_active: {
    title: 'Dit 3-dages mønster er klar',
    description: 'Kom og se, hvad Dovu har fundet i dine måltider',
  },
};
