export const stories = {
  1: {
    title: 'Er sukker virkelig så dårlig for deg?',
    slides: {
      1: {
        title: 'Sukker er ikke gift',
        textOne:
          'Kroppen går på glukose, et enkelt sukker. Den lager det av frukt, brød, ris og melk like gjerne som av godteri.',
        textTwo:
          'Det som teller, er hvor mye du spiser, hvor ofte, og hva som følger med. En skje i kaffen ødelegger ikke en god dag.',
      },
      2: {
        title: 'Naturlig eller tilsatt?',
        text: 'Sukkeret i et eple kommer sammen med vann og fiber, så det når blodet langsomt og metter. Sukkeret i en brus har nesten ingenting med seg: Du kan drikke sukkeret fra flere epler på et minutt og fortsatt være sulten. Derfor er leger bekymret for tilsatt sukker og ikke for frukt.',
      },
      3: {
        title: 'Her gjemmer det seg',
        textOne:
          'Ketsjup, fruktyoghurt, granola, salatdressing og iste er ofte søtere enn de smaker.',
        textTwo:
          'Les ingredienslisten. Sirup, honning, juicekonsentrat og de fleste ord som slutter på «ose», er sukker. Står et av dem høyt oppe, holder du en dessert i hånden.',
      },
      4: {
        title: 'Derfor vil du ha mer',
        textOne:
          'Søt mat er rask energi, og hjernen belønner deg for å finne den. Det var nyttig da søtt betydde modne bær. Ved siden av en godteriautomat er det mindre nyttig.',
        textTwo:
          'Suget er sterkest når du er trøtt, stresset eller har hoppet over et måltid. Søvn og en skikkelig lunsj hjelper mer enn viljestyrke.',
      },
      5: {
        title: 'En søt balanse',
        textOne:
          'Ta desserten etter et måltid i stedet for alene. Da holder det med mindre, og blodsukkeret stiger roligere.',
        textTwo:
          'Kutt ned i små steg, med litt mindre i kaffen hver uke. Smaken venner seg til det, og en dag er den gamle mengden altfor søt.',
      },
    },
  },
  2: {
    title: 'Fastemyter og hva som stemmer',
    slides: {
      1: {
        title: 'Myte: Du kommer til å sulte',
        textOne:
          'Å gå uten mat om natten er noe kroppen gjør hver dag. Den legger til side energi fra måltidene dine til akkurat det.',
        textTwo:
          'Sulten kommer i bølger og går ofte over av seg selv. Vann, te eller svart kaffe hjelper deg gjennom. Blir du svimmel eller uvel, så stopp og spis.',
      },
      2: {
        title: 'Myte: Musklene forsvinner',
        textOne:
          'En faste på seksten timer koster deg ikke musklene. Kroppen tar først av lagrene av sukker og fett.',
        textTwo:
          'Muskler forsvinner når du spiser for lite i ukevis og nesten ikke rører deg. Få i deg nok protein når du spiser, og fortsett å løfte, bære og ta trappen.',
      },
      3: {
        title: 'Fasting = vekttap',
        textOne:
          'Så enkelt er det ikke. Fasten bestemmer når du spiser, ikke hva som ligger på tallerkenen. Åtte timer er nok til en hel dags chips.',
        textTwo:
          'Når faste hjelper på vekten, er det fordi man spiser mindre på kortere tid. Grønnsaker, protein og fullkorn gjør det lettere.',
      },
      4: {
        title: 'Myte: Jo lenger, jo bedre',
        text: 'En faste du kan gjenta, er mer verdt enn en heltemodig en du gruer deg til. Mange har det fint med tolv til seksten timer, og halve tiden sover de. Svært lange faster kan gjøre deg svak og ende med et raid på kjøleskapet. Prøv dem bare hvis legen din er enig.',
      },
      5: {
        title: 'Fakta: Ikke for alle',
        textOne:
          'Faste er ikke for barn og tenåringer, ikke når du er gravid eller ammer, og ikke for deg som har hatt en spiseforstyrrelse.',
        textTwo:
          'Har du diabetes eller tar medisin til måltidene, så spør legen først. Og er ikke faste noe for deg, når du målet like godt med regelmessige måltider.',
      },
    },
  },
  3: {
    title: 'Hvorfor det er viktig å spise med dem du elsker',
    slides: {
      1: {
        title: 'Mer enn mat',
        textOne:
          'Et felles måltid er en pause, en samtale og en grunn til å sette seg ned. Det som ligger på tallerkenen, kommer nesten i andre rekke.',
        textTwo:
          'Det trenger ikke være noe festmåltid. Suppe og brød med en du liker, gir en god kveld, og ingen husker om serviettene passet sammen.',
      },
      2: {
        title: 'Du spiser roligere',
        text: 'Det er vanskelig å snakke og sluke middagen samtidig. Mellom to historier hviler gaffelen, og magen får tid til å fortelle hjernen at den har fått nok. Det tar litt tid, og spiser du alene foran en skjerm, er tallerkenen ofte tom før den tid.',
      },
      3: {
        title: 'Du lager bedre mat',
        textOne:
          'De færreste steker et helt brett med grønnsaker bare til seg selv. Til to eller fire gir det plutselig mening.',
        textTwo:
          'Del på jobben også. Én hakker, én rører og én dekker bordet. Dere lærer knepene til hverandre, og kanskje blir det rester til lunsj i morgen.',
      },
      4: {
        title: 'Barna følger med',
        textOne:
          'Barn lærer å spise ved å se på andre. En forelder som koser seg med brokkolien, overbeviser mer enn noen tale om den.',
        textTwo:
          'La dem forsyne seg selv og bestemme hvor mye de vil ha. Ny mat trenger ofte mange forsøk, så fortsett å by på den uten press.',
      },
      5: {
        title: 'Telefonene er ikke invitert',
        text: 'Legg telefonene i et annet rom, eller i det minste med skjermen ned. Det kjennes rart i noen minutter, og så begynner praten. Vil du loggføre måltidet, så ta bildet før du setter deg. Alt annet der inne kan vente til tallerkenene er tomme.',
      },
      6: {
        title: 'Sammen ved bordet',
        textOne:
          'Går ikke dagene deres opp, så velg ett fast måltid i uken. Søndagsfrokosten teller like mye som en middag.',
        textTwo:
          'Bor du alene? Inviter en nabo, spis lunsj med en kollega, eller ring en venn mens dere begge lager mat. Selskap kan planlegges, akkurat som handleturen.',
      },
    },
  },
  4: {
    title: 'Hvordan velger du smart snacks?',
    slides: {
      1: {
        title: 'Er du sulten?',
        textOne:
          'Før du åpner skapet, spør deg selv om du hadde spist et helt vanlig eple nå. Er svaret ja, er du sulten.',
        textTwo:
          'Er det bare en kjeks som duger, er du kanskje trøtt eller tørst, eller du kjeder deg. Ta et glass vann og noen minutter frisk luft, og kjenn etter igjen.',
      },
      2: {
        title: 'Tenk i par',
        textOne:
          'God snacks har to deler: noe med fiber og noe med protein eller fett. Sammen holder de deg gående til middag.',
        textTwo:
          'Prøv eple og peanøttsmør, gulrøtter og hummus, bær og yoghurt eller kjeks og ost. Alt tar omtrent et minutt å lage.',
      },
      3: {
        title: 'Pass på porsjonen',
        textOne:
          'Nøtter er utmerket mat, og svært lette å spise for mange av. En liten neve er snacks, en halv pose er et måltid.',
        textTwo:
          'Ha porsjonen i en skål og sett bort posen. Da nyter du den mer enn rett fra posen, fordi du legger merke til at du spiser.',
      },
      4: {
        title: 'Ikke la deg lure',
        textOne:
          'Mange barer, smoothier og grønnsakschips ser sunne ut, men er nesten godteri. Forsiden av pakken er reklame.',
        textTwo:
          'Snu den. En kort liste med ingredienser du ville funnet på et kjøkken, er et godt tegn. Det er det også når det er mer fiber og protein enn sukker.',
      },
      5: {
        title: 'Ha det innen rekkevidde',
        textOne:
          'Vi spiser det vi ser først. Sett frukt på bordet og oppskårne grønnsaker fremst i kjøleskapet. Kjeksene kan bo på øverste hylle.',
        textTwo:
          'Ha med deg noe på lange dager, for eksempel nøtter, en banan eller et kokt egg. Det er billigere enn bakeriet, og du har allerede valgt godt.',
      },
    },
  },
  5: {
    title: 'Den rette måten å bryte fasten på',
    slides: {
      1: {
        title: 'Ta det rolig',
        textOne:
          'Etter mange timer uten mat vil magen gjerne ha en rolig start. Begynn med et glass vann og en liten porsjon.',
        textTwo:
          'Spis langsomt og vent noen minutter før du tar mer. Kanskje trenger du mye mindre enn de sultne øynene dine tror.',
      },
      2: {
        title: 'Gode første biter',
        text: 'Velg noe mykt og enkelt: yoghurt med bær, eggerøre, havregrøt, en grønnsaksuppe eller en banan med noen nøtter. Det er lett å fordøye og har med seg litt protein eller fiber. Et ordentlig måltid kan komme en time senere, når appetitten har roet seg.',
      },
      3: {
        title: 'Dette kan vente',
        textOne:
          'Frityrstekt mat, sterkt krydder og store hauger med rå grønnsaker kan gi magekramper når magen er tom.',
        textTwo:
          'Søtsaker og juice får blodsukkeret til å hoppe opp og falle igjen, og snart er du sulten på nytt. Alkohol slår også hardere, så spar den til senere eller la den stå.',
      },
      4: {
        title: 'Planlegg på forhånd',
        text: 'Det verste tidspunktet å bestemme hva du skal spise, er øyeblikket du får lov. Gjør det første måltidet klart mens du fortsatt er avslappet: Legg havregryn i bløt om kvelden, kok noen egg eller frys suppe i porsjoner. Da blir slutten på fasten en glede og ikke en krise.',
      },
      5: {
        title: 'Måltidene etterpå',
        textOne:
          'Du trenger ikke ta igjen timene du gikk glipp av. Spis vanlige måltider til du er passe mett.',
        textTwo:
          'Fyll halve tallerkenen med grønnsaker, og ta med protein, fullkorn og litt olje. Du sover bedre, og neste faste blir lettere å begynne på.',
      },
    },
  },
  6: {
    title: 'Spis godt og styrk selvfølelsen',
    slides: {
      1: {
        title: 'Mat er ingen prøve',
        textOne:
          'Du er ikke flink fordi du spiste salat, og ikke dårlig fordi du spiste pommes frites. Maten har ingen mening om deg.',
        textTwo:
          'De som slipper skyldfølelsen, synes ofte det er lettere å spise godt. Det er ingenting å gjøre opprør mot, og ingenting å gjøre opp for.',
      },
      2: {
        title: 'Slik løfter maten deg',
        textOne:
          'Hjernen trenger jevn tilførsel av energi. Regelmessige måltider sparer deg for den skjelvne timen med kort lunte før middag.',
        textTwo: 'Fisk, nøtter, bønner og grønne blader gir det hjernen og nervene er bygd av.',
        textThree:
          'Og når du lager en skikkelig middag bare til deg selv, sier det at du er verdt bryet.',
      },
      3: {
        title: 'Små løfter teller',
        textOne:
          'Selvtilliten vokser når du holder det du lover deg selv. Så gi løfter du kan holde på en dårlig dag.',
        textTwo:
          '«En grønnsak til hver middag» går fint. «Aldri mer sjokolade» går ikke. Hvert lille løfte du holder, gjør det neste litt lettere.',
      },
      4: {
        title: 'Pass på ordene',
        textOne:
          'Hør hvordan du snakker til deg selv etter et stort måltid. Ville du sagt det til en venn?',
        textTwo:
          'Prøv fakta i stedet for dommer. «Jeg spiste mer enn jeg trengte, og jeg var stresset» kan du gjøre noe med. «Jeg har ingen disiplin» er ikke engang sant.',
      },
      5: {
        title: 'Din egen målestokk',
        textOne:
          'Kroppene i feeden din er stilt opp, lyssatt og redigert. Å sammenligne din med dem er et spill ingen vinner.',
        textTwo:
          'Sammenlign deg med den du var forrige måned. Sover du bedre? Kjennes trappen kortere? Det er også resultater, og ingen vekt viser dem.',
      },
      6: {
        title: 'Vær på ditt eget lag',
        textOne:
          'Det kommer dager da ingenting går etter planen. De hører med til enhver endring som varer.',
        textTwo:
          'Spis neste måltid som om ingenting har hendt. Tar tanker om mat eller kroppen din mye av dagen, så snakk med noen du stoler på, eller med en lege. Det er også styrke.',
      },
    },
  },
  7: {
    title: 'Slik handler du mat på en sunn måte',
    slides: {
      1: {
        title: 'Spis først, handle etterpå',
        textOne:
          'En tom mage fyller handlevognen. Når du er sulten, ser alt ut som en god idé, særlig det du kan spise i bilen.',
        textTwo:
          'Spis litt før du går. Det er den billigste måten å få færre kjeks med hjem på, og det krever ingen viljestyrke.',
      },
      2: {
        title: 'Skriv en liste',
        textOne:
          'Planlegg tre eller fire middager, se hva som allerede er i kjøleskapet, og skriv ned resten. Listen gjør tenkingen for deg.',
        textTwo:
          'La én kveld stå åpen for rester. Du kaster mindre, og du blir glad for det den dagen alt tar lengre tid.',
      },
      3: {
        title: 'Begynn med det grønne',
        textOne:
          'Start i frukt- og grøntavdelingen og fyll en god del av vognen der. Det som er i sesong, smaker best og koster mindre.',
        textTwo:
          'Ta med én ting du sjelden kjøper. En fennikel eller en pose linser kan vekke en sliten meny til live.',
      },
      4: {
        title: 'Frossent er fint',
        textOne:
          'Frosne grønnsaker plukkes modne og fryses kort tid etter, så de beholder de fleste vitaminene. De venter også tålmodig til du trenger dem.',
        textTwo:
          'Det samme gjelder bønner, tomater og fisk på boks. Velg dem uten tilsatt sukker og med lite salt.',
      },
      5: {
        title: 'Les baksiden',
        textOne:
          'Ingrediensene står etter vekt, med den største mengden først. De tre første forteller deg det meste av det du trenger å vite.',
        textTwo:
          'Når du sammenligner to varer, se på verdiene per 100 gram. Porsjonene på pakken er ofte mindre enn det noen faktisk spiser.',
      },
      6: {
        title: 'Gjør det lett hjemme',
        textOne:
          'Det som ikke er på kjøkkenet, kan ikke rope på deg om natten. Er is vanskelig å motstå, så kjøp én enkelt når du har lyst.',
        textTwo:
          'Vask og skjær opp noen grønnsaker med en gang du kommer hjem. Ti minutter nå, og det sunne valget er det raske hele uken.',
      },
    },
  },
  8: {
    title: 'Bør du hoppe over frokost eller middag?',
    slides: {
      1: {
        title: 'Det korte svaret',
        text: 'Hopp over måltidet du savner minst. Faster du i seksten timer, må som regel ett hovedmåltid vike, og begge deler kan fungere. Til slutt er det appetitten, jobben og folkene du liker å spise med, som avgjør. En plan som passer livet ditt, følger du også neste måned.',
      },
      2: {
        title: 'Uten frokost',
        textOne:
          'Dette passer deg som aldri er sulten om morgenen. Kaffe eller te uten melk og sukker holder deg gående til et sent første måltid.',
        textTwo:
          'Du beholder middagen med familie eller venner. Bare sørg for at lunsjen er et ordentlig måltid, ellers kan kvelden bli én lang småspising.',
      },
      3: {
        title: 'Uten middag',
        textOne:
          'Dette passer morgenfugler som våkner sultne. Du spiser når du er aktiv, og legger deg med lett mage.',
        textTwo:
          'Kroppen takler også karbohydrater litt bedre tidlig på dagen. Det vanskelige er det sosiale, for de fleste invitasjoner gjelder kvelden.',
      },
      4: {
        title: 'Lytt til dagen din',
        textOne:
          'Trener du om morgenen? Da gjør en frokost etterpå deg godt. Jobber du sent? Da blir et tidlig siste måltid en kamp.',
        textTwo:
          'Prøv den ene måten i en uke eller to, og noter hvordan du sover, jobber og har det. Prøv så den andre. Dine egne notater slår enhver regel.',
      },
      5: {
        title: 'Ingen av delene går også fint',
        text: 'Du trenger ikke å hoppe over noe for å gå ned i vekt. Tre mindre måltider om dagen kan gi samme resultat, og for mange er de lettere å leve med. Tenker du på mat hele dagen når du hopper over et måltid, er det en god grunn til å velge en annen vei.',
      },
      6: {
        title: 'Få det til å fungere',
        textOne:
          'Hold omtrent de samme tidene hver dag, også i helgene. Sulten lærer seg rutetabellen i løpet av en ukes tid.',
        textTwo:
          'Ha protein og grønnsaker i måltidene som er igjen, for nå har de mer å gjøre. Og drikk nok, for tørst kler seg gjerne ut som sult.',
      },
    },
  },
  9: {
    title: 'Er det bra å drikke til måltidene?',
    slides: {
      1: {
        title: 'En gammel advarsel',
        textOne:
          'Kanskje har du hørt at vann til maten tynner ut magesaften og ødelegger fordøyelsen. Det høres logisk ut.',
        textTwo:
          'Men magen er ikke et glass med en fast blanding. Den lager så mye syre som måltidet trenger, og et glass vann hindrer den ikke i å gjøre jobben.',
      },
      2: {
        title: 'Dette gjør vannet',
        text: 'Vann mykner maten og hjelper den på vei. Det gir også rom for pauser: En slurk mellom bitene bremser deg, og du merker tidligere at du er mett. Spiser du mye fiber, trenger du vannet enda mer, for fiber virker bare når den har noe å suge til seg.',
      },
      3: {
        title: 'Før måltidet',
        textOne:
          'Et glass vann rett før du spiser, kan ta brodden av sulten. Noen spiser litt mindre på den måten.',
        textTwo:
          'Det er et enkelt triks uten ulemper for de fleste. Blir du oppblåst av store glass, så ta små slurker og fordel dem utover dagen.',
      },
      4: {
        title: 'Pass på kaloriene',
        textOne:
          'Juice, brus, øl og søt kaffe gir kalorier som nesten ikke metter. To glass til middagen kan tilsvare en ekstra porsjon.',
        textTwo:
          'La vann være hverdagsdrikken din, og behandle resten som det de er. Sitron, mynte eller agurk hjelper hvis rent vann kjeder deg.',
      },
      5: {
        title: 'Kaffe og te',
        textOne:
          'Kaffe og svart eller grønn te gjør det vanskeligere for kroppen å ta opp jern fra planter. Det betyr noe hvis du har lite jern.',
        textTwo:
          'Drikk dem heller en times tid etter måltidet. Litt appelsinjuice eller paprika til linsene gjør det motsatte og hjelper jernet inn.',
      },
      6: {
        title: 'Så skål!',
        text: 'Drikk til maten hvis du har lyst, og la være hvis du ikke har det. Tørsten er en god veiviser de fleste dager. På varme dager, når du trener, og når du blir eldre, bør du drikke litt før du blir tørst. Har legen din satt en grense, er det den som gjelder.',
      },
    },
  },
  10: {
    title: 'Hva faste gjør med kropp og sinn',
    slides: {
      1: {
        title: 'De første timene',
        textOne:
          'Etter et måltid lever kroppen av det du nettopp har spist, og legger resten til side. Nivået av insulin, hormonet som styrer lagringen, er høyt.',
        textTwo:
          'Noen timer senere synker det, og veien til reservene åpner seg. Du merker ikke så mye, bortsett fra kanskje en rumlende mage.',
      },
      2: {
        title: 'Det store skiftet',
        textOne:
          'Når sukkerlageret i leveren tar slutt, forbrenner kroppen mer fett. For mange begynner det etter omtrent tolv timer.',
        textTwo:
          'Noe av fettet blir til ketoner, som hjernen kan bruke som drivstoff. Hvor fort det skjer, kommer an på det siste måltidet og hvor mye du beveger deg.',
      },
      3: {
        title: 'Vektkontroll',
        textOne:
          'Mange spiser mindre når timene å spise på er færre. Det er det som virker på vekten, mer enn selve klokken.',
        textTwo:
          'Det samme kan du få til med vanlige måltider. Velg rytmen som er lettest å leve med, og ikke gå sulten lenger enn det kjennes riktig.',
      },
      4: {
        title: 'Et klarere hode?',
        textOne:
          'Noen føler seg våkne og fokuserte mens de faster. Andre får hodepine og kort lunte, særlig den første uken.',
        textTwo:
          'Begge deler er vanlig. Drikk nok, og velg en kortere faste hvis det ikke går over. Blir du skjelven, svimmel eller forvirret, så stopp fasten og spis noe søtt med en gang.',
      },
      5: {
        title: 'En roligere appetitt',
        textOne:
          'Faste tider setter punktum for det evige spørsmålet om en liten bit til. For mange er det det beste ved hele greia.',
        textTwo:
          'Du lærer også at sult ikke er en alarm. Den kommer, den går, og du kan bestemme hva du gjør med den. Det hjelper på dager uten faste også.',
      },
    },
  },
};
