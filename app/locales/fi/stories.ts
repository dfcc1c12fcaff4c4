export const stories = {
  1: {
    title: 'Onko sokeri oikeasti pahasta?',
    slides: {
      1: {
        title: 'Sokeri ei ole myrkkyä',
        textOne:
          'Kehosi käy glukoosilla, yksinkertaisella sokerilla. Se valmistaa sitä hedelmistä, leivästä, riisistä ja maidosta siinä missä karkistakin.',
        textTwo:
          'Olennaista on, kuinka paljon syöt, kuinka usein ja mitä muuta samalla tulee. Lusikallinen kahvissa ei pilaa hyvää päivää.',
      },
      2: {
        title: 'Luontaista vai lisättyä?',
        text: 'Omenan sokeri tulee veden ja kuidun kanssa, joten se imeytyy vereen hitaasti ja täyttää vatsan. Limsan sokerin mukana ei tule juuri muuta: voit juoda muutaman omenan sokerit minuutissa ja olla yhä nälkäinen. Siksi lääkärit ovat huolissaan lisätystä sokerista eivätkä hedelmistä.',
      },
      3: {
        title: 'Mihin se piiloutuu',
        textOne:
          'Ketsuppi, maustettu jogurtti, granola, salaatinkastike ja jäätee ovat usein makeampia kuin miltä ne maistuvat.',
        textTwo:
          'Lue ainesosaluettelo. Siirappi, hunaja, mehutiiviste ja useimmat “oosi”-loppuiset sanat ovat sokeria. Jos jokin niistä on luettelon alkupäässä, kädessäsi on jälkiruoka.',
      },
      4: {
        title: 'Miksi haluat lisää',
        textOne:
          'Makea on nopeaa energiaa, ja aivosi palkitsevat sinut sen löytämisestä. Siitä oli hyötyä, kun makea tarkoitti kypsiä marjoja. Välipala-automaatin vieressä hyöty on pienempi.',
        textTwo:
          'Mieliteot ovat voimakkaimmillaan, kun olet väsynyt tai stressaantunut tai ateria on jäänyt väliin. Uni ja kunnon lounas auttavat enemmän kuin tahdonvoima.',
      },
      5: {
        title: 'Makea tasapaino',
        textOne:
          'Syö jälkiruoka aterian päälle äläkä yksinään. Vähempi riittää, ja verensokerisi nousee loivemmin.',
        textTwo:
          'Vähennä pienin askelin, joka viikko hieman vähemmän kahviin. Makuaistisi sopeutuu, ja jonain päivänä entinen määrä tuntuu aivan liian makealta.',
      },
    },
  },
  2: {
    title: 'Myytit ja totuus paastosta',
    slides: {
      1: {
        title: 'Myytti: näännyt nälkään',
        textOne:
          'Yön yli syömättä oleminen on jotain, mitä kehosi tekee joka päivä. Se panee aterioista energiaa talteen juuri tätä varten.',
        textTwo:
          'Nälkä tulee aaltoina ja menee usein itsestään ohi. Vesi, tee tai musta kahvi auttaa sen yli. Jos sinua huimaa tai voit huonosti, lopeta ja syö.',
      },
      2: {
        title: 'Myytti: lihakset sulavat',
        textOne:
          'Kuudentoista tunnin paasto ei vie lihaksiasi. Kehosi turvautuu ensin sokeri- ja rasvavarastoihinsa.',
        textTwo:
          'Lihakset hupenevat, kun syöt viikkokausia liian vähän etkä juuri liiku. Saa riittävästi proteiinia, kun syöt, ja jatka nostamista, kantamista ja portaiden kävelyä.',
      },
      3: {
        title: 'Myytti: syö mitä vain',
        textOne:
          'Paasto määrää aterioiden ajan, ei sitä, mitä niissä on. Kahdeksassa tunnissa ehtii hyvin syödä koko päivän verran sipsejä.',
        textTwo:
          'Kun paasto auttaa painonhallinnassa, syynä on se, että lyhyemmässä ajassa syödään vähemmän. Vihannekset, proteiini ja täysjyvä helpottavat sitä.',
      },
      4: {
        title: 'Myytti: pidempi on parempi',
        text: 'Paasto, jonka voit toistaa, on arvokkaampi kuin sankarillinen, jota pelkäät. Monelle sopii kahdestatoista kuuteentoista tuntia, joista puolet nukkuen. Hyvin pitkät paastot voivat viedä voimat ja päättyä ryntäykseen jääkaapille. Kokeile niitä vain, jos lääkärisi on samaa mieltä.',
      },
      5: {
        title: 'Fakta: ei sovi kaikille',
        textOne:
          'Paasto ei sovi lapsille eikä nuorille, ei raskauden eikä imetyksen aikana eikä kenellekään, jolla on ollut syömishäiriö.',
        textTwo:
          'Jos sinulla on diabetes tai otat lääkkeitä aterioiden yhteydessä, kysy ensin lääkäriltäsi. Ja jos paasto ei ole sinun juttusi, säännölliset ateriat vievät sinut tavoitteeseesi yhtä hyvin.',
      },
    },
  },
  3: {
    title: 'Miksi syödä yhdessä rakkaiden kanssa',
    slides: {
      1: {
        title: 'Enemmän kuin ruokaa',
        textOne:
          'Yhteinen ateria on tauko, keskustelu ja syy istahtaa alas. Se, mitä lautasella on, tulee melkein toisena.',
        textTwo:
          'Juhla-ateriaa ei tarvita. Keitto ja leipä mukavassa seurassa tekevät hyvän illan, eikä kukaan muista, sopivatko lautasliinat yhteen.',
      },
      2: {
        title: 'Tahti hidastuu',
        text: 'On vaikea jutella ja hotkia illallista samaan aikaan. Kahden tarinan välissä haarukkasi lepää, ja vatsa ehtii kertoa aivoille, että se on saanut tarpeekseen. Siihen menee hetki, ja yksin ruudun ääressä syöty lautanen on usein tyhjä jo ennen sitä.',
      },
      3: {
        title: 'Ruoanlaitto paranee',
        textOne:
          'Harva paahtaa pellillisen vihanneksia vain itselleen. Kahdelle tai neljälle se on yhtäkkiä järkevää.',
        textTwo:
          'Jakakaa myös työ. Yksi pilkkoo, toinen hämmentää, kolmas kattaa pöydän. Opitte toistenne niksit, ja huomiseksi lounaaksi voi jäädä tähteitä.',
      },
      4: {
        title: 'Lapset katsovat',
        textOne:
          'Lapset oppivat syömään katsomalla muita. Vanhempi, joka nauttii parsakaalista, vakuuttaa enemmän kuin mikään puhe siitä.',
        textTwo:
          'Anna heidän ottaa itse ja päättää, kuinka paljon he haluavat. Uusia ruokia pitää usein maistaa monta kertaa, joten tarjoa niitä edelleen ilman painostusta.',
      },
      5: {
        title: 'Ei kutsua puhelimille',
        text: 'Viekää puhelimet toiseen huoneeseen tai kääntäkää ne ainakin näyttö alaspäin. Muutaman minuutin se tuntuu oudolta, ja sitten alkaa juttelu. Jos haluat kirjata ateriasi, ota kuva ennen kuin istut pöytään. Kaikki muu voi odottaa, kunnes lautaset ovat tyhjiä.',
      },
      6: {
        title: 'Aloita yhdestä ateriasta',
        textOne:
          'Jos päivänne eivät käy yksiin, valitkaa yksi kiinteä ateria viikossa. Sunnuntain aamiainen on yhtä arvokas kuin illallinen.',
        textTwo:
          'Asutko yksin? Kutsu naapuri, syö lounasta työkaverin kanssa tai soita ystävälle, kun kumpikin laittaa ruokaa. Seura on suunnittelukysymys, aivan kuten ostokset.',
      },
    },
  },
  4: {
    title: 'Miten valita fiksu välipala?',
    slides: {
      1: {
        title: 'Onko sinulla nälkä?',
        textOne:
          'Ennen kuin avaat kaapin, kysy itseltäsi, söisitkö juuri nyt tavallisen omenan. Jos vastaus on kyllä, sinulla on nälkä.',
        textTwo:
          'Jos vain keksi kelpaa, voit olla väsynyt, tylsistynyt tai janoinen. Juo lasillinen vettä, haukkaa hetki raitista ilmaa ja katso sitten, miltä tuntuu.',
      },
      2: {
        title: 'Ajattele pareittain',
        textOne:
          'Hyvässä välipalassa on kaksi osaa: jotain kuitupitoista ja jotain, missä on proteiinia tai rasvaa. Yhdessä ne kantavat illalliseen asti.',
        textTwo:
          'Kokeile omenaa ja maapähkinävoita, porkkanaa ja hummusta, marjoja ja jogurttia tai näkkileipää ja juustoa. Jokaisen tekee noin minuutissa.',
      },
      3: {
        title: 'Huomaa annoskoko',
        textOne:
          'Pähkinät ovat erinomaista ruokaa, ja niitä on hyvin helppo syödä liikaa. Pieni kourallinen on välipala, puoli pussillista on ateria.',
        textTwo:
          'Kaada annoksesi kulhoon ja pane pussi pois. Nautit enemmän kuin suoraan pussista syödessäsi, koska huomaat syöväsi.',
      },
      4: {
        title: 'Älä anna huijata itseäsi',
        textOne:
          'Monet patukat, smoothiet ja kasvissipsit näyttävät terveellisiltä, vaikka ovat lähellä karkkia. Pakkauksen etupuoli on mainos.',
        textTwo:
          'Käännä pakkaus ympäri. Lyhyt luettelo ainesosia, joita löytyisi keittiöstäkin, on hyvä merkki. Samoin se, että kuitua ja proteiinia on enemmän kuin sokeria.',
      },
      5: {
        title: 'Pidä hyvä käden ulottuvilla',
        textOne:
          'Syömme sitä, minkä näemme ensin. Pane hedelmät pöydälle ja pilkotut vihannekset jääkaapin eturiviin. Keksit voivat asua ylähyllyllä.',
        textTwo:
          'Ota pitkiksi päiviksi jotain mukaan, kuten pähkinöitä, banaani tai keitetty muna. Se on halvempaa kuin leipomossa, ja olet jo valinnut hyvin.',
      },
    },
  },
  5: {
    title: 'Lempeä tapa lopettaa paasto',
    slides: {
      1: {
        title: 'Ota rauhallisesti',
        textOne:
          'Monen syömättömän tunnin jälkeen vatsasi kaipaa rauhallista alkua. Aloita lasillisella vettä ja pienellä annoksella.',
        textTwo:
          'Syö hitaasti ja odota muutama minuutti ennen kuin otat lisää. Saatat huomata tarvitsevasi paljon vähemmän kuin nälkäiset silmäsi uskovat.',
      },
      2: {
        title: 'Hyvät ensimmäiset suupalat',
        text: 'Valitse jotain pehmeää ja yksinkertaista: jogurttia ja marjoja, munakokkelia, kaurapuuroa, kasviskeittoa tai banaani ja muutama pähkinä. Ne sulavat helposti ja tuovat mukanaan vähän proteiinia tai kuitua. Kunnon ateria voi seurata tunnin päästä, kun ruokahalusi on rauhoittunut.',
      },
      3: {
        title: 'Mikä voi odottaa',
        textOne:
          'Paistettu ruoka, tuliset mausteet ja iso kasa raakoja vihanneksia voivat aiheuttaa vatsakramppeja, kun vatsa on tyhjä.',
        textTwo:
          'Makeiset ja mehu saavat verensokerisi nousemaan ja taas laskemaan jyrkästi, ja pian sinulla on uudelleen nälkä. Alkoholikin vaikuttaa voimakkaammin, joten jätä se myöhemmäksi tai kokonaan väliin.',
      },
      4: {
        title: 'Suunnittele etukäteen',
        text: 'Huonoin hetki päättää, mitä syöt, on se, kun saat syödä. Valmistele ensimmäinen ateriasi, kun olosi on vielä rento: pane kaurahiutaleet likoamaan illalla, keitä muutama muna tai pakasta keittoa annoksina. Silloin paaston loppu on ilo eikä hätätilanne.',
      },
      5: {
        title: 'Seuraavat ateriat',
        textOne:
          'Väliin jääneitä tunteja ei tarvitse korvata. Syö tavallisia aterioita, kunnes olet miellyttävän kylläinen.',
        textTwo:
          'Täytä puolet lautasesta vihanneksilla ja lisää proteiinia, täysjyväviljaa ja vähän öljyä. Nukut paremmin, ja seuraava paastosi on helpompi aloittaa.',
      },
    },
  },
  6: {
    title: 'Syö hyvin ja vahvista itsetuntoasi',
    slides: {
      1: {
        title: 'Ruoka ei ole koe',
        textOne:
          'Et ole hyvä, koska söit salaattia, etkä huono, koska söit ranskalaisia. Ruoalla ei ole sinusta mielipidettä.',
        textTwo:
          'Kun syyllisyydestä päästää irti, on usein helpompi syödä hyvin. Ei ole mitään, mitä vastaan kapinoida, eikä mitään hyvitettävää.',
      },
      2: {
        title: 'Näin ruoka piristää',
        textOne:
          'Aivosi tarvitsevat energiaa tasaisesti. Säännölliset ateriat säästävät sinut siltä vapisevalta ja kiukkuiselta tunnilta ennen illallista.',
        textTwo:
          'Kala, pähkinät, pavut ja vihreät lehtivihannekset tuovat aineksia, joista aivosi ja hermosi rakentuvat.',
        textThree:
          'Ja kun laitat kunnon illallisen vain itsellesi, kerrot olevasi vaivan arvoinen.',
      },
      3: {
        title: 'Pienillä lupauksilla on väliä',
        textOne:
          'Itseluottamus kasvaa, kun pidät itsellesi antamasi sanan. Anna siis lupauksia, jotka pystyt pitämään huononakin päivänä.',
        textTwo:
          '“Jokaisella illallisella jokin vihannes” riittää. “En enää koskaan syö suklaata” ei toimi. Jokainen pidetty pieni lupaus helpottaa seuraavaa.',
      },
      4: {
        title: 'Tarkkaile sanojasi',
        textOne: 'Kuuntele, miten puhut itsellesi ison aterian jälkeen. Sanoisitko niin ystävälle?',
        textTwo:
          'Kokeile tuomioiden sijaan pelkkiä tosiasioita. “Söin enemmän kuin tarvitsin, ja olin stressaantunut” on jotain, minkä kanssa pääsee eteenpäin. “Minulla ei ole itsekuria” ei ole edes totta.',
      },
      5: {
        title: 'Oma mittapuusi',
        textOne:
          'Someseinäsi kehot on aseteltu, valaistu ja muokattu. Vertailu niihin on peli, jota kukaan ei voita.',
        textTwo:
          'Vertaa itseäsi viime kuun itseesi. Nukutko paremmin? Tuntuvatko portaat lyhyemmiltä? Nekin ovat tuloksia, eikä mikään vaaka näytä niitä.',
      },
      6: {
        title: 'Ole omalla puolellasi',
        textOne:
          'Tulee päiviä, jolloin mikään ei mene suunnitelmien mukaan. Ne kuuluvat jokaiseen muutokseen, joka kestää.',
        textTwo:
          'Syö seuraava ateriasi kuin mitään ei olisi tapahtunut. Jos ajatukset ruoasta tai kehostasi vievät suuren osan päivästäsi, puhu jollekulle, johon luotat, tai lääkärille. Sekin on vahvuutta.',
      },
    },
  },
  7: {
    title: 'Näin ostat terveellistä ruokaa',
    slides: {
      1: {
        title: 'Syö ensin, osta sitten',
        textOne:
          'Tyhjä vatsa täyttää kärryt. Kun on nälkä, kaikki näyttää hyvältä idealta, varsinkin se, minkä voi syödä autossa.',
        textTwo:
          'Syö välipala ennen lähtöä. Se on halvin tapa tuoda kotiin vähemmän keksejä, eikä siihen tarvita lainkaan tahdonvoimaa.',
      },
      2: {
        title: 'Kirjoita lista',
        textOne:
          'Suunnittele kolme tai neljä illallista, katso, mitä jääkaapissa jo on, ja kirjoita loput ylös. Lista ajattelee puolestasi.',
        textTwo:
          'Jätä yksi ilta vapaaksi tähteille. Heität vähemmän pois, ja olet siitä iloinen sinä päivänä, jona kaikki kestää kauemmin.',
      },
      3: {
        title: 'Aloita vihreästä',
        textOne:
          'Aloita hedelmä- ja vihannesosastolta ja täytä siellä hyvä osa kärryistäsi. Sesongin tuotteet maistuvat parhaalta ja maksavat vähemmän.',
        textTwo:
          'Valitse yksi asia, jota ostat harvoin. Fenkoli tai pussillinen linssejä voi herättää väsyneen ruokalistan henkiin.',
      },
      4: {
        title: 'Pakaste kelpaa hyvin',
        textOne:
          'Pakastevihannekset poimitaan kypsinä ja pakastetaan pian, joten suurin osa vitamiineista säilyy. Ne myös odottavat kärsivällisesti, kunnes tarvitset niitä.',
        textTwo:
          'Sama pätee säilöttyihin papuihin, tomaatteihin ja kalaan. Valitse ne, joissa ei ole lisättyä sokeria ja joissa on vähän suolaa.',
      },
      5: {
        title: 'Lue pakkauksen takaa',
        textOne:
          'Ainesosat luetellaan painon mukaan, suurin määrä ensin. Kolme ensimmäistä kertovat suurimman osan siitä, mitä sinun tarvitsee tietää.',
        textTwo:
          'Kun vertaat kahta tuotetta, katso arvoja 100 grammaa kohti. Pakkauksen annoskoot ovat usein pienempiä kuin kenenkään oikea annos.',
      },
      6: {
        title: 'Helpota elämää kotona',
        textOne:
          'Se, mitä keittiössäsi ei ole, ei voi kutsua sinua yöllä. Jos jäätelöä on vaikea vastustaa, osta yksi tuutti silloin, kun tekee mieli.',
        textTwo:
          'Pese ja pilko vihanneksia heti, kun tulet kotiin. Kymmenen minuuttia nyt, ja terveellinen valinta on koko viikon se nopein.',
      },
    },
  },
  8: {
    title: 'Aamiainen vai illallinen väliin?',
    slides: {
      1: {
        title: 'Lyhyt vastaus',
        text: 'Jätä väliin se ateria, jota kaipaat vähemmän. Jos paastoat kuusitoista tuntia, yksi pääateria jää yleensä pois, ja kumpikin tapa voi toimia. Lopulta ratkaisevat ruokahalusi, työsi ja ihmiset, joiden kanssa syöt mielelläsi. Elämääsi sopivaa suunnitelmaa noudatat vielä ensi kuussakin.',
      },
      2: {
        title: 'Ilman aamiaista',
        textOne:
          'Tämä sopii sinulle, jos sinulla ei ole aamuisin koskaan nälkä. Kahvi tai tee ilman maitoa ja sokeria kantaa myöhäiseen ensimmäiseen ateriaan.',
        textTwo:
          'Saat pitää illallisen perheen tai ystävien kanssa. Huolehdi vain, että lounas on kunnon ateria, tai ilta voi muuttua yhdeksi pitkäksi välipalaksi.',
      },
      3: {
        title: 'Ilman illallista',
        textOne:
          'Tämä sopii aamuvirkuille, jotka heräävät nälkäisinä. Syöt silloin, kun olet liikkeellä, ja menet nukkumaan kevyellä vatsalla.',
        textTwo:
          'Kehosi myös käsittelee hiilihydraatteja hieman paremmin päivän alkupuolella. Vaikeinta on seuraelämä, sillä useimmat kutsut ovat iltaisin.',
      },
      4: {
        title: 'Kuuntele päivääsi',
        textOne:
          'Treenaatko aamulla? Silloin aamiainen sen jälkeen tekee hyvää. Teetkö töitä myöhään? Silloin aikainen viimeinen ateria on hankala.',
        textTwo:
          'Kokeile yhtä tapaa viikko tai kaksi ja kirjoita muistiin, miten nukut, työskentelet ja voit. Kokeile sitten toista. Omat muistiinpanosi voittavat kaikki säännöt.',
      },
      5: {
        title: 'Ei kumpaakaan on myös ok',
        text: 'Sinun ei tarvitse jättää mitään väliin laihtuaksesi. Kolme pienempää ateriaa päivässä voi johtaa samaan tulokseen, ja monen on helpompi elää niiden kanssa. Jos aterian väliin jättäminen saa sinut ajattelemaan ruokaa koko päivän, se on hyvä syy valita toinen tapa.',
      },
      6: {
        title: 'Näin se toimii',
        textOne:
          'Pidä ateria-aikasi suunnilleen samoina joka päivä, myös viikonloppuisin. Nälkäsi oppii aikataulun noin viikossa.',
        textTwo:
          'Lisää proteiinia ja vihanneksia jäljelle jääviin aterioihin, sillä niillä on nyt enemmän tehtävää. Ja juo riittävästi, sillä jano pukeutuu mielellään näläksi.',
      },
    },
  },
  9: {
    title: 'Onko hyvä juoda aterialla?',
    slides: {
      1: {
        title: 'Vanha varoitus',
        textOne:
          'Olet ehkä kuullut, että vesi ruokapöydässä laimentaa vatsanesteitä ja haittaa ruoansulatusta. Se kuulostaa loogiselta.',
        textTwo:
          'Vatsasi ei kuitenkaan ole lasi, jossa on valmis seos. Se tuottaa happoa sen verran kuin ateria vaatii, eikä juoma estä sitä tekemästä työtään.',
      },
      2: {
        title: 'Mitä vesi tekee',
        text: 'Vesi pehmentää ruokaa ja auttaa sitä eteenpäin. Se tekee myös tilaa tauoille: siemaus suupalojen välissä hidastaa tahtia, ja huomaat aiemmin olevasi kylläinen. Jos syöt paljon kuitua, tarvitset vettä vielä enemmän, sillä kuitu voi tehdä työnsä vain, kun sillä on jotain imettävää.',
      },
      3: {
        title: 'Ennen ateriaa',
        textOne:
          'Lasillinen vettä vähän ennen ruokailua voi taittaa pahimman nälän. Jotkut syövät silloin hieman vähemmän.',
        textTwo:
          'Se on yksinkertainen niksi, josta ei useimmille ole haittaa. Jos suuret juomamäärät turvottavat, juo pieniä siemauksia pitkin päivää.',
      },
      4: {
        title: 'Tarkkaile kaloreita',
        textOne:
          'Mehu, limsa, olut ja makea kahvi tuovat kaloreita, jotka tuskin täyttävät. Kaksi lasillista illallisella voi vastata toista annosta ruokaa.',
        textTwo:
          'Tee vedestä arkijuomasi ja kohtele muita sellaisina kuin ne ovat. Sitruuna, minttu tai kurkku auttaa, jos pelkkä vesi kyllästyttää.',
      },
      5: {
        title: 'Kahvi ja tee',
        textOne:
          'Kahvi sekä musta ja vihreä tee vaikeuttavat raudan imeytymistä kasveista. Sillä on merkitystä, jos rauta-arvosi ovat matalat.',
        textTwo:
          'Juo ne mieluummin noin tunti aterian jälkeen. Tilkka appelsiinimehua tai vähän paprikaa linssien kanssa tekee päinvastoin ja auttaa rautaa imeytymään.',
      },
      6: {
        title: 'Siis kippis!',
        text: 'Juo aterialla, jos haluat, ja jätä juomatta, jos et halua. Janosi on useimpina päivinä hyvä opas. Juo kuumina päivinä, liikkuessasi ja iän karttuessa vähän jo ennen kuin tunnet janoa. Jos lääkärisi on asettanut sinulle rajan, se on voimassa.',
      },
    },
  },
  10: {
    title: 'Mitä paasto tekee keholle ja mielelle',
    slides: {
      1: {
        title: 'Ensimmäiset tunnit',
        textOne:
          'Aterian jälkeen kehosi elää sillä, mitä juuri söit, ja panee loput talteen. Insuliini, varastoinnista vastaava hormoni, on korkealla.',
        textTwo:
          'Muutaman tunnin päästä se laskee, ja tie varastoihisi avautuu. Et huomaa paljonkaan, paitsi ehkä kurnivan vatsan.',
      },
      2: {
        title: 'Suuri vaihto',
        textOne:
          'Kun maksaan varastoitu sokeri hupenee, kehosi polttaa enemmän rasvaa. Monella se alkaa noin kahdentoista tunnin jälkeen.',
        textTwo:
          'Osa rasvasta muuttuu ketoaineiksi, joita aivosi voivat käyttää polttoaineena. Se, kuinka pian tämä tapahtuu, riippuu viimeisestä ateriastasi ja siitä, kuinka paljon liikut.',
      },
      3: {
        title: 'Aika siivota',
        textOne:
          'Solut purkavat kuluneita osia ja käyttävät niitä uudelleen. Paasto näyttää edistävän tätä siivousta, ainakin eläimillä.',
        textTwo:
          'Sitä, kuinka paljon päivittäinen paasto vaikuttaa ihmisillä, tutkitaan yhä. Ajatus on mukava, mutta se ei ole syy olla nälässä pidempään kuin tuntuu hyvältä.',
      },
      4: {
        title: 'Selkeämpi pää?',
        textOne:
          'Jotkut tuntevat olonsa paastotessaan virkeäksi ja keskittyneeksi. Toiset saavat päänsäryn ja äreän mielen, varsinkin ensimmäisellä viikolla.',
        textTwo:
          'Molemmat ovat tavallisia. Juo riittävästi ja valitse lyhyempi paasto, jos ne eivät mene ohi. Jos vapiset, sinua pyörryttää tai olosi on sekava, lopeta paasto ja syö heti jotain makeaa.',
      },
      5: {
        title: 'Rauhallisempi ruokahalu',
        textOne:
          'Kiinteät ajat lopettavat jatkuvan pohdinnan siitä, ottaisiko jotain pientä. Monelle se on paras osa.',
        textTwo:
          'Opit myös, ettei nälkä ole hälytys. Se tulee, se menee, ja voit päättää, mitä sille teet. Siitä on apua myös päivinä, joina et paastoa.',
      },
    },
  },
};
