import { type TextParts } from '../textParts';

export const sharedTexts: TextParts['sharedTexts'] = {
  add: 'Toevoegen',
  skip: 'Overslaan',
  later: 'Later',
  height: 'Lengte',
  nutrition: 'Voeding',
  yearsOld: '{{value}} jaar oud',
  goalEqual: 'Doel = {{value}}',
  burnedKcal: 'Verbrand: {{kcal}} kcal',
  cheatMealGoal: 'Cheatmaaltijd! Uw doel is vandaag hoger!',
  lowHealthScore: 'Lage gezondheidsscore',
  mediumHealthScore: 'Gemiddelde gezondheidsscore',
  highHealthScore: 'Hoge gezondheidsscore',
  whatsNew: 'Wat is er nieuw',
  updateDetails: 'Details bijwerken',
  updateDetailsDescription:
    'Wilt u uw resultaat verfijnen? Tik op “Details bijwerken” en laat het ons weten!',
  viewMoreDetails: 'Meer details bekijken',
  locked: 'Vergrendeld',
  catReview: 'Wilt u een beoordeling achterlaten? Miauw-miauw...',
  tryNewLook: 'Probeer een nieuwe look!',
  customizeYourTracking: 'Geef uw tracker een eigen gezicht',
  customizeYourTrackingFirstDescription:
    'De eend heeft nieuwe vrienden! Zeg hallo tegen de bever, capibara, panda, kat en alien.',
  customizeYourTrackingDescriptionSecond2:
    'Tik op de knop met het pootje en kies uw favoriete look — daar gaan we!',
  settings: {
    fastingReminders: 'Vastenherinneringen',
    macrosView: {
      title: 'Macro’s bekijken',
      description: 'Tik op de mascotte om uw macro’s te zien',
    },
  },
  deleteAccount: {
    description: 'Ook uw foto’s en uw account worden verwijderd.',
  },
  onboarding: {
    goalAndFocus: 'Doel & focus',
    bodyData: 'Lichaamsgegevens',
    lifestyle: 'Leefstijl',
    eatingHabits: 'Eetgewoonten',
    pagesUpdated: {
      looseTwice: {
        goingSoloDesc: 'Alleen',
        withDovuDesc: 'Met Dovu',
      },
      habit: {
        gotIt: 'Begrepen!',
      },
      clock: {
        gotIt: 'Begrepen!',
      },
      weekdays: {
        weekendCalorieGoals: 'Caloriedoelen in het weekend',
      },
      camera: {
        note: 'Houd het hele bord in beeld',
      },
      logFirstMeal: {
        title: 'Breng uw doel in beweging!\n<green>Log uw eerste maaltijd!</green>',
        description: 'Maak een foto van wat u hierna eet. Dovu doet het telwerk.',
        addFirstMeal: 'Eerste maaltijd toevoegen',
      },
      magicPhotoWaiting: {
        title: 'Een ogenblik geduld',
        settingThingsInMotion: 'Alles in gang zetten',
        adjustingThePlan: 'Het plan aanpassen',
        gettingDovuReadyForYou: 'Dovu voor u klaarzetten',
      },
    },
  },
  barrierDifficulties: {
    question1: {
      test: 'Probeer het',
    },
  },
  shortOnboarding: {
    magic: {
      title: 'Uw programma op maat maken',
      customizingHealthPlan: 'Gezondheidsplan afstemmen',
      applyingBmrFormula: 'BMR-formule toepassen',
      estimatingYourMetabolicAge: 'Uw metabole leeftijd schatten',
      finalizingResults: 'Resultaten afronden',
    },
  },
  errorBanner: {
    title: 'Oeps! Scannen mislukt',
    description:
      'Misschien is de foto wazig of donker, is de verbinding zwak of staat er geen eten op de foto.',
    altDescription:
      'Misschien is de barcode slecht leesbaar, is de verbinding zwak of kennen we dit product nog niet.',
    retry: 'Opnieuw proberen',
    close: 'Sluiten',
    support: 'Contact opnemen met support',
  },
  screenError: {
    title: 'Dit scherm kan niet worden getoond',
    description:
      'Wat u heeft gelogd, is veilig. Open het scherm opnieuw of ga ergens anders verder.',
    reopen: 'Opnieuw openen',
  },
  productCancelAlert: {
    title: 'Sluiten zonder te loggen?',
    description: 'Deze maaltijd is nog niet aan uw dag toegevoegd.',
    discard: 'Weggooien',
    keep: 'Behouden',
  },
  productConfirmAlert: {
    title: 'Gegeten is gegeten!',
    description: 'Deze maaltijd aan vandaag toevoegen?',
    yes: 'Ja, loggen',
    no: 'Niet nu',
    dontShowAgain: 'Niet meer tonen',
  },
  activeCaloriesModal: {
    trackActivity: 'Activiteit loggen',
    title: 'Actieve calorieën',
    includeTheBurned:
      'Log uw activiteit om te zien hoeveel calorieën u heeft verbrand. Tel ze op bij uw daglimiet als u wilt “bijtanken”.',
    thisAmountWill: 'Dit aantal komt bij uw dagelijkse calorielimiet',
    toRefuelToday:
      'U heeft vandaag {{kcal}} kcal verbrand. Om bij te tanken zijn ze bij uw dagelijkse calorielimiet opgeteld',
    addThemToYour:
      'U heeft vandaag {{kcal}} kcal verbrand. Tel ze op bij uw dagdoel om bij te tanken',
    addBurnedCalories: 'Verbrande calorieën toevoegen',
    base: 'Basis',
    totalGoal: 'Totaal doel',
    burned: 'Verbrand',
    awesome: 'Geweldig',
  },
  cameraTutorial: {
    title: 'Maak een duidelijke foto',
    description: 'Houd uw telefoon boven het bord, zoek goed licht en houd al het eten in beeld',
  },
  describeFood: 'Maaltijd beschrijven',
  describeFoodDescription: 'Vermeld details zoals portie, grootte of ingrediënten',
  scan: 'Scannen',
  dailyLog: {
    logged: 'Gelogd: {{count}}',
    loggedFoods: 'Gelogde maaltijden',
    trackAgain: 'Opnieuw loggen',
    hurryUp: 'Log iets lekkers, dan is het hier niet meer leeg!',
    timepicker: {
      title: 'Kies de tijd van uw maaltijd',
      description: 'Dan komt de maaltijd op de juiste plek in uw dag',
    },
  },
  fixScreen: {
    buttonText: 'Bijwerken',
  },
  nutritionGoalsModal: {
    currentKcal: 'Nu: {{totalCalories}} kcal',
  },
  tabs: {
    statistics: 'Statistieken',
    profile: 'Profiel',
  },
  statistics: {
    yourStatsWillShow: 'Hier verschijnen uw statistieken',
    trackYourFirstFood: 'Log uw eerste maaltijd om uw voortgang te zien',
  },
  wellness: {
    sync: {
      button: 'Toestaan en verbinden',
    },
  },
  streak: {
    notifications: {
      title: 'Dag {{dayNumber}} van uw uitdaging!',
      body: 'Log vandaag een maaltijd — uw reeks wacht op u',
    },
  },
  newYearChallenge: {
    day7Badge: '7-daagse streak-badge',
  },
  mealEdit: {
    continue: 'Doorgaan',
    done: 'Klaar',
  },
  mealPlan: {
    activeTitle: 'Je maaltijdplan',
    logMeal: '{{name}} loggen',
  },
  photoWeightExampleModal: {
    badExample: 'Slechte voorbeeldfoto’s',
  },
};
