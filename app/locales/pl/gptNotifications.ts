export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Dzień dobry! 🌞',
    description: 'Zapisz śniadanie, póki kawa jest jeszcze gorąca. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Zaplanuj z wyprzedzeniem! 📅',
    description: 'Pomyśl już teraz o obiedzie. 🥪 Przekąska w torbie też się przyda. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Spakuj przekąskę! 🥜',
    description: 'Orzechy lub owoce są lepsze niż automat. Zaplanuj przekąski teraz. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Najpierw zdjęcie, potem kęs! 📸',
    description: 'Sfotografuj śniadanie, zanim zaczniesz jeść. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Jajka czy owsianka? 🥚',
    description: 'Cokolwiek wybierzesz, zapisz to i sprawdź, na jak długo syci. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Z planem śniadanie smakuje lepiej',
    description: 'Rozplanujmy dzisiejsze posiłki od pierwszego kęsa do ostatniego. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'Kolacja zaczyna się teraz',
    description: 'Wyjmij ją z zamrażarki, zanim wyjdziesz. 🧊 Co to będzie?',
  },
  gpt_breakfast_8: {
    title: 'Powolny start też jest dobry. 🐢',
    description: 'Zjedz, gdy poczujesz głód, i wtedy to zapisz. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Cześć, głodomorze! 👋',
    description: 'Najpierw zapiszmy śniadanie, a potem pomyślmy o obiedzie. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Masz dziś ochotę na słodkie? 🍦',
    description: 'Zaplanuj to teraz i ciesz się bez wyrzutów sumienia. 😋',
  },
  gpt_breakfast_11: {
    title: 'Wstań i zapisz! 🌅',
    description: 'Śniadanie zajmuje kilka minut. Jego zapisanie kilka sekund. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Poranne nastawienie! 🤙',
    description: 'Wybierz posiłki teraz, zanim głód wybierze za ciebie. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Zatankuj przed drogą! 🚴‍♂️',
    description: 'Porządne śniadanie niesie przez cały ranek. Najpierw je zapisz. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Dodaj trochę koloru! 🌈',
    description: 'Jagody, pomidory lub szpinak poprawią każde śniadanie. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Zacznij od białka! 🍳',
    description: 'Jajka, jogurt lub fasola na śniadanie sycą na dłużej. 💪',
  },
  gpt_breakfast_16: {
    title: 'Przed tobą pracowity dzień! 💼',
    description: 'Wybierz obiad teraz, żeby dzień nie wybrał go za ciebie. 📌',
  },
  gpt_breakfast_17: {
    title: 'Przechytrz popołudnie! 🍫',
    description: 'Zachcianki lubią pominięte posiłki. Zaplanuj przekąskę na później. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Wypróbuj tę małą sztuczkę! 🪄✨',
    description: 'Zapisz śniadanie, zanim je zjesz. Mały trik, który wchodzi w krew. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Najpierw woda! 💧🥛',
    description: 'Wypij szklankę, zjedz śniadanie i szybko je zapisz. ✅',
  },
  gpt_breakfast_20: {
    title: 'Pamiętaj, dlaczego zaczynasz.',
    description: 'Miej w głowie swoje „dlaczego”, gdy planujesz dzisiejsze posiłki.',
  },
  gpt_track_calories_1: {
    title: 'Małe zapisy, pełny obraz! 🧩',
    description: 'Każdy zapisany posiłek pokazuje trochę więcej o tym, jak jesz. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Dasz radę! 💪',
    description: 'Zapisz dzisiejsze posiłki, a cel będzie o jeden dzień bliżej. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Krok po kroku, kaloria po kalorii. 📊',
    description: 'Tak osiąga się cel wagi. Zapisz następny posiłek. 👣',
  },
  gpt_track_calories_4: {
    title: 'Brakuje jakiegoś posiłku? 🤷',
    description: 'Dodaj go teraz z pamięci. Lepiej na oko niż wcale.',
  },
  gpt_track_calories_5: {
    title: 'Idź na spacer! 🚶‍♀️',
    description: 'Potem go zapisz. Każdy ruch się liczy. 👟',
  },
  gpt_track_calories_6: {
    title: 'Olej też się liczy! 🫒',
    description: 'Łyżka na patelni robi różnicę. Zapisz ją razem z posiłkiem. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Trzymaj rytm! 🥁',
    description: 'Zapisuj od razu po jedzeniu, a nic nie zostanie do nadrobienia. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Dni nie muszą być idealne! 🙂',
    description: 'Jedna duża kolacja nie zepsuje tygodnia. Zapisz ją i idź dalej.',
  },
  gpt_track_calories_9: {
    title: 'Trik na zabiegane dni! ⚡️',
    description: 'Dodaj częste posiłki do ulubionych i zapisuj je jednym stuknięciem. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Zobacz, ile już za tobą! 🏔️',
    description: 'Otwórz statystyki i obejrzyj wszystkie zapisane dni. 📈',
  },
  gpt_track_calories_11: {
    title: 'Jesz dziś na mieście? 🍝',
    description: 'Sfotografuj talerz przed pierwszym kęsem, a potem smacznego. 📸',
  },
  gpt_track_calories_12: {
    title: 'Nikt nie ocenia twojego dziennika. 🤝',
    description: 'Najbardziej pomaga szczery zapis. Ciastka też dopisz. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Głód? To jedz! 🍽️',
    description: 'Jeśli to tylko nuda, krótki spacer pomoże bardziej. A co zjesz, zapisz.',
  },
  gpt_track_calories_14: {
    title: 'Jedź dalej! 🚴‍♂️',
    description: 'Twoja passa rośnie z każdym dniem, który zapisujesz. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Szukaj inspiracji! 🌈',
    description: 'Ugotuj warzywo, którego jeszcze nie znasz, i zapisz, co z niego powstało. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Elastycznie jest lepiej niż surowo! 🤸‍♀️',
    description: 'Zostaw miejsce na to, co lubisz. Takiego planu da się trzymać. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Licz też napoje! 🥤',
    description: 'Sok, latte, piwo: łatwo zapomnieć, szybko zapisać. ☕',
  },
  gpt_track_calories_18: {
    title: 'Sprawdź, co syci cię na długo.',
    description: 'Twoje zapisy to wiedzą. Zajrzyj do ostatnich kilku dni. 👀',
  },
  gpt_track_calories_19: {
    title: 'Cierpliwość i postępy! ⏳',
    description: 'Waga raz rośnie, raz spada. Liczą się twoje nawyki.',
  },
  gpt_track_calories_20: {
    title: 'Wszystko zapisane? ✅',
    description: 'Dopisz posiłki od ostatniego zapisu, a dzień znów będzie kompletny.',
  },
  features_push_1: {
    title: 'Pora zapisać posiłek 🍽️',
    description: 'Zrób zdjęcie tego, co jesz - to kwestia kilku sekund.',
  },
  features_push_1_test_has_log: {
    title: 'Dobry początek 👌',
    description: 'Pierwszy posiłek już jest — następny zapisz, gdy usiądziesz do stołu.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Prawie gotowe 💪',
    description: 'Masz zaczęty zapis posiłku. Dokończmy go.',
  },
  features_push_1_test_not_started_log: {
    title: 'Kiedy tylko zechcesz',
    description: 'Jeden posiłek wystarczy, aby Twój plan ruszył.',
  },
  features_push_3_test_has_log: {
    title: 'Podtrzymaj nawyk',
    description: 'Wczorajszy dzień jest zapisany. Zacznij dziś tak samo, od śniadania.',
  },
  features_push_3_test_no_logs: {
    title: 'Nowy dzień, nowy start 🌱',
    description: 'Zapisz pierwszy posiłek dnia — wystarczy zdjęcie.',
  },
  features_push_2: {
    title: 'Twój plan wagi jest gotowy 🎯',
    description: 'Powstał specjalnie dla ciebie i czeka - obejrzyj go teraz.',
  },
  features_push_3: {
    title: 'Dzisiejszy dzień też trafia do dziennika 📝',
    description: 'Zapisz wszystko, co już dziś zjedzone, także przekąski.',
  },
  features_push_4: {
    title: 'Ciekawi cię post? 🌙',
    description: 'Noc robi większość pracy - stuknij i sprawdź, czy to dla ciebie.',
  },
  features_push_5: {
    title: 'Twój talerz = postępy 🥗',
    description: 'Zapisuj, co na nim jest - tak dowiesz się, co działa.',
  },
  features_push_6: {
    title: 'Jedz mądrze 💡',
    description: 'Twoje wskazówki żywieniowe są gotowe - stuknij, aby je przeczytać.',
  },
  features_push_7: {
    title: 'Zobacz efekty szybciej 📈',
    description: 'Śledź kalorie, a wcześnie dowiesz się, co zmienić.',
  },
  features_push_8: {
    title: 'Wejdź na wagę ⚖️',
    description: 'Waż się codziennie, a wahania ułożą się w trend.',
  },
  features_push_9: {
    title: 'Czujesz zmęczenie? ⚡',
    description: 'Może to przez posiłki — zapisuj je i się przekonaj.',
  },
  features_push_10: {
    title: 'Dziś wystarczy jeden krok 👣',
    description: 'Zrób go w stronę celu - plan podpowie ci, który.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Nowy tydzień, nowe ważenie ⚖️',
      description: 'Zapisz dziś wagę i śledź postępy.',
    },
    friday: {
      title: 'Zobacz postępy tygodnia 📊',
      description: 'Zważ się teraz i porównaj z poniedziałkiem',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Zapisz posiłek jednym zdjęciem',
    description: 'Sfotografuj talerz — Dovu policzy kalorie za Ciebie',
  },
  easyTracking_push_1_unfinished: {
    title: 'Już prawie 👍',
    description: 'Zrób zdjęcie — Dovu zajmie się liczeniem',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Zaczynamy nowy dzień?',
    description: 'Sfotografuj śniadanie i zobacz swój plan: {{caloriesTotal}} kcal',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Zacznij od zdjęcia 📷',
    description: 'Sfotografuj śniadanie — Dovu policzy kalorie',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Zostało na dziś: {{caloriesLeft}} kcal',
    description: 'Dodaj obiad — wystarczy jedno zdjęcie',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Twój plan na dziś: {{caloriesTotal}} kcal',
    description: 'Zdjęcie obiadu to dobry początek',
  },
  easyTracking_push_4_active: {
    title: 'Tak trzymaj',
    description: 'Sfotografuj śniadanie i zobacz plan na dziś: {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_lapsed: {
    title: 'Wróć do swoich zapisów',
    description: 'Sfotografuj posiłek i zobacz plan na dziś: {{caloriesTotal}} kcal',
  },
  easyTracking_push_4_never_logged: {
    title: 'Wystarczy jedno zdjęcie 📷',
    description: 'Bez pisania, bez szukania — Dovu policzy kalorie',
  },
  easyTracking_push_5_active: {
    title: 'Śniadanie — jedno zdjęcie',
    description:
      'Zapis trwa teraz sekundy — zrób zdjęcie i zobacz swój plan: {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Twój plan zaczyna się od posiłku',
    description: 'Zapisz jeden i rusz w stronę {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Pierwszy krok jest w połowie',
    description: 'Dokończ zapis posiłku, aby Twój plan ruszył',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'O jeden dzień bliżej',
    description: 'Zapisz dzisiejsze posiłki i trzymaj kurs na {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Dziś jest dobry dzień na początek',
    description: 'Zacznij dziś zapisywać, aby osiągnąć {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Jesteś na dobrej drodze',
    description: 'Zapisz obiad i idź dalej w stronę {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Trzymaj kurs na {{goalWeight}}',
    description: 'Zapisz obiad i zobacz, jak idzie Ci dzień',
  },
  weightLoss_push_4_active: {
    title: 'Twój wysiłek procentuje',
    description: 'Zapisuj dziś posiłki i trzymaj kurs na {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Opuszczony dzień to tylko dzień',
    description: 'Zapisz posiłek i wróć na kurs: {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Na początek wystarczy jeden posiłek',
    description: 'Zapisz go i zrób pierwszy krok w stronę {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Twój nawyk nabiera kształtu',
    description: 'Zapisuj dalej, aby osiągnąć {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Od pierwszego wniosku dzieli Cię jeden posiłek',
    description: 'Zapisz go, a Dovu zacznie poznawać, jak jesz',
  },
  insights_push_1_unfinished: {
    title: 'Pierwszy wniosek jest blisko',
    description: 'Dokończ zapis, a Dovu poszuka prawidłowości',
  },
  insights_push_2_logged_yesterday: {
    title: 'Widać pierwszą prawidłowość',
    description: 'Zapisz dzisiejsze posiłki, aby zobaczyć więcej',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Twoje wnioski czekają',
    description: 'Zapisz śniadanie, a Dovu weźmie się do pracy',
  },
  insights_push_3_has_log_today: {
    title: 'Zostało na dziś: {{caloriesLeft}} kcal',
    description: 'Zapisz obiad, aby dopełnić obraz dnia',
  },
  insights_push_3_no_log_today: {
    title: 'Dzisiejsza strona jest jeszcze pusta',
    description: 'Zapisz obiad, a Dovu czegoś się z niego nauczy',
  },
  insights_push_4_active: {
    title: 'Dane z dwóch dni',
    description: 'Zapisuj dziś posiłki, a obraz będzie wyraźniejszy',
  },
  insights_push_4_lapsed: {
    title: 'Twoje wnioski mają przerwę',
    description: 'Zapisz posiłek, aby do nich wrócić',
  },
  insights_push_4_never_logged: {
    title: 'Ciekawi Cię, jak naprawdę jesz?',
    description: 'Zapisz jeden posiłek, a Dovu zacznie Ci o tym opowiadać',
  },
  insights_push_5_active: {
    title: 'Obraz Twoich 3 dni jest gotowy',
    description: 'Zobacz, co Dovu znajduje w Twoich posiłkach',
  },
};
