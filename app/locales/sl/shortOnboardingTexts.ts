export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Spremljanje kalorij in makrohranil.\nPreprosto.',
    },
    getStarted: 'Začnimo',
    gender: {
      title: 'Kakšen je vaš biološki spol?',
      description:
        'Presnova, mišična masa in hormoni se med spoloma razlikujejo. S tem podatkom vam bomo rezultate bolje prilagodili',
    },
    height: {
      title: 'Kako visoki ste?',
    },
    weight: {
      title: 'Kakšna je vaša trenutna teža?',
    },
    targetWeight: {
      title: 'Kakšna je vaša ciljna teža?',
    },
    bmr: {
      title: 'Vaša ocenjena bazalna presnova',
      description:
        'BMR je število kalorij, ki jih telo potrebuje v mirovanju, samo za delovanje. Gibanje in vadba jih še dodata.',
    },
    activityLevel: {
      title: 'Kakšna je vaša raven aktivnosti?',
      description:
        'Izberite svojo dnevno aktivnost brez vadbe, na primer delo, hobije in vsakodnevno gibanje',
      sedentary: {
        title: 'Pretežno sedeča',
        description: 'Običajno manj kot 5.000 korakov na dan',
      },
      moderately: {
        title: 'Zmerna',
        description: 'Običajno 5.000–15.000 korakov na dan',
      },
      veryActive: {
        title: 'Visoka',
        description: 'Običajno več kot 15.000 korakov na dan',
      },
    },
    stepGoal: {
      title: 'Nastavite dnevni cilj korakov',
      description:
        'Priporočamo približno 10.000 korakov na dan, da ostanete aktivni in podprete svoje zdravje',
      unit: 'Koraki',
    },
    exercise: {
      title: 'Kako pogosto vadite?',
      description:
        'Izberite, koliko športnih treningov, kardio vadb ali vadb za moč načrtujete na teden',
      sessionsAWeek: {
        zero: '0 treningov / teden',
        oneToThree: '1–3 treningi / teden',
        fourToSix: '4–6 treningov / teden',
        sevenPlus: '7+ treningov / teden',
      },
    },
    training: {
      title: 'Trenutno trenirate ali nameravate začeti?',
      description: 'Brez pritiska — s tem bomo le prilagodili vaše cilje kalorij in aktivnosti',
      relaxedActivity: 'Ne ali samo sproščeno',
      lifting: 'Vadba z utežmi',
      cardio: 'Kardio ali rekreativni šport',
      cardioAndLifting: 'Kardio in vadba z utežmi',
    },
    amr: {
      title: 'Vaša ocenjena skupna dnevna poraba energije',
      description:
        'TDEE je število kalorij, ki jih porabite v celem dnevu, vključno z gibanjem in vadbo. Toliko jih potrebujete za ohranjanje trenutne teže.',
    },
    workouts: {
      title: 'Vključim kalorije iz vadbe v dnevni cilj?',
      include: {
        title: 'Da, vključi kalorije iz vadbe',
        description: 'Vaš dnevni cilj se prilagodi kalorijam, porabljenim pri vadbi',
      },
      keepSeparate: {
        title: 'Ne, naj ostanejo ločene',
        description:
          'Vaš dnevni cilj ostane enak glede na ocenjeno raven aktivnosti. Porabljene kalorije bomo še vedno spremljali.',
      },
    },
    diet: {
      title: 'Kakšna je vaša vrsta prehrane?',
      balanced: {
        title: 'Uravnotežena',
        description: 'Enakomerna mešanica ogljikovih hidratov, beljakovin in maščob',
      },
      lowCarb: {
        title: 'Nizkohidratna',
        description: 'Manj ogljikovih hidratov, več beljakovin in maščob',
      },
      keto: {
        title: 'Ketogena dieta',
        description: 'Zelo malo ogljikovih hidratov, veliko maščob',
      },
      highProtein: {
        title: 'Visokobeljakovinska',
        description: 'Več beljakovin za gradnjo in ohranjanje mišic',
      },
      lowFat: {
        title: 'Nizkomaščobna',
        description: 'Manj maščob, lažji obroki',
      },
      vegetarian: {
        title: 'Vegetarijanska',
        description: 'Rastlinska prehrana brez mesa in rib',
      },
    },
    recommended: 'Priporočeno',
    mealRouting: {
      title: 'Kdaj običajno pojeste prvi in zadnji obrok dneva?',
    },
    speed: {
      recommendation: 'Priporočeni tempo sledi javnozdravstvenim smernicam za odrasle.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Analiziramo vaše podatke...',
        creatingPersonalizedPlan: 'Ustvarjamo vaš osebni načrt...',
        allSet: 'Vse je pripravljeno',
        planReady: 'Vaš načrt je pripravljen!',
      },
      title: 'Prilagajamo vaš program',
      customizingHealthPlan: 'Sestavljamo vaš načrt za zdravje',
      applyingBmrFormula: 'Uporabljamo formulo BMR',
      estimatingYourMetabolicAge: 'Ocenjujemo vašo presnovno starost',
      finalizingResults: 'Zaključujemo rezultate',
    },
  },
};
