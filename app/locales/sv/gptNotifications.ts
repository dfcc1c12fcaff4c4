export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'God morgon! 🌞',
    description: 'Logga frukosten medan kaffet fortfarande är varmt. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Planera i förväg! 📅',
    description: 'Tänk ut lunchen redan nu. 🥪 Lite snacks i väskan hjälper också. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Packa ner snacks! 🥜',
    description: 'Nötter eller frukt slår automaten. Planera dina snacks nu. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Först bilden, sedan första tuggan! 📸',
    description: 'Fota frukosten innan du börjar äta. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Ägg eller gröt? 🥚',
    description: 'Logga det du väljer och känn efter hur länge det mättar. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Frukosten blir bättre med en plan',
    description: 'Låt oss planera dagens måltider, från första till sista tuggan. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Kvällens middag börjar nu',
    description: 'Ta fram den ur frysen innan du går. 🧊 Vad ska det bli?',
  },
  gpt_breakfast_8: {
    title: 'En lugn start är helt okej. 🐢',
    description: 'Ät när du är hungrig och logga det när du gör det. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Hej, är du hungrig? 👋',
    description: 'Låt oss logga frukosten först och tänka på lunchen sedan. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Sugen på något sött idag? 🍦',
    description: 'Planera in det nu och njut med gott samvete. 😋',
  },
  gpt_breakfast_11: {
    title: 'Upp och logga! 🌅',
    description: 'Frukosten tar några minuter. Att logga den tar några sekunder. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Tänk klart från morgonen! 🤙',
    description: 'Bestäm dagens måltider nu, innan du blir för hungrig för att välja. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Tanka innan du ger dig av! 🚴‍♂️',
    description: 'En rejäl frukost räcker hela förmiddagen. Logga den först. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Ge frukosten färg! 🌈',
    description: 'Bär, tomater eller spenat gör vilken frukost som helst bättre. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Börja med protein! 🍳',
    description: 'Ägg, yoghurt eller bönor till frukost håller dig mätt längre. 💪',
  },
  gpt_breakfast_16: {
    title: 'Fullspäckad dag! 💼',
    description: 'Välj din lunch nu, så att dagen inte väljer den åt dig. 📌',
  },
  gpt_breakfast_17: {
    title: 'Överlista eftermiddagen! 🍫',
    description: 'Suget älskar när du hoppar över en måltid. Planera snacks till senare. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Prova det här lilla tricket! 🪄✨',
    description: 'Logga frukosten innan du äter den. Ett litet hack som fastnar. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Vatten först! 💧🥛',
    description: 'Ta ett glas, sedan din frukost och till sist en snabb logg. ✅',
  },
  gpt_breakfast_20: {
    title: 'Kom ihåg varför du gör det här.',
    description: 'Ha ditt skäl i tankarna när du planerar dagens måltider.',
  },
  gpt_track_calories_1: {
    title: 'Små loggar, stor överblick! 🧩',
    description: 'Varje måltid du loggar visar lite mer av hur du äter. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Du fixar det här! 💪',
    description: 'Logga dagens måltider så är målet en dag närmare. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Steg för steg, kalori för kalori. 📊',
    description: 'Så når man sina viktmål. Logga din nästa måltid. 👣',
  },
  gpt_track_calories_4: {
    title: 'Missade du en måltid? 🤷',
    description: 'Lägg till den nu ur minnet. En grov gissning är bättre än en lucka.',
  },
  gpt_track_calories_5: {
    title: 'Ta en promenad! 🚶‍♀️',
    description: 'Logga den sedan. All rörelse hör till din dag. 👟',
  },
  gpt_track_calories_6: {
    title: 'Oljan räknas också! 🫒',
    description: 'En sked i pannan märks på summan. Logga den med måltiden. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Håll rytmen! 🥁',
    description: 'Logga direkt när du har ätit, så finns det inget att ta igen. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Ingen dag behöver vara perfekt! 🙂',
    description: 'En stor middag förstör inte din vecka. Logga den och gå vidare.',
  },
  gpt_track_calories_9: {
    title: 'Ett hack för stressiga dagar! ⚡️',
    description: 'Spara måltiderna du äter ofta och logga dem igen med ett tryck. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Se hur långt du har kommit! 🏔️',
    description: 'Öppna din statistik och se alla dagar du har loggat. 📈',
  },
  gpt_track_calories_11: {
    title: 'Äter du ute ikväll? 🍝',
    description: 'Fota tallriken före första tuggan och njut sedan av maten. 📸',
  },
  gpt_track_calories_12: {
    title: 'Ingen sätter betyg på din dagbok. 🤝',
    description: 'En ärlig logg hjälper dig mest. Ta med kakorna. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Hungrig? Ät då! 🍽️',
    description: 'Är du bara uttråkad hjälper en kort promenad mer. Logga det du äter.',
  },
  gpt_track_calories_14: {
    title: 'Håll hjulen i rullning! 🚴‍♂️',
    description: 'Din serie växer för varje dag du loggar. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Låt dig inspireras! 🌈',
    description: 'Prova en grönsak du aldrig har lagat och logga vad det blir av den. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Hellre flexibel än sträng! 🤸‍♀️',
    description: 'Lämna plats för maten du älskar. Det är en plan du kan hålla. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Räkna det du dricker också! 🥤',
    description: 'Juice, latte, öl: lätt att glömma, snabbt att logga. ☕',
  },
  gpt_track_calories_18: {
    title: 'Ta reda på vad som håller dig mätt.',
    description: 'Din logg vet. Ta en titt på de senaste dagarna. 👀',
  },
  gpt_track_calories_19: {
    title: 'Tålamod och framsteg! ⏳',
    description: 'Vikten går upp och ner. Det är dina vanor som räknas.',
  },
  gpt_track_calories_20: {
    title: 'Är allt loggat? ✅',
    description: 'Lägg till det du har ätit sedan sist, så är din dag komplett så här långt.',
  },
  features_push_1: {
    title: 'Dags att logga din måltid 🍽️',
    description: 'Fota det du äter - det är klart på några sekunder.',
  },
  features_push_1_test_has_log: {
    title: 'Bra start 👌',
    description: 'Din första måltid är på plats — logga nästa när du sätter dig och äter.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Nästan klart 💪',
    description: 'Du har börjat logga en måltid. Nu gör vi den klar.',
  },
  features_push_1_test_not_started_log: {
    title: 'Redo när du är',
    description: 'En enda måltid räcker för att få igång din plan.',
  },
  features_push_3_test_has_log: {
    title: 'Håll vanan vid liv',
    description: 'Du loggade igår. Börja dagen på samma sätt, med frukosten.',
  },
  features_push_3_test_no_logs: {
    title: 'Ny dag, ny start 🌱',
    description: 'Logga dagens första måltid — en bild är allt som behövs.',
  },
  features_push_2: {
    title: 'Din viktplan är klar 🎯',
    description: 'Den är gjord för dig och väntar - ta en titt nu.',
  },
  features_push_3: {
    title: 'Få med dagen i dagboken 📝',
    description: 'Logga det du har ätit hittills, även snacks.',
  },
  features_push_4: {
    title: 'Nyfiken på fasta? 🌙',
    description: 'Natten gör det mesta av jobbet - tryck och se om det passar dig.',
  },
  features_push_5: {
    title: 'Din tallrik = framsteg 🥗',
    description: 'Logga det som ligger på den - så märker du vad som fungerar.',
  },
  features_push_6: {
    title: 'Smart ätande 💡',
    description: 'Dina personliga mattips är klara - tryck för att läsa dem.',
  },
  features_push_7: {
    title: 'Se resultat snabbare 📈',
    description: 'Logga dina kalorier så vet du tidigt vad du kan justera.',
  },
  features_push_8: {
    title: 'Upp på vågen ⚖️',
    description: 'Väg dig varje dag så blir upp- och nedgångarna till en trend.',
  },
  features_push_9: {
    title: 'Känner du dig trött? ⚡',
    description: 'Det kan bero på dina måltider — logga dem och ta reda på det.',
  },
  features_push_10: {
    title: 'Ett steg räcker idag 👣',
    description: 'Ta det mot ditt mål - din plan visar vilket.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Ny vecka, ny invägning ⚖️',
      description: 'Logga din vikt idag och följ dina framsteg.',
    },
    friday: {
      title: 'Se veckans framsteg 📊',
      description: 'Väg dig nu och jämför med i måndags',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Logga en måltid med ett foto',
    description: 'Fota tallriken – Dovu räknar kalorierna åt dig',
  },
  easyTracking_push_1_unfinished: {
    title: 'Nästan i mål 👍',
    description: 'Ta bilden – Dovu sköter räknandet',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Redo för idag?',
    description: 'Fota frukosten och se din plan på {{caloriesTotal}} kcal',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Börja med ett foto 📷',
    description: 'Fota frukosten – Dovu räknar kalorierna',
  },
  easyTracking_push_3_has_log_today: {
    title: '{{caloriesLeft}} kcal kvar idag',
    description: 'Lägg till lunchen – ett foto räcker',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Din plan idag: {{caloriesTotal}} kcal',
    description: 'Ett foto av lunchen är ett bra ställe att börja på',
  },
  easyTracking_push_4_active: {
    title: 'Fortsätt så',
    description: 'Fota frukosten och se dagens {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_lapsed: {
    title: 'Fortsätt där du slutade',
    description: 'Fota en måltid och se dagens {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_never_logged: {
    title: 'Ett foto räcker 📷',
    description: 'Inget skrivande, inget letande – Dovu räknar kalorierna',
  },
  easyTracking_push_5_active: {
    title: 'Frukost, ett foto',
    description: 'Nu loggar du på några sekunder – fota och se din plan på {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Din plan börjar med en måltid',
    description: 'Logga en och börja resan mot {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Ditt första steg är halvvägs',
    description: 'Logga klart måltiden så är din plan igång',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'En dag närmare',
    description: 'Logga dagens måltider och håll kursen mot {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Idag är en bra dag att börja',
    description: 'Börja logga idag för att nå {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Du är på väg',
    description: 'Logga lunchen och fortsätt mot {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Håll kursen mot {{goalWeight}}',
    description: 'Logga lunchen och se hur dagen går',
  },
  weightLoss_push_4_active: {
    title: 'Din insats ger resultat',
    description: 'Logga idag och håll kursen mot {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'En missad dag är bara en dag',
    description: 'Logga en måltid och hitta tillbaka till kursen mot {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Det krävs bara en måltid',
    description: 'Logga den och ta ditt första steg mot {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Din vana tar form',
    description: 'Fortsätt logga för att nå {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'En måltid till din första insikt',
    description: 'Logga den så börjar Dovu lära sig hur du äter',
  },
  insights_push_1_unfinished: {
    title: 'Din första insikt är nära',
    description: 'Gör klart loggen så kan Dovu leta efter mönster',
  },
  insights_push_2_logged_yesterday: {
    title: 'Ett mönster tar form',
    description: 'Logga dagens måltider för att se mer av det',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Dina insikter väntar',
    description: 'Logga frukosten så sätter Dovu igång',
  },
  insights_push_3_has_log_today: {
    title: '{{caloriesLeft}} kcal kvar idag',
    description: 'Logga lunchen för att göra bilden komplett',
  },
  insights_push_3_no_log_today: {
    title: 'Dagen är fortfarande ett blankt blad',
    description: 'Logga lunchen så kan Dovu lära sig av den',
  },
  insights_push_4_active: {
    title: 'Två dagar med data',
    description: 'Logga idag så blir mönstret tydligare',
  },
  insights_push_4_lapsed: {
    title: 'Dina insikter är pausade',
    description: 'Logga en måltid för att få igång dem igen',
  },
  insights_push_4_never_logged: {
    title: 'Nyfiken på hur du egentligen äter?',
    description: 'Logga en måltid så börjar Dovu berätta det för dig',
  },
  insights_push_5_active: {
    title: 'Ditt 3-dagarsmönster är klart',
    description: 'Kom och se vad Dovu hittade i dina måltider',
  },
};
