export const stories = {
  1: {
    title: 'Er sukker virkelig så skadeligt for dig?',
    slides: {
      1: {
        title: 'Sukker er ikke gift',
        textOne:
          'Din krop kører på glukose, et simpelt sukker. Den laver det af frugt, brød, ris og mælk lige så vel som af slik.',
        textTwo:
          'Det afgørende er, hvor meget du spiser, hvor tit, og hvad der følger med. En skefuld i kaffen ødelægger ikke en god dag.',
      },
      2: {
        title: 'Naturligt eller tilsat?',
        text: 'Sukkeret i et æble kommer sammen med vand og fibre, så det når langsomt ud i blodet og mætter. Sukkeret i en sodavand har næsten intet med sig: Du kan drikke sukkeret fra flere æbler på et minut og stadig være sulten. Derfor bekymrer læger sig om tilsat sukker og ikke om frugt.',
      },
      3: {
        title: 'Her gemmer det sig',
        textOne:
          'Ketchup, frugtyoghurt, granola, salatdressing og iste er tit sødere, end de smager.',
        textTwo:
          'Læs ingredienslisten. Sirup, honning, juicekoncentrat og de fleste ord, der ender på "ose", er sukker. Står et af dem højt oppe, har du en dessert i hånden.',
      },
      4: {
        title: 'Derfor vil du have mere',
        textOne:
          'Sød mad er hurtig energi, og hjernen belønner dig for at finde den. Det var nyttigt, da sødt betød modne bær. Det er mindre nyttigt ved siden af en slikautomat.',
        textTwo:
          'Trangen er stærkest, når du er træt, stresset eller har sprunget et måltid over. Søvn og en ordentlig frokost hjælper mere end viljestyrke.',
      },
      5: {
        title: 'En sød balance',
        textOne:
          'Spis desserten efter et måltid, ikke for sig selv. Så kan du nøjes med mindre, og blodsukkeret stiger langsommere.',
        textTwo:
          'Skær ned i små skridt med lidt mindre i kaffen hver uge. Din smag vænner sig til det, og en dag virker den gamle mængde alt for sød.',
      },
    },
  },
  2: {
    title: 'Faste: Fakta vs. Fiktion',
    slides: {
      1: {
        title: 'Myte: Du kommer til at sulte',
        textOne:
          'Din krop klarer sig uden mad hver eneste nat. Den gemmer energi fra dine måltider til netop det.',
        textTwo:
          'Sult kommer i bølger og går tit over af sig selv. Vand, te eller sort kaffe hjælper dig igennem. Bliver du svimmel eller dårlig, så stop og spis.',
      },
      2: {
        title: 'Myte: Musklerne forsvinder',
        textOne:
          'En faste på seksten timer koster dig ikke musklerne. Kroppen tager først af lagrene af sukker og fedt.',
        textTwo:
          'Muskler forsvinder, når du spiser for lidt i ugevis og næsten ikke bevæger dig. Få nok protein, når du spiser, og bliv ved med at løfte, bære og tage trappen.',
      },
      3: {
        title: 'Myte: Spis, hvad du vil',
        textOne:
          'Faste bestemmer, hvornår du spiser, ikke hvad der er på tallerkenen. Otte timer er rigeligt til en hel dags chips.',
        textTwo:
          'Når faste hjælper på vægten, er det, fordi man spiser mindre på kortere tid. Grøntsager, protein og fuldkorn gør det lettere.',
      },
      4: {
        title: 'Myte: Længere er bedre',
        text: 'En faste, du kan gentage, er mere værd end en heltemodig en, du gruer for. Mange har det fint med tolv til seksten timer, og halvdelen af tiden sover de. Meget lange fasteperioder kan gøre dig svag og ende med et togt i køleskabet. Prøv dem kun, hvis din læge er enig.',
      },
      5: {
        title: 'Fakta: Ikke for alle',
        textOne:
          'Faste er ikke for børn og unge, ikke for dig, der er gravid eller ammer, og ikke for dig, der har haft en spiseforstyrrelse.',
        textTwo:
          'Har du diabetes, eller tager du medicin til måltiderne, så spørg din læge først. Og er faste ikke noget for dig, når du målet lige så godt med regelmæssige måltider.',
      },
    },
  },
  3: {
    title: 'Hvorfor det er vigtigt at spise sammen med dem du elsker',
    slides: {
      1: {
        title: 'Mere end mad',
        textOne:
          'Et fælles måltid er en pause, en samtale og en grund til at sætte sig ned. Det, der er på tallerkenen, kommer næsten i anden række.',
        textTwo:
          'Det behøver ikke være et festmåltid. Suppe og brød med en, du holder af, giver en god aften, og ingen husker, om servietterne passede sammen.',
      },
      2: {
        title: 'Du spiser langsommere',
        text: 'Det er svært at snakke og sluge maden på samme tid. Mellem to historier hviler gaflen, og maven får tid til at fortælle hjernen, at den har fået nok. Det tager lidt, og spiser du alene foran en skærm, er tallerkenen tit tom inden da.',
      },
      3: {
        title: 'Du laver bedre mad',
        textOne:
          'De færreste bager en hel plade grøntsager kun til sig selv. Til to eller fire giver det pludselig mening.',
        textTwo:
          'Del også arbejdet. En hakker, en rører, og en dækker bord. I lærer hinandens tricks, og måske er der rester til frokosten i morgen.',
      },
      4: {
        title: 'Børnene kigger med',
        textOne:
          'Børn lærer at spise ved at se på andre. En forælder, der nyder broccolien, overbeviser mere end enhver tale om den.',
        textTwo:
          'Lad dem tage selv og bestemme, hvor meget de vil have. Ny mad kræver tit mange forsøg, så bliv ved med at byde på den uden pres.',
      },
      5: {
        title: 'Telefonerne er ikke inviteret',
        text: 'Læg telefonerne i et andet rum eller i det mindste med skærmen nedad. Det føles mærkeligt i et par minutter, og så begynder snakken. Vil du logge dit måltid, så tag billedet, før du sætter dig. Alt andet kan vente, til tallerkenerne er tomme.',
      },
      6: {
        title: 'Begynd med ét måltid',
        textOne:
          'Passer jeres dage ikke sammen, så vælg ét fast måltid om ugen. Søndagens morgenmad tæller lige så meget som en middag.',
        textTwo:
          'Bor du alene? Inviter en nabo, spis frokost med en kollega, eller ring til en ven, mens I begge laver mad. Selskab kan planlægges ligesom indkøb.',
      },
    },
  },
  4: {
    title: 'Sulten efter sunde snackvalg?',
    slides: {
      1: {
        title: 'Er du sulten?',
        textOne:
          'Før du åbner skabet, så spørg dig selv, om du ville spise et helt almindeligt æble nu. Er svaret ja, er du sulten.',
        textTwo:
          'Er det kun en småkage, der duer, er du måske træt eller tørstig, eller også keder du dig. Tag et glas vand og et par minutter i frisk luft, og mærk så efter.',
      },
      2: {
        title: 'Tænk i par',
        textOne:
          'En god snack har to dele: noget med fibre og noget med protein eller fedt. Sammen holder de dig kørende til aftensmaden.',
        textTwo:
          'Prøv æble og peanutbutter, gulerødder og hummus, bær og yoghurt eller kiks og ost. Hver af dem tager cirka et minut at lave.',
      },
      3: {
        title: 'Hold øje med portionen',
        textOne:
          'Nødder er fremragende mad og meget lette at spise for mange af. En lille håndfuld er en snack, en halv pose er et måltid.',
        textTwo:
          'Hæld din portion op i en skål, og stil posen væk. Så nyder du den mere end direkte fra posen, fordi du lægger mærke til, at du spiser.',
      },
      4: {
        title: 'Lad dig ikke narre',
        textOne:
          'Mange barer, smoothies og grøntsagschips ser sunde ud, men er næsten slik. Forsiden af pakken er reklame.',
        textTwo:
          'Vend den om. En kort liste med ingredienser, som du ville finde i et køkken, er et godt tegn. Det er det også, når der er mere fiber og protein end sukker.',
      },
      5: {
        title: 'Hav det inden for rækkevidde',
        textOne:
          'Vi spiser det, vi først får øje på. Stil frugt på bordet og udskårne grøntsager forrest i køleskabet. Småkagerne kan bo på øverste hylde.',
        textTwo:
          'Hav noget med til lange dage, for eksempel nødder, en banan eller et kogt æg. Det er billigere end bageren, og du har allerede valgt godt.',
      },
    },
  },
  5: {
    title: 'Den rigtige måde at bryde din faste på',
    slides: {
      1: {
        title: 'Tag det stille og roligt',
        textOne:
          'Efter mange timer uden mad vil maven gerne have en rolig start. Begynd med et glas vand og en lille portion.',
        textTwo:
          'Spis langsomt, og vent et par minutter, før du tager mere. Måske har du brug for meget mindre, end dine sultne øjne tror.',
      },
      2: {
        title: 'Gode første bidder',
        text: 'Vælg noget blødt og enkelt: yoghurt med bær, røræg, havregrød, en grøntsagssuppe eller en banan med et par nødder. Det er let at fordøje og har lidt protein eller fibre med. Et rigtigt måltid kan følge en time senere, når appetitten har lagt sig.',
      },
      3: {
        title: 'Det, der kan vente',
        textOne:
          'Friturestegt mad, stærke krydderier og store bunker rå grøntsager kan give ondt i en tom mave.',
        textTwo:
          'Slik og juice får blodsukkeret til at hoppe op og falde igen, og snart er du sulten på ny. Alkohol rammer også hårdere, så gem den til senere, eller lad den stå.',
      },
      4: {
        title: 'Planlæg det før',
        text: 'Det værste tidspunkt at beslutte, hvad du vil spise, er det øjeblik, hvor du må. Gør dit første måltid klar, mens du stadig er afslappet: Læg havregryn i blød om aftenen, kog et par æg, eller frys suppe ned i portioner. Så bliver slutningen på fasten en nydelse og ikke en nødsituation.',
      },
      5: {
        title: 'Måltiderne bagefter',
        textOne:
          'Du behøver ikke indhente de timer, du sprang over. Spis normale måltider, til du er behageligt mæt.',
        textTwo:
          'Fyld halvdelen af tallerkenen med grøntsager, og læg protein, fuldkorn og lidt olie til. Du sover bedre, og din næste faste bliver lettere at begynde.',
      },
    },
  },
  6: {
    title: 'Boost dit selvværd med ernæring',
    slides: {
      1: {
        title: 'Mad er ikke en prøve',
        textOne:
          'Du er ikke god, fordi du spiste salat, og ikke dårlig, fordi du spiste pommes frites. Maden har ingen mening om dig.',
        textTwo:
          'De, der slipper skyldfølelsen, har tit lettere ved at spise godt. Der er intet at gøre oprør imod og intet at gøre godt igen.',
      },
      2: {
        title: 'Sådan løfter maden dig',
        textOne:
          'Hjernen har brug for jævn energi. Regelmæssige måltider sparer dig for den rystende time med kort lunte før aftensmaden.',
        textTwo:
          'Fisk, nødder, bønner og grønne blade giver det, som hjerne og nerver er bygget af.',
        textThree:
          'Og laver du en ordentlig middag kun til dig selv, viser du, at du er besværet værd.',
      },
      3: {
        title: 'Små løfter tæller',
        textOne:
          'Selvtillid vokser, når du holder ord over for dig selv. Så giv løfter, du kan holde på en dårlig dag.',
        textTwo:
          '"En grøntsag til hver aftensmad" går fint. "Aldrig mere chokolade" går ikke. Hvert lille løfte, du holder, gør det næste lidt lettere.',
      },
      4: {
        title: 'Pas på dine ord',
        textOne:
          'Lyt til, hvordan du taler til dig selv efter et stort måltid. Ville du sige det til en ven?',
        textTwo:
          'Prøv med fakta i stedet for domme. "Jeg spiste mere, end jeg havde brug for, og jeg var stresset" kan du bruge til noget. "Jeg har ingen disciplin" er ikke engang sandt.',
      },
      5: {
        title: 'Din egen målestok',
        textOne:
          'Kroppene i dit feed er stillet op, belyst og redigeret. At sammenligne din med dem er et spil, som ingen vinder.',
        textTwo:
          'Sammenlign dig med dig selv for en måned siden. Sover du bedre? Føles trappen kortere? Det er også resultater, og ingen vægt viser dem.',
      },
      6: {
        title: 'Vær på din egen side',
        textOne:
          'Der kommer dage, hvor intet går efter planen. De hører med til enhver forandring, der holder.',
        textTwo:
          'Spis dit næste måltid, som om intet var hændt. Fylder tanker om mad eller din krop meget af dagen, så tal med en, du stoler på, eller med en læge. Det er også styrke.',
      },
    },
  },
  7: {
    title: 'Sådan handler du ind på en sund måde',
    slides: {
      1: {
        title: 'Spis først, og køb så ind',
        textOne:
          'En tom mave fylder vognen. Når du er sulten, virker alt som en god idé, især det, du kan spise i bilen.',
        textTwo:
          'Tag en snack, før du går. Det er den billigste måde at få færre småkager med hjem på, og det kræver slet ingen viljestyrke.',
      },
      2: {
        title: 'Skriv en liste',
        textOne:
          'Planlæg tre eller fire aftensmåltider, se, hvad der allerede er i køleskabet, og skriv resten ned. Så tænker listen for dig.',
        textTwo:
          'Lad én aften stå åben til rester. Du smider mindre ud og bliver glad for det den dag, hvor alt tager længere tid.',
      },
      3: {
        title: 'Begynd med det grønne',
        textOne:
          'Start i frugt- og grøntafdelingen, og fyld en god del af vognen der. Det, der er i sæson, smager bedst og koster mindre.',
        textTwo:
          'Tag én ting, du sjældent køber. En fennikelknold eller en pose linser kan vække en træt menu til live.',
      },
      4: {
        title: 'Frost er fint',
        textOne:
          'Frosne grøntsager høstes modne og fryses kort efter, så de beholder de fleste vitaminer. De venter også tålmodigt, til du får brug for dem.',
        textTwo:
          'Det samme gælder bønner, tomater og fisk på dåse. Vælg dem uden tilsat sukker og med kun lidt salt.',
      },
      5: {
        title: 'Læs bagsiden',
        textOne:
          'Ingredienserne står efter vægt med den største mængde først. De tre første fortæller dig næsten alt, hvad du skal vide.',
        textTwo:
          'Sammenligner du to produkter, så se på værdierne pr. 100 gram. Portionerne på pakken er tit mindre end dem, folk faktisk spiser.',
      },
      6: {
        title: 'Gør det let derhjemme',
        textOne:
          'Det, der ikke er i dit køkken, kan ikke kalde på dig om natten. Er is svær at modstå, så køb en enkelt, når du har lyst.',
        textTwo:
          'Skyl og skær nogle grøntsager, så snart du er hjemme. Ti minutter nu, og det sunde valg er det hurtige hele ugen.',
      },
    },
  },
  8: {
    title: 'Droppe morgenmad eller aftensmad?',
    slides: {
      1: {
        title: 'Det korte svar',
        text: 'Spring det måltid over, du savner mindst. Faster du i seksten timer, må et hovedmåltid som regel vige, og begge dele kan fungere. I sidste ende afhænger det af din appetit, dit arbejde og dem, du gerne spiser sammen med. En plan, der passer til dit liv, følger du også næste måned.',
      },
      2: {
        title: 'Uden morgenmad',
        textOne:
          'Det passer til dig, der aldrig er sulten om morgenen. Kaffe eller te uden mælk og sukker holder dig kørende til et sent første måltid.',
        textTwo:
          'Du beholder aftensmaden med familie eller venner. Sørg bare for, at frokosten er et rigtigt måltid, ellers kan aftenen blive én lang snack.',
      },
      3: {
        title: 'Uden aftensmad',
        textOne:
          'Det passer til morgenfriske, der vågner sultne. Du spiser, når du er aktiv, og går i seng med let mave.',
        textTwo:
          'Kroppen klarer også kulhydrater lidt bedre tidligt på dagen. Det svære er det sociale, for de fleste invitationer gælder aftenen.',
      },
      4: {
        title: 'Lyt til din dag',
        textOne:
          'Træner du om morgenen? Så gør morgenmad bagefter dig godt. Arbejder du sent? Så bliver et tidligt sidste måltid en kamp.',
        textTwo:
          'Prøv den ene måde i en uge eller to, og notér, hvordan du sover, arbejder og har det. Prøv så den anden. Dine egne noter slår enhver regel.',
      },
      5: {
        title: 'Ingen af delene er også fint',
        text: 'Du behøver ikke springe noget over for at tabe dig. Tre mindre måltider om dagen kan give samme resultat, og for mange er de lettere at leve med. Tænker du på mad hele dagen, når du springer et måltid over, er det en god grund til at vælge en anden vej.',
      },
      6: {
        title: 'Få det til at virke',
        textOne:
          'Hold cirka de samme tider hver dag, også i weekenden. Sulten lærer køreplanen på omkring en uge.',
        textTwo:
          'Læg protein og grøntsager i de måltider, der er tilbage, for nu skal de klare mere. Og drik nok, for tørst klæder sig gerne ud som sult.',
      },
    },
  },
  9: {
    title: 'Er det godt at drikke væske under måltider?',
    slides: {
      1: {
        title: 'En gammel advarsel',
        textOne:
          'Måske har du hørt, at vand til maden fortynder mavesaften og ødelægger fordøjelsen. Det lyder logisk.',
        textTwo:
          'Men maven er ikke et glas med en fast blanding. Den laver så meget syre, som måltidet kræver, og et glas vand stopper den ikke.',
      },
      2: {
        title: 'Det gør vandet',
        text: 'Vand gør maden blødere og hjælper den på vej. Det giver også plads til pauser: En slurk mellem bidderne sætter farten ned, og du mærker tidligere, at du er mæt. Spiser du mange fibre, har du endnu mere brug for vandet, for fibre virker kun, når de har noget at suge til sig.',
      },
      3: {
        title: 'Før måltidet',
        textOne:
          'Et glas vand lige før maden kan tage toppen af sulten. Nogle spiser lidt mindre på den måde.',
        textTwo:
          'Det er et enkelt trick uden ulemper for de fleste. Føler du dig oppustet af store glas, så tag små slurke, og fordel dem over dagen.',
      },
      4: {
        title: 'Hold øje med kalorierne',
        textOne:
          'Juice, sodavand, øl og sød kaffe giver kalorier, der næsten ikke mætter. To glas til aftensmaden kan svare til en ekstra portion.',
        textTwo:
          'Gør vand til din hverdagsdrik, og behandl de andre som det, de er. Citron, mynte eller agurk hjælper, hvis rent vand keder dig.',
      },
      5: {
        title: 'Kaffe og te',
        textOne:
          'Kaffe og sort eller grøn te gør det sværere for kroppen at optage jern fra planter. Det betyder noget, hvis dit jerntal er lavt.',
        textTwo:
          'Drik dem hellere en times tid efter måltidet. Lidt appelsinjuice eller peberfrugt til linserne gør det modsatte og hjælper jernet på vej.',
      },
      6: {
        title: 'Så skål!',
        text: 'Drik til maden, hvis du har lyst, og lad være, hvis du ikke har. Tørsten er en god rettesnor de fleste dage. På varme dage, når du træner, og når du bliver ældre, så drik lidt, før du bliver tørstig. Har din læge sat en grænse, er det den, der gælder.',
      },
    },
  },
  10: {
    title: 'Hvad faste gør for din krop og sind',
    slides: {
      1: {
        title: 'De første timer',
        textOne:
          'Efter et måltid lever kroppen af det, du lige har spist, og lægger resten til side. Niveauet af insulin, som er hormonet bag lagringen, er højt.',
        textTwo:
          'Nogle timer senere falder det, og vejen til reserverne åbner sig. Du mærker ikke meget, ud over måske en rumlende mave.',
      },
      2: {
        title: 'Det store skift',
        textOne:
          'Når sukkerlageret i leveren bliver lavt, forbrænder kroppen mere fedt. Hos mange begynder det efter cirka tolv timer.',
        textTwo:
          'En del af fedtet bliver til ketoner, som hjernen kan bruge som brændstof. Hvor hurtigt det sker, afhænger af dit sidste måltid og af, hvor meget du bevæger dig.',
      },
      3: {
        title: 'Tid til oprydning',
        textOne:
          'Celler skiller slidte dele ad og bruger dem igen. Faste ser ud til at fremme den oprydning, i hvert fald hos dyr.',
        textTwo:
          'Hvor meget en daglig faste gør for mennesker, bliver stadig undersøgt. Det er en god tanke, men ingen grund til at sulte længere, end det føles rigtigt.',
      },
      4: {
        title: 'Et klarere hoved?',
        textOne:
          'Nogle føler sig vågne og fokuserede, mens de faster. Andre får hovedpine og kort lunte, især den første uge.',
        textTwo:
          'Begge dele er almindeligt. Drik nok, og vælg en kortere faste, hvis det ikke går over. Ryster du, eller bliver du svimmel eller forvirret, så stop fasten, og spis noget sødt med det samme.',
      },
      5: {
        title: 'En roligere appetit',
        textOne:
          'Faste tider gør en ende på det evige spørgsmål om en lille bid. For mange er det det bedste ved det.',
        textTwo:
          'Du lærer også, at sult ikke er en alarm. Den kommer, den går, og du kan bestemme, hvad du gør ved den. Det hjælper også på dage uden faste.',
      },
    },
  },
};
