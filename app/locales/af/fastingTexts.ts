export const fastingTexts = {
  fasting: {
    title: 'Vas',
    plan: 'Plan {{value}}',
    yourFasts: 'Jou vasperiodes',
    hereWillBeYourFastingHistory: 'Jou vasgeskiedenis sal hier verskyn',
    startFast: 'Begin vas',
    endFast: 'Beëindig vas',
    youFastEndsIn: 'Jou vas eindig oor',
    extraFastingTime: 'Ekstra vastyd',
    youFastedFor: 'Jy vas al',
    untilNextFasting: 'Tot die volgende vas',
    sinceLastFasting: 'Sedert die vorige vas',
    timeToFast: 'Tyd om te vas',
    fastingUntil: '{{fastingHours}}h vas, tot {{fastingUntil}}',
    fastingEnded: '{{fastingHours}}h vas, einde: {{fastingUntil}}',
    eatingUntil: '{{eatingHours}}h eet, tot {{eatingUntil}}',
    eatingEnded: '{{eatingHours}}h eet, einde: {{eatingUntil}}',
    beforeYourBodySwitchesToFatBurning: '~{{hours}}h tot jou liggaam oorskakel na vetverbranding',
    yourBodySwitchesToFatBurning: 'Jou liggaam skakel oor na vetverbranding',
    fatBurningHours: '~{{hours}}h is vetverbranding',
    enjoyYourMealsAndStart: 'Geniet jou maaltye en begin vas wanneer jy gereed is',
    startFastWhenYouReady: 'Begin vas wanneer jy gereed is',
    nowEat: '🍎 Eet!',
    nowFast: '🔥 Vas!',
    enableNotificationsToReachYourFastingGoals:
      '<bold>Skakel kennisgewings aan</bold> om jou vasdoelwitte te bereik',
    fastingPlans: 'Vasplanne',
    modals: {
      intro: {
        title: 'Die aand is die beste tyd om te begin vas',
        gotIt: 'Verstaan',
        description:
          'Slaan een hoofmaaltyd oor en laat die nag die meeste van die werk doen. Jy slaap deur die langste deel van jou vas.',
      },
      fastingStartTime: {
        title: 'Jou vas begin aan die einde van jou laaste maaltyd',
        todayAt: 'Vandag om {{at}}',
        anotherTime: '’n Ander tyd',
      },
      lastEating: {
        title: 'Wanneer was jou laaste happie?',
        description: 'Jou volgende vas begin op hierdie tyd tel',
      },
      fastingEnd: {
        title: 'Wanneer het jou vas geëindig?',
        description: 'Jou eetvenster begin op hierdie tyd tel',
        recordFast: 'Teken vas aan',
      },
      fastingLessGoal: {
        description: 'Jy het nog nie jou doel bereik nie. Is jy seker jy wil jou vas beëindig?',
      },
      fastingLess9: {
        description:
          'As daar minder as 9 uur tussen maaltye is, tel dit nie as vas nie en verskyn dit nie in jou geskiedenis nie.',
        cancelThisFast: 'Skrap hierdie vas',
      },
      longFasting: {
        title: 'Baie lang vasperiode',
        description:
          'Het jy regtig die afgelope {{hours}} uur gevas? So ’n lang vas het ’n dokter se toesig nodig.',
        yes: 'Ja',
      },
    },
    endThisFast: 'Beëindig hierdie vas?',
    continueFast: 'Hou aan vas',
    changeEndTime: 'Verander eindtyd',
    totalFastingTime: 'Totale vastyd',
    hrsMin: '<mono>{{hrs}}</mono> u <mono>{{min}}</mono> min',
    fatBurnDuration: 'Laaste ~{{hours}}<mono>{{minutes}}</mono>\u00a0min: 🔥 vetverbranding',
    hrs: '<mono>{{hours}}</mono>\u00a0u\u00a0\u00a0',
    goalNotReached: 'Jy het nie jou doel vir onderbroke vas bereik nie',
    great: 'Wonderlik!',
    alert: {
      title: 'Is jy seker jy wil ’n maaltyd log?',
      description: 'Jy is tans in jou vasvenster vir onderbroke vas',
    },
    notifications: {
      fasting: {
        completeTitle: 'Die vasperiode is verby💯',
        completeDescription: 'Jy mag nou weer eet',
      },
      eating: {
        completeTitle: 'Tyd om te vas🔥',
        completeDescription: 'Begin vas en kom nader aan jou doel',
      },
    },
    onboarding: {
      title: 'Onderbroke vas',
      pages: {
        about: {
          title: 'Vas gaan oor wanneer jy eet, nie wat jy eet nie',
          include: 'Sluit in',
          sleepTime: 'Slaaptyd',
          fastingPeriod: 'Vasperiode',
          avoidConsuming: 'Vermy kalorie-inname',
          eatingPeriod: 'Eetperiode',
          enjoyMeals: 'Geniet maaltye',
          supportedBy: 'Ondersteun deur <bold>16 473</bold> kundiges',
          description: 'Onderbroke vas is ’n vaste eetpatroon waarin jy tussen vas en eet afwissel',
          weOffer: 'Wat jy hier vind, is op wetenskap gegrond en by jou aangepas',
        },
        stages: {
          title: 'Stadiums van ’n vas',
          description: 'Terwyl jy vas, gaan die liggaam deur verskillende stadiums',
          '11ofFasting': '11–12 uur vas',
          transition: 'Oorgang na vasmodus',
          '12ofFasting': '12+ uur vas',
          deepFasting: 'Dieper vas en ketose',
          whenTheBody:
            'Wanneer jou liggaam die glukose van jou laaste maaltyd opgebruik het, begin dit sy vetreserwes gebruik',
          theBodyEnters:
            'Jou liggaam begin stadig vet in ketone verander en dit as energie gebruik. Dit neem dikwels langer as ’n dag om volle ketose te bereik.',
          rememberThat:
            'Vir jou kan hierdie fases vroeër of later begin. Moenie vas as jy jonger as 18 is, swanger is, borsvoed of al ’n eetversteuring gehad het nie. As jy diabetes het of medisyne gebruik, vra eers jou dokter.',
        },
        plans: {
          title: 'Kies jou vasplan',
          descriptionTwo: 'Jou vas, jou reëls. Kies wat die beste vir jou werk',
          recommended: 'Aanbeveel',
          sixteenEight:
            'Die gewildste en mees gebalanseerde vasplan: 16 uur vas, 8 uur eet. ’n Maklike ritme om stressvry te begin.',
          fourteenTen: 'Begin maklik met 14 uur vas, en eet binne ’n 10-uur venster',
          twentyFour: '20 uur vas. 1–2 maaltye per dag binne ’n 4-uur venster',
          twentyTwoTwo: '22 uur vas. Een maaltyd per dag met ’n 2-uur eetperiode',
        },
        schedule: {
          title: 'Jou vasskedule',
          fasting: 'Vas',
          eating: 'Eet',
          eatingWindowStart: 'Begin van die eetvenster',
          mostOften:
            'Die meeste mense slaan ontbyt of aandete oor, of eet net een of twee keer per dag, afhangend van die plan. Kies eers die tyd van jou eerste maaltyd om te sien watter een jy kan oorslaan.',
        },
      },
    },
  },
  fastingModes: {
    fourteenTen: {
      description: 'Begin maklik met 14 uur vas, en eet binne ’n 10-uur venster',
    },
    sixteenEight: {
      description: 'Ons gewildste opsporer! 16 uur vas, 8 uur eet',
    },
    twentyFour: {
      description: '20 uur vas. 1–2 maaltye per dag binne ’n 4-uur venster',
    },
    twentyTwoTwo: {
      description: '22 uur vas. Een maaltyd per dag met ’n 2-uur eetperiode',
    },
    sixOne: {
      description: 'Een vasdag per week. Nie meer as 500 kalorieë op ’n vasdag nie',
    },
    fiveTwo: {
      description:
        'Twee vasdae per week. Twee dae se breek tussen vasdae. Onthou om water te drink',
    },
  },
};
