export const stories = {
  1: {
    title: 'Je cukor naozaj škodlivý?',
    slides: {
      1: {
        title: 'Cukor nie je jed',
        textOne:
          'Telo poháňa glukóza, jednoduchý cukor. Získava ju z ovocia, chleba, ryže a mlieka rovnako ako z cukríkov.',
        textTwo:
          'Dôležité je, koľko cukru jete, ako často a čo je k nemu. Lyžička v káve dobrý deň nepokazí.',
      },
      2: {
        title: 'Prirodzený, či pridaný?',
        text: 'Cukor v jablku prichádza s vodou a vlákninou, takže sa do krvi dostáva pomaly a zasýti. Cukor v limonáde neprináša takmer nič ďalšie: za minútu vypijete toľko cukru ako v niekoľkých jablkách a hlad vám zostane. Preto lekárom robí starosti pridaný cukor, a nie ovocie.',
      },
      3: {
        title: 'Kde sa skrýva',
        textOne:
          'Kečup, ochutený jogurt, granola, šalátový dresing a ľadový čaj bývajú sladšie, než sa zdajú.',
        textTwo:
          'Čítajte zloženie. Sirup, med, koncentrát šťavy a väčšina slov, ktoré sa končia na „óza“, sú cukor. Ak je niektoré z nich na začiatku zoznamu, držíte v ruke dezert.',
      },
      4: {
        title: 'Prečo chcete viac',
        textOne:
          'Sladké jedlo je rýchla energia a mozog vás odmení, keď ho nájdete. Bolo to užitočné, kým sladké znamenalo zrelé lesné ovocie. Pri automate s čokoládami je to menej užitočné.',
        textTwo:
          'Chute sú najsilnejšie, keď ste unavení, v strese alebo ste vynechali jedlo. Spánok a poriadny obed zmôžu viac než pevná vôľa.',
      },
      5: {
        title: 'Sladká rovnováha',
        textOne:
          'Dezert si dajte po jedle, nie samostatne. Postačí vám menej a hladina cukru v krvi bude stúpať miernejšie.',
        textTwo:
          'Uberajte po malých krokoch, každý týždeň trochu menej do kávy. Chuť si zvykne a jedného dňa sa vám pôvodné množstvo bude zdať priveľmi sladké.',
      },
    },
  },
  2: {
    title: 'Pôst: mýty a fakty',
    slides: {
      1: {
        title: 'Mýtus: Budete hladovať',
        textOne:
          'Vydržať cez noc bez jedla zvládne telo každý deň. Práve na to si z jedál odkladá energiu.',
        textTwo:
          'Hlad prichádza vo vlnách a často sám prejde. Pomôže voda, čaj alebo čierna káva. Ak sa vám točí hlava alebo vám nie je dobre, prestaňte a najedzte sa.',
      },
      2: {
        title: 'Mýtus: Svaly zmiznú',
        textOne:
          'Šestnásťhodinový pôst vás o svaly nepripraví. Telo najprv siahne po zásobách cukru a tuku.',
        textTwo:
          'Svaly ubúdajú, keď celé týždne jete príliš málo a takmer sa nehýbete. V čase jedenia si doprajte dosť bielkovín a ďalej dvíhajte, noste a choďte po schodoch.',
      },
      3: {
        title: 'Mýtus: Jedzte čokoľvek',
        textOne:
          'Pôst určuje čas jedál, nie ich obsah. Osem hodín bohato stačí na celodennú dávku čipsov.',
        textTwo:
          'Ak pôst pomáha s váhou, je to preto, že ľudia v kratšom okne zjedia menej. So zeleninou, bielkovinami a celozrnnými potravinami je to ľahšie.',
      },
      4: {
        title: 'Mýtus: Dlhší je lepší',
        text: 'Pôst, ktorý viete zopakovať, má väčšiu cenu než hrdinský pôst, ktorého sa bojíte. Mnohým ľuďom vyhovuje dvanásť až šestnásť hodín, z toho polovicu prespia. Veľmi dlhé pôsty vás môžu oslabiť a skončiť sa nájazdom na chladničku. Skúšajte ich, len ak s tým súhlasí váš lekár.',
      },
      5: {
        title: 'Fakt: Nie je pre každého',
        textOne:
          'Pôst nie je vhodný pre deti a dospievajúcich, v tehotenstve, pri dojčení ani pre nikoho, kto mal poruchu príjmu potravy.',
        textTwo:
          'Ak máte cukrovku alebo užívate lieky s jedlom, poraďte sa najprv s lekárom. A ak vám pôst nesedí, pravidelné jedlá vás k cieľu dovedú rovnako dobre.',
      },
    },
  },
  3: {
    title: 'Prečo jesť s blízkymi',
    slides: {
      1: {
        title: 'Viac než jedlo',
        textOne:
          'Spoločné jedlo je prestávka, rozhovor a dôvod sadnúť si. Na tom, čo je na tanieri, záleží takmer až potom.',
        textTwo:
          'Netreba hostinu. Polievka a chlieb s niekým, koho máte radi, spravia pekný večer a nikto si nebude pamätať, či k sebe ladili obrúsky.',
      },
      2: {
        title: 'Spomalíte',
        text: 'Rozprávať sa a zároveň hltať večeru je ťažké. Medzi dvoma príbehmi vidlička oddychuje a žalúdok dostane čas povedať mozgu, že už má dosť. Chvíľu to trvá a tanier zjedený osamote pred obrazovkou býva dovtedy často prázdny.',
      },
      3: {
        title: 'Lepšie varíte',
        textOne:
          'Málokto pečie celý plech zeleniny len pre seba. Pre dvoch či štyroch to zrazu dáva zmysel.',
        textTwo:
          'Podeľte sa aj o prácu. Jeden krája, druhý mieša, tretí prestiera. Odkukáte si navzájom triky a možno zostane aj na zajtrajší obed.',
      },
      4: {
        title: 'Deti sa pozerajú',
        textOne:
          'Deti sa učia jesť tým, že sledujú ostatných. Rodič, ktorému chutí brokolica, presvedčí viac než akákoľvek reč o nej.',
        textTwo:
          'Nechajte ich, aby si naložili samy a rozhodli, koľko chcú. Nové jedlo si často žiada veľa pokusov, preto ho ponúkajte ďalej, bez nátlaku.',
      },
      5: {
        title: 'Telefóny nepozývame',
        text: 'Odložte telefóny do inej miestnosti alebo ich aspoň otočte displejom nadol. Pár minút je to zvláštne a potom sa rozprúdi reč. Ak chcete jedlo zaznamenať, odfoťte ho skôr, než si sadnete. Všetko ostatné počká, kým budú taniere prázdne.',
      },
      6: {
        title: 'Začnite jedným jedlom',
        textOne:
          'Ak sa vaše dni nezhodujú, vyberte si jedno pevné jedlo v týždni. Nedeľné raňajky sa rátajú rovnako ako večera.',
        textTwo:
          'Žijete sami? Pozvite suseda, naobedujte sa s kolegyňou alebo zavolajte priateľovi, kým obaja varíte. Spoločnosť sa dá naplánovať rovnako ako nákup.',
      },
    },
  },
  4: {
    title: 'Ako vybrať dobré občerstvenie?',
    slides: {
      1: {
        title: 'Ste hladní?',
        textOne:
          'Skôr než otvoríte skrinku, opýtajte sa sami seba, či by ste si teraz dali obyčajné jablko. Ak áno, ste hladní.',
        textTwo:
          'Ak pomôže jedine sušienka, možno ste unavení, znudení alebo smädní. Dajte si pohár vody a pár minút na čerstvom vzduchu a potom uvidíte.',
      },
      2: {
        title: 'Myslite vo dvojiciach',
        textOne:
          'Dobré občerstvenie má dve časti: niečo s vlákninou a niečo s bielkovinami alebo tukom. Spolu vás udržia až do večere.',
        textTwo:
          'Skúste jablko a arašidové maslo, mrkvu a hummus, lesné ovocie a jogurt alebo krekry a syr. Každé máte hotové asi za minútu.',
      },
      3: {
        title: 'Strážte si porciu',
        textOne:
          'Orechy sú výborné jedlo a veľmi ľahko sa s nimi preženie. Malá hrsť je občerstvenie, pol vrecka je už hlavné jedlo.',
        textTwo:
          'Dajte si porciu do misky a balenie odložte. Vychutnáte si ju viac než z vrecka, lebo si všimnete, že jete.',
      },
      4: {
        title: 'Nenechajte sa zmiasť',
        textOne:
          'Mnohé tyčinky, smoothie a zeleninové čipsy vyzerajú zdravo, a pritom majú blízko k cukríkom. Predná strana obalu je reklama.',
        textTwo:
          'Otočte ho. Krátky zoznam zložiek, aké nájdete v kuchyni, je dobré znamenie. Rovnako aj viac vlákniny a bielkovín než cukru.',
      },
      5: {
        title: 'Majte ho poruke',
        textOne:
          'Jeme to, čo uvidíme ako prvé. Ovocie dajte na stôl a nakrájanú zeleninu dopredu v chladničke. Sušienky môžu bývať na najvyššej polici.',
        textTwo:
          'Na dlhé dni si niečo vezmite so sebou, napríklad orechy, banán alebo varené vajce. Vyjde to lacnejšie než v pekárni a dobrý výber už máte za sebou.',
      },
    },
  },
  5: {
    title: 'Ako šetrne ukončiť pôst',
    slides: {
      1: {
        title: 'Pomaly',
        textOne:
          'Po mnohých hodinách bez jedla by žalúdok rád začal pokojne. Začnite pohárom vody a malou porciou.',
        textTwo:
          'Jedzte pomaly a pár minút počkajte, kým si pridáte. Možno zistíte, že potrebujete oveľa menej, než si myslia vaše hladné oči.',
      },
      2: {
        title: 'Dobré prvé sústa',
        text: 'Vyberte si niečo jemné a jednoduché: jogurt s lesným ovocím, praženicu, ovsenú kašu, zeleninovú polievku alebo banán s pár orechmi. Ľahko sa trávia a prinesú trochu bielkovín alebo vlákniny. Poriadne jedlo môže prísť o hodinu, keď sa chuť do jedla upokojí.',
      },
      3: {
        title: 'Čo môže počkať',
        textOne:
          'Vyprážané jedlá, pálivé korenie a veľké kopy surovej zeleniny vám môžu na prázdny žalúdok spôsobiť kŕče.',
        textTwo:
          'Po sladkostiach a džúse hladina cukru v krvi vyskočí, zasa klesne a čoskoro budete znova hladní. Aj alkohol zaberie silnejšie, preto si ho nechajte na neskôr alebo ho vynechajte.',
      },
      4: {
        title: 'Naplánujte si to vopred',
        text: 'Najhoršia chvíľa na rozhodovanie, čo jesť, je tá, keď už môžete. Prvé jedlo si pripravte, kým ste ešte v pohode: večer namočte ovsené vločky, uvarte pár vajec alebo zmrazte polievku po porciách. Koniec pôstu potom bude potešením, nie núdzovým stavom.',
      },
      5: {
        title: 'Jedlá potom',
        textOne:
          'Hodiny bez jedla nemusíte doháňať. Jedzte bežné jedlá, kým nebudete príjemne sýti.',
        textTwo:
          'Polovicu taniera naplňte zeleninou a pridajte bielkoviny, celozrnné potraviny a trochu oleja. Lepšie sa vyspíte a ďalší pôst sa vám začne ľahšie.',
      },
    },
  },
  6: {
    title: 'Dobrým jedlom k sebavedomiu',
    slides: {
      1: {
        title: 'Jedlo nie je skúška',
        textOne:
          'Nie ste dobrí preto, že ste si dali šalát, ani zlí preto, že ste si dali hranolčeky. Jedlo si o vás nič nemyslí.',
        textTwo:
          'Ľuďom, ktorí prestanú mať výčitky, sa často ľahšie stravuje zdravo. Nemajú sa proti čomu búriť ani čo naprávať.',
      },
      2: {
        title: 'Ako jedlo dvíha náladu',
        textOne:
          'Mozog potrebuje stály prísun energie. Pravidelné jedlá vás ušetria roztrasenej a podráždenej hodiny pred večerou.',
        textTwo:
          'Ryby, orechy, strukoviny a listová zelenina prinášajú to, z čoho sa stavia mozog a nervy.',
        textThree: 'A uvariť si poriadnu večeru len pre seba znamená, že vám na sebe záleží.',
      },
      3: {
        title: 'Malé sľuby sa rátajú',
        textOne:
          'Sebavedomie rastie, keď dodržíte slovo, ktoré ste si dali. Sľubujte si preto to, čo splníte aj v zlý deň.',
        textTwo:
          '„Zelenina ku každej večeri“ postačí. „Už nikdy čokoláda“ nie. Každý malý sľub, ktorý dodržíte, uľahčí ten ďalší.',
      },
      4: {
        title: 'Pozor na slová',
        textOne:
          'Počúvajte, ako sa so sebou rozprávate po veľkom jedle. Povedali by ste to priateľovi?',
        textTwo:
          'Namiesto rozsudkov skúste holé fakty. S vetou „Bolo toho viac, než treba, a mám za sebou stresujúci deň“ sa dá pracovať. „Nemám žiadnu disciplínu“ ani nie je pravda.',
      },
      5: {
        title: 'Vaše vlastné meradlo',
        textOne:
          'Postavy na sociálnych sieťach sú naaranžované, nasvietené a upravené. Porovnávať sa s nimi je hra, v ktorej nevyhrá nikto.',
        textTwo:
          'Porovnávajte sa s tým, akí ste boli pred mesiacom. Spíte lepšie? Zdajú sa vám schody kratšie? Aj to sú výsledky a žiadna váha ich neukáže.',
      },
      6: {
        title: 'Buďte na svojej strane',
        textOne: 'Prídu dni, keď nič nepôjde podľa plánu. Patria ku každej zmene, ktorá vydrží.',
        textTwo:
          'Ďalšie jedlo zjedzte, akoby sa nič nestalo. Ak vám myšlienky na jedlo alebo na vaše telo zaberajú veľkú časť dňa, porozprávajte sa s niekým, komu veríte, alebo s lekárom. Aj to je sila.',
      },
    },
  },
  7: {
    title: 'Ako zdravo nakupovať potraviny',
    slides: {
      1: {
        title: 'Najprv jesť, potom nakúpiť',
        textOne:
          'Prázdny žalúdok plní košík. Keď ste hladní, všetko vyzerá ako dobrý nápad, najmä to, čo sa dá zjesť už v aute.',
        textTwo:
          'Pred odchodom si dajte niečo malé. Je to najlacnejší spôsob, ako priniesť domov menej sušienok, a nestojí žiadnu vôľu.',
      },
      2: {
        title: 'Napíšte si zoznam',
        textOne:
          'Naplánujte tri či štyri večere, pozrite sa, čo už máte v chladničke, a zvyšok si zapíšte. Zoznam bude myslieť za vás.',
        textTwo:
          'Jeden večer nechajte voľný na zvyšky. Vyhodíte menej a poteší vás to v deň, keď všetko trvá dlhšie.',
      },
      3: {
        title: 'Začnite zeleninou',
        textOne:
          'Choďte najprv k ovociu a zelenine a naplňte tam dobrú časť košíka. Čo je práve v sezóne, chutí najlepšie a stojí menej.',
        textTwo:
          'Vyberte si jednu vec, ktorú kupujete zriedka. Hľuza fenikla alebo vrecko šošovice vie unavený jedálniček priviesť späť k životu.',
      },
      4: {
        title: 'Mrazené je v poriadku',
        textOne:
          'Mrazená zelenina sa zberá zrelá a krátko nato sa zmrazí, takže si uchová väčšinu vitamínov. A trpezlivo čaká, kým ju budete potrebovať.',
        textTwo:
          'To isté platí pre fazuľu, paradajky a ryby v konzerve. Vyberajte tie bez pridaného cukru a s malým množstvom soli.',
      },
      5: {
        title: 'Čítajte zadnú stranu',
        textOne:
          'Zložky sú zoradené podľa hmotnosti, najväčšie množstvo je prvé. Prvé tri vám povedia väčšinu toho, čo potrebujete vedieť.',
        textTwo:
          'Ak chcete porovnať dva výrobky, pozrite si hodnoty na 100 gramov. Porcie uvedené na obale bývajú menšie než tie skutočné.',
      },
      6: {
        title: 'Uľahčite si to doma',
        textOne:
          'Čo v kuchyni nemáte, to vás v noci nezavolá. Ak zmrzline ťažko odolávate, kúpte si jednu, keď na ňu máte chuť.',
        textTwo:
          'Hneď po návrate umyte a nakrájajte trochu zeleniny. Desať minút teraz a zdravá voľba bude celý týždeň tá najrýchlejšia.',
      },
    },
  },
  8: {
    title: 'Vynechať raňajky, alebo večeru?',
    slides: {
      1: {
        title: 'Krátka odpoveď',
        text: 'Vynechajte to jedlo, ktoré vám bude chýbať menej. Pri šestnásťhodinovom pôste zvyčajne musí vypadnúť jedno hlavné jedlo a fungovať môžu obe možnosti. Nakoniec rozhodne vaša chuť do jedla, práca a ľudia, s ktorými radi jete. Plán, ktorý sa hodí k vášmu životu, budete dodržiavať aj o mesiac.',
      },
      2: {
        title: 'Bez raňajok',
        textOne:
          'Hodí sa, ak ráno nikdy nemáte hlad. Káva alebo čaj bez mlieka a cukru vás prenesú k neskorému prvému jedlu.',
        textTwo:
          'Večera s rodinou či priateľmi vám zostane. Len dbajte na to, aby bol obed poriadne jedlo, inak sa večer môže zmeniť na jedno dlhé maškrtenie.',
      },
      3: {
        title: 'Bez večere',
        textOne:
          'Hodí sa pre ranné vtáčatá, ktoré sa budia hladné. Jete, keď ste aktívni, a spať idete s ľahkým žalúdkom.',
        textTwo:
          'Telo si skôr počas dňa aj o niečo lepšie poradí so sacharidmi. Ťažká je spoločenská stránka, lebo väčšina pozvaní býva na večer.',
      },
      4: {
        title: 'Riaďte sa svojím dňom',
        textOne:
          'Cvičíte ráno? Potom vám dobre padnú raňajky po tréningu. Pracujete dlho do večera? Potom bude skoré posledné jedlo boj.',
        textTwo:
          'Skúšajte jeden spôsob týždeň či dva a zapisujte si, ako spíte, pracujete a ako sa cítite. Potom skúste druhý. Vlastné poznámky sú lepšie než akékoľvek pravidlo.',
      },
      5: {
        title: 'Nevynechať nič? Aj to sa dá',
        text: 'Aby ste schudli, nemusíte nič vynechávať. Tri menšie jedlá denne môžu viesť k rovnakému výsledku a mnohým ľuďom sa s nimi žije ľahšie. Ak pri vynechanom jedle myslíte celý deň na jedlo, je to dobrý dôvod zvoliť si inú cestu.',
      },
      6: {
        title: 'Ako na to',
        textOne:
          'Jedzte každý deň približne v rovnakom čase, aj cez víkend. Hlad sa nový rozvrh naučí asi za týždeň.',
        textTwo:
          'Do jedál, ktoré zostali, dajte bielkoviny a zeleninu, lebo teraz majú viac práce. A pite dosť, smäd sa rád tvári ako hlad.',
      },
    },
  },
  9: {
    title: 'Je dobré piť pri jedle?',
    slides: {
      1: {
        title: 'Staré varovanie',
        textOne:
          'Možno ste počuli, že voda pri stole riedi žalúdočné šťavy a kazí trávenie. Znie to logicky.',
        textTwo:
          'Žalúdok však nie je pohár s pevne danou zmesou. Vytvorí toľko kyseliny, koľko jedlo potrebuje, a nápoj mu v práci nezabráni.',
      },
      2: {
        title: 'Čo robí voda',
        text: 'Voda jedlo zmäkčí a pomôže mu na ceste. Vytvára aj prestávky: dúšok medzi sústami vás spomalí a skôr si všimnete, že ste sýti. Ak jete veľa vlákniny, potrebujete vodu ešte viac, lebo vláknina môže robiť svoju prácu, len keď má čo nasať.',
      },
      3: {
        title: 'Pred jedlom',
        textOne:
          'Pohár vody krátko pred jedlom môže zmierniť najväčší hlad. Niektorí ľudia potom zjedia o niečo menej.',
        textTwo:
          'Je to jednoduchý trik, ktorý väčšine z nás neuškodí. Ak vás veľa tekutín naraz nafukuje, pite po malých dúškoch a rozdeľte ich na celý deň.',
      },
      4: {
        title: 'Pozor na kalórie',
        textOne:
          'Džús, limonáda, pivo a sladená káva prinášajú kalórie, ktoré takmer nezasýtia. Dva poháre k večeri sa môžu vyrovnať ďalšej porcii.',
        textTwo:
          'Nech je vaším každodenným nápojom voda a ostatné berte ako to, čím sú. Ak vás čistá voda nudí, pomôže citrón, mäta alebo uhorka.',
      },
      5: {
        title: 'Káva a čaj',
        textOne:
          'Káva a čierny či zelený čaj sťažujú telu vstrebávanie železa z rastlín. Dôležité je to vtedy, keď máte železa málo.',
        textTwo:
          'Dajte si ich radšej asi hodinu po jedle. Trochu pomarančového džúsu alebo paprika k šošovici urobia opak a vstrebávaniu železa pomôžu.',
      },
      6: {
        title: 'Tak teda na zdravie!',
        text: 'Pite pri jedle, ak vám to vyhovuje, a nepite, ak nie. Smäd je väčšinou dobrý radca. V horúce dni, pri cvičení a s pribúdajúcim vekom sa napite trochu skôr, než pocítite smäd. Ak vám lekár určil limit, platí ten jeho.',
      },
    },
  },
  10: {
    title: 'Čo robí pôst s telom a mysľou',
    slides: {
      1: {
        title: 'Prvé hodiny',
        textOne:
          'Po jedle telo žije z toho, čo ste práve zjedli, a zvyšok si odkladá. Hladina inzulínu, hormónu, ktorý ukladanie riadi, je vysoká.',
        textTwo:
          'O niekoľko hodín klesne a otvorí sa cesta k vašim zásobám. Veľa z toho nespozorujete, azda len škŕkanie v žalúdku.',
      },
      2: {
        title: 'Veľké prepnutie',
        textOne:
          'Keď sa míňa cukor uložený v pečeni, telo spaľuje viac tuku. U mnohých ľudí sa to začína asi po dvanástich hodinách.',
        textTwo:
          'Časť tuku sa zmení na ketóny, ktoré môže mozog využiť ako palivo. Ako skoro sa to stane, závisí od posledného jedla a od toho, koľko sa hýbete.',
      },
      3: {
        title: 'Čas na upratovanie',
        textOne:
          'Bunky rozoberajú opotrebované časti a znova ich použijú. Zdá sa, že pôst toto čistenie podporuje, aspoň u zvierat.',
        textTwo:
          'Koľko denný pôst prináša ľuďom, sa ešte skúma. Je to pekná myšlienka, ale nie dôvod hladovať dlhšie, než je vám príjemné.',
      },
      4: {
        title: 'Jasnejšia hlava?',
        textOne:
          'Niektorí ľudia sa počas pôstu cítia bdelí a sústredení. Iných bolí hlava a ľahko ich niečo podráždi, najmä v prvom týždni.',
        textTwo:
          'Oboje je časté. Pite dosť, a ak to neprejde, zvoľte si kratší pôst. Ak sa trasiete, je vám na odpadnutie alebo ste zmätení, pôst prerušte a hneď zjedzte niečo sladké.',
      },
      5: {
        title: 'Pokojnejšia chuť do jedla',
        textOne:
          'Pevný čas jedla ukončí večnú otázku, či si dať ešte niečo malé. Pre mnohých je to na tom to najlepšie.',
        textTwo:
          'Naučíte sa aj to, že hlad nie je poplach. Príde, odíde a vy sa môžete rozhodnúť, čo s ním. Pomáha to aj v dňoch bez pôstu.',
      },
    },
  },
};
