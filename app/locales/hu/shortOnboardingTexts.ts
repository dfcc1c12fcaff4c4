export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Kalória- és makrókövetés.\nEgyszerűen.',
    },
    getStarted: 'Kezdjük',
    gender: {
      title: 'Mi a biológiai neme?',
      description:
        'A biológiai neme alapján pontosabbak az eredményei, mert az anyagcsere, az izomtömeg és a hormonok nemenként eltérnek',
    },
    height: {
      title: 'Milyen magas?',
    },
    weight: {
      title: 'Mennyi a jelenlegi súlya?',
    },
    targetWeight: {
      title: 'Mennyi a célsúlya?',
    },
    bmr: {
      title: 'Becsült alapanyagcseréje',
      description:
        'A BMR az a kalóriamennyiség, amelyre a testének nyugalomban van szüksége a működéshez. A mozgás és az edzés ehhez adódik hozzá.',
    },
    activityLevel: {
      title: 'Mennyire aktív?',
      description:
        'Válassza ki, mennyire aktív a mindennapokban az edzésen kívül — munka, hobbi, napi mozgás',
      sedentary: {
        title: 'Ülő életmód',
        description: 'Általában napi 5000 lépés alatt',
      },
      moderately: {
        title: 'Mérsékelten aktív',
        description: 'Általában napi 5000–15 000 lépés',
      },
      veryActive: {
        title: 'Nagyon aktív',
        description: 'Általában napi 15 000 lépés felett',
      },
    },
    stepGoal: {
      title: 'Állítsa be a napi lépéscélját',
      description:
        'Azt javasoljuk, hogy törekedjen napi kb. 10 000 lépésre, hogy aktív és egészséges maradjon.',
      unit: 'Lépés',
    },
    exercise: {
      title: 'Milyen gyakran edz?',
      description: 'Válassza ki, hány sport-, kardió- vagy erősítő edzést tervez hetente',
      sessionsAWeek: {
        zero: '0 edzés / hét',
        oneToThree: '1–3 edzés / hét',
        fourToSix: '4–6 edzés / hét',
        sevenPlus: '7+ edzés / hét',
      },
    },
    training: {
      title: 'Edz mostanában, vagy tervezi elkezdeni?',
      description:
        'Nem kötelezi semmire — ezzel csak a kalória- és aktivitáscéljait szabjuk személyre',
      relaxedActivity: 'Semmilyen vagy könnyű mozgás',
      lifting: 'Súlyzós edzés',
      cardio: 'Kardió vagy szabadidősport',
      cardioAndLifting: 'Kardió és súlyzós edzés',
    },
    amr: {
      title: 'Becsült teljes napi energiafelhasználása',
      description:
        'A TDEE az a kalóriamennyiség, amelyet egy teljes nap alatt eléget, a mozgást és az edzést is beleértve. Ennyi kell a jelenlegi súlya megtartásához.',
    },
    workouts: {
      title: 'Beszámítsuk az edzéskalóriákat a napi céljába?',
      include: {
        title: 'Igen, számítsák be az edzéskalóriákat',
        description: 'A napi célja az edzés közben elégetett kalóriákhoz igazodik',
      },
      keepSeparate: {
        title: 'Nem, maradjanak külön',
        description:
          'A napi célja állandó marad a becsült aktivitása alapján. Az elégetett kalóriákat ettől még követjük.',
      },
    },
    diet: {
      title: 'Milyen étrendet követ?',
      balanced: {
        title: 'Kiegyensúlyozott',
        description: 'Szénhidrát, fehérje és zsír arányosan',
      },
      lowCarb: {
        title: 'Alacsony szénhidráttartalmú',
        description: 'Kevesebb szénhidrát, több fehérje és zsír',
      },
      keto: {
        title: 'Ketogén',
        description: 'Nagyon kevés szénhidrát, sok zsír',
      },
      highProtein: {
        title: 'Magas fehérjetartalmú',
        description: 'Extra fehérje az izmok építéséhez és megtartásához',
      },
      lowFat: {
        title: 'Alacsony zsírtartalmú',
        description: 'Kevesebb zsír, könnyebb ételek',
      },
      vegetarian: {
        title: 'Vegetáriánus',
        description: 'Növényi alapú étrend hús és hal nélkül',
      },
    },
    recommended: 'Ajánlott',
    mealRouting: {
      title: 'Mikor van általában az első és az utolsó étkezésed?',
    },
    speed: {
      recommendation: 'Az ajánlott ütem a felnőtteknek szóló közegészségügyi irányelveket követi.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Az adataid elemzése...',
        creatingPersonalizedPlan: 'A személyes terved elkészítése...',
        allSet: 'Minden kész',
        planReady: 'Kész a terved!',
      },
      title: 'A programod összeállítása',
      customizingHealthPlan: 'Egészségterv személyre szabása',
      applyingBmrFormula: 'BMR-képlet alkalmazása',
      estimatingYourMetabolicAge: 'Anyagcsere-életkor becslése',
      finalizingResults: 'Eredmények véglegesítése',
    },
  },
};
