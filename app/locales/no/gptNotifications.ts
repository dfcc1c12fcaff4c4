export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'God morgen! 🌞',
    description: 'Logg frokosten mens kaffen fortsatt er varm. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Planlegg i god tid! 📅',
    description: 'Tenk ut lunsjen allerede nå. 🥪 Litt snacks i vesken hjelper også. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Pakk med snacks! 🥜',
    description: 'Nøtter eller frukt slår automaten. Planlegg snacksene nå. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Først bildet, så første bit! 📸',
    description: 'Ta bilde av frokosten før du begynner å spise. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Egg eller havregrøt? 🥚',
    description: 'Logg det du velger, og kjenn etter hvor lenge det metter. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Frokost er bedre med en plan',
    description: 'La oss planlegge dagens måltider, fra første til siste bit. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Kveldens middag begynner nå',
    description: 'Ta den ut av fryseren før du går. 🧊 Hva skal det bli?',
  },
  gpt_breakfast_8: {
    title: 'En rolig start er helt fin. 🐢',
    description: 'Spis når du er sulten, og logg det når du gjør det. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Hei, er du sulten? 👋',
    description: 'La oss logge frokosten først og tenke på lunsjen etterpå. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Lyst på noe søtt i dag? 🍦',
    description: 'Planlegg det nå og nyt det med god samvittighet. 😋',
  },
  gpt_breakfast_11: {
    title: 'Stå opp & logg! 🌅',
    description: 'Frokosten tar noen minutter. Å logge den tar noen sekunder. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Tenk klart fra morgenen av! 🤙',
    description: 'Bestem dagens måltider nå, før du blir for sulten til å velge. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Fyll tanken før du drar! 🚴‍♂️',
    description: 'En skikkelig frokost varer hele formiddagen. Logg den først. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Litt farge på tallerkenen! 🌈',
    description: 'Bær, tomater eller spinat gjør enhver frokost bedre. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Start med protein! 🍳',
    description: 'Egg, yoghurt eller bønner til frokost holder deg mett lenger. 💪',
  },
  gpt_breakfast_16: {
    title: 'Travel dag i vente! 💼',
    description: 'Velg lunsjen nå, så slipper dagen å velge den for deg. 📌',
  },
  gpt_breakfast_17: {
    title: 'Lur ettermiddagen! 🍫',
    description: 'Søtsuget elsker at du hopper over et måltid. Planlegg snacks til senere. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Prøv dette lille trikset! 🪄✨',
    description: 'Logg frokosten før du spiser den. Et lite hack som sitter. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Vann først! 💧🥛',
    description: 'Ta et glass, så frokosten, og til slutt en rask logg. ✅',
  },
  gpt_breakfast_20: {
    title: 'Husk hvorfor du gjør dette.',
    description: 'Ha grunnen din i bakhodet når du planlegger dagens måltider.',
  },
  gpt_track_calories_1: {
    title: 'Små logger, god oversikt! 🧩',
    description: 'Hvert måltid du logger, viser litt mer av hvordan du spiser. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Dette klarer du! 💪',
    description: 'Logg dagens måltider, så er målet én dag nærmere. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Skritt for skritt, kalori for kalori. 📊',
    description: 'Slik når du vektmålet. Logg det neste måltidet. 👣',
  },
  gpt_track_calories_4: {
    title: 'Glemte du et måltid? 🤷',
    description: 'Legg det til nå, sånn du husker det. En løs gjetning er bedre enn et hull.',
  },
  gpt_track_calories_5: {
    title: 'Gå en tur! 🚶‍♀️',
    description: 'Logg den etterpå. All bevegelse hører med til dagen din. 👟',
  },
  gpt_track_calories_6: {
    title: 'Olje teller også! 🫒',
    description: 'En skje i pannen merkes på summen. Logg den sammen med måltidet. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Hold rytmen! 🥁',
    description: 'Logg rett etter at du har spist, så er det ingenting å ta igjen. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Ingen dag må være perfekt! 🙂',
    description: 'Én stor middag ødelegger ikke uken din. Logg den og gå videre.',
  },
  gpt_track_calories_9: {
    title: 'Et hack for travle dager! ⚡️',
    description: 'Lagre måltidene du spiser ofte, og logg dem igjen med ett trykk. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Se hvor langt du har kommet! 🏔️',
    description: 'Åpne statistikken og se alle dagene du har logget. 📈',
  },
  gpt_track_calories_11: {
    title: 'Skal du spise ute i kveld? 🍝',
    description: 'Ta bilde av tallerkenen før første bit, og nyt maten. 📸',
  },
  gpt_track_calories_12: {
    title: 'Ingen setter karakter på dagboken din. 🤝',
    description: 'En ærlig logg hjelper deg mest. Ta med kjeksene. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Sulten? Så spis! 🍽️',
    description: 'Hvis du bare kjeder deg, hjelper en kort tur mer. Logg det du spiser.',
  },
  gpt_track_calories_14: {
    title: 'Hold hjulene i gang! 🚴‍♂️',
    description: 'Rekken din vokser for hver dag du logger. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Bli inspirert! 🌈',
    description: 'Prøv en grønnsak du aldri har laget, og logg det den blir til. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Heller fleksibel enn streng! 🤸‍♀️',
    description: 'Gi plass til maten du elsker. Det er en plan du kan holde. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Tell det du drikker også! 🥤',
    description: 'Juice, latte, øl: lett å glemme, raskt å logge. ☕',
  },
  gpt_track_calories_18: {
    title: 'Finn ut hva som holder deg mett.',
    description: 'Loggen din vet det. Ta en titt på de siste dagene. 👀',
  },
  gpt_track_calories_19: {
    title: 'Tålmodighet & fremgang! ⏳',
    description: 'Vekten går opp og ned. Det er vanene dine som teller.',
  },
  gpt_track_calories_20: {
    title: 'Er alt logget? ✅',
    description: 'Legg til det du har spist siden sist, så er dagen komplett så langt.',
  },
  features_push_1: {
    title: 'På tide å logge måltidet 🍽️',
    description: 'Ta bilde av det du spiser - det er gjort på sekunder.',
  },
  features_push_1_test_has_log: {
    title: 'God start 👌',
    description: 'Det første måltidet er på plass — logg det neste når du setter deg til bords.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Nesten ferdig 💪',
    description: 'Du har begynt å logge et måltid. Bli med oss og gjør det ferdig.',
  },
  features_push_1_test_not_started_log: {
    title: 'Klar når du er det',
    description: 'Ett eneste måltid er nok til å få planen din i gang.',
  },
  features_push_3_test_has_log: {
    title: 'Hold vanen i gang',
    description: 'Du logget i går. Begynn dagen på samme måte, med frokosten.',
  },
  features_push_3_test_no_logs: {
    title: 'Ny dag, ny start 🌱',
    description: 'Logg dagens første måltid — et bilde er alt som skal til.',
  },
  features_push_2: {
    title: 'Vektplanen din er klar 🎯',
    description: 'Den er laget for deg og venter - ta en titt nå.',
  },
  features_push_3: {
    title: 'Få dagen inn i dagboken 📝',
    description: 'Logg det du har spist så langt, snacks også.',
  },
  features_push_4: {
    title: 'Nysgjerrig på faste? 🌙',
    description: 'Natten gjør det meste av jobben - trykk og se om det passer for deg.',
  },
  features_push_5: {
    title: 'Tallerkenen din = fremgang 🥗',
    description: 'Logg det som ligger på den - slik finner du ut hva som virker.',
  },
  features_push_6: {
    title: 'Smart spising 💡',
    description: 'Dine personlige mattips er klare - trykk for å lese dem.',
  },
  features_push_7: {
    title: 'Se resultater raskere 📈',
    description: 'Logg kaloriene dine, så vet du tidlig hva du bør justere.',
  },
  features_push_8: {
    title: 'Opp på vekten ⚖️',
    description: 'Vei deg hver dag, så blir opp- og nedturene til en trend.',
  },
  features_push_9: {
    title: 'Føler du deg sliten? ⚡',
    description: 'Det kan komme av måltidene dine — logg dem og finn det ut.',
  },
  features_push_10: {
    title: 'Ett steg er nok i dag 👣',
    description: 'Ta det i retning av målet - planen din viser hvilket.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Ny uke, ny innsjekk ⚖️',
      description: 'Logg vekten i dag og følg fremgangen din.',
    },
    friday: {
      title: 'Se ukas fremgang 📊',
      description: 'Vei deg nå og sammenlign med mandag',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Loggfør et måltid med ett bilde',
    description: 'Ta bilde av tallerkenen – så teller Dovu kaloriene for deg',
  },
  easyTracking_push_1_unfinished: {
    title: 'Nesten i mål 👍',
    description: 'Ta bildet – så teller Dovu for deg',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Klar for i dag?',
    description: 'Ta bilde av frokosten og se planen din på {{caloriesTotal}} kcal',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Start med et bilde 📷',
    description: 'Ta bilde av frokosten – så teller Dovu kaloriene',
  },
  easyTracking_push_3_has_log_today: {
    title: '{{caloriesLeft}} kcal igjen i dag',
    description: 'Legg til lunsjen – ett bilde er nok',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Planen din i dag: {{caloriesTotal}} kcal',
    description: 'Et bilde av lunsjen er et godt sted å begynne',
  },
  easyTracking_push_4_active: {
    title: 'Fortsett slik',
    description: 'Ta bilde av frokosten og se dagens {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_lapsed: {
    title: 'Fortsett der du slapp',
    description: 'Ta bilde av et måltid og se dagens {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_never_logged: {
    title: 'Ett bilde er nok 📷',
    description: 'Ingen skriving, ingen søking – Dovu teller kaloriene',
  },
  easyTracking_push_5_active: {
    title: 'Frokost, ett bilde',
    description:
      'Nå tar logging bare sekunder – ta et bilde og se planen din på {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Planen din begynner med et måltid',
    description: 'Loggfør ett og begynn på veien mot {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Det første steget er halvveis',
    description: 'Logg måltidet ferdig, så er planen din i gang',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Én dag nærmere',
    description: 'Loggfør dagens måltider og hold kursen mot {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'I dag er en god dag å begynne',
    description: 'Begynn å loggføre i dag for å nå {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Du er på vei',
    description: 'Loggfør lunsjen og kom enda nærmere {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Hold kursen mot {{goalWeight}}',
    description: 'Loggfør lunsjen og se hvordan dagen går',
  },
  weightLoss_push_4_active: {
    title: 'Innsatsen din teller',
    description: 'Loggfør i dag og hold kursen mot {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'En glemt dag er bare en dag',
    description: 'Loggfør et måltid og finn tilbake til kursen mot {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Det skal bare ett måltid til',
    description: 'Loggfør det og kom et første steg nærmere {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Vanen din tar form',
    description: 'Fortsett å loggføre for å nå {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Ett måltid til din første innsikt',
    description: 'Loggfør det, så begynner Dovu å lære hvordan du spiser',
  },
  insights_push_1_unfinished: {
    title: 'Din første innsikt er nær',
    description: 'Gjør loggen ferdig, så kan Dovu se etter mønstre',
  },
  insights_push_2_logged_yesterday: {
    title: 'Et mønster tar form',
    description: 'Loggfør dagens måltider for å se mer av det',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Innsikten din venter',
    description: 'Loggfør frokosten, så setter Dovu i gang',
  },
  insights_push_3_has_log_today: {
    title: '{{caloriesLeft}} kcal igjen i dag',
    description: 'Loggfør lunsjen for å gjøre bildet komplett',
  },
  insights_push_3_no_log_today: {
    title: 'Dagen er fortsatt et blankt ark',
    description: 'Loggfør lunsjen, så kan Dovu lære av den',
  },
  insights_push_4_active: {
    title: 'To dager med data',
    description: 'Loggfør i dag, så blir mønsteret tydeligere',
  },
  insights_push_4_lapsed: {
    title: 'Innsikten din er satt på pause',
    description: 'Loggfør et måltid for å ta den opp igjen',
  },
  insights_push_4_never_logged: {
    title: 'Nysgjerrig på hvordan du egentlig spiser?',
    description: 'Loggfør ett måltid, så begynner Dovu å fortelle deg det',
  },
  insights_push_5_active: {
    title: '3-dagersmønsteret ditt er klart',
    description: 'Kom og se hva Dovu fant i måltidene dine',
  },
};
