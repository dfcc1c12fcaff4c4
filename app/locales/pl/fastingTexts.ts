export const fastingTexts = {
  fasting: {
    title: 'Post',
    plan: 'Plan {{value}}',
    yourFasts: 'Twoje posty',
    hereWillBeYourFastingHistory: 'Tutaj pojawi się historia Twoich postów',
    startFast: 'Rozpocznij post',
    endFast: 'Zakończ post',
    youFastEndsIn: 'Koniec postu za',
    extraFastingTime: 'Dodatkowy czas postu',
    youFastedFor: 'Pościsz już',
    untilNextFasting: 'Do następnego postu',
    sinceLastFasting: 'Od ostatniego postu',
    timeToFast: 'Czas na post',
    fastingUntil: '{{fastingHours}} h postu, do {{fastingUntil}}',
    fastingEnded: '{{fastingHours}} h postu, koniec: {{fastingUntil}}',
    eatingUntil: '{{eatingHours}} h jedzenia, do {{eatingUntil}}',
    eatingEnded: '{{eatingHours}} h jedzenia, koniec: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning:
      '~{{hours}} h do przełączenia organizmu na spalanie tłuszczu',
    yourBodySwitchesToFatBurning: 'Twój organizm przełącza się na spalanie tłuszczu',
    fatBurningHours: '~{{hours}} h to spalanie tłuszczu',
    enjoyYourMealsAndStart: 'Jedz spokojnie — rozpocznij post, gdy będziesz gotowy/a',
    startFastWhenYouReady: 'Rozpocznij post, gdy będziesz gotowy/a',
    nowEat: '🍎 Jedz!',
    nowFast: '🔥 Pość!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Włącz powiadomienia</bold>, aby osiągać cele postu',
    fastingPlans: 'Plany postu',
    modals: {
      intro: {
        title: 'Wieczór to najlepsza pora na początek postu',
        gotIt: 'Rozumiem',
        description:
          'Pomiń jeden główny posiłek i pozwól nocy zrobić resztę. Najdłuższą część postu po prostu prześpisz.',
      },
      fastingStartTime: {
        title: 'Post zaczyna się z końcem ostatniego posiłku',
        todayAt: 'Dziś o {{at}}',
        anotherTime: 'Inna godzina',
      },
      lastEating: {
        title: 'Kiedy był ostatni kęs?',
        description: 'Od tej chwili liczymy Twój post',
      },
      fastingEnd: {
        title: 'Kiedy skończył się Twój post?',
        description: 'Od tej chwili zaczyna się okno jedzenia',
        recordFast: 'Zapisz post',
      },
      fastingLessGoal: {
        description: 'Cel nie został jeszcze osiągnięty. Czy na pewno chcesz zakończyć post?',
      },
      fastingLess9: {
        description:
          'Przerwa między posiłkami krótsza niż 9 godzin nie liczy się jako post i nie pojawi się w historii.',
        cancelThisFast: 'Usuń ten post',
      },
      longFasting: {
        title: 'Bardzo długi post',
        description:
          'Czy na pewno pościsz już od {{hours}} godzin? Tak długi post wymaga opieki lekarza.',
        yes: 'Tak',
      },
    },
    endThisFast: 'Zakończyć ten post?',
    continueFast: 'Kontynuuj post',
    changeEndTime: 'Zmień czas zakończenia',
    totalFastingTime: 'Łączny czas postu',
    hrsMin: '<mono>{{hrs}}</mono> godz <mono>{{min}}</mono> min',
    fatBurnDuration: 'Ostatnie ~{{hours}}<mono>{{minutes}}</mono> min: 🔥 spalanie tłuszczu',
    hrs: '<mono>{{hours}}</mono> godz ',
    goalNotReached: 'Nie osiągnąłeś/aś celu postu przerywanego',
    great: 'Świetnie!',
    alert: {
      title: 'Czy na pewno chcesz zapisać posiłek?',
      description: 'Trwa Twoje okno postu przerywanego',
    },
    notifications: {
      fasting: {
        completeTitle: 'Post zakończony💯',
        completeDescription: 'Dostęp do jedzenia odblokowany',
      },
      eating: {
        completeTitle: 'Czas na post🔥',
        completeDescription: 'Rozpocznij post, aby osiągnąć wymarzone efekty',
      },
    },
    onboarding: {
      title: 'Post przerywany',
      pages: {
        about: {
          title: 'W poście liczy się to, kiedy jesz, a nie co jesz',
          include: 'Wlicza się',
          sleepTime: 'Czas snu',
          fastingPeriod: 'Czas postu',
          avoidConsuming: 'Unikaj kalorii',
          eatingPeriod: 'Czas jedzenia',
          enjoyMeals: 'Jedz ze smakiem',
          supportedBy: 'Wspierane przez <bold>16 473</bold> ekspertów',
          description:
            'Post przerywany to uporządkowany sposób odżywiania, w którym okresy postu i jedzenia następują po sobie',
          weOffer: 'To, co tu znajdziesz, opiera się na nauce i jest dopasowane do Ciebie',
        },
        stages: {
          title: 'Etapy postu',
          description: 'Podczas postu organizm przechodzi przez kolejne etapy',
          '11ofFasting': '11–12 h postu',
          transition: 'Przejście w tryb postu',
          '12ofFasting': '12+ h postu',
          deepFasting: 'Głęboki post i ketoza',
          whenTheBody: 'Gdy organizm zużyje glukozę z ostatniego posiłku, sięga po zapasy tłuszczu',
          theBodyEnters:
            'Organizm powoli zaczyna zamieniać tłuszcz w ciała ketonowe i czerpać z nich energię. Pełna ketoza przychodzi często dopiero po ponad dobie.',
          rememberThat:
            'U Ciebie te etapy mogą zacząć się wcześniej lub później. Nie pość przed 18. rokiem życia, w ciąży, podczas karmienia piersią ani po zaburzeniach odżywiania; przy cukrzycy lub lekach najpierw zapytaj lekarza.',
        },
        plans: {
          title: 'Wybierz plan postu',
          descriptionTwo: 'Twój post, Twoje zasady. Wybierz to, co Ci najbardziej odpowiada',
          recommended: 'Zalecane',
          sixteenEight:
            'Najpopularniejszy i najbardziej zrównoważony plan. 16 godzin postu, 8 godzin jedzenia. Łatwy rytm, który pozwala zacząć bez stresu',
          fourteenTen: 'Łagodny początek: 14 godzin postu i 10-godzinne okno jedzenia',
          twentyFour: '20 godzin postu. 1–2 posiłki dziennie w 4-godzinnym oknie',
          twentyTwoTwo: '22 godziny postu. Jeden posiłek dziennie w 2-godzinnym oknie',
        },
        schedule: {
          title: 'Twój harmonogram postu',
          fasting: 'Post',
          eating: 'Jedzenie',
          eatingWindowStart: 'Początek okna jedzenia',
          mostOften:
            'Większość osób pomija śniadanie albo kolację lub, zależnie od planu, je tylko 1–2 razy dziennie. Aby ustalić, który posiłek pominąć, wybierz godzinę pierwszego.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Łagodny początek: 14 godzin postu i 10-godzinne okno jedzenia',
    },
    sixteenEight: {
      description: 'Nasz najpopularniejszy plan! 16 godzin postu, 8 godzin jedzenia',
    },
    twentyFour: {
      description: '20 godzin postu. 1–2 posiłki dziennie w 4-godzinnym oknie',
    },
    twentyTwoTwo: {
      description: '22 godziny postu. Jeden posiłek dziennie w 2-godzinnym oknie',
    },
    sixOne: {
      description: 'Jeden dzień postu w tygodniu. W dniu postu maks. 500 kalorii',
    },
    fiveTwo: {
      description:
        'Dwa dni postu w tygodniu. Między postami dwa dni przerwy. Nie zapominaj o piciu wody',
    },
  },
};
