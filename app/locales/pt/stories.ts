export const stories = {
  1: {
    title: 'O Açúcar Faz Mesmo Mal?',
    slides: {
      1: {
        title: 'O Açúcar Não É Veneno',
        textOne:
          'Seu corpo funciona com glicose, um açúcar simples. Ele a obtém de frutas, pão, arroz e leite, e também dos doces.',
        textTwo:
          'O que importa é quanto você come, com que frequência e o que vem junto. Uma colherada no café não estraga um bom dia.',
      },
      2: {
        title: 'Natural ou Adicionado?',
        text: 'O açúcar da maçã vem com água e fibras, por isso chega ao sangue devagar e sacia. O do refrigerante vem com pouco mais: em um minuto dá para beber o açúcar de algumas maçãs e continuar com fome. É por isso que os médicos se preocupam com o açúcar adicionado, e não com as frutas.',
      },
      3: {
        title: 'Onde Ele se Esconde',
        textOne:
          'Ketchup, iogurte com sabor, granola, molho de salada e chá gelado costumam ser mais doces do que parecem.',
        textTwo:
          'Leia a lista de ingredientes. Xarope, mel, suco concentrado e a maioria das palavras terminadas em “ose” são açúcar. Se um deles está perto do começo, você tem uma sobremesa nas mãos.',
      },
      4: {
        title: 'Por Que Você Quer Mais',
        textOne:
          'Comida doce é energia rápida, e o cérebro recompensa você por encontrá-la. Isso era útil quando doce queria dizer fruta madura. É menos útil ao lado de uma máquina de lanches.',
        textTwo:
          'A vontade é mais forte quando bate o cansaço ou o estresse, ou quando você pulou uma refeição. Dormir e almoçar bem fazem mais do que a força de vontade.',
      },
      5: {
        title: 'Um Doce Equilíbrio',
        textOne:
          'Coma a sobremesa depois de uma refeição, não sozinha. Você se satisfaz com menos, e a glicose no sangue sobe mais devagar.',
        textTwo:
          'Reduza aos poucos, com um pouco menos no café a cada semana. O paladar se adapta, e um dia a quantidade antiga vai parecer doce demais.',
      },
    },
  },
  2: {
    title: 'Mitos do Jejum e o Que É Verdade',
    slides: {
      1: {
        title: 'Mito: Você Vai Passar Fome',
        textOne:
          'Passar a noite sem comer é algo que seu corpo faz todos os dias. É exatamente para isso que ele guarda energia das refeições.',
        textTwo:
          'A fome vem em ondas e muitas vezes passa sozinha. Água, chá ou café preto ajudam a aguentar. Se sentir tontura ou mal-estar, pare e coma.',
      },
      2: {
        title: 'Mito: Os Músculos Derretem',
        textOne:
          'Um jejum de dezesseis horas não vai custar seus músculos. O corpo recorre primeiro às reservas de açúcar e gordura.',
        textTwo:
          'Os músculos vão embora quando você passa semanas comendo pouco e quase não se mexe. Coma proteína suficiente e continue levantando peso, carregando sacolas e subindo escadas.',
      },
      3: {
        title: 'Mito: Pode Comer de Tudo',
        textOne:
          'O jejum define a hora das refeições, não o que há nelas. Oito horas são tempo de sobra para comer o equivalente a um dia inteiro em batatas fritas.',
        textTwo:
          'Quando o jejum ajuda com o peso, é porque as pessoas comem menos em uma janela mais curta. Legumes, proteína e grãos integrais facilitam isso.',
      },
      4: {
        title: 'Mito: Quanto Mais Longo, Melhor',
        text: 'Um jejum que você consegue repetir vale mais do que um jejum heroico que dá medo. Muita gente se sente bem com doze a dezesseis horas, metade delas dormindo. Jejuns muito longos podem deixar você sem forças e terminar em um ataque à geladeira. Só tente se o seu médico concordar.',
      },
      5: {
        title: 'Fato: Não É para Todos',
        textOne:
          'O jejum não é para crianças e adolescentes, nem para a gravidez ou a amamentação, nem para quem já teve um transtorno alimentar.',
        textTwo:
          'Se você tem diabetes ou toma remédio junto com as refeições, fale antes com seu médico. E, se o jejum não é para você, refeições regulares levam à sua meta do mesmo jeito.',
      },
    },
  },
  3: {
    title: 'Por Que Comer com Quem Você Ama',
    slides: {
      1: {
        title: 'Mais do Que Comida',
        textOne:
          'Uma refeição compartilhada é uma pausa, uma conversa e um motivo para sentar. O que está no prato quase fica em segundo plano.',
        textTwo:
          'Não precisa ser um banquete. Sopa e pão com alguém de quem você gosta já fazem uma boa noite, e ninguém vai lembrar se os guardanapos combinavam.',
      },
      2: {
        title: 'Você Desacelera',
        text: 'É difícil conversar e devorar o jantar ao mesmo tempo. Entre uma história e outra, o garfo descansa, e o estômago ganha o tempo de que precisa para avisar o cérebro de que já basta. Isso demora um pouco, e um prato comido sozinho em frente a uma tela costuma acabar antes.',
      },
      3: {
        title: 'Você Cozinha Melhor',
        textOne:
          'Pouca gente assa uma travessa de legumes só para si. Para dois ou quatro, de repente faz sentido.',
        textTwo:
          'Dividam também o trabalho. Um corta, outro mexe, outro põe a mesa. Vocês aprendem os truques uns dos outros, e talvez sobre para o almoço de amanhã.',
      },
      4: {
        title: 'As Crianças Estão de Olho',
        textOne:
          'As crianças aprendem a comer olhando os outros. Um pai ou uma mãe que saboreia o brócolis convence mais do que qualquer discurso.',
        textTwo:
          'Deixe que elas se sirvam e decidam quanto querem. Alimentos novos costumam precisar de muitas tentativas, então continue oferecendo, sem pressão.',
      },
      5: {
        title: 'Celulares Não Foram Convidados',
        text: 'Deixem os celulares em outro cômodo ou, pelo menos, com a tela para baixo. Parece estranho por alguns minutos, e então a conversa começa. Se quiser registrar a refeição, tire a foto antes de sentar. Todo o resto pode esperar até os pratos ficarem vazios.',
      },
      6: {
        title: 'Comece com Uma Refeição',
        textOne:
          'Se os horários não combinam, escolham uma refeição fixa por semana. O café da manhã de domingo vale tanto quanto o jantar.',
        textTwo:
          'Mora só? Convide um vizinho, almoce com um colega ou ligue para um amigo enquanto os dois cozinham. Companhia é questão de planejamento, como as compras.',
      },
    },
  },
  4: {
    title: 'Como Escolher um Lanche Inteligente?',
    slides: {
      1: {
        title: 'Você Está com Fome?',
        textOne:
          'Antes de abrir o armário, pergunte-se se comeria uma simples maçã agora. Se a resposta for sim, é fome.',
        textTwo:
          'Se só um biscoito resolve, talvez seja cansaço, tédio ou sede. Tome um copo de água, respire ar fresco por alguns minutos e veja como se sente.',
      },
      2: {
        title: 'Pense em Pares',
        textOne:
          'Um bom lanche tem duas partes: algo com fibras e algo com proteína ou gordura. Juntas, elas sustentam você até o jantar.',
        textTwo:
          'Experimente maçã com pasta de amendoim, cenoura com homus, frutas vermelhas com iogurte ou biscoito salgado com queijo. Cada um leva cerca de um minuto para preparar.',
      },
      3: {
        title: 'Atenção à Porção',
        textOne:
          'Frutos secos são um ótimo alimento, e é muito fácil exagerar. Um punhado pequeno é um lanche; meio pacote é uma refeição.',
        textTwo:
          'Coloque sua porção em uma tigela e guarde o pacote. Você vai aproveitar mais do que comendo direto dele, porque vai notar que está comendo.',
      },
      4: {
        title: 'Não Se Deixe Enganar',
        textOne:
          'Muitas barrinhas, smoothies e chips de legumes parecem saudáveis, mas estão mais para doces. A frente da embalagem é propaganda.',
        textTwo:
          'Vire a embalagem. Uma lista curta de ingredientes que você teria na cozinha é um bom sinal. Mais fibras e proteína do que açúcar também.',
      },
      5: {
        title: 'Deixe ao Alcance da Mão',
        textOne:
          'Comemos primeiro o que vemos primeiro. Ponha frutas na mesa e legumes cortados na frente da geladeira. Os biscoitos podem morar na prateleira de cima.',
        textTwo:
          'Leve algo para os dias longos, como frutos secos, uma banana ou um ovo cozido. Sai mais barato do que a padaria, e você já escolheu bem.',
      },
    },
  },
  5: {
    title: 'O Jeito Suave de Quebrar o Jejum',
    slides: {
      1: {
        title: 'Vá com Calma',
        textOne:
          'Depois de muitas horas sem comida, o estômago prefere um começo tranquilo. Comece com um copo de água e uma porção pequena.',
        textTwo:
          'Coma devagar e espere alguns minutos antes de repetir. Talvez você descubra que precisa de bem menos do que seus olhos famintos acreditam.',
      },
      2: {
        title: 'Boas Primeiras Garfadas',
        text: 'Escolha algo macio e simples: iogurte com frutas vermelhas, ovos mexidos, mingau de aveia, uma sopa de legumes ou uma banana com alguns frutos secos. São fáceis de digerir e trazem um pouco de proteína ou fibras. Uma refeição de verdade pode vir uma hora depois, quando o apetite tiver se acalmado.',
      },
      3: {
        title: 'O Que Pode Esperar',
        textOne:
          'Frituras, temperos picantes e montanhas de legumes crus podem dar cólica quando o estômago está vazio.',
        textTwo:
          'Doces e sucos fazem a glicose no sangue disparar e cair de novo, e logo a fome volta. O álcool também bate mais forte, então deixe para depois ou deixe de lado.',
      },
      4: {
        title: 'Planeje Antes',
        text: 'O pior momento para decidir o que comer é aquele em que você já pode comer. Deixe a primeira refeição pronta enquanto ainda tem calma: ponha aveia de molho à noite, cozinhe alguns ovos ou congele sopa em porções. Assim, o fim do jejum é um prazer, e não uma emergência.',
      },
      5: {
        title: 'As Refeições Seguintes',
        textOne:
          'Você não precisa compensar as horas que passou sem comer. Faça refeições normais até a fome passar.',
        textTwo:
          'Encha metade do prato de legumes e verduras e junte proteína, grãos integrais e um pouco de azeite. Você vai dormir melhor e achar mais fácil começar o próximo jejum.',
      },
    },
  },
  6: {
    title: 'Coma Bem e Fortaleça Sua Autoestima',
    slides: {
      1: {
        title: 'Comida Não É Prova',
        textOne:
          'Ninguém é bom porque comeu salada nem ruim porque comeu batata frita. A comida não tem opinião sobre você.',
        textTwo:
          'Quem larga a culpa costuma achar mais fácil comer bem. Não há contra o que se rebelar nem o que compensar.',
      },
      2: {
        title: 'Como a Comida Levanta o Ânimo',
        textOne:
          'O cérebro precisa de energia constante. Refeições regulares poupam você daquela hora trêmula e irritada antes do jantar.',
        textTwo:
          'Peixes, frutos secos, feijão e folhas verdes trazem aquilo de que o cérebro e os nervos são feitos.',
        textThree: 'E preparar um jantar de verdade só para si é dizer que você merece o trabalho.',
      },
      3: {
        title: 'Pequenas Promessas Contam',
        textOne:
          'A confiança cresce quando você cumpre a palavra que deu a si. Então faça promessas que consiga cumprir em um dia ruim.',
        textTwo:
          '“Um legume em todo jantar” funciona. “Chocolate nunca mais”, não. Cada pequena promessa cumprida deixa a próxima um pouco mais fácil.',
      },
      4: {
        title: 'Cuidado com as Palavras',
        textOne:
          'Repare em como você fala consigo depois de uma refeição farta. Diria isso a um amigo?',
        textTwo:
          'Troque as sentenças por fatos. “Comi mais do que precisava, por causa do estresse” é algo com que dá para trabalhar. “Não tenho disciplina” nem é verdade.',
      },
      5: {
        title: 'Sua Própria Medida',
        textOne:
          'Os corpos no seu feed têm pose, luz e edição. Comparar o seu com eles é um jogo que ninguém ganha.',
        textTwo:
          'Compare-se com quem você era no mês passado. Dorme melhor? A escada parece mais curta? Isso também é resultado, e nenhuma balança mostra.',
      },
      6: {
        title: 'Fique do Seu Lado',
        textOne:
          'Haverá dias em que nada sai como planejado. Eles fazem parte de toda mudança que dura.',
        textTwo:
          'Faça a próxima refeição como se nada tivesse acontecido. Se pensamentos sobre comida ou sobre o corpo ocupam boa parte do seu dia, fale com alguém de confiança ou com um médico. Isso também é força.',
      },
    },
  },
  7: {
    title: 'Como Fazer Compras de um Jeito Saudável',
    slides: {
      1: {
        title: 'Primeiro Coma, Depois Compre',
        textOne:
          'Estômago vazio enche o carrinho. Com fome, tudo parece uma boa ideia, sobretudo o que dá para comer no carro.',
        textTwo:
          'Faça um lanche antes de sair. É o jeito mais barato de levar menos biscoitos para casa, e não exige nenhuma força de vontade.',
      },
      2: {
        title: 'Escreva uma Lista',
        textOne:
          'Planeje três ou quatro jantares, veja o que já há na geladeira e anote o resto. A lista pensa por você.',
        textTwo:
          'Deixe uma noite livre para as sobras. Você joga menos comida fora e vai agradecer no dia em que tudo demorar mais.',
      },
      3: {
        title: 'Comece pelo Verde',
        textOne:
          'Comece pela seção de frutas e legumes e encha ali boa parte do carrinho. O que está na época é mais gostoso e custa menos.',
        textTwo:
          'Escolha algo que você raramente compra. Um bulbo de erva-doce ou um pacote de lentilha pode dar vida nova a um cardápio cansado.',
      },
      4: {
        title: 'Congelado Também Vale',
        textOne:
          'Os legumes congelados são colhidos maduros e congelados logo depois, por isso mantêm a maior parte das vitaminas. E esperam com paciência até você precisar deles.',
        textTwo:
          'O mesmo vale para feijão, tomate e peixe em lata. Escolha os que não têm açúcar adicionado e têm pouco sal.',
      },
      5: {
        title: 'Leia o Verso',
        textOne:
          'Os ingredientes aparecem por peso, da maior quantidade para a menor. Os três primeiros dizem quase tudo o que você precisa saber.',
        textTwo:
          'Para comparar dois produtos, olhe os valores por 100 gramas. As porções da embalagem costumam ser menores do que a porção real de qualquer pessoa.',
      },
      6: {
        title: 'Facilite as Coisas em Casa',
        textOne:
          'O que não está na cozinha não pode chamar você à noite. Se é difícil resistir ao sorvete, compre um só quando der vontade.',
        textTwo:
          'Lave e corte alguns legumes assim que voltar. Dez minutos agora, e a escolha saudável será a mais rápida a semana toda.',
      },
    },
  },
  8: {
    title: 'Pular o Café da Manhã ou o Jantar?',
    slides: {
      1: {
        title: 'A Resposta Curta',
        text: 'Pule a refeição que vai fazer menos falta. Em um jejum de dezesseis horas, uma refeição principal geralmente precisa sair, e os dois jeitos podem funcionar. O que decide, no fim, é seu apetite, seu trabalho e as pessoas com quem você gosta de comer. Um plano que cabe na sua vida é aquele que você ainda vai seguir no mês que vem.',
      },
      2: {
        title: 'Sem Café da Manhã',
        textOne:
          'Combina com você se nunca tem fome de manhã. Café ou chá sem leite e sem açúcar leva você até a primeira refeição, mais tarde.',
        textTwo:
          'Você mantém o jantar com a família ou os amigos. Só cuide para que o almoço seja uma refeição de verdade, ou a noite pode virar um longo lanche.',
      },
      3: {
        title: 'Sem Jantar',
        textOne:
          'Combina com quem madruga e acorda com fome. Você come enquanto está em movimento e vai dormir com o estômago leve.',
        textTwo:
          'O corpo também lida um pouco melhor com os carboidratos no começo do dia. A parte difícil é a social, já que a maioria dos convites é para a noite.',
      },
      4: {
        title: 'Escute o Seu Dia',
        textOne:
          'Você treina de manhã? Então um café da manhã depois vai fazer bem. Trabalha até tarde? Então uma última refeição cedo vai ser difícil.',
        textTwo:
          'Teste um jeito por uma ou duas semanas e anote como dorme, trabalha e se sente. Depois teste o outro. Suas anotações valem mais do que qualquer regra.',
      },
      5: {
        title: 'Nenhum dos Dois Também Vale',
        text: 'Você não precisa pular nada para perder peso. Três refeições menores por dia podem levar ao mesmo resultado, e muita gente convive melhor com elas. Se pular uma refeição faz você pensar em comida o dia todo, é um bom motivo para escolher outro caminho.',
      },
      6: {
        title: 'Faça Funcionar',
        textOne:
          'Mantenha mais ou menos os mesmos horários todos os dias, inclusive no fim de semana. A fome aprende a rotina em cerca de uma semana.',
        textTwo:
          'Ponha proteína e legumes nas refeições que ficam, pois agora elas têm mais trabalho. E beba bastante água, pois a sede gosta de se fantasiar de fome.',
      },
    },
  },
  9: {
    title: 'Faz Bem Beber Durante as Refeições?',
    slides: {
      1: {
        title: 'Um Velho Aviso',
        textOne:
          'Talvez você já tenha ouvido que água à mesa dilui o suco gástrico e atrapalha a digestão. Parece lógico.',
        textTwo:
          'Mas o estômago não é um copo com uma mistura fixa. Ele produz tanto ácido quanto a refeição exige, e uma bebida não o impede de fazer seu trabalho.',
      },
      2: {
        title: 'O Que a Água Faz',
        text: 'A água amolece a comida e ajuda no caminho. Ela também abre espaço para pausas: um gole entre as garfadas desacelera você, e a saciedade aparece mais cedo. Se você come muitas fibras, precisa ainda mais de água, porque elas só trabalham quando têm o que absorver.',
      },
      3: {
        title: 'Antes da Refeição',
        textOne:
          'Um copo de água pouco antes de comer pode aliviar a fome. Algumas pessoas comem um pouco menos assim.',
        textTwo:
          'É um truque simples, sem desvantagens para a maioria de nós. Se muita água de uma vez dá estufamento, tome goles pequenos ao longo do dia.',
      },
      4: {
        title: 'De Olho nas Calorias',
        textOne:
          'Suco, refrigerante, cerveja e café adoçado trazem calorias que quase não saciam. Dois copos no jantar podem equivaler a repetir o prato.',
        textTwo:
          'Faça da água a bebida do dia a dia e trate as outras como o que são. Limão, hortelã ou pepino ajudam se a água pura enjoa.',
      },
      5: {
        title: 'Café e Chá',
        textOne:
          'Café e chá preto ou verde dificultam a absorção do ferro dos vegetais. Isso importa se o seu ferro está baixo.',
        textTwo:
          'Tome-os cerca de uma hora depois da refeição. Um pouco de suco de laranja ou de pimentão com a lentilha faz o contrário e ajuda a absorver o ferro.',
      },
      6: {
        title: 'Então, Saúde!',
        text: 'Beba durante as refeições se gostar, e não beba se preferir. Na maioria dos dias, a sede é um bom guia. Em dias quentes, ao se exercitar e com o passar dos anos, beba um pouco antes de sentir sede. Se o seu médico definiu um limite, é ele que vale.',
      },
    },
  },
  10: {
    title: 'O Que o Jejum Faz pelo Corpo e pela Mente',
    slides: {
      1: {
        title: 'As Primeiras Horas',
        textOne:
          'Depois de uma refeição, o corpo vive do que você acabou de comer e guarda o resto. A insulina, o hormônio que faz esse armazenamento, está alta.',
        textTwo:
          'Algumas horas depois, ela cai, e o caminho para as reservas se abre. Você não vai notar muita coisa, exceto, talvez, a barriga roncando.',
      },
      2: {
        title: 'A Grande Virada',
        textOne:
          'Quando o açúcar guardado no fígado começa a acabar, o corpo queima mais gordura. Para muita gente, isso começa depois de umas doze horas.',
        textTwo:
          'Parte da gordura vira cetonas, que o cérebro pode usar como combustível. Quando isso acontece depende da última refeição e de quanto você se mexe.',
      },
      3: {
        title: 'Hora da Faxina',
        textOne:
          'As células desmontam peças gastas e as reaproveitam. O jejum parece estimular essa limpeza, pelo menos em animais.',
        textTwo:
          'Quanto um jejum diário faz pelas pessoas ainda está em estudo. É uma ideia bonita, mas não um motivo para passar fome por mais tempo do que parece certo.',
      },
      4: {
        title: 'A Cabeça Mais Clara?',
        textOne:
          'Algumas pessoas se sentem despertas e focadas durante o jejum. Outras ficam com dor de cabeça e pavio curto, sobretudo na primeira semana.',
        textTwo:
          'As duas coisas são comuns. Beba bastante água e escolha um jejum mais curto se elas não passarem. Se sentir tremores, tontura ou confusão, pare e coma algo doce na hora.',
      },
      5: {
        title: 'Um Apetite Mais Calmo',
        textOne:
          'Horários fixos acabam com a eterna dúvida sobre beliscar alguma coisa. Para muitos, essa é a melhor parte.',
        textTwo:
          'Você também aprende que a fome não é um alarme. Ela vem, vai, e você decide o que fazer com ela. Isso ajuda também nos dias sem jejum.',
      },
    },
  },
};
