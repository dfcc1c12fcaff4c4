export const stories = {
  1: {
    title: 'Is suiker regtig so skadelik vir jou?',
    slides: {
      1: {
        title: 'Suiker is nie gif nie',
        textOne:
          'Jou liggaam loop op glukose, ’n eenvoudige suiker. Dit maak dit uit vrugte, brood, rys en melk, net soos uit lekkers.',
        textTwo:
          'Wat saak maak, is hoeveel jy eet, hoe dikwels, en wat saamkom. ’n Lepel vol in jou koffie sal nie ’n goeie dag bederf nie.',
      },
      2: {
        title: 'Natuurlik of bygevoeg?',
        text: 'Die suiker in ’n appel kom saam met water en vesel, so dit bereik jou bloed stadig en maak jou vol. Die suiker in ’n koeldrank kom met min anders: jy kan die suiker van ’n paar appels in ’n minuut drink en steeds honger wees. Dis hoekom dokters oor bygevoegde suiker bekommerd is, en nie oor vrugte nie.',
      },
      3: {
        title: 'Waar dit wegkruip',
        textOne:
          'Tamatiesous, gegeurde jogurt, granola, slaaisous en ystee is dikwels soeter as wat dit proe.',
        textTwo:
          'Lees die lys bestanddele. Stroop, heuning, sapkonsentraat en die meeste woorde wat op “ose” eindig, is suiker. As een daarvan naby die bokant staan, hou jy ’n nagereg vas.',
      },
      4: {
        title: 'Hoekom jy meer wil hê',
        textOne:
          'Soet kos is vinnige energie, en jou brein beloon jou wanneer jy dit vind. Dit was nuttig toe soet nog ryp bessies beteken het. Langs ’n verkoopmasjien is dit minder nuttig.',
        textTwo:
          'Die drang is die sterkste wanneer jy moeg is, stres of ’n maaltyd oorgeslaan het. Slaap en ’n behoorlike middagete doen meer as wilskrag.',
      },
      5: {
        title: '’n Soet balans',
        textOne:
          'Eet jou nagereg ná ’n maaltyd in plaas van op sy eie. Jy sal met minder tevrede wees, en jou bloedsuiker styg geleideliker.',
        textTwo:
          'Sny in klein stappies af, elke week ’n bietjie minder in jou koffie. Jou smaak pas aan, en eendag sal die ou hoeveelheid heeltemal te soet wees.',
      },
    },
  },
  2: {
    title: 'Vas: feite teenoor fiksie',
    slides: {
      1: {
        title: 'Mite: jy sal verhonger',
        textOne:
          'Jou liggaam gaan elke nag sonder kos klaar. Dis juis hiervoor dat dit energie uit jou maaltye opsysit.',
        textTwo:
          'Honger kom in golwe en gaan dikwels vanself verby. Water, tee of swart koffie help jou daardeur. As jy duiselig of siek voel, hou op vas en eet.',
      },
      2: {
        title: 'Mite: jou spiere smelt weg',
        textOne:
          '’n Vas van sestien uur sal jou nie jou spiere kos nie. Jou liggaam gebruik eers sy voorraad suiker en vet.',
        textTwo:
          'Spiere verdwyn wanneer jy weke lank te min eet en skaars beweeg. Kry genoeg proteïen in wanneer jy eet, en hou aan optel, dra en trappe klim.',
      },
      3: {
        title: 'Mite: eet net wat jy wil',
        textOne:
          'Vas bepaal wanneer jy eet, nie wat op jou bord is nie. Agt uur is meer as genoeg vir ’n hele dag se aartappelskyfies.',
        textTwo:
          'Wanneer vas met gewig help, is dit omdat mense in ’n korter tyd minder eet. Groente, proteïen en volgraan maak dit makliker.',
      },
      4: {
        title: 'Mite: hoe langer, hoe beter',
        text: '’n Vas wat jy kan herhaal, is meer werd as ’n heldhaftige een waarteen jy opsien. Baie mense voel goed met twaalf tot sestien uur, waarvan hulle die helfte slaap. Baie lang vasperiodes kan jou swak laat voel en op ’n strooptog na die yskas uitloop. Probeer dit net as jou dokter saamstem.',
      },
      5: {
        title: 'Feit: nie vir almal nie',
        textOne:
          'Vas is nie vir kinders en tieners nie, nie tydens swangerskap of borsvoeding nie, en nie vir enigiemand wat al ’n eetversteuring gehad het nie.',
        textTwo:
          'As jy diabetes het of medisyne saam met jou maaltye neem, vra eers jou dokter. En as vas nie vir jou werk nie, bring gereelde maaltye jou net so goed by jou doel uit.',
      },
    },
  },
  3: {
    title: 'Hoekom jy saam met geliefdes moet eet',
    slides: {
      1: {
        title: 'Meer as kos',
        textOne:
          '’n Gedeelde maaltyd is ’n blaaskans, ’n gesprek en ’n rede om te gaan sit. Wat op die bord is, kom amper tweede.',
        textTwo:
          'Dit hoef nie ’n feesmaal te wees nie. Sop en brood saam met iemand van wie jy hou, maak ’n goeie aand, en niemand sal onthou of die servette gepas het nie.',
      },
      2: {
        title: 'Jy eet stadiger',
        text: 'Dis moeilik om te gesels en jou aandete terselfdertyd af te sluk. Tussen twee stories rus jou vurk, en jou maag kry tyd om jou brein te vertel dat dit genoeg gehad het. Dit neem ’n rukkie, en ’n bord wat jy alleen voor ’n skerm eet, is dikwels voor dan al leeg.',
      },
      3: {
        title: 'Jy kook beter',
        textOne:
          'Min mense rooster ’n hele pan groente net vir hulself. Vir twee of vier maak dit skielik sin.',
        textTwo:
          'Deel ook die werk. Een kap, een roer en een dek die tafel. Julle leer mekaar se truuks, en dalk is daar oorskiet vir môre se middagete.',
      },
      4: {
        title: 'Kinders kyk na jou',
        textOne:
          'Kinders leer eet deur na ander te kyk. ’n Ouer wat die broccoli geniet, oortuig meer as enige toespraak daaroor.',
        textTwo:
          'Laat hulle self inskep en besluit hoeveel hulle wil hê. Nuwe kos vat dikwels baie probeerslae, so hou aan om dit sonder druk aan te bied.',
      },
      5: {
        title: 'Geen fone genooi nie',
        text: 'Sit die fone in ’n ander kamer, of ten minste met die skerm na onder. Dit voel ’n paar minute lank vreemd, en dan begin die gesels. As jy jou maaltyd wil log, neem die foto voor jy gaan sit. Al die ander dinge daarin kan wag tot die borde leeg is.',
      },
      6: {
        title: 'Begin met een maaltyd',
        textOne:
          'As julle dae nie bymekaar pas nie, kies een vaste maaltyd per week. Sondagontbyt tel net soveel soos aandete.',
        textTwo:
          'Woon jy alleen? Nooi ’n buurman, eet middagete saam met ’n kollega, of bel ’n vriend terwyl julle albei kook. Geselskap kan jy beplan, net soos die inkopies.',
      },
    },
  },
  4: {
    title: 'Lus vir slim peuselhappies?',
    slides: {
      1: {
        title: 'Is jy honger?',
        textOne:
          'Voor jy die kas oopmaak, vra jouself of jy nou ’n gewone appel sou eet. As die antwoord ja is, is jy honger.',
        textTwo:
          'As net ’n koekie sal deug, is jy dalk moeg, verveeld of dors. Drink ’n glas water, kry ’n paar minute vars lug, en kyk dan hoe jy voel.',
      },
      2: {
        title: 'Dink in pare',
        textOne:
          '’n Goeie peuselhappie het twee dele: iets met vesel en iets met proteïen of vet. Saam hou dit jou aan die gang tot aandete.',
        textTwo:
          'Probeer appel en grondboontjiebotter, wortels en hummus, bessies en jogurt, of beskuitjies en kaas. Elkeen neem omtrent ’n minuut om te maak.',
      },
      3: {
        title: 'Let op die porsie',
        textOne:
          'Neute is uitstekende kos, en baie maklik om te veel van te eet. ’n Klein handvol is ’n peuselhappie, ’n halwe pak is ’n maaltyd.',
        textTwo:
          'Sit jou porsie in ’n bakkie en bêre die pak. Jy sal dit meer geniet as reguit uit die pak, want jy sal agterkom dat jy eet.',
      },
      4: {
        title: 'Moenie gefop word nie',
        textOne:
          'Baie stafies, smoothies en groenteskyfies lyk gesond maar is amper lekkers. Die voorkant van die pakkie is advertensie.',
        textTwo:
          'Draai dit om. ’n Kort lys bestanddele wat jy in ’n kombuis sou kry, is ’n goeie teken. So ook meer vesel en proteïen as suiker.',
      },
      5: {
        title: 'Hou dit byderhand',
        textOne:
          'Ons eet wat ons eerste sien. Sit vrugte op die tafel en gesnyde groente voor in die yskas. Die koekies kan op die boonste rak bly.',
        textTwo:
          'Dra iets saam vir lang dae, soos neute, ’n piesang of ’n gekookte eier. Dis goedkoper as die bakkery, en jy het reeds goed gekies.',
      },
    },
  },
  5: {
    title: 'Die regte manier om jou vas te breek',
    slides: {
      1: {
        title: 'Vat dit rustig',
        textOne:
          'Ná baie ure sonder kos wil jou maag rustig begin. Begin met ’n glas water en ’n klein porsie.',
        textTwo:
          'Eet stadig en wag ’n paar minute voor jy nog vat. Dalk het jy baie minder nodig as wat jou honger oë dink.',
      },
      2: {
        title: 'Goeie eerste happe',
        text: 'Kies iets sags en eenvoudigs: jogurt met bessies, roereier, hawermout, ’n groentesop, of ’n piesang met ’n paar neute. Dit verteer maklik en bring ’n bietjie proteïen of vesel saam. ’n Regte maaltyd kan ’n uur later volg, wanneer jou eetlus bedaar het.',
      },
      3: {
        title: 'Wat kan wag',
        textOne:
          'Gebraaide kos, sterk speserye en groot hope rou groente kan jou krampe gee wanneer jou maag leeg is.',
        textTwo:
          'Soetgoed en sap laat jou bloedsuiker opskiet en weer val, en gou is jy weer honger. Alkohol slaan ook harder, so los dit vir later of los dit uit.',
      },
      4: {
        title: 'Beplan dit vooraf',
        text: 'Die slegste tyd om te besluit wat jy gaan eet, is die oomblik dat jy mag. Kry jou eerste maaltyd reg terwyl jy nog ontspanne voel: week saans hawermout, kook ’n paar eiers, of vries sop in porsies. Dan is die einde van jou vas ’n plesier en nie ’n noodgeval nie.',
      },
      5: {
        title: 'Die maaltye daarna',
        textOne:
          'Jy hoef nie op te maak vir die ure wat jy gemis het nie. Eet gewone maaltye tot jy aangenaam versadig is.',
        textTwo:
          'Vul die helfte van jou bord met groente, en voeg proteïen, volgraan en ’n bietjie olie by. Jy sal beter slaap, en jou volgende vas sal makliker begin.',
      },
    },
  },
  6: {
    title: 'Verhoog jou selfbeeld met voeding',
    slides: {
      1: {
        title: 'Kos is nie ’n toets nie',
        textOne:
          'Jy is nie goed omdat jy slaai geëet het nie, en nie sleg omdat jy slaptjips geëet het nie. Kos het geen mening oor jou nie.',
        textTwo:
          'Mense wat die skuldgevoel laat gaan, vind dit dikwels makliker om goed te eet. Daar is niks om teen te rebelleer nie, en niks om voor op te maak nie.',
      },
      2: {
        title: 'Hoe kos jou optel',
        textOne:
          'Jou brein het ’n egalige toevoer van energie nodig. Gereelde maaltye spaar jou die bewerige, kortgebakerde uur voor aandete.',
        textTwo:
          'Vis, neute, bone en groen blaargroente bring dit waaruit jou brein en senuwees gebou is.',
        textThree:
          'En as jy ’n behoorlike aandete net vir jouself kook, sê dit dat jy die moeite werd is.',
      },
      3: {
        title: 'Klein beloftes tel',
        textOne:
          'Selfvertroue groei wanneer jy jou woord aan jouself hou. Maak dus beloftes wat jy op ’n slegte dag kan nakom.',
        textTwo:
          '“’n Groente by elke aandete” sal werk. “Nooit weer sjokolade nie” sal nie. Elke klein belofte wat jy nakom, maak die volgende een ’n bietjie makliker.',
      },
      4: {
        title: 'Pas jou woorde op',
        textOne:
          'Luister hoe jy ná ’n groot maaltyd met jouself praat. Sou jy dit vir ’n vriend sê?',
        textTwo:
          'Probeer feite in plaas van oordele. “Ek het meer geëet as wat ek nodig gehad het, en ek was gestres” is iets waarmee jy kan werk. “Ek het geen dissipline nie” is nie eens waar nie.',
      },
      5: {
        title: 'Jou eie maatstaf',
        textOne:
          'Die liggame in jou feed is geposeer, belig en geredigeer. Om joune daarmee te vergelyk, is ’n speletjie wat niemand wen nie.',
        textTwo:
          'Vergelyk jouself met wie jy verlede maand was. Slaap jy beter? Voel die trappe korter? Dit is ook resultate, en geen skaal sal dit wys nie.',
      },
      6: {
        title: 'Wees aan jou eie kant',
        textOne:
          'Daar sal dae wees waarop niks volgens plan gaan nie. Dit hoort by elke verandering wat hou.',
        textTwo:
          'Eet jou volgende maaltyd asof niks gebeur het nie. As gedagtes oor kos of jou liggaam baie van jou dag opneem, praat met iemand wat jy vertrou of met ’n dokter. Dit is ook krag.',
      },
    },
  },
  7: {
    title: 'Hoe om gesond inkopies te doen',
    slides: {
      1: {
        title: 'Eet eers, koop dan',
        textOne:
          '’n Leë maag maak die trollie vol. Wanneer jy honger is, lyk alles na ’n goeie idee, veral wat jy in die motor kan eet.',
        textTwo:
          'Eet ’n happie voor jy gaan. Dis die goedkoopste manier om minder koekies huis toe te bring, en dit verg geen wilskrag nie.',
      },
      2: {
        title: 'Skryf ’n lys',
        textOne:
          'Beplan drie of vier aandetes, kyk wat reeds in die yskas is, en skryf die res neer. Die lys doen die dinkwerk vir jou.',
        textTwo:
          'Los een aand oop vir oorskiet. Jy gooi minder weg, en jy sal bly wees daaroor op die dag wanneer alles langer neem.',
      },
      3: {
        title: 'Begin met die groen goed',
        textOne:
          'Begin in die vrugte- en groente-afdeling en vul ’n goeie deel van jou trollie daar. Wat in seisoen is, smaak die beste en kos minder.',
        textTwo:
          'Kies een ding wat jy selde koop. ’n Vinkelbol of ’n pak lensies kan nuwe lewe in ’n moeë spyskaart bring.',
      },
      4: {
        title: 'Bevrore is reg',
        textOne:
          'Bevrore groente word ryp gepluk en kort daarna gevries, so dit behou die meeste van sy vitamiene. Dit wag ook geduldig tot jy dit nodig het.',
        textTwo:
          'Dieselfde geld vir ingemaakte bone, tamaties en vis. Kies dié sonder bygevoegde suiker en met min sout.',
      },
      5: {
        title: 'Lees die agterkant',
        textOne:
          'Die bestanddele staan volgens gewig, met die grootste hoeveelheid eerste. Die eerste drie sê vir jou die meeste van wat jy moet weet.',
        textTwo:
          'Om twee produkte te vergelyk, kyk na die waardes per 100 gram. Porsiegroottes op die pakkie is dikwels kleiner as enigiemand se regte porsie.',
      },
      6: {
        title: 'Maak dit tuis maklik',
        textOne:
          'Wat nie in jou kombuis is nie, kan jou nie snags roep nie. As roomys moeilik is om te weerstaan, koop ’n enkele een wanneer jy lus is.',
        textTwo:
          'Was en sny ’n paar groentes sodra jy terug is. Tien minute nou, en die gesonde keuse is die hele week die vinnige een.',
      },
    },
  },
  8: {
    title: 'Moet jy ontbyt of aandete oorslaan?',
    slides: {
      1: {
        title: 'Die kort antwoord',
        text: 'Slaan die maaltyd oor wat jy die minste sal mis. As jy sestien uur vas, moet een hoofmaaltyd gewoonlik wyk, en albei maniere kan werk. Op die ou end besluit jou eetlus, jou werk en die mense saam met wie jy graag eet. ’n Plan wat by jou lewe pas, is een wat jy volgende maand nog sal volg.',
      },
      2: {
        title: 'Sonder ontbyt',
        textOne:
          'Dit pas jou as jy nooit soggens honger is nie. Koffie of tee sonder melk en suiker dra jou tot by ’n laat eerste maaltyd.',
        textTwo:
          'Jy behou aandete saam met jou familie of vriende. Sorg net dat middagete ’n regte maaltyd is, anders word die aand dalk een lang gepeusel.',
      },
      3: {
        title: 'Sonder aandete',
        textOne:
          'Dit pas vroegopstaners wat honger wakker word. Jy eet wanneer jy aktief is en gaan slaap met ’n ligte maag.',
        textTwo:
          'Jou liggaam hanteer koolhidrate ook ’n bietjie beter vroeg in die dag. Die moeilike deel is sosiaal, want die meeste uitnodigings is vir die aand.',
      },
      4: {
        title: 'Luister na jou dag',
        textOne:
          'Oefen jy soggens? Dan sal ’n ontbyt daarna jou goed doen. Werk jy laat? Dan sal ’n vroeë laaste maaltyd ’n stryd wees.',
        textTwo:
          'Probeer een manier vir ’n week of twee, en skryf neer hoe jy slaap, werk en voel. Probeer dan die ander. Jou eie notas klop enige reël.',
      },
      5: {
        title: 'Nie een nie is ook reg',
        text: 'Jy hoef niks oor te slaan om gewig te verloor nie. Drie kleiner maaltye per dag kan tot dieselfde resultaat lei, en vir baie mense is dit makliker om mee saam te leef. As ’n oorgeslaande maaltyd jou heeldag aan kos laat dink, is dit ’n goeie rede om ’n ander pad te kies.',
      },
      6: {
        title: 'Laat dit werk',
        textOne:
          'Hou jou ure elke dag min of meer dieselfde, naweke ook. Jou honger leer die rooster binne ’n week of so.',
        textTwo:
          'Sit proteïen en groente in die maaltye wat oorbly, want hulle het nou meer om te doen. En drink genoeg, want dors trek graag soos honger aan.',
      },
    },
  },
  9: {
    title: 'Is dit goed om saam met maaltye te drink?',
    slides: {
      1: {
        title: '’n Ou waarskuwing',
        textOne:
          'Dalk het jy gehoor dat water aan tafel jou maagsappe verdun en spysvertering bederf. Dit klink logies.',
        textTwo:
          'Maar jou maag is nie ’n glas met ’n vaste mengsel nie. Dit maak soveel suur as wat die maaltyd nodig het, en ’n glas water keer dit nie om sy werk te doen nie.',
      },
      2: {
        title: 'Wat water doen',
        text: 'Water maak jou kos sagter en help dit op pad. Dit maak ook plek vir pouses: ’n slukkie tussen happe maak jou stadiger, en jy kom gouer agter dat jy vol is. As jy baie vesel eet, het jy die water nog meer nodig, want vesel kan net sy werk doen as dit iets het om op te suig.',
      },
      3: {
        title: 'Voor die maaltyd',
        textOne:
          '’n Glas water kort voor jy eet, kan die skerp kant van jou honger wegneem. Party mense eet so ’n bietjie minder.',
        textTwo:
          'Dis ’n eenvoudige truuk sonder nadele vir die meeste van ons. As groot glase jou opgeblaas laat voel, neem klein slukkies en versprei dit oor die dag.',
      },
      4: {
        title: 'Let op die kalorieë',
        textOne:
          'Sap, koeldrank, bier en soet koffie bring kalorieë wat jou skaars vol maak. Twee glase by aandete kan soveel soos ’n tweede porsie wees.',
        textTwo:
          'Maak water jou alledaagse drankie, en behandel die ander as wat hulle is. Suurlemoen, kruisement of komkommer help as gewone water jou verveel.',
      },
      5: {
        title: 'Koffie en tee',
        textOne:
          'Koffie en swart of groen tee maak dit vir jou liggaam moeiliker om yster uit plante op te neem. Dit maak saak as jou yster laag is.',
        textTwo:
          'Drink dit liewer ’n uur of so ná die maaltyd. ’n Bietjie lemoensap of soetrissie by jou lensies doen die teenoorgestelde en help die yster in.',
      },
      6: {
        title: 'Nou ja, gesondheid!',
        text: 'Drink saam met jou maaltye as jy wil, en los dit as jy liewer nie wil nie. Jou dors is op die meeste dae ’n goeie gids. Op warm dae, wanneer jy oefen, en soos jy ouer word, drink ’n bietjie voor jy dors voel. As jou dokter vir jou ’n perk gestel het, is dit die een wat geld.',
      },
    },
  },
  10: {
    title: 'Wat vas vir jou liggaam en gees doen',
    slides: {
      1: {
        title: 'Die eerste ure',
        textOne:
          'Ná ’n maaltyd leef jou liggaam van wat jy pas geëet het en sit die res opsy. Insulien, die hormoon wat die bêrewerk doen, is hoog.',
        textTwo:
          '’n Paar uur later daal dit, en die pad na jou reserwes gaan oop. Jy sal nie veel agterkom nie, behalwe dalk ’n maag wat grom.',
      },
      2: {
        title: 'Die groot oorskakeling',
        textOne:
          'Wanneer die suiker wat in jou lewer gestoor is, min raak, verbrand jou liggaam meer vet. Vir baie mense begin dit ná omtrent twaalf uur.',
        textTwo:
          '’n Deel van die vet word ketone, wat jou brein as brandstof kan gebruik. Hoe gou dit gebeur, hang af van jou laaste maaltyd en hoeveel jy beweeg.',
      },
      3: {
        title: 'Tyd om op te ruim',
        textOne:
          'Selle haal verslete dele uitmekaar en gebruik dit weer. Vas skyn dié skoonmaak aan te moedig, ten minste by diere.',
        textTwo:
          'Hoeveel ’n daaglikse vas vir mense doen, word nog bestudeer. Dis ’n mooi gedagte, maar geen rede om langer honger te bly as wat reg voel nie.',
      },
      4: {
        title: '’n Helderder kop?',
        textOne:
          'Party mense voel wakker en gefokus terwyl hulle vas. Ander kry hoofpyn en ’n kort humeur, veral in die eerste week.',
        textTwo:
          'Albei kom dikwels voor. Drink genoeg, en kies ’n korter vas as dit nie verbygaan nie. As jy bewerig, flou of verward voel, hou op vas en eet dadelik iets soets.',
      },
      5: {
        title: '’n Rustiger eetlus',
        textOne:
          'Vaste ure maak ’n einde aan die gedurige vraag of jy iets kleins moet eet. Vir baie mense is dit die beste deel.',
        textTwo:
          'Jy leer ook dat honger nie ’n alarm is nie. Dit kom, dit gaan, en jy kan besluit wat om daaraan te doen. Dit help ook op dae sonder vas.',
      },
    },
  },
};
