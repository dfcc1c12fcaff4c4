export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Dobré ráno! 🌞',
    description: 'Zaznamenejte snídani, dokud je káva ještě horká. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Plánujte dopředu! 📅',
    description: 'Promyslete si oběd už teď. 🥪 Pomůže i svačina v tašce. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Sbalte si svačinu! 🥜',
    description: 'Ořechy nebo ovoce jsou lepší než automat. Naplánujte si je teď. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Nejdřív fotka, pak první sousto! 📸',
    description: 'Vyfoťte snídani dřív, než se do ní pustíte. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Vejce, nebo vločky? 🥚',
    description: 'Ať zvolíte cokoli, zaznamenejte to a všímejte si, jak dlouho vás to zasytí. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Snídaně chutná líp s plánem',
    description: 'Pojďme si promyslet dnešní jídla, od prvního sousta po poslední. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Dnešní večeře začíná teď',
    description: 'Vyndejte ji z mrazáku, než odejdete. 🧊 Co to bude?',
  },
  gpt_breakfast_8: {
    title: 'Pomalý začátek je v pořádku. 🐢',
    description: 'Najezte se, až budete mít hlad, a pak to zaznamenejte. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Dobrý den, hlade! 👋',
    description: 'Nejdřív zaznamenejme snídani, na oběd pomyslíme potom. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Máte dnes chuť na sladké? 🍦',
    description: 'Naplánujte si ho už teď a vychutnejte si ho bez výčitek. 😋',
  },
  gpt_breakfast_11: {
    title: 'Vstávat a zapisovat! 🌅',
    description: 'Snídaně zabere pár minut. Její zaznamenání pár vteřin. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Ranní nastavení! 🤙',
    description: 'Rozhodněte se, co budete dnes jíst, než přijde velký hlad. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Doplňte energii před cestou! 🚴‍♂️',
    description: 'Pořádná snídaně vás poveze celé dopoledne. Nejdřív ji zaznamenejte. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Přidejte trochu barvy! 🌈',
    description: 'Lesní ovoce, rajčata nebo špenát vylepší každou snídani. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Začněte bílkovinami! 🍳',
    description: 'Vejce, jogurt nebo fazole ke snídani vás zasytí na delší dobu. 💪',
  },
  gpt_breakfast_16: {
    title: 'Čeká vás nabitý den! 💼',
    description: 'Vyberte si oběd už teď, ať ho nevybere den za vás. 📌',
  },
  gpt_breakfast_17: {
    title: 'Vyzrajte na odpoledne! 🍫',
    description: 'Vynechané jídlo přináší chutě. Naplánujte si na později svačinu. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Zkuste malý trik! 🪄✨',
    description: 'Zaznamenejte snídani ještě před jídlem. Drobnost, která se ujme. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Nejdřív voda! 💧🥛',
    description: 'Dejte si sklenici vody, pak snídani a nakonec rychlý záznam. ✅',
  },
  gpt_breakfast_20: {
    title: 'Vzpomeňte si na svůj důvod.',
    description: 'Při plánování dnešních jídel myslete na to, proč to děláte.',
  },
  gpt_track_calories_1: {
    title: 'Malé záznamy, velký obraz! 🧩',
    description: 'Každé zaznamenané jídlo ukáže trochu víc o tom, jak jíte. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Zvládnete to! 💪',
    description: 'Zaznamenejte dnešní jídla a k cíli budete o den blíž. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Krok za krokem, kalorie za kalorií. 📊',
    description: 'Tak se dosahuje vysněné váhy. Zaznamenejte další jídlo. 👣',
  },
  gpt_track_calories_4: {
    title: 'Chybí vám některé jídlo? 🤷',
    description: 'Doplňte ho zpaměti. Hrubý odhad je lepší než mezera.',
  },
  gpt_track_calories_5: {
    title: 'Vyrazte na procházku! 🚶‍♀️',
    description: 'A pak ji zaznamenejte. Každý pohyb patří k vašemu dni. 👟',
  },
  gpt_track_calories_6: {
    title: 'I olej se počítá! 🫒',
    description: 'Lžíce na pánvi udělá své. Zaznamenejte ji společně s jídlem. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Držte si rytmus! 🥁',
    description: 'Zapisujte hned po jídle a nebudete mít co dohánět. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Dokonalé dny nejsou třeba! 🙂',
    description: 'Jedna velká večeře vám týden nezkazí. Zaznamenejte ji a pokračujte.',
  },
  gpt_track_calories_9: {
    title: 'Trik na rušné dny! ⚡️',
    description: 'Uložte si jídla, která jíte často, a zaznamenejte je jedním klepnutím. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Podívejte, jak daleko už jste! 🏔️',
    description: 'Otevřete si statistiky a uvidíte všechny dny se záznamem. 📈',
  },
  gpt_track_calories_11: {
    title: 'Jíte dnes večer venku? 🍝',
    description: 'Vyfoťte talíř před prvním soustem a pak si ho vychutnejte. 📸',
  },
  gpt_track_calories_12: {
    title: 'Váš deník nikdo neznámkuje. 🤝',
    description: 'Nejvíc vám pomůže upřímný záznam. Zapište i ty sušenky. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Máte hlad? Tak jezte! 🍽️',
    description: 'Pokud se jen nudíte, pomůže spíš krátká procházka. A co sníte, to zaznamenejte.',
  },
  gpt_track_calories_14: {
    title: 'Jen tak dál! 🚴‍♂️',
    description: 'Vaše série roste s každým dnem se záznamem. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Nechte se inspirovat! 🌈',
    description: 'Zkuste zeleninu, kterou ještě neznáte, a zaznamenejte, co z ní vzniklo. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Pružnost je víc než přísnost! 🤸‍♀️',
    description: 'Nechte místo i pro jídla, která milujete. Takový plán se dá dodržet. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Počítejte i nápoje! 🥤',
    description: 'Džus, latte, pivo: snadno se na ně zapomene, rychle se zapíšou. ☕',
  },
  gpt_track_calories_18: {
    title: 'Zjistěte, co vás zasytí.',
    description: 'Vaše záznamy to vědí. Podívejte se na poslední dny. 👀',
  },
  gpt_track_calories_19: {
    title: 'Trpělivost a pokrok! ⏳',
    description: 'Váha stoupá a klesá. Důležité jsou vaše návyky.',
  },
  gpt_track_calories_20: {
    title: 'Je všechno zapsané? ✅',
    description: 'Doplňte, co přibylo od posledního záznamu, a den je zatím kompletní.',
  },
  features_push_1: {
    title: 'Čas zaznamenat jídlo 🍽️',
    description: 'Vyfoťte, co právě jíte - za pár vteřin je hotovo.',
  },
  features_push_1_test_has_log: {
    title: 'Dobrý začátek 👌',
    description: 'První jídlo máte zapsané — další zaznamenejte, až si k němu sednete.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Už to skoro máte 💪',
    description: 'Jídlo máte napůl zapsané. Pojďme to dokončit.',
  },
  features_push_1_test_not_started_log: {
    title: 'Začněte, až se vám to hodí',
    description: 'Stačí jediné jídlo a váš plán se rozjede.',
  },
  features_push_3_test_has_log: {
    title: 'Udržte si návyk',
    description: 'Včerejšek máte zaznamenaný. Začněte stejně i dnes, snídaní.',
  },
  features_push_3_test_no_logs: {
    title: 'Nový den, nový začátek 🌱',
    description: 'Zaznamenejte první jídlo dne — stačí vám fotka.',
  },
  features_push_2: {
    title: 'Váš osobní plán je připravený 🎯',
    description: 'Je vytvořený pro vás a čeká - podívejte se na něj hned.',
  },
  features_push_3: {
    title: 'Dnešek patří do vašeho deníku 📝',
    description: 'Zaznamenejte všechno dnešní jídlo, i svačiny.',
  },
  features_push_4: {
    title: 'Zajímá vás půst? 🌙',
    description: 'Většinu práce udělá noc - klepněte a zjistěte, jestli vám sedne.',
  },
  features_push_5: {
    title: 'Váš talíř = pokrok 🥗',
    description: 'Sledujte, co na něm je - tak zjistíte, co funguje.',
  },
  features_push_6: {
    title: 'Chytré stravování 💡',
    description: 'Vaše osobní tipy ke stravování jsou připravené - klepněte a čtěte.',
  },
  features_push_7: {
    title: 'Výsledky uvidíte dřív 📈',
    description: 'Sledujte kalorie a včas zjistíte, co je potřeba upravit.',
  },
  features_push_8: {
    title: 'Postavte se na váhu ⚖️',
    description: 'Važte se každý den a z výkyvů se stane trend.',
  },
  features_push_9: {
    title: 'Chybí vám energie? ⚡',
    description: 'Možná je to tím, co jíte — zaznamenejte si jídla a zjistěte to.',
  },
  features_push_10: {
    title: 'Dnes stačí jeden krok 👣',
    description: 'Udělejte ho směrem k cíli - plán vám ukáže, který to je.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Nový týden, nové vážení ⚖️',
      description: 'Zapište dnes svou hmotnost a sledujte svůj pokrok.',
    },
    friday: {
      title: 'Podívejte se na týdenní pokrok 📊',
      description: 'Zvažte se teď a porovnejte to s pondělkem',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Zapište jídlo jednou fotkou',
    description: 'Vyfoťte talíř — Dovu spočítá kalorie za vás',
  },
  easyTracking_push_1_unfinished: {
    title: 'Už to skoro máte 👍',
    description: 'Pořiďte fotku — Dovu se postará o počítání',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Připraven/a na dnešek?',
    description: 'Vyfoťte snídani a uvidíte svůj plán na {{caloriesTotal}} kcal',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Začněte fotkou 📷',
    description: 'Vyfoťte snídani — Dovu spočítá kalorie',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Dnes vám zbývá {{caloriesLeft}} kcal',
    description: 'Přidejte oběd — stačí jedna fotka',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Váš dnešní plán: {{caloriesTotal}} kcal',
    description: 'Fotka oběda je dobrý začátek',
  },
  easyTracking_push_4_active: {
    title: 'Jen tak dál',
    description: 'Vyfoťte snídani a uvidíte svých dnešních {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_lapsed: {
    title: 'Pokračujte tam, kde jste přestal/a',
    description: 'Vyfoťte jídlo a uvidíte svých dnešních {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_never_logged: {
    title: 'Stačí jedna fotka 📷',
    description: 'Žádné psaní, žádné hledání — Dovu spočítá kalorie',
  },
  easyTracking_push_5_active: {
    title: 'Snídaně, jedna fotka',
    description:
      'Zápis už zabere jen pár vteřin — vyfoťte ji a uvidíte svých {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Váš plán začíná jedním jídlem',
    description: 'Zapište ho a vykročte k {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'První krok máte napůl hotový',
    description: 'Dokončete zápis jídla a rozjeďte svůj plán',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'O den blíž',
    description: 'Zapište dnešní jídla a pokračujte k {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Dnes je dobrý den začít',
    description: 'Začněte dnes zapisovat a dostaňte se k {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Jste na dobré cestě',
    description: 'Zapište oběd a postupujte dál k {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Držte směr k {{goalWeight}}',
    description: 'Zapište oběd a uvidíte, jak se vám dnes daří',
  },
  weightLoss_push_4_active: {
    title: 'Vaše úsilí se sčítá',
    description: 'Zapište i dnešek a držte směr k {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Vynechaný den je jen jeden den',
    description: 'Zapište jídlo a vraťte se na cestu k {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Na začátek stačí jedno jídlo',
    description: 'Zapište ho a udělejte první pokrok k {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Váš návyk dostává podobu',
    description: 'Zapisujte dál a dostaňte se k {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Stačí jedno jídlo k prvnímu přehledu',
    description: 'Zapište ho a Dovu začne poznávat, jak jíte',
  },
  insights_push_1_unfinished: {
    title: 'Váš první přehled je blízko',
    description: 'Dokončete zápis a Dovu může hledat souvislosti',
  },
  insights_push_2_logged_yesterday: {
    title: 'Rýsují se souvislosti',
    description: 'Zapište dnešní jídla a uvidíte víc',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Vaše přehledy čekají',
    description: 'Zapište snídani a Dovu se pustí do práce',
  },
  insights_push_3_has_log_today: {
    title: 'Dnes vám zbývá {{caloriesLeft}} kcal',
    description: 'Zapište oběd a doplňte celkový obraz',
  },
  insights_push_3_no_log_today: {
    title: 'Dnešek je zatím prázdná stránka',
    description: 'Zapište oběd a Dovu se z něj může učit',
  },
  insights_push_4_active: {
    title: 'Dva dny údajů',
    description: 'Zapište i dnešek a souvislosti budou jasnější',
  },
  insights_push_4_lapsed: {
    title: 'Vaše přehledy mají pauzu',
    description: 'Zapište jídlo a znovu se rozjedou',
  },
  insights_push_4_never_logged: {
    title: 'Zajímá vás, jak opravdu jíte?',
    description: 'Zapište jedno jídlo a Dovu vám o tom začne vyprávět',
  },
  insights_push_5_active: {
    title: 'Vaše návyky za 3 dny jsou připravené',
    description: 'Podívejte se, co Dovu zjistil z vašich jídel',
  },
};
