export const stories = {
  1: {
    title: 'Is suiker echt slecht voor je?',
    slides: {
      1: {
        title: 'Suiker is geen gif',
        textOne:
          'Je lichaam draait op glucose, een enkelvoudige suiker. Die haalt het niet alleen uit snoep, maar ook uit fruit, brood, rijst en melk.',
        textTwo:
          'Het gaat erom hoeveel je eet, hoe vaak, en wat je erbij eet. Een schepje in je koffie bederft geen goede dag.',
      },
      2: {
        title: 'Van nature of toegevoegd?',
        text: 'De suiker in een appel komt samen met water en vezels. Daardoor bereikt hij je bloed langzaam en zit je sneller vol. In frisdrank zit naast suiker bijna niets: je drinkt in een minuut de suiker van een paar appels en hebt daarna nog steeds honger. Daarom maken artsen zich zorgen over toegevoegde suiker en niet over fruit.',
      },
      3: {
        title: 'Waar suiker zich verstopt',
        textOne:
          'Ketchup, vruchtenyoghurt, granola, dressing en ijsthee zijn vaak zoeter dan ze smaken.',
        textTwo:
          'Lees de ingrediëntenlijst. Siroop, honing, sapconcentraat en de meeste woorden op “ose” zijn suiker. Staat zo’n woord bijna bovenaan, dan heb je een toetje in handen.',
      },
      4: {
        title: 'Waarom je meer wilt',
        textOne:
          'Zoet eten is snelle energie, en je hersenen belonen je als je het vindt. Dat was handig toen zoet nog rijpe bessen betekende. Naast een snoepautomaat is het minder handig.',
        textTwo:
          'Trek is het sterkst als je moe bent, stress hebt of een maaltijd hebt overgeslagen. Slaap en een goede lunch doen meer dan wilskracht.',
      },
      5: {
        title: 'Zoet in balans',
        textOne:
          'Neem je toetje na een maaltijd in plaats van los. Je bent met minder tevreden en je bloedsuiker stijgt rustiger.',
        textTwo:
          'Bouw af in kleine stapjes, met elke week iets minder in je koffie. Je smaak past zich aan, en op een dag is het oude schepje veel te zoet.',
      },
    },
  },
  2: {
    title: 'Vasten: wat is mythe en wat is waar?',
    slides: {
      1: {
        title: 'Mythe: je verhongert',
        textOne:
          'Een nacht zonder eten doorstaat je lichaam elke dag. Precies daarvoor legt het energie uit je maaltijden opzij.',
        textTwo:
          'Honger komt in golven en gaat vaak vanzelf over. Water, thee of zwarte koffie helpt je erdoorheen. Word je duizelig of voel je je niet goed? Stop dan en eet iets.',
      },
      2: {
        title: 'Mythe: je spieren smelten weg',
        textOne:
          'Zestien uur vasten kost je je spieren niet. Je lichaam spreekt eerst zijn voorraad suiker en vet aan.',
        textTwo:
          'Spieren verdwijnen als je wekenlang te weinig eet en nauwelijks beweegt. Eet dus genoeg eiwit en blijf tillen, sjouwen en de trap nemen.',
      },
      3: {
        title: 'Mythe: alles mag',
        textOne:
          'Vasten bepaalt wanneer je eet, niet wat er op je bord ligt. Acht uur is ruim genoeg voor een hele dag chips.',
        textTwo:
          'Als vasten helpt bij afvallen, komt dat doordat mensen in minder uren ook minder eten. Met groenten, eiwit en volkoren producten gaat dat makkelijker.',
      },
      4: {
        title: 'Mythe: hoe langer, hoe beter',
        text: 'Vasten dat je kunt herhalen, is meer waard dan een heldendaad waar je tegen opziet. Veel mensen voelen zich goed bij twaalf tot zestien uur, waarvan ze de helft slapen. Heel lang vasten kan je verzwakken en eindigt soms met een plundering van de koelkast. Doe het alleen als je arts het goedvindt.',
      },
      5: {
        title: 'Feit: niet voor iedereen',
        textOne:
          'Vasten is niet geschikt voor kinderen en tieners, als je zwanger bent of borstvoeding geeft, of als je ooit een eetstoornis hebt gehad.',
        textTwo:
          'Heb je diabetes of neem je medicijnen bij het eten? Overleg dan eerst met je arts. En is vasten niets voor jou, dan haal je je doel net zo goed met regelmatige maaltijden.',
      },
    },
  },
  3: {
    title: 'Waarom je moet eten met wie je liefhebt',
    slides: {
      1: {
        title: 'Meer dan eten',
        textOne:
          'Samen eten is een pauze, een gesprek en een reden om te gaan zitten. Wat er op je bord ligt, komt bijna op de tweede plaats.',
        textTwo:
          'Het hoeft geen feestmaal te zijn. Soep en brood met iemand die je graag mag, en je hebt een fijne avond. Niemand weet later nog of de servetten bij elkaar pasten.',
      },
      2: {
        title: 'Je eet langzamer',
        text: 'Praten en je eten naar binnen schrokken gaat slecht samen. Tussen twee verhalen rust je vork en krijgt je maag de tijd om je hersenen te melden dat het genoeg is. Dat duurt even, en een bord dat je alleen voor een scherm leegeet, is vaak al eerder op.',
      },
      3: {
        title: 'Je kookt beter',
        textOne:
          'Weinig mensen maken een ovenschaal groenten voor zichzelf alleen. Voor twee of vier is het ineens de moeite waard.',
        textTwo:
          'Verdeel ook het werk. De een snijdt, de ander roert, een derde dekt de tafel. Je leert elkaars trucjes, en misschien blijft er iets over voor de lunch van morgen.',
      },
      4: {
        title: 'Kinderen kijken mee',
        textOne:
          'Kinderen leren eten door naar anderen te kijken. Een ouder die van broccoli geniet, overtuigt meer dan welk praatje ook.',
        textTwo:
          'Laat ze zelf opscheppen en bepalen hoeveel ze willen. Nieuw eten vraagt vaak veel pogingen, dus blijf het aanbieden, zonder druk.',
      },
      5: {
        title: 'Telefoons niet uitgenodigd',
        text: 'Leg de telefoons in een andere kamer, of in elk geval met het scherm naar beneden. Een paar minuten voelt dat raar, daarna komt het gesprek op gang. Wil je je maaltijd loggen? Maak de foto dan voordat je gaat zitten. Al het andere kan wachten tot de borden leeg zijn.',
      },
      6: {
        title: 'Begin met één maaltijd',
        textOne:
          'Lopen jullie dagen niet gelijk? Kies dan één vaste maaltijd per week. Een zondags ontbijt telt net zo goed als een diner.',
        textTwo:
          'Woon je alleen? Nodig een buur uit, lunch met een collega of bel een vriend terwijl jullie allebei koken. Gezelschap is een kwestie van plannen, net als de boodschappen.',
      },
    },
  },
  4: {
    title: 'Hoe kies je een slimme snack?',
    slides: {
      1: {
        title: 'Heb je honger?',
        textOne:
          'Vraag je voordat je het kastje opendoet af of je nu een gewone appel zou eten. Is het antwoord ja, dan heb je honger.',
        textTwo:
          'Is alleen een koekje goed genoeg? Dan ben je misschien moe, verveeld of dorstig. Neem een glas water en een paar minuten frisse lucht, en kijk dan hoe je je voelt.',
      },
      2: {
        title: 'Denk in paren',
        textOne:
          'Een goed tussendoortje bestaat uit twee delen: iets met vezels en iets met eiwit of vet. Samen houden ze je op de been tot het diner.',
        textTwo:
          'Probeer appel met pindakaas, wortel met hummus, bessen met yoghurt of crackers met kaas. Het kost je telkens maar een minuutje.',
      },
      3: {
        title: 'Let op de portie',
        textOne:
          'Noten zijn uitstekend eten, maar je eet er heel makkelijk te veel van. Een klein handje is een tussendoortje, een halve zak is een maaltijd.',
        textTwo:
          'Doe je portie in een schaaltje en ruim de verpakking op. Je geniet er meer van dan wanneer je uit de zak eet, omdat je merkt dát je eet.',
      },
      4: {
        title: 'Laat je niet foppen',
        textOne:
          'Veel repen, smoothies en groentechips lijken gezond, maar zijn bijna snoep. De voorkant van de verpakking is reclame.',
        textTwo:
          'Draai hem om. Een korte lijst met ingrediënten die je in een keuken zou vinden, is een goed teken. Meer vezels en eiwit dan suiker ook.',
      },
      5: {
        title: 'Houd het binnen handbereik',
        textOne:
          'We eten wat we het eerst zien. Zet fruit op tafel en gesneden groenten vooraan in de koelkast. De koekjes mogen op de bovenste plank.',
        textTwo:
          'Neem voor lange dagen iets mee, zoals noten, een banaan of een gekookt ei. Dat is goedkoper dan de bakker, en je hebt al goed gekozen.',
      },
    },
  },
  5: {
    title: 'Na het vasten rustig weer eten',
    slides: {
      1: {
        title: 'Doe het rustig aan',
        textOne:
          'Na vele uren zonder eten wil je maag een kalm begin. Start met een glas water en een kleine portie.',
        textTwo:
          'Eet langzaam en wacht een paar minuten voordat je meer neemt. Misschien heb je veel minder nodig dan je hongerige ogen denken.',
      },
      2: {
        title: 'Goede eerste happen',
        text: 'Kies iets zachts en eenvoudigs: yoghurt met bessen, roerei, havermout, groentesoep of een banaan met een paar noten. Het verteert makkelijk en levert wat eiwit of vezels. Een echte maaltijd kan een uur later, als je eetlust tot rust is gekomen.',
      },
      3: {
        title: 'Wat kan wachten',
        textOne:
          'Gefrituurd eten, scherpe kruiden en grote bergen rauwe groenten kunnen op een lege maag krampen geven.',
        textTwo:
          'Door snoep en sap schiet je bloedsuiker omhoog en weer omlaag, en al snel heb je opnieuw honger. Ook alcohol komt harder aan, dus bewaar die voor later of laat hem staan.',
      },
      4: {
        title: 'Plan het vooraf',
        text: 'Het slechtste moment om te bepalen wat je eet, is het moment waarop je weer mag. Zet je eerste maaltijd klaar terwijl je nog ontspannen bent: week ’s avonds wat havermout, kook een paar eieren of vries soep in porties in. Dan is het einde van het vasten een plezier en geen noodgeval.',
      },
      5: {
        title: 'De maaltijden daarna',
        textOne:
          'Je hoeft de gemiste uren niet in te halen. Eet gewone maaltijden tot je prettig vol zit.',
        textTwo:
          'Vul je halve bord met groenten en neem er eiwit, volkoren granen en een beetje olie bij. Je slaapt beter en begint makkelijker aan de volgende keer vasten.',
      },
    },
  },
  6: {
    title: 'Eet goed en krijg meer zelfvertrouwen',
    slides: {
      1: {
        title: 'Eten is geen examen',
        textOne:
          'Je bent niet goed omdat je salade at, en niet slecht omdat je friet at. Eten heeft geen mening over jou.',
        textTwo:
          'Wie het schuldgevoel loslaat, eet vaak makkelijker goed. Er is niets om je tegen te verzetten en niets om goed te maken.',
      },
      2: {
        title: 'Hoe eten je opbeurt',
        textOne:
          'Je hersenen hebben een gelijkmatige stroom energie nodig. Met regelmatige maaltijden bespaar je jezelf dat trillerige, prikkelbare uur voor het diner.',
        textTwo:
          'Vis, noten, bonen en groene bladgroenten leveren waar je hersenen en zenuwen van gemaakt zijn.',
        textThree:
          'En wie voor zichzelf alleen een goed diner kookt, zegt daarmee: ik ben de moeite waard.',
      },
      3: {
        title: 'Kleine beloften tellen',
        textOne:
          'Je zelfvertrouwen groeit als je je aan je woord houdt. Beloof jezelf dus dingen die ook op een slechte dag lukken.',
        textTwo:
          '“Bij elk diner groente” is prima. “Nooit meer chocolade” niet. Elke kleine belofte die je nakomt, maakt de volgende een beetje makkelijker.',
      },
      4: {
        title: 'Let op je woorden',
        textOne:
          'Luister eens hoe je tegen jezelf praat na een grote maaltijd. Zou je dat ook tegen een vriend zeggen?',
        textTwo:
          'Probeer feiten in plaats van oordelen. “Ik at meer dan ik nodig had, en ik had stress”: daar kun je iets mee. “Ik heb geen discipline” is niet eens waar.',
      },
      5: {
        title: 'Je eigen meetlat',
        textOne:
          'De lichamen in je tijdlijn zijn geposeerd, uitgelicht en bewerkt. Jezelf ermee vergelijken is een spel dat niemand wint.',
        textTwo:
          'Vergelijk jezelf met wie je vorige maand was. Slaap je beter? Lijkt de trap korter? Ook dat zijn resultaten, en geen weegschaal laat ze zien.',
      },
      6: {
        title: 'Sta aan je eigen kant',
        textOne:
          'Er komen dagen waarop niets volgens plan gaat. Ze horen bij elke verandering die blijft.',
        textTwo:
          'Eet je volgende maaltijd alsof er niets is gebeurd. Nemen gedachten over eten of je lichaam een groot deel van je dag in? Praat dan met iemand die je vertrouwt of met een arts. Ook dat is kracht.',
      },
    },
  },
  7: {
    title: 'Zo koop je gezond eten',
    slides: {
      1: {
        title: 'Eerst eten, dan winkelen',
        textOne:
          'Een lege maag vult de kar. Als je honger hebt, lijkt alles een goed idee, vooral wat je in de auto al kunt opeten.',
        textTwo:
          'Neem een tussendoortje voordat je gaat. Dat is de goedkoopste manier om met minder koekjes thuis te komen, en het kost geen wilskracht.',
      },
      2: {
        title: 'Maak een lijstje',
        textOne:
          'Plan drie of vier diners, kijk wat er al in de koelkast ligt en schrijf de rest op. Het lijstje denkt voor jou.',
        textTwo:
          'Houd één avond vrij voor restjes. Je gooit minder weg, en je bent er blij mee op de dag dat alles langer duurt.',
      },
      3: {
        title: 'Begin bij het groen',
        textOne:
          'Start op de groente- en fruitafdeling en vul daar al een flink deel van je kar. Wat in het seizoen is, smaakt het best en kost minder.',
        textTwo:
          'Kies één ding dat je zelden koopt. Een venkelknol of een zak linzen kan een saai menu nieuw leven geven.',
      },
      4: {
        title: 'Diepvries is prima',
        textOne:
          'Diepvriesgroenten worden rijp geoogst en snel ingevroren, dus ze houden de meeste vitamines. En ze wachten geduldig tot je ze nodig hebt.',
        textTwo:
          'Hetzelfde geldt voor bonen, tomaten en vis uit blik. Kies ze zonder toegevoegde suiker en met weinig zout.',
      },
      5: {
        title: 'Lees de achterkant',
        textOne:
          'De ingrediënten staan op volgorde van gewicht, het meeste vooraan. De eerste drie vertellen je het grootste deel van wat je moet weten.',
        textTwo:
          'Vergelijk je twee producten? Kijk dan naar de waarden per 100 gram. De portie op de verpakking is vaak kleiner dan wat iemand echt eet.',
      },
      6: {
        title: 'Maak het jezelf thuis makkelijk',
        textOne:
          'Wat niet in je keuken ligt, kan je ’s nachts niet roepen. Kun je ijs moeilijk weerstaan? Koop dan één ijsje als je er zin in hebt.',
        textTwo:
          'Was en snijd wat groenten zodra je thuis bent. Nu tien minuten, en de gezonde keuze is de hele week de snelle.',
      },
    },
  },
  8: {
    title: 'Ontbijt of diner overslaan?',
    slides: {
      1: {
        title: 'Het korte antwoord',
        text: 'Sla de maaltijd over die je het minst mist. Als je zestien uur vast, valt er meestal één hoofdmaaltijd af, en beide manieren kunnen werken. Uiteindelijk beslissen je eetlust, je werk en de mensen met wie je graag eet. Een plan dat bij je leven past, volg je volgende maand ook nog.',
      },
      2: {
        title: 'Zonder ontbijt',
        textOne:
          'Dit past bij je als je ’s ochtends nooit honger hebt. Met koffie of thee zonder melk en suiker haal je een late eerste maaltijd.',
        textTwo:
          'Je houdt het diner met familie of vrienden. Zorg wel dat je lunch een echte maaltijd is, anders wordt de avond één lang tussendoortje.',
      },
      3: {
        title: 'Zonder diner',
        textOne:
          'Dit past bij vroege vogels die met honger wakker worden. Je eet wanneer je actief bent en gaat met een lichte maag naar bed.',
        textTwo:
          'Ook verwerkt je lichaam koolhydraten vroeg op de dag iets beter. Het lastige is het sociale deel: de meeste uitnodigingen zijn voor de avond.',
      },
      4: {
        title: 'Luister naar je dag',
        textOne:
          'Train je ’s ochtends? Dan doet een ontbijt daarna je goed. Werk je tot laat? Dan is een vroege laatste maaltijd een hele opgave.',
        textTwo:
          'Probeer één manier een week of twee en noteer hoe je slaapt, werkt en je voelt. Probeer dan de andere. Je eigen notities winnen het van elke regel.',
      },
      5: {
        title: 'Geen van beide mag ook',
        text: 'Je hoeft niets over te slaan om af te vallen. Drie kleinere maaltijden per dag kunnen hetzelfde opleveren, en veel mensen houden dat makkelijker vol. Denk je de hele dag aan eten als je een maaltijd overslaat? Dan is dat een goede reden om een andere manier te kiezen.',
      },
      6: {
        title: 'Zo werkt het',
        textOne:
          'Houd elke dag ongeveer dezelfde tijden aan, ook in het weekend. Je honger leert het rooster in een week of zo.',
        textTwo:
          'Neem eiwit en groenten in de maaltijden die overblijven, want die moeten nu meer doen. En drink genoeg, want dorst verkleedt zich graag als honger.',
      },
    },
  },
  9: {
    title: 'Is drinken bij het eten goed?',
    slides: {
      1: {
        title: 'Een oude waarschuwing',
        textOne:
          'Misschien heb je gehoord dat water aan tafel je maagsap verdunt en je spijsvertering verstoort. Het klinkt logisch.',
        textTwo:
          'Maar je maag is geen glas met een vast mengsel. Hij maakt zoveel zuur als de maaltijd vraagt, en een drankje houdt hem niet van zijn werk.',
      },
      2: {
        title: 'Wat water doet',
        text: 'Water maakt je eten zacht en helpt het op weg. Het geeft je ook pauzes: met een slok tussen de happen eet je langzamer en merk je eerder dat je vol zit. Eet je veel vezels, dan heb je het water nog harder nodig, want vezels doen hun werk alleen als ze iets kunnen opnemen.',
      },
      3: {
        title: 'Voor de maaltijd',
        textOne:
          'Een glas water vlak voor het eten kan de ergste honger wegnemen. Sommige mensen eten dan iets minder.',
        textTwo:
          'Het is een simpel trucje dat voor de meesten geen nadeel heeft. Krijg je van veel drinken een opgeblazen gevoel? Neem dan kleine slokjes, verdeeld over de dag.',
      },
      4: {
        title: 'Let op de calorieën',
        textOne:
          'Sap, frisdrank, bier en zoete koffie leveren calorieën waar je nauwelijks vol van raakt. Twee glazen bij het diner kunnen net zoveel zijn als een tweede portie.',
        textTwo:
          'Maak van water je dagelijkse drank en zie de rest als iets extra’s. Citroen, munt of komkommer helpt als je gewoon water saai vindt.',
      },
      5: {
        title: 'Koffie en thee',
        textOne:
          'Door koffie en zwarte of groene thee neemt je lichaam minder makkelijk ijzer uit planten op. Dat is van belang als je ijzergehalte laag is.',
        textTwo:
          'Drink ze dan liever een uur of zo na de maaltijd. Wat sinaasappelsap of paprika bij je linzen doet het omgekeerde en helpt het ijzer juist naar binnen.',
      },
      6: {
        title: 'Dus: proost!',
        text: 'Drink bij het eten als je dat wilt, en anders niet. Op de meeste dagen is je dorst een goede gids. Op warme dagen, bij het sporten en als je ouder wordt, drink je beter al iets voordat je dorst krijgt. Heeft je arts een grens gesteld? Dan geldt die.',
      },
    },
  },
  10: {
    title: 'Wat vasten doet met lichaam en geest',
    slides: {
      1: {
        title: 'De eerste uren',
        textOne:
          'Na een maaltijd leeft je lichaam van wat je net hebt gegeten en legt het de rest opzij. Insuline, het hormoon dat dat opslaan regelt, is dan hoog.',
        textTwo:
          'Een paar uur later daalt de insuline en gaat de weg naar je reserves open. Je merkt er weinig van, behalve misschien een knorrende maag.',
      },
      2: {
        title: 'De grote omschakeling',
        textOne:
          'Als de suikervoorraad in je lever opraakt, verbrandt je lichaam meer vet. Bij veel mensen begint dat na ongeveer twaalf uur.',
        textTwo:
          'Een deel van het vet wordt omgezet in ketonen, die je hersenen als brandstof kunnen gebruiken. Hoe snel dat gaat, hangt af van je laatste maaltijd en van hoeveel je beweegt.',
      },
      3: {
        title: 'Tijd om op te ruimen',
        textOne:
          'Cellen halen versleten onderdelen uit elkaar en gebruiken ze opnieuw. Vasten lijkt die schoonmaak te stimuleren, in elk geval bij dieren.',
        textTwo:
          'Hoeveel dagelijks vasten bij mensen doet, wordt nog onderzocht. Het is een mooi idee, maar geen reden om langer honger te lijden dan goed voelt.',
      },
      4: {
        title: 'Een helderder hoofd?',
        textOne:
          'Sommige mensen voelen zich wakker en geconcentreerd als ze vasten. Anderen krijgen hoofdpijn en een kort lontje, vooral in de eerste week.',
        textTwo:
          'Beide komen vaak voor. Drink genoeg en kies een kortere vastenperiode als het niet overgaat. Voel je je trillerig, duizelig of verward? Stop dan en neem meteen iets zoets.',
      },
      5: {
        title: 'Een rustigere eetlust',
        textOne:
          'Vaste tijden maken een eind aan de eeuwige vraag of je nog iets zult nemen. Voor velen is dat het fijnste.',
        textTwo:
          'Je leert ook dat honger geen alarm is. Hij komt, hij gaat, en jij bepaalt wat je ermee doet. Dat helpt ook op dagen dat je niet vast.',
      },
    },
  },
};
