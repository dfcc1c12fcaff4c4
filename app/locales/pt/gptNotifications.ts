export const gptNotifications = {
  gpt_breakfast_1: {
    title: 'Bom dia! 🌞',
    description: 'Registre o café da manhã enquanto o café ainda está quente. ☕🍞',
  },
  gpt_breakfast_2: {
    title: 'Planeje-se! 📅',
    description: 'Pense no almoço desde já. 🥪 Um lanche na bolsa também ajuda. 🍎',
  },
  gpt_breakfast_3: {
    title: 'Leve um lanche! 🥜',
    description:
      'Frutos secos ou fruta ganham de qualquer máquina de lanches. Planeje os seus agora. 🍌🍇',
  },
  gpt_breakfast_4: {
    title: 'Primeiro a foto, depois a garfada! 📸',
    description: 'Fotografe o café da manhã antes de começar a comer. 🍳',
  },
  gpt_breakfast_5: {
    title: 'Ovos ou aveia? 🥚',
    description: 'Escolha, registre e repare por quanto tempo a fome não volta. 🥣',
  },
  gpt_breakfast_6: {
    title: 'Café da manhã com plano é melhor',
    description: 'Vamos planejar as refeições de hoje, da primeira à última garfada. 🥣🍽️',
  },
  gpt_breakfast_7: {
    title: 'O jantar de hoje começa agora',
    description: 'Tire do congelador antes de sair. 🧊 O que vai ser?',
  },
  gpt_breakfast_8: {
    title: 'Começar devagar também vale. 🐢',
    description: 'Coma quando tiver fome e registre quando comer. 🥣',
  },
  gpt_breakfast_9: {
    title: 'Oi, fominha! 👋',
    description: 'Vamos registrar o café da manhã primeiro e pensar no almoço depois. 🥗',
  },
  gpt_breakfast_10: {
    title: 'Vontade de um doce hoje? 🍦',
    description: 'Coloque no plano agora e aproveite sem culpa. 😋',
  },
  gpt_breakfast_11: {
    title: 'Acorde e registre! 🌅',
    description: 'O café da manhã leva alguns minutos. O registro, alguns segundos. ⏰✨',
  },
  gpt_breakfast_12: {
    title: 'Foco na manhã! 🤙',
    description: 'Decida suas refeições agora, antes que a fome escolha por você. 🧠',
  },
  gpt_breakfast_13: {
    title: 'Abasteça antes de sair! 🚴‍♂️',
    description: 'Um bom café da manhã acompanha você a manhã toda. Registre primeiro. 🥚',
  },
  gpt_breakfast_14: {
    title: 'Mais cor no prato! 🌈',
    description: 'Frutas vermelhas, tomate ou espinafre melhoram qualquer café da manhã. 🍓',
  },
  gpt_breakfast_15: {
    title: 'Comece com proteína! 🍳',
    description: 'Ovos, iogurte ou feijão no café da manhã seguram a fome por mais tempo. 💪',
  },
  gpt_breakfast_16: {
    title: 'Dia cheio pela frente! 💼',
    description: 'Escolha o almoço agora, para a correria não escolher por você. 📌',
  },
  gpt_breakfast_17: {
    title: 'Drible a fome da tarde! 🍫',
    description:
      'A vontade de beliscar adora uma refeição pulada. Planeje um lanche para mais tarde. 🍐🧀',
  },
  gpt_breakfast_18: {
    title: 'Teste este truque simples! 🪄✨',
    description: 'Registre o café da manhã antes de comer. É um hack minúsculo que pega. 📝👌',
  },
  gpt_breakfast_19: {
    title: 'Água em primeiro lugar! 💧🥛',
    description: 'Tome um copo, depois o café da manhã, depois um registro rápido. ✅',
  },
  gpt_breakfast_20: {
    title: 'Lembre-se do seu motivo.',
    description: 'Tenha em mente o seu porquê ao planejar as refeições de hoje.',
  },
  gpt_track_calories_1: {
    title: 'Registros pequenos, visão completa! 🧩',
    description: 'Cada refeição registrada mostra um pouco mais de como você come. 🔍',
  },
  gpt_track_calories_2: {
    title: 'Você consegue! 💪',
    description: 'Registre as refeições de hoje, e sua meta fica um dia mais perto. 🎯',
  },
  gpt_track_calories_3: {
    title: 'Passo a passo, caloria a caloria. 📊',
    description: 'É assim que se alcança uma meta de peso. Registre a próxima refeição. 👣',
  },
  gpt_track_calories_4: {
    title: 'Faltou uma refeição? 🤷',
    description: 'Adicione agora, de memória. Uma estimativa é melhor do que uma lacuna.',
  },
  gpt_track_calories_5: {
    title: 'Vá dar uma volta! 🚶‍♀️',
    description: 'Depois, registre. Todo movimento faz parte do seu dia. 👟',
  },
  gpt_track_calories_6: {
    title: 'Óleo também conta! 🫒',
    description: 'Uma colherada na panela faz diferença. Registre junto com a refeição. 🥄',
  },
  gpt_track_calories_7: {
    title: 'Mantenha o ritmo! 🥁',
    description: 'Registre logo depois de comer, e não fica nada para depois. 🎶',
  },
  gpt_track_calories_8: {
    title: 'Ninguém precisa de dias perfeitos! 🙂',
    description: 'Um jantar caprichado não estraga a semana. Registre e siga em frente.',
  },
  gpt_track_calories_9: {
    title: 'Um hack para dias corridos! ⚡️',
    description: 'Salve as refeições que você mais come e registre de novo com um toque. ❤️',
  },
  gpt_track_calories_10: {
    title: 'Veja até onde você já chegou! 🏔️',
    description: 'Abra as estatísticas e veja todos os dias que você registrou. 📈',
  },
  gpt_track_calories_11: {
    title: 'Vai jantar fora hoje? 🍝',
    description: 'Fotografe o prato antes da primeira garfada e aproveite. 📸',
  },
  gpt_track_calories_12: {
    title: 'Ninguém dá nota ao seu diário. 🤝',
    description: 'Um registro sincero é o que mais ajuda. Coloque as bolachas também. 🍪',
  },
  gpt_track_calories_13: {
    title: 'Fome? Então coma! 🍽️',
    description: 'Se for só tédio, uma caminhada curta ajuda mais. Registre o que comer.',
  },
  gpt_track_calories_14: {
    title: 'Siga pedalando! 🚴‍♂️',
    description: 'Sua sequência cresce a cada dia com registro. 🔥',
  },
  gpt_track_calories_15: {
    title: 'Inspire-se! 🌈',
    description: 'Experimente um legume que você nunca preparou e registre o resultado. 🥦',
  },
  gpt_track_calories_16: {
    title: 'Ser flexível vale mais do que ser rígido! 🤸‍♀️',
    description: 'Deixe espaço para as comidas que você ama. Esse plano dá para manter. 🍕',
  },
  gpt_track_calories_17: {
    title: 'Conte as bebidas! 🥤',
    description: 'Suco, café com leite, cerveja: fáceis de esquecer, rápidos de registrar. ☕',
  },
  gpt_track_calories_18: {
    title: 'Descubra o que sustenta você.',
    description: 'Seu registro sabe. Dê uma olhada nos últimos dias. 👀',
  },
  gpt_track_calories_19: {
    title: 'Paciência e progresso! ⏳',
    description: 'O peso sobe e desce. O que conta são os seus hábitos.',
  },
  gpt_track_calories_20: {
    title: 'Tudo em dia? ✅',
    description:
      'Adicione o que você comeu desde o último registro, e seu dia fica completo até agora.',
  },
  features_push_1: {
    title: 'Hora de registrar sua refeição 🍽️',
    description: 'Tire uma foto do que está comendo - leva só alguns segundos.',
  },
  features_push_1_test_has_log: {
    title: 'Bom começo 👌',
    description:
      'A tua primeira refeição já está registada — regista a próxima quando te sentares à mesa.',
  },
  features_push_1_test_unfinished_log: {
    title: 'Quase lá 💪',
    description: 'Começaste a registar uma refeição. Vamos terminar?',
  },
  features_push_1_test_not_started_log: {
    title: 'Quando quiseres',
    description: 'Basta uma única refeição para pôr o teu plano em marcha.',
  },
  features_push_3_test_has_log: {
    title: 'Mantém o hábito',
    description: 'Registaste ontem. Começa o dia de hoje da mesma forma, com a primeira refeição.',
  },
  features_push_3_test_no_logs: {
    title: 'Novo dia, novo começo 🌱',
    description: 'Regista a primeira refeição do dia — basta uma foto.',
  },
  features_push_2: {
    title: 'Seu plano de peso está pronto 🎯',
    description: 'Ele foi feito para você e está esperando - dê uma olhada agora.',
  },
  features_push_3: {
    title: 'O dia de hoje merece estar no diário 📝',
    description: 'Registre o que você já comeu, lanches incluídos.',
  },
  features_push_4: {
    title: 'Curiosidade sobre o jejum? 🌙',
    description: 'A noite faz a maior parte do trabalho - toque para ver se combina com você.',
  },
  features_push_5: {
    title: 'Seu prato = progresso 🥗',
    description: 'Registre o que está nele - é assim que você descobre o que funciona.',
  },
  features_push_6: {
    title: 'Alimentação inteligente 💡',
    description: 'Suas dicas personalizadas estão prontas - toque para ler.',
  },
  features_push_7: {
    title: 'Veja resultados antes 📈',
    description: 'Registre as calorias e saiba cedo o que ajustar.',
  },
  features_push_8: {
    title: 'Suba na balança ⚖️',
    description: 'Pese-se todos os dias, e os altos e baixos viram uma tendência.',
  },
  features_push_9: {
    title: 'Bateu o cansaço? ⚡',
    description: 'Pode vir da alimentação — registre suas refeições e descubra.',
  },
  features_push_10: {
    title: 'Um passo já basta hoje 👣',
    description: 'Dê esse passo rumo à sua meta - seu plano mostra qual é.',
  },
  weekly_weight_push: {
    monday: {
      title: 'Nova semana, novo check-in ⚖️',
      description: 'Registe o seu peso hoje e acompanhe o seu progresso.',
    },
    friday: {
      title: 'Veja o seu progresso da semana 📊',
      description: 'Pese-se agora para comparar com segunda-feira',
    },
  },
  easyTracking_push_1_not_logged: {
    title: 'Registre uma refeição com uma foto',
    description: 'Fotografe o prato — o Dovu conta as calorias para você',
  },
  easyTracking_push_1_unfinished: {
    title: 'Falta pouco 👍',
    description: 'Tire a foto — o Dovu faz as contas',
  },
  easyTracking_push_2_logged_yesterday: {
    title: 'Vamos começar o dia?',
    description: 'Fotografe o café da manhã e veja seu plano de {{caloriesTotal}} kcal',
  },
  easyTracking_push_2_not_logged_yesterday: {
    title: 'Comece com uma foto 📷',
    description: 'Fotografe o café da manhã — o Dovu conta as calorias',
  },
  easyTracking_push_3_has_log_today: {
    title: 'Restam {{caloriesLeft}} kcal hoje',
    description: 'Adicione o almoço — uma foto basta',
  },
  easyTracking_push_3_no_log_today: {
    title: 'Seu plano de hoje: {{caloriesTotal}} kcal',
    description: 'Uma foto do almoço é um bom começo',
  },
  easyTracking_push_4_active: {
    title: 'Continue assim',
    description: 'Fotografe o café da manhã e veja suas {{caloriesTotal}} kcal de hoje',
  },
  easyTracking_push_4_lapsed: {
    title: 'Retome de onde parou',
    description: 'Fotografe uma refeição para ver suas {{caloriesTotal}} kcal de hoje',
  },
  easyTracking_push_4_never_logged: {
    title: 'Uma foto já resolve 📷',
    description: 'Sem digitar, sem procurar — o Dovu conta as calorias',
  },
  easyTracking_push_5_active: {
    title: 'Café da manhã em uma foto',
    description: 'Agora o registro leva segundos — fotografe e veja suas {{caloriesTotal}} kcal',
  },
  weightLoss_push_1_not_logged: {
    title: 'Seu plano começa com uma refeição',
    description: 'Registre uma para começar a avançar rumo a {{goalWeight}}',
  },
  weightLoss_push_1_unfinished: {
    title: 'Seu primeiro passo está pela metade',
    description: 'Termine de registrar a refeição para pôr seu plano em movimento',
  },
  weightLoss_push_2_logged_yesterday: {
    title: 'Um dia mais perto',
    description: 'Registre as refeições de hoje para seguir rumo a {{goalWeight}}',
  },
  weightLoss_push_2_not_logged_yesterday: {
    title: 'Hoje é um bom dia para começar',
    description: 'Comece a registrar hoje para chegar a {{goalWeight}}',
  },
  weightLoss_push_3_has_log_today: {
    title: 'Você está no caminho certo',
    description: 'Registre o almoço para continuar avançando rumo a {{goalWeight}}',
  },
  weightLoss_push_3_no_log_today: {
    title: 'Siga firme rumo a {{goalWeight}}',
    description: 'Registre o almoço e veja como está indo seu dia',
  },
  weightLoss_push_4_active: {
    title: 'Seu esforço está rendendo',
    description: 'Registre hoje para seguir rumo a {{goalWeight}}',
  },
  weightLoss_push_4_lapsed: {
    title: 'Um dia perdido é só um dia',
    description: 'Registre uma refeição para retomar o caminho rumo a {{goalWeight}}',
  },
  weightLoss_push_4_never_logged: {
    title: 'Basta uma refeição para começar',
    description: 'Registre e dê o primeiro passo rumo a {{goalWeight}}',
  },
  weightLoss_push_5_active: {
    title: 'Seu hábito está tomando forma',
    description: 'Continue registrando para chegar a {{goalWeight}}',
  },
  insights_push_1_not_logged: {
    title: 'Falta uma refeição para seu primeiro insight',
    description: 'Registre, e o Dovu começa a entender como você come',
  },
  insights_push_1_unfinished: {
    title: 'Seu primeiro insight está perto',
    description: 'Termine o registro, e o Dovu já pode procurar padrões',
  },
  insights_push_2_logged_yesterday: {
    title: 'Um padrão está surgindo',
    description: 'Registre as refeições de hoje para ver mais',
  },
  insights_push_2_not_logged_yesterday: {
    title: 'Seus insights estão esperando',
    description: 'Registre o café da manhã, e o Dovu começa a trabalhar',
  },
  insights_push_3_has_log_today: {
    title: 'Restam {{caloriesLeft}} kcal hoje',
    description: 'Registre o almoço para completar o quadro',
  },
  insights_push_3_no_log_today: {
    title: 'O dia de hoje ainda está em branco',
    description: 'Registre o almoço, e o Dovu aprende com ele',
  },
  insights_push_4_active: {
    title: 'Dois dias de dados',
    description: 'Registre hoje, e o padrão fica mais claro',
  },
  insights_push_4_lapsed: {
    title: 'Seus insights estão em pausa',
    description: 'Registre uma refeição para retomá-los',
  },
  insights_push_4_never_logged: {
    title: 'Quer saber como você realmente come?',
    description: 'Registre uma refeição, e o Dovu começa a contar',
  },
  insights_push_5_active: {
    title: 'Seu padrão de 3 dias está pronto',
    description: 'Venha ver o que o Dovu descobriu nas suas refeições',
  },
};
