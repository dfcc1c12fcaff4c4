export const stories = {
  1: {
    title: 'Är socker verkligen så dåligt för dig?',
    slides: {
      1: {
        title: 'Socker är inte gift',
        textOne:
          'Din kropp drivs av glukos, ett enkelt socker. Den gör det av frukt, bröd, ris och mjölk lika väl som av godis.',
        textTwo:
          'Det som spelar roll är hur mycket du äter, hur ofta och vad som följer med. En sked i kaffet förstör inte en bra dag.',
      },
      2: {
        title: 'Naturligt eller tillsatt?',
        text: 'Sockret i ett äpple kommer med vatten och fibrer, så det når blodet långsamt och mättar. Sockret i en läsk har nästan inget annat med sig: du kan dricka sockret från flera äpplen på en minut och ändå vara hungrig. Därför oroar sig läkare för tillsatt socker och inte för frukt.',
      },
      3: {
        title: 'Här gömmer det sig',
        textOne:
          'Ketchup, fruktyoghurt, granola, salladsdressing och iste är ofta sötare än de smakar.',
        textTwo:
          'Läs ingredienslistan. Sirap, honung, juicekoncentrat och de flesta ord som slutar på ”os” är socker. Står något av dem högt upp håller du en dessert i handen.',
      },
      4: {
        title: 'Därför vill du ha mer',
        textOne:
          'Söt mat är snabb energi, och hjärnan belönar dig för att du hittar den. Det var nyttigt när sött betydde mogna bär. Bredvid en godisautomat är det mindre nyttigt.',
        textTwo:
          'Suget är starkast när du är trött, stressad eller har hoppat över en måltid. Sömn och en riktig lunch gör mer än viljestyrka.',
      },
      5: {
        title: 'En söt balans',
        textOne:
          'Ät desserten efter en måltid, inte för sig. Då räcker det med mindre, och blodsockret stiger mjukare.',
        textTwo:
          'Dra ner i små steg, med lite mindre i kaffet varje vecka. Smaken vänjer sig, och en dag känns den gamla mängden alldeles för söt.',
      },
    },
  },
  2: {
    title: 'Fastemyter och vad som stämmer',
    slides: {
      1: {
        title: 'Myt: Du kommer att svälta',
        textOne:
          'Att vara utan mat över natten är något kroppen gör varje dag. Den lägger undan energi från dina måltider till just det.',
        textTwo:
          'Hungern kommer i vågor och går ofta över av sig själv. Vatten, te eller svart kaffe hjälper dig igenom. Blir du yr eller mår dåligt, så avbryt fastan och ät.',
      },
      2: {
        title: 'Myt: Musklerna försvinner',
        textOne:
          'En fasta på sexton timmar kostar dig inte musklerna. Kroppen tar först av sina förråd av socker och fett.',
        textTwo:
          'Muskler försvinner när du äter för lite i veckor och knappt rör dig. Få i dig tillräckligt med protein när du äter och fortsätt lyfta, bära och ta trapporna.',
      },
      3: {
        title: 'Myt: Ät vad du vill',
        textOne:
          'Fastan bestämmer när du äter, inte vad som ligger på tallriken. Åtta timmar räcker gott till en hel dags chips.',
        textTwo:
          'När fasta hjälper vikten beror det på att man äter mindre under kortare tid. Grönsaker, protein och fullkorn gör det lättare.',
      },
      4: {
        title: 'Myt: Ju längre, desto bättre',
        text: 'En fasta som du kan upprepa är värd mer än en heroisk som du bävar för. Många mår bra med tolv till sexton timmar, varav halva tiden i sömn. Mycket långa fastor kan göra dig svag och sluta med en räd mot kylskåpet. Prova dem bara om din läkare håller med.',
      },
      5: {
        title: 'Fakta: Inte för alla',
        textOne:
          'Fasta är inte för barn och tonåringar, inte när du är gravid eller ammar och inte för dig som har haft en ätstörning.',
        textTwo:
          'Har du diabetes eller tar medicin till måltiderna, så fråga din läkare först. Och om fasta inte är din grej når du målet lika bra med regelbundna måltider.',
      },
    },
  },
  3: {
    title: 'Därför ska du äta med dem du älskar',
    slides: {
      1: {
        title: 'Mer än mat',
        textOne:
          'En gemensam måltid är en paus, ett samtal och en anledning att sätta sig ner. Det som ligger på tallriken kommer nästan i andra hand.',
        textTwo:
          'Det behöver inte vara något kalas. Soppa och bröd med någon du tycker om ger en fin kväll, och ingen minns om servetterna matchade.',
      },
      2: {
        title: 'Du äter långsammare',
        text: 'Det är svårt att prata och sluka middagen på samma gång. Mellan två historier vilar gaffeln, och magen hinner berätta för hjärnan att den har fått nog. Det tar en stund, och äter du ensam framför en skärm är tallriken ofta tom innan dess.',
      },
      3: {
        title: 'Du lagar bättre mat',
        textOne:
          'Få rostar en hel plåt grönsaker bara åt sig själva. För två eller fyra känns det plötsligt rimligt.',
        textTwo:
          'Dela på jobbet också. En hackar, en rör och en dukar. Ni lär er varandras knep, och kanske blir det rester till morgondagens lunch.',
      },
      4: {
        title: 'Barnen tittar på',
        textOne:
          'Barn lär sig äta genom att titta på andra. En förälder som njuter av broccolin övertygar mer än något tal om den.',
        textTwo:
          'Låt dem ta själva och bestämma hur mycket de vill ha. Ny mat kräver ofta många försök, så fortsätt att bjuda på den utan press.',
      },
      5: {
        title: 'Telefoner är inte bjudna',
        text: 'Lägg telefonerna i ett annat rum, eller åtminstone med skärmen nedåt. Det känns konstigt i några minuter, och sedan börjar pratet. Vill du logga måltiden, så ta bilden innan du sätter dig. Allt annat där kan vänta tills tallrikarna är tomma.',
      },
      6: {
        title: 'Börja med en måltid',
        textOne:
          'Om era dagar inte går ihop, välj en fast måltid i veckan. Söndagsfrukosten räknas lika mycket som en middag.',
        textTwo:
          'Bor du ensam? Bjud in en granne, ät lunch med en kollega eller ring en vän medan ni båda lagar mat. Sällskap går att planera, precis som matinköpen.',
      },
    },
  },
  4: {
    title: 'Hur väljer du smarta snacks?',
    slides: {
      1: {
        title: 'Är du hungrig?',
        textOne:
          'Innan du öppnar skåpet, fråga dig om du skulle äta ett helt vanligt äpple just nu. Är svaret ja är du hungrig.',
        textTwo:
          'Är det bara en kaka som duger är du kanske trött, uttråkad eller törstig. Ta ett glas vatten och några minuter frisk luft och känn efter igen.',
      },
      2: {
        title: 'Tänk i par',
        textOne:
          'Bra snacks har två delar: något med fibrer och något med protein eller fett. Tillsammans räcker de till middagen.',
        textTwo:
          'Prova äpple och jordnötssmör, morötter och hummus, bär och yoghurt eller kex och ost. Allt tar ungefär en minut att göra.',
      },
      3: {
        title: 'Tänk på portionen',
        textOne:
          'Nötter är utmärkt mat och väldigt lätta att äta för många av. En liten näve är snacks, en halv påse är en måltid.',
        textTwo:
          'Lägg din portion i en skål och ställ undan påsen. Du njuter mer än direkt ur påsen, eftersom du märker att du äter.',
      },
      4: {
        title: 'Låt dig inte luras',
        textOne:
          'Många bars, smoothies och grönsakschips ser hälsosamma ut men är nästan godis. Framsidan av förpackningen är reklam.',
        textTwo:
          'Vänd på den. En kort lista med ingredienser som du skulle hitta i ett kök är ett gott tecken. Det är också mer fibrer och protein än socker.',
      },
      5: {
        title: 'Ha det nära till hands',
        textOne:
          'Vi äter det vi ser först. Ställ frukt på bordet och skurna grönsaker längst fram i kylen. Kakorna kan bo på översta hyllan.',
        textTwo:
          'Ha med dig något på långa dagar, till exempel nötter, en banan eller ett kokt ägg. Det är billigare än bageriet, och du har redan valt bra.',
      },
    },
  },
  5: {
    title: 'Det skonsamma sättet att bryta fastan',
    slides: {
      1: {
        title: 'Ta det lugnt',
        textOne:
          'Efter många timmar utan mat vill magen gärna ha en lugn start. Börja med ett glas vatten och en liten portion.',
        textTwo:
          'Ät långsamt och vänta några minuter innan du tar mer. Kanske behöver du mycket mindre än dina hungriga ögon tror.',
      },
      2: {
        title: 'Bra första tuggor',
        text: 'Välj något mjukt och enkelt: yoghurt med bär, äggröra, havregrynsgröt, en grönsakssoppa eller en banan med några nötter. Det är lätt att smälta och har med sig lite protein eller fibrer. En riktig måltid kan följa en timme senare, när aptiten har lugnat sig.',
      },
      3: {
        title: 'Det här kan vänta',
        textOne:
          'Friterad mat, starka kryddor och stora högar av råa grönsaker kan ge dig kramp när magen är tom.',
        textTwo:
          'Sötsaker och juice får blodsockret att hoppa upp och falla igen, och snart är du hungrig på nytt. Alkohol slår också hårdare, så spara den till senare eller avstå.',
      },
      4: {
        title: 'Planera i förväg',
        text: 'Det sämsta tillfället att bestämma vad du ska äta är ögonblicket då du får. Gör din första måltid klar medan du fortfarande är avslappnad: blötlägg havregryn på kvällen, koka några ägg eller frys in soppa i portioner. Då blir slutet på fastan en njutning och inte en nödsituation.',
      },
      5: {
        title: 'Måltiderna efteråt',
        textOne:
          'Du behöver inte ta igen timmarna du missade. Ät vanliga måltider tills du är lagom mätt.',
        textTwo:
          'Fyll halva tallriken med grönsaker och ta till protein, fullkorn och lite olja. Du sover bättre, och nästa fasta blir lättare att börja.',
      },
    },
  },
  6: {
    title: 'Ät bra och stärk din självkänsla',
    slides: {
      1: {
        title: 'Mat är inget prov',
        textOne:
          'Du är inte duktig för att du åt sallad, och inte dålig för att du åt pommes frites. Maten har ingen åsikt om dig.',
        textTwo:
          'De som släpper skuldkänslorna har ofta lättare att äta bra. Det finns inget att göra uppror mot och inget att gottgöra.',
      },
      2: {
        title: 'Så lyfter maten dig',
        textOne:
          'Hjärnan behöver en jämn tillförsel av energi. Regelbundna måltider besparar dig den darriga, lättretliga timmen före middagen.',
        textTwo:
          'Fisk, nötter, bönor och gröna blad ger det som hjärnan och nerverna är byggda av.',
        textThree: 'Och att laga en riktig middag bara åt dig själv visar att du är värd besväret.',
      },
      3: {
        title: 'Små löften räknas',
        textOne:
          'Självförtroendet växer när du håller vad du lovar dig själv. Så ge löften som du kan hålla en dålig dag.',
        textTwo:
          '”En grönsak till varje middag” fungerar. ”Aldrig mer choklad” gör det inte. Varje litet löfte du håller gör nästa lite lättare.',
      },
      4: {
        title: 'Akta dina ord',
        textOne:
          'Lyssna på hur du pratar med dig själv efter en stor måltid. Skulle du säga så till en vän?',
        textTwo:
          'Prova fakta i stället för domar. ”Jag åt mer än jag behövde, och jag var stressad” går att göra något med. ”Jag har ingen disciplin” är inte ens sant.',
      },
      5: {
        title: 'Din egen måttstock',
        textOne:
          'Kropparna i ditt flöde är poserade, ljussatta och redigerade. Att jämföra din med dem är ett spel som ingen vinner.',
        textTwo:
          'Jämför dig med den du var förra månaden. Sover du bättre? Känns trappan kortare? Det är också resultat, och ingen våg visar dem.',
      },
      6: {
        title: 'Stå på din egen sida',
        textOne:
          'Det kommer dagar då inget går enligt planen. De hör till varje förändring som håller.',
        textTwo:
          'Ät din nästa måltid som om inget hade hänt. Om tankar på mat eller din kropp tar upp mycket av dagen, prata med någon du litar på eller med en läkare. Det är också styrka.',
      },
    },
  },
  7: {
    title: 'Så handlar du mat på ett hälsosamt sätt',
    slides: {
      1: {
        title: 'Ät först, handla sedan',
        textOne:
          'En tom mage fyller kundvagnen. När du är hungrig ser allt ut som en bra idé, framför allt det du kan äta i bilen.',
        textTwo:
          'Ät något litet innan du går. Det är det billigaste sättet att få hem färre kakor, och det kräver ingen viljestyrka alls.',
      },
      2: {
        title: 'Skriv en lista',
        textOne:
          'Planera tre eller fyra middagar, se vad som redan finns i kylen och skriv upp resten. Listan tänker åt dig.',
        textTwo:
          'Lämna en kväll öppen för rester. Du slänger mindre och blir glad för det den dag då allt tar längre tid.',
      },
      3: {
        title: 'Börja med det gröna',
        textOne:
          'Börja på frukt- och grönsaksavdelningen och fyll en god del av vagnen där. Det som är i säsong smakar bäst och kostar mindre.',
        textTwo:
          'Ta en sak som du sällan köper. En fänkål eller en påse linser kan väcka liv i en trött meny.',
      },
      4: {
        title: 'Fryst går bra',
        textOne:
          'Frysta grönsaker skördas mogna och fryses kort därefter, så de behåller de flesta vitaminerna. De väntar också tålmodigt tills du behöver dem.',
        textTwo:
          'Detsamma gäller bönor, tomater och fisk på burk. Välj dem utan tillsatt socker och med lite salt.',
      },
      5: {
        title: 'Läs baksidan',
        textOne:
          'Ingredienserna står i viktordning, med den största mängden först. De tre första säger det mesta du behöver veta.',
        textTwo:
          'När du jämför två varor, titta på värdena per 100 gram. Portionerna på förpackningen är ofta mindre än någons verkliga portion.',
      },
      6: {
        title: 'Gör det lätt hemma',
        textOne:
          'Det som inte finns i köket kan inte ropa på dig om natten. Är glass svår att stå emot, så köp en enda när du är sugen.',
        textTwo:
          'Skölj och skär några grönsaker så fort du kommer hem. Tio minuter nu, och det nyttiga valet är det snabba hela veckan.',
      },
    },
  },
  8: {
    title: 'Ska du hoppa över frukosten eller middagen?',
    slides: {
      1: {
        title: 'Det korta svaret',
        text: 'Hoppa över den måltid som du saknar minst. Fastar du i sexton timmar får oftast en huvudmåltid stryka på foten, och båda sätten kan fungera. I slutändan avgör din aptit, ditt jobb och de människor du gillar att äta med. En plan som passar ditt liv följer du även nästa månad.',
      },
      2: {
        title: 'Utan frukost',
        textOne:
          'Det här passar dig som aldrig är hungrig på morgonen. Kaffe eller te utan mjölk och socker räcker fram till en sen första måltid.',
        textTwo:
          'Du behåller middagen med familj eller vänner. Se bara till att lunchen är en riktig måltid, annars kan kvällen bli ett enda långt småätande.',
      },
      3: {
        title: 'Utan middag',
        textOne:
          'Det här passar morgonpigga som vaknar hungriga. Du äter när du är aktiv och går och lägger dig med lätt mage.',
        textTwo:
          'Kroppen hanterar också kolhydrater lite bättre tidigt på dagen. Det svåra är det sociala, eftersom de flesta inbjudningar gäller kvällen.',
      },
      4: {
        title: 'Lyssna på din dag',
        textOne:
          'Tränar du på morgonen? Då gör en frukost efteråt dig gott. Jobbar du sent? Då blir en tidig sista måltid en kamp.',
        textTwo:
          'Prova det ena sättet i en vecka eller två och anteckna hur du sover, jobbar och mår. Prova sedan det andra. Dina egna anteckningar slår alla regler.',
      },
      5: {
        title: 'Ingetdera går också bra',
        text: 'Du behöver inte hoppa över något för att gå ner i vikt. Tre mindre måltider om dagen kan ge samma resultat, och för många är de lättare att leva med. Om du tänker på mat hela dagen när du hoppar över en måltid är det ett gott skäl att välja en annan väg.',
      },
      6: {
        title: 'Få det att fungera',
        textOne:
          'Håll ungefär samma tider varje dag, även på helgen. Hungern lär sig tidtabellen på någon vecka.',
        textTwo:
          'Lägg protein och grönsaker i måltiderna som är kvar, för nu har de mer att göra. Och drick tillräckligt, för törst klär gärna ut sig till hunger.',
      },
    },
  },
  9: {
    title: 'Är det bra att dricka till maten?',
    slides: {
      1: {
        title: 'En gammal varning',
        textOne:
          'Du har kanske hört att vatten till maten späder ut magsaften och förstör matsmältningen. Det låter logiskt.',
        textTwo:
          'Men magen är inget glas med en fast blandning. Den gör så mycket syra som måltiden behöver, och ett glas vatten hindrar den inte från att göra sitt jobb.',
      },
      2: {
        title: 'Vad vattnet gör',
        text: 'Vatten mjukar upp maten och hjälper den på vägen. Det ger också plats för pauser: en klunk mellan tuggorna saktar ner dig, och du märker tidigare att du är mätt. Äter du mycket fibrer behöver du vattnet ännu mer, för fibrer gör bara sitt jobb när de har något att suga upp.',
      },
      3: {
        title: 'Före måltiden',
        textOne:
          'Ett glas vatten strax innan du äter kan ta udden av hungern. Vissa äter lite mindre på det sättet.',
        textTwo:
          'Det är ett enkelt knep utan nackdelar för de flesta. Om stora glas gör dig uppblåst, ta små klunkar och fördela dem över dagen.',
      },
      4: {
        title: 'Tänk på kalorierna',
        textOne:
          'Juice, läsk, öl och sött kaffe ger kalorier som knappt mättar. Två glas till middagen kan motsvara en extra portion.',
        textTwo:
          'Låt vatten vara din vardagsdryck och behandla de andra som vad de är. Citron, mynta eller gurka hjälper om vanligt vatten tråkar ut dig.',
      },
      5: {
        title: 'Kaffe och te',
        textOne:
          'Kaffe och svart eller grönt te gör det svårare för kroppen att ta upp järn från växter. Det spelar roll om du har lågt järnvärde.',
        textTwo:
          'Drick dem hellre någon timme efter måltiden. Lite apelsinjuice eller paprika till linserna gör tvärtom och hjälper järnet in.',
      },
      6: {
        title: 'Skål på det!',
        text: 'Drick till maten om du vill, och låt bli om du hellre vill det. Törsten är en bra vägvisare de flesta dagar. Varma dagar, när du tränar och när du blir äldre bör du dricka lite innan du känner dig törstig. Har din läkare satt en gräns är det den som gäller.',
      },
    },
  },
  10: {
    title: 'Vad fasta gör för kropp och sinne',
    slides: {
      1: {
        title: 'De första timmarna',
        textOne:
          'Efter en måltid lever kroppen på det du just har ätit och lägger undan resten. Nivån av insulin, hormonet som sköter lagringen, är hög.',
        textTwo:
          'Några timmar senare sjunker den, och vägen till reserverna öppnas. Du märker inte mycket, utom kanske en kurrande mage.',
      },
      2: {
        title: 'Det stora skiftet',
        textOne:
          'När sockret som lagrats i levern börjar ta slut förbränner kroppen mer fett. För många börjar det efter ungefär tolv timmar.',
        textTwo:
          'En del av fettet blir ketoner, som hjärnan kan använda som bränsle. Hur snart det sker beror på din senaste måltid och hur mycket du rör dig.',
      },
      3: {
        title: 'Dags att städa',
        textOne:
          'Celler plockar isär utslitna delar och använder dem igen. Fasta tycks uppmuntra den städningen, åtminstone hos djur.',
        textTwo:
          'Hur mycket en daglig fasta gör för människor undersöks fortfarande. Det är en fin tanke, men inget skäl att gå hungrig längre än vad som känns rätt.',
      },
      4: {
        title: 'Ett klarare huvud?',
        textOne:
          'Vissa känner sig vakna och fokuserade när de fastar. Andra får huvudvärk och kort stubin, framför allt den första veckan.',
        textTwo:
          'Båda är vanliga. Drick tillräckligt och välj en kortare fasta om det inte går över. Om du blir darrig, yr eller förvirrad, avbryt fastan och ät något sött direkt.',
      },
      5: {
        title: 'En lugnare aptit',
        textOne:
          'Fasta tider sätter punkt för den ständiga frågan om att ta något litet. För många är det det bästa av allt.',
        textTwo:
          'Du lär dig också att hunger inte är något larm. Den kommer, den går, och du kan bestämma vad du gör åt den. Det hjälper även på dagar utan fasta.',
      },
    },
  },
};
