export const stories = {
  1: {
    title: 'Le sucre est-il vraiment mauvais pour vous ?',
    slides: {
      1: {
        title: 'Le sucre n’est pas un poison',
        textOne:
          'Votre corps fonctionne au glucose, un sucre simple. Il le tire des fruits, du pain, du riz et du lait aussi bien que des bonbons.',
        textTwo:
          'Ce qui compte, c’est la quantité, la fréquence et ce qui l’accompagne. Une cuillerée dans le café ne gâchera pas une bonne journée.',
      },
      2: {
        title: 'Naturel ou ajouté ?',
        text: 'Le sucre d’une pomme arrive avec de l’eau et des fibres : il passe lentement dans le sang et vous rassasie. Celui d’un soda arrive presque seul : vous pouvez boire le sucre de plusieurs pommes en une minute et avoir encore faim. Voilà pourquoi les médecins se méfient du sucre ajouté, et non des fruits.',
      },
      3: {
        title: 'Là où il se cache',
        textOne:
          'Ketchup, yaourts aromatisés, granola, sauces pour salade et thé glacé sont souvent plus sucrés qu’ils n’en ont l’air.',
        textTwo:
          'Lisez la liste des ingrédients. Sirop, miel, jus concentré et la plupart des mots en « ose » désignent du sucre. Si l’un d’eux figure parmi les premiers, vous tenez un dessert.',
      },
      4: {
        title: 'Pourquoi vous en voulez encore',
        textOne:
          'Le sucré, c’est de l’énergie rapide, et votre cerveau vous récompense de l’avoir trouvé. C’était utile quand le sucré voulait dire des baies mûres. Ça l’est moins devant un distributeur.',
        textTwo:
          'Les envies sont plus fortes quand la fatigue ou le stress s’en mêle, ou quand vous avez sauté un repas. Le sommeil et un vrai déjeuner font plus que la volonté.',
      },
      5: {
        title: 'Un équilibre en douceur',
        textOne:
          'Prenez votre dessert après un repas plutôt que seul. Vous vous contenterez de moins, et votre glycémie montera plus doucement.',
        textTwo:
          'Réduisez par petites étapes, en sucrant un peu moins votre café chaque semaine. Votre goût s’adapte, et un jour l’ancienne dose vous paraîtra bien trop sucrée.',
      },
    },
  },
  2: {
    title: 'Jeûne : les idées reçues et la vérité',
    slides: {
      1: {
        title: 'Mythe : vous allez dépérir',
        textOne:
          'Passer la nuit sans manger, votre corps le fait chaque jour. C’est précisément pour cela qu’il met de côté une partie de l’énergie de vos repas.',
        textTwo:
          'La faim vient par vagues et passe souvent toute seule. De l’eau, du thé ou un café noir vous aideront à tenir. Si vous avez la tête qui tourne ou ne vous sentez pas bien, arrêtez et mangez.',
      },
      2: {
        title: 'Mythe : les muscles fondent',
        textOne:
          'Un jeûne de seize heures ne vous coûtera pas vos muscles. Votre corps puise d’abord dans ses réserves de sucre et de graisse.',
        textTwo:
          'Le muscle part quand on mange trop peu pendant des semaines et qu’on bouge à peine. Mangez assez de protéines à vos repas, et continuez à soulever, à porter et à prendre l’escalier.',
      },
      3: {
        title: 'Mythe : on peut tout manger',
        textOne:
          'Le jeûne fixe l’heure de vos repas, pas leur contenu. Huit heures suffisent largement pour avaler des chips toute la journée.',
        textTwo:
          'Quand le jeûne aide à perdre du poids, c’est parce qu’on mange moins sur une période plus courte. Légumes, protéines et céréales complètes rendent la chose plus facile.',
      },
      4: {
        title: 'Mythe : plus c’est long, mieux c’est',
        text: 'Un jeûne que vous pouvez répéter vaut mieux qu’un exploit que vous redoutez. Beaucoup de gens se sentent bien avec douze à seize heures, dont la moitié à dormir. Les jeûnes très longs peuvent vous affaiblir et finir en razzia sur le frigo. N’essayez que si votre médecin est d’accord.',
      },
      5: {
        title: 'Réalité : pas pour tout le monde',
        textOne:
          'Le jeûne n’est pas fait pour les enfants et les adolescents, ni pendant la grossesse ou l’allaitement, ni pour les personnes qui ont souffert d’un trouble du comportement alimentaire.',
        textTwo:
          'Si vous avez du diabète ou prenez des médicaments aux repas, parlez-en d’abord à votre médecin. Et si le jeûne n’est pas votre truc, des repas réguliers vous mèneront tout aussi bien à votre objectif.',
      },
    },
  },
  3: {
    title: 'Pourquoi manger avec ceux que vous aimez',
    slides: {
      1: {
        title: 'Plus que de la nourriture',
        textOne:
          'Un repas partagé, c’est une pause, une conversation et une raison de s’asseoir. Ce qu’il y a dans l’assiette passe presque au second plan.',
        textTwo:
          'Pas besoin d’un festin. De la soupe et du pain avec quelqu’un qu’on aime bien, et la soirée est réussie. Personne ne se rappellera si les serviettes étaient assorties.',
      },
      2: {
        title: 'Vous ralentissez',
        text: 'Difficile de parler et d’engloutir son dîner en même temps. Entre deux histoires, la fourchette se repose, et votre estomac a le temps de dire à votre cerveau qu’il en a assez. Cela prend un moment, et une assiette mangée en solo devant un écran est souvent vide avant.',
      },
      3: {
        title: 'Vous cuisinez mieux',
        textOne:
          'Peu de gens font rôtir une plaque de légumes rien que pour eux. Pour deux ou pour quatre, cela vaut tout de suite la peine.',
        textTwo:
          'Partagez aussi le travail. L’un coupe, l’autre remue, un troisième met la table. Vous apprendrez les astuces des autres, et il restera peut-être de quoi déjeuner demain.',
      },
      4: {
        title: 'Les enfants vous regardent',
        textOne:
          'Les enfants apprennent à manger en observant les autres. Un parent qui savoure ses brocolis est plus convaincant que n’importe quel discours.',
        textTwo:
          'Laissez-les se servir et décider de la quantité. Il faut souvent goûter un nouvel aliment bien des fois, alors continuez à en proposer, sans pression.',
      },
      5: {
        title: 'Les téléphones ne sont pas invités',
        text: 'Laissez les téléphones dans une autre pièce, ou au moins face contre table. C’est étrange pendant quelques minutes, puis la conversation démarre. Si vous voulez enregistrer votre repas, prenez la photo avant de vous asseoir. Tout le reste peut attendre que les assiettes soient vides.',
      },
      6: {
        title: 'Commencez par un repas',
        textOne:
          'Si vos emplois du temps ne s’accordent pas, choisissez un repas fixe par semaine. Le petit-déjeuner du dimanche compte autant qu’un dîner.',
        textTwo:
          'Vous vivez en solo ? Invitez un voisin, déjeunez avec un collègue ou appelez un ami pendant que vous cuisinez chacun de votre côté. La compagnie se prévoit, comme les courses.',
      },
    },
  },
  4: {
    title: 'Comment choisir un en-cas malin ?',
    slides: {
      1: {
        title: 'Avez-vous faim ?',
        textOne:
          'Avant d’ouvrir le placard, demandez-vous si vous mangeriez une simple pomme, là, maintenant. Si la réponse est oui, vous avez faim.',
        textTwo:
          'Si seul un biscuit fait l’affaire, c’est peut-être de la fatigue, de l’ennui ou de la soif. Buvez un verre d’eau, prenez l’air quelques minutes et voyez comment vous vous sentez.',
      },
      2: {
        title: 'Pensez par deux',
        textOne:
          'Un bon en-cas a deux éléments : l’un avec des fibres, l’autre avec des protéines ou de bonnes graisses. Ensemble, ils vous font tenir jusqu’au dîner.',
        textTwo:
          'Essayez pomme et beurre de cacahuète, carottes et houmous, fruits rouges et yaourt, ou crackers et fromage. Chacun se prépare en une minute environ.',
      },
      3: {
        title: 'Surveillez la portion',
        textOne:
          'Les fruits à coque sont excellents, et il est très facile d’en manger trop. Une petite poignée, c’est un en-cas. Un demi-sachet, c’est un repas.',
        textTwo:
          'Mettez votre portion dans un bol et rangez le paquet. Vous en profiterez plus qu’en piochant dans le sachet, parce que vous vous verrez manger.',
      },
      4: {
        title: 'Ne vous laissez pas avoir',
        textOne:
          'Beaucoup de barres, de smoothies et de chips de légumes ont l’air sains et sont proches des bonbons. Le devant de l’emballage, c’est de la publicité.',
        textTwo:
          'Retournez-le. Une courte liste d’ingrédients que l’on trouve dans une cuisine est bon signe. Plus de fibres et de protéines que de sucre aussi.',
      },
      5: {
        title: 'À portée de main',
        textOne:
          'On mange ce que l’on voit en premier. Posez des fruits sur la table et des légumes coupés à l’avant du frigo. Les biscuits peuvent habiter l’étagère du haut.',
        textTwo:
          'Pour les longues journées, emportez quelque chose : des fruits à coque, une banane ou un œuf dur. C’est moins cher que la boulangerie, et vous avez déjà fait le bon choix.',
      },
    },
  },
  5: {
    title: 'Rompre le jeûne en douceur',
    slides: {
      1: {
        title: 'Allez-y doucement',
        textOne:
          'Après de longues heures sans manger, votre estomac apprécie un départ tranquille. Commencez par un verre d’eau et une petite portion.',
        textTwo:
          'Mangez lentement et attendez quelques minutes avant de vous resservir. Vous verrez peut-être qu’il vous faut bien moins que ce que croient vos yeux affamés.',
      },
      2: {
        title: 'Les bonnes premières bouchées',
        text: 'Choisissez quelque chose de doux et de simple : un yaourt aux fruits rouges, des œufs brouillés, un porridge, une soupe de légumes ou une banane avec quelques noix. C’est facile à digérer et cela apporte un peu de protéines ou de fibres. Un vrai repas peut suivre une heure plus tard, quand votre appétit s’est calmé.',
      },
      3: {
        title: 'Ce qui peut attendre',
        textOne:
          'Les fritures, les épices fortes et les montagnes de crudités peuvent donner des crampes quand l’estomac est vide.',
        textTwo:
          'Les sucreries et les jus font grimper la glycémie, puis la font retomber, et la faim revient vite. L’alcool aussi frappe plus fort, alors gardez-le pour plus tard ou passez-vous-en.',
      },
      4: {
        title: 'Prévoyez à l’avance',
        text: 'Le pire moment pour décider quoi manger, c’est celui où vous en avez enfin le droit. Préparez votre premier repas tant que vous avez l’esprit tranquille : faites tremper des flocons d’avoine le soir, cuisez quelques œufs ou congelez de la soupe en portions. La fin du jeûne devient alors un plaisir, pas une urgence.',
      },
      5: {
        title: 'Les repas suivants',
        textOne:
          'Vous n’avez pas à rattraper les heures manquées. Mangez normalement, jusqu’à ne plus avoir faim.',
        textTwo:
          'Remplissez la moitié de l’assiette de légumes, puis ajoutez des protéines, des céréales complètes et un peu d’huile. Vous dormirez mieux, et le prochain jeûne sera plus facile à commencer.',
      },
    },
  },
  6: {
    title: 'Bien manger pour mieux vous estimer',
    slides: {
      1: {
        title: 'Manger n’est pas un examen',
        textOne:
          'Vous n’êtes pas quelqu’un de bien parce que vous avez pris une salade, ni quelqu’un de mauvais parce que vous avez pris des frites. La nourriture n’a pas d’avis sur vous.',
        textTwo:
          'Ceux qui laissent tomber la culpabilité ont souvent moins de mal à bien manger. Il n’y a plus rien contre quoi se rebeller, ni rien à compenser.',
      },
      2: {
        title: 'Comment manger vous fait du bien',
        textOne:
          'Votre cerveau a besoin d’un apport d’énergie régulier. Des repas à heures fixes vous épargnent le coup de pompe et les nerfs à vif d’avant le dîner.',
        textTwo:
          'Poisson, fruits à coque, légumineuses et légumes verts apportent ce dont votre cerveau et vos nerfs sont faits.',
        textThree:
          'Et cuisiner un vrai dîner rien que pour vous, c’est vous dire que vous en valez la peine.',
      },
      3: {
        title: 'Les petites promesses comptent',
        textOne:
          'La confiance grandit quand vous tenez parole envers vous-même. Faites-vous donc des promesses que vous pouvez tenir même un mauvais jour.',
        textTwo:
          '« Un légume à chaque dîner » fera l’affaire. « Plus jamais de chocolat », non. Chaque petite promesse tenue rend la suivante un peu plus facile.',
      },
      4: {
        title: 'Surveillez vos mots',
        textOne:
          'Écoutez comment vous vous parlez après un gros repas. Diriez-vous cela à un ami ?',
        textTwo:
          'Essayez les faits plutôt que les jugements. « J’ai mangé plus qu’il ne fallait, à cause du stress », voilà de quoi avancer. « Je n’ai aucune discipline » n’est même pas vrai.',
      },
      5: {
        title: 'Votre propre mesure',
        textOne:
          'Les corps de votre fil d’actualité sont mis en scène, éclairés et retouchés. S’y comparer est un jeu où personne ne gagne.',
        textTwo:
          'Comparez-vous à vous-même, un mois plus tôt. Dormez-vous mieux ? Les escaliers semblent-ils plus courts ? Ce sont aussi des résultats, et aucune balance ne les montrera.',
      },
      6: {
        title: 'Soyez de votre côté',
        textOne:
          'Il y aura des jours où rien ne se passe comme prévu. Ils font partie de tout changement qui dure.',
        textTwo:
          'Prenez le repas suivant comme si de rien n’était. Si la nourriture ou votre corps occupent vos pensées une grande partie de la journée, parlez-en à quelqu’un de confiance ou à un médecin. C’est aussi une force.',
      },
    },
  },
  7: {
    title: 'Comment faire ses courses sainement',
    slides: {
      1: {
        title: 'Mangez d’abord, achetez ensuite',
        textOne:
          'Un estomac vide remplit le chariot. Quand on a faim, tout semble une bonne idée, surtout ce qui se mange dans la voiture.',
        textTwo:
          'Prenez un en-cas avant de partir. C’est le moyen le moins cher de rapporter moins de biscuits, et cela ne demande aucune volonté.',
      },
      2: {
        title: 'Faites une liste',
        textOne:
          'Prévoyez trois ou quatre dîners, regardez ce qu’il y a déjà dans le frigo et notez le reste. La liste réfléchit à votre place.',
        textTwo:
          'Gardez un soir libre pour les restes. Vous jetterez moins, et vous l’apprécierez le jour où tout prend plus de temps.',
      },
      3: {
        title: 'Commencez par le vert',
        textOne:
          'Commencez par le rayon fruits et légumes et remplissez-y une bonne partie du chariot. Ce qui est de saison a plus de goût et coûte moins cher.',
        textTwo:
          'Choisissez une chose que vous achetez rarement. Un bulbe de fenouil ou un paquet de lentilles peut redonner vie à un menu fatigué.',
      },
      4: {
        title: 'Vive le surgelé',
        textOne:
          'Les légumes surgelés sont cueillis mûrs et congelés peu après, ils gardent donc la plupart de leurs vitamines. Et ils attendent patiemment que vous en ayez besoin.',
        textTwo:
          'Il en va de même des légumineuses, des tomates et du poisson en conserve. Choisissez-les sans sucre ajouté et peu salés.',
      },
      5: {
        title: 'Lisez le dos du paquet',
        textOne:
          'Les ingrédients sont classés par poids, en commençant par le plus présent. Les trois premiers vous disent presque tout ce qu’il faut savoir.',
        textTwo:
          'Pour comparer deux produits, regardez les valeurs pour 100 grammes. Les portions indiquées sur l’emballage sont souvent plus petites que celles de n’importe qui.',
      },
      6: {
        title: 'Facilitez-vous la vie chez vous',
        textOne:
          'Ce qui n’est pas dans votre cuisine ne peut pas vous appeler la nuit. Si vous résistez mal à la glace, achetez-en une seule quand l’envie vous prend.',
        textTwo:
          'Lavez et coupez quelques légumes dès votre retour. Dix minutes maintenant, et le choix sain sera le plus rapide toute la semaine.',
      },
    },
  },
  8: {
    title: 'Sauter le petit-déjeuner ou le dîner ?',
    slides: {
      1: {
        title: 'La réponse courte',
        text: 'Sautez le repas qui vous manquera le moins. Si vous jeûnez seize heures, il faut en général renoncer à un repas principal, et les deux formules peuvent marcher. Ce qui décide en fin de compte, c’est votre appétit, votre travail et les gens avec qui vous aimez manger. Un programme adapté à votre vie, vous le suivrez encore le mois prochain.',
      },
      2: {
        title: 'Sans petit-déjeuner',
        textOne:
          'Cela vous convient si vous n’avez jamais faim le matin. Un café ou un thé sans lait ni sucre vous mène jusqu’à un premier repas tardif.',
        textTwo:
          'Vous gardez le dîner en famille ou entre amis. Veillez juste à ce que le déjeuner soit un vrai repas, sinon la soirée risque de se changer en long grignotage.',
      },
      3: {
        title: 'Sans dîner',
        textOne:
          'Cela convient aux lève-tôt qui se réveillent affamés. Vous mangez aux heures où vous bougez et vous vous couchez l’estomac léger.',
        textTwo:
          'Votre corps gère aussi un peu mieux les glucides en début de journée. Le plus dur, c’est la vie sociale, car les invitations sont surtout pour le soir.',
      },
      4: {
        title: 'Écoutez votre journée',
        textOne:
          'Vous faites du sport le matin ? Un petit-déjeuner ensuite vous fera du bien. Vous travaillez tard ? Un dernier repas pris tôt sera difficile à tenir.',
        textTwo:
          'Essayez une formule pendant une semaine ou deux, et notez comment vous dormez, travaillez et vous sentez. Puis essayez l’autre. Vos propres notes valent mieux que toutes les règles.',
      },
      5: {
        title: 'Ni l’un ni l’autre, c’est bien aussi',
        text: 'Vous n’avez rien à sauter pour perdre du poids. Trois repas plus petits par jour peuvent donner le même résultat, et beaucoup de gens les vivent mieux. Si sauter un repas vous fait penser à la nourriture toute la journée, c’est une bonne raison de faire autrement.',
      },
      6: {
        title: 'Pour que ça marche',
        textOne:
          'Gardez à peu près les mêmes heures chaque jour, week-end compris. Votre faim apprend l’horaire en une semaine environ.',
        textTwo:
          'Mettez des protéines et des légumes dans les repas qui restent, car ils ont plus à faire. Et buvez assez, car la soif aime se déguiser en faim.',
      },
    },
  },
  9: {
    title: 'Est-il bon de boire en mangeant ?',
    slides: {
      1: {
        title: 'Une vieille mise en garde',
        textOne:
          'On vous a peut-être dit que l’eau à table dilue les sucs de l’estomac et gêne la digestion. Cela semble logique.',
        textTwo:
          'Mais votre estomac n’est pas un verre au mélange fixe. Il produit autant d’acide que le repas en demande, et un verre ne l’empêchera pas de faire son travail.',
      },
      2: {
        title: 'Ce que fait l’eau',
        text: 'L’eau ramollit les aliments et les aide à avancer. Elle ménage aussi des pauses : une gorgée entre deux bouchées vous ralentit, et vous sentez plus tôt que vous n’avez plus faim. Si vous mangez beaucoup de fibres, l’eau est encore plus utile, car les fibres ne font leur travail que si elles ont de quoi s’imbiber.',
      },
      3: {
        title: 'Avant le repas',
        textOne:
          'Un verre d’eau peu avant de manger peut calmer la faim. Certaines personnes mangent ainsi un peu moins.',
        textTwo:
          'C’est une astuce simple et sans inconvénient pour la plupart d’entre nous. Si boire beaucoup d’un coup vous ballonne, prenez de petites gorgées tout au long de la journée.',
      },
      4: {
        title: 'Attention aux calories',
        textOne:
          'Jus, sodas, bière et cafés sucrés apportent des calories qui rassasient à peine. Deux verres au dîner peuvent équivaloir à une deuxième assiette.',
        textTwo:
          'Faites de l’eau votre boisson de tous les jours, et prenez les autres pour ce qu’elles sont. Citron, menthe ou concombre aident si l’eau plate vous ennuie.',
      },
      5: {
        title: 'Café et thé',
        textOne:
          'Le café et le thé, noir ou vert, gênent l’absorption du fer des végétaux. C’est important si vous manquez de fer.',
        textTwo:
          'Prenez-les plutôt une heure environ après le repas. Un peu de jus d’orange ou de poivron avec vos lentilles fait le contraire et aide le fer à passer.',
      },
      6: {
        title: 'Alors, santé !',
        text: 'Buvez en mangeant si cela vous plaît, et abstenez-vous sinon. Votre soif est un bon guide la plupart du temps. Quand il fait chaud, quand vous faites du sport et à mesure que vous avancez en âge, buvez un peu avant d’avoir soif. Si votre médecin vous a fixé une limite, c’est elle qui compte.',
      },
    },
  },
  10: {
    title: 'Ce que le jeûne fait au corps et à l’esprit',
    slides: {
      1: {
        title: 'Les premières heures',
        textOne:
          'Après un repas, votre corps vit de ce que vous venez de manger et met le reste de côté. L’insuline, l’hormone chargée du stockage, est élevée.',
        textTwo:
          'Quelques heures plus tard, elle baisse, et l’accès à vos réserves s’ouvre. Vous ne remarquerez pas grand-chose, sauf peut-être un ventre qui gargouille.',
      },
      2: {
        title: 'Le grand changement',
        textOne:
          'Quand le sucre stocké dans le foie s’épuise, votre corps brûle plus de graisse. Chez beaucoup de gens, cela commence au bout de douze heures environ.',
        textTwo:
          'Une partie de la graisse devient des corps cétoniques, que votre cerveau peut utiliser comme carburant. Le moment dépend de votre dernier repas et de votre activité physique.',
      },
      3: {
        title: 'L’heure du rangement',
        textOne:
          'Les cellules démontent leurs éléments usés et les réutilisent. Le jeûne semble encourager ce nettoyage, du moins chez les animaux.',
        textTwo:
          'Ce qu’un jeûne quotidien apporte vraiment aux humains est encore à l’étude. L’idée est belle, mais elle ne justifie pas d’avoir faim plus longtemps qu’il ne vous convient.',
      },
      4: {
        title: 'L’esprit plus clair ?',
        textOne:
          'Certaines personnes se sentent éveillées et concentrées pendant le jeûne. D’autres ont mal à la tête et s’énervent vite, surtout la première semaine.',
        textTwo:
          'Les deux sont fréquents. Buvez assez, et choisissez un jeûne plus court si cela ne passe pas. En cas de tremblements, de malaise ou de confusion, arrêtez et prenez tout de suite quelque chose de sucré.',
      },
      5: {
        title: 'Un appétit plus calme',
        textOne:
          'Des heures fixes mettent fin à l’éternelle question de savoir s’il faut grignoter quelque chose. Pour beaucoup, c’est le plus agréable.',
        textTwo:
          'Vous apprenez aussi que la faim n’est pas une alarme. Elle vient, elle repart, et c’est vous qui décidez quoi en faire. Cela aide aussi les jours sans jeûne.',
      },
    },
  },
};
