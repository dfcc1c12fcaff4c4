export const shortOnboardingTexts = {
  shortOnboarding: {
    intro: {
      title: 'Kaloriju un uzturvielu pieraksts.\nVienkārši.',
    },
    getStarted: 'Sāksim',
    gender: {
      title: 'Kāds ir jūsu dzimums?',
      description:
        'Bioloģiskais dzimums palīdz pielāgot rezultātus jums: ņemam vērā vielmaiņas, muskuļu masas un hormonu atšķirības',
    },
    height: {
      title: 'Cik garš ir jūsu augums?',
    },
    weight: {
      title: 'Kāds ir jūsu pašreizējais svars?',
    },
    targetWeight: {
      title: 'Kāds ir jūsu vēlamais svars?',
    },
    bmr: {
      title: 'Jūsu aptuvenais pamata vielmaiņas ātrums',
      description:
        'BMR ir kaloriju daudzums, kas ķermenim vajadzīgs miera stāvoklī, lai tas vienkārši darbotos. Kustības un treniņi šo vajadzību palielina.',
    },
    activityLevel: {
      title: 'Kāds ir jūsu aktivitātes līmenis?',
      description:
        'Izvēlieties ikdienas aktivitāti ārpus treniņiem, piemēram, darbu, vaļaspriekus un ikdienas kustību',
      sedentary: {
        title: 'Mazkustīgs',
        description: 'Parasti mazāk nekā 5000 soļu dienā',
      },
      moderately: {
        title: 'Vidēji aktīvs',
        description: 'Parasti 5000–15 000 soļu dienā',
      },
      veryActive: {
        title: 'Ļoti aktīvs',
        description: 'Parasti vairāk nekā 15 000 soļu dienā',
      },
    },
    stepGoal: {
      title: 'Nosakiet dienas soļu mērķi',
      description:
        'Iesakām apmēram 10 000 soļu dienā, lai saglabātu aktivitāti un rūpētos par veselību',
      unit: 'Soļi',
    },
    exercise: {
      title: 'Cik bieži jūs trenējaties?',
      description: 'Izvēlieties, cik sporta, kardio vai spēka nodarbību plānojat katru nedēļu',
      sessionsAWeek: {
        zero: '0 nodarbības nedēļā',
        oneToThree: '1–3 nodarbības nedēļā',
        fourToSix: '4–6 nodarbības nedēļā',
        sevenPlus: '7+ nodarbības nedēļā',
      },
    },
    training: {
      title: 'Vai pašlaik trenējaties vai plānojat sākt?',
      description: 'Bez spiediena — pēc tā pielāgosim jūsu kaloriju un aktivitātes mērķus',
      relaxedActivity: 'Netrenējos vai kustos mierīgi',
      lifting: 'Spēka treniņi',
      cardio: 'Kardio vai brīvā laika sports',
      cardioAndLifting: 'Kardio un spēka treniņi',
    },
    amr: {
      title: 'Jūsu aptuvenais kopējais dienas enerģijas patēriņš',
      description:
        'TDEE ir kaloriju daudzums, ko sadedzināt visas dienas laikā, ieskaitot kustības un treniņus. Tik daudz jums vajag, lai saglabātu pašreizējo svaru.',
    },
    workouts: {
      title: 'Vai iekļaut treniņu kalorijas dienas mērķī?',
      include: {
        title: 'Jā, iekļaut treniņu kalorijas',
        description: 'Dienas mērķis mainās atkarībā no treniņos sadedzinātajām kalorijām',
      },
      keepSeparate: {
        title: 'Nē, turēt tās atsevišķi',
        description:
          'Dienas mērķis nemainās un balstās uz aptuveno aktivitātes līmeni. Sadedzinātās kalorijas tik un tā tiek skaitītas.',
      },
    },
    diet: {
      title: 'Kāds ir jūsu diētas veids?',
      balanced: {
        title: 'Sabalansēta',
        description: 'Vienmērīgs ogļhidrātu, olbaltumvielu un tauku salikums',
      },
      lowCarb: {
        title: 'Maz ogļhidrātu',
        description: 'Mazāk ogļhidrātu, vairāk olbaltumvielu un tauku',
      },
      keto: {
        title: 'Ketogēnā diēta',
        description: 'Ļoti maz ogļhidrātu, daudz tauku',
      },
      highProtein: {
        title: 'Daudz olbaltumvielu',
        description: 'Vairāk olbaltumvielu, lai audzētu un saglabātu muskuļus',
      },
      lowFat: {
        title: 'Maz tauku',
        description: 'Mazāk tauku, vieglākas maltītes',
      },
      vegetarian: {
        title: 'Veģetāra',
        description: 'Augu valsts uzturs bez gaļas un zivīm',
      },
    },
    recommended: 'Ieteicams',
    mealRouting: {
      title: 'Cikos parasti ēdat dienas pirmo un pēdējo maltīti?',
    },
    speed: {
      recommendation: 'Ieteicamais temps atbilst sabiedrības veselības vadlīnijām pieaugušajiem.',
    },
    magic: {
      progress: {
        analyzingInformation: 'Analizējam jūsu informāciju...',
        creatingPersonalizedPlan: 'Veidojam jūsu personīgo plānu...',
        allSet: 'Viss gatavs',
        planReady: 'Jūsu plāns ir gatavs!',
      },
      title: 'Pielāgojam jūsu programmu',
      customizingHealthPlan: 'Pielāgojam veselības plānu',
      applyingBmrFormula: 'Piemērojam BMR formulu',
      estimatingYourMetabolicAge: 'Nosakām jūsu vielmaiņas vecumu',
      finalizingResults: 'Pabeidzam rezultātus',
    },
  },
};
