/** The languages of the columns below, after the Spanish phrase. */
export const phraseLanguages = ['en', 'de', 'fr', 'it', 'pt', 'zh-cn', 'zh-tw']

/**
 * The app's own words, as people who speak these languages write them. One line for each phrase; a missing end is asked
 * of the translator. Accents, capitals and line breaks of the Spanish phrase don't matter, and "#" is any figure.
 */
export const phrases = `
Contenido|Content|Inhalte|Contenu|Contenuti|Conteúdo
Configuración|Settings|Einstellungen|Paramètres|Impostazioni|Configurações
Legal|Legal|Rechtliches|Mentions légales|Note legali|Informações legais
Modo oscuro|Dark mode|Dunkler Modus|Mode sombre|Modalità scura|Modo escuro
No disponible en algunas secciones|Not available in some sections|In einigen Rubriken nicht verfügbar|Indisponible dans certaines rubriques|Non disponibile in alcune sezioni|Não disponível em algumas seções
Cerrar sesión|Sign out|Abmelden|Se déconnecter|Esci|Sair
Notificaciones y alertas|Notifications and alerts|Mitteilungen und Hinweise|Notifications et alertes|Notifiche e avvisi|Notificações e alertas
Tamaño de letra / Legibilidad|Text size / Readability|Schriftgröße / Lesbarkeit|Taille du texte / Lisibilité|Dimensione del testo / Leggibilità|Tamanho da letra / Legibilidade
Idioma|Language|Sprache|Langue|Lingua|Idioma
Configurar datos|Manage your details|Daten verwalten|Gérer vos données|Gestisci i tuoi dati|Configurar dados
Artículos guardados|Saved articles|Gespeicherte Artikel|Articles enregistrés|Articoli salvati|Artigos salvos
Lista de reproducción|Playlist|Wiedergabeliste|Liste de lecture|Playlist|Lista de reprodução
Personaliza tus noticias|Personalize your news|Passen Sie Ihre Nachrichten an|Personnalisez vos actualités|Personalizza le tue notizie|Personalize suas notícias
Lee solo el contenido que se ajuste a tus intereses.|Read only what matches your interests.|Lesen Sie nur, was Sie interessiert.|Ne lisez que ce qui vous intéresse.|Leggi solo ciò che ti interessa.|Leia só o que combina com seus interesses.
Lee solo el contenido que se ajuste a tus intereses. ¡Configura a tu gusto!|Read only what matches your interests. Set it up your way!|Lesen Sie nur, was Sie interessiert. Ganz nach Ihrem Geschmack!|Ne lisez que ce qui vous intéresse. Réglez tout à votre goût !|Leggi solo ciò che ti interessa. Configura come preferisci!|Leia só o que combina com seus interesses. Configure do seu jeito!
¡Configura a tu gusto!|Set it up your way!|Ganz nach Ihrem Geschmack!|Réglez tout à votre goût !|Configura come preferisci!|Configure do seu jeito!
No hay categorías disponibles por ahora.|No categories available for now.|Zurzeit sind keine Kategorien verfügbar.|Aucune catégorie disponible pour le moment.|Al momento non ci sono categorie disponibili.|Não há categorias disponíveis por enquanto.
Intenta refrescar tu configuración o vuelve más tarde.|Try refreshing your settings or come back later.|Laden Sie Ihre Einstellungen neu oder kommen Sie später wieder.|Actualisez vos paramètres ou revenez plus tard.|Prova ad aggiornare le impostazioni o torna più tardi.|Tente atualizar suas configurações ou volte mais tarde.
Configurar notificaciones|Set up notifications|Mitteilungen einrichten|Configurer les notifications|Configura le notifiche|Configurar notificações
Personaliza tus notificaciones para mantenerte al tanto de lo que te interesa.|Personalize your notifications to keep up with what interests you.|Passen Sie Ihre Mitteilungen an und bleiben Sie bei Ihren Themen auf dem Laufenden.|Personnalisez vos notifications pour suivre ce qui vous intéresse.|Personalizza le notifiche per restare aggiornato su ciò che ti interessa.|Personalize suas notificações para acompanhar o que lhe interessa.
Consulta aquí tus notificaciones y mantente al tanto de lo que te interesa.|Find your notifications here and keep up with what interests you.|Hier finden Sie Ihre Mitteilungen und bleiben bei Ihren Themen auf dem Laufenden.|Retrouvez ici vos notifications et suivez ce qui vous intéresse.|Qui trovi le tue notifiche e resti aggiornato su ciò che ti interessa.|Veja aqui suas notificações e acompanhe o que interessa a você.
¡Por ahora no hay notificaciones!|No notifications yet!|Noch keine Mitteilungen!|Pas encore de notifications !|Ancora nessuna notifica!|Ainda não há notificações!
Cuando recibas tus primeras notificaciones, aparecerán aquí.|Your first notifications will appear here.|Ihre ersten Mitteilungen erscheinen hier.|Vos premières notifications apparaîtront ici.|Le tue prime notifiche appariranno qui.|Suas primeiras notificações aparecerão aqui.
¡Por ahora no tienes notificaciones nuevas! Te avisaremos cuando llegue algo.|You have no new notifications. We’ll tell you when something comes.|Sie haben keine neuen Mitteilungen. Wir melden uns, wenn etwas kommt.|Vous n’avez pas de nouvelles notifications. Nous vous préviendrons dès qu’il y en aura.|Non hai nuove notifiche. Ti avviseremo quando arriva qualcosa.|Você não tem notificações novas. Avisaremos quando chegar algo.
Cuando lleguen más notificaciones, aparecerán aquí.|Further notifications will appear here.|Weitere Mitteilungen erscheinen hier.|Les prochaines notifications apparaîtront ici.|Le prossime notifiche appariranno qui.|As próximas notificações aparecerão aqui.
¡Todo está al día!|You’re all caught up!|Sie sind auf dem neuesten Stand!|Vous êtes à jour !|Sei in pari!|Você está em dia!
No tienes notificaciones sin leer. Te avisaremos cuando llegue algo.|You have no unread notifications. We’ll tell you when something comes.|Sie haben keine ungelesenen Mitteilungen. Wir melden uns, wenn etwas kommt.|Vous n’avez pas de notifications non lues. Nous vous préviendrons dès qu’il y en aura.|Non hai notifiche da leggere. Ti avviseremo quando arriva qualcosa.|Você não tem notificações não lidas. Avisaremos quando chegar algo.
Inicia sesión para guardar artículos.|Sign in to save articles.|Melden Sie sich an, um Artikel zu speichern.|Connectez-vous pour enregistrer des articles.|Accedi per salvare articoli.|Entre na sua conta para salvar artigos.
Nuevas|New|Neu|Nouvelles|Nuove|Novas
Anteriores|Earlier|Früher|Précédentes|Precedenti|Anteriores
No leídas|Unread|Ungelesen|Non lues|Da leggere|Não lidas
Leídas|Read|Gelesen|Lues|Lette|Lidas
Permitir Notificaciones|Allow notifications|Mitteilungen erlauben|Autoriser les notifications|Consenti le notifiche|Permitir notificações
Habilitar todas|Turn all on|Alle einschalten|Tout activer|Attiva tutte|Ativar todas
Activa los permisos de notificaciones desde los ajustes para poder elegir tus categorías favoritas.|Allow notifications in your settings to choose your favourite categories.|Erlauben Sie Mitteilungen in den Einstellungen, um Ihre Lieblingsthemen zu wählen.|Autorisez les notifications dans les réglages pour choisir vos catégories préférées.|Consenti le notifiche nelle impostazioni per scegliere le tue categorie preferite.|Permita as notificações nos ajustes para escolher suas categorias favoritas.
Omitir|Skip|Überspringen|Passer|Salta|Pular
Continuar|Continue|Weiter|Continuer|Continua|Continuar
Actualizar|Update|Aktualisieren|Mettre à jour|Aggiorna|Atualizar
Más tarde|Later|Später|Plus tard|Più tardi|Mais tarde
Cerrar app|Close app|App schließen|Fermer l’application|Chiudi l’app|Fechar o app
Error al reproducir el audio. Por favor, intente con otro.|We couldn’t play this audio. Please try another one.|Die Aufnahme lässt sich nicht abspielen. Bitte versuchen Sie eine andere.|Impossible de lire cet audio. Essayez-en un autre.|Impossibile riprodurre l’audio. Provane un altro.|Não foi possível reproduzir o áudio. Tente outro.
Este audio no está disponible|This audio isn’t available|Diese Aufnahme ist nicht verfügbar|Cet audio n’est pas disponible|Questo audio non è disponibile|Este áudio não está disponível
Error al cargar el audio. Por favor, intente con otro.|We couldn’t load this audio. Please try another one.|Die Aufnahme lässt sich nicht laden. Bitte versuchen Sie eine andere.|Impossible de charger cet audio. Essayez-en un autre.|Impossibile caricare l’audio. Provane un altro.|Não foi possível carregar o áudio. Tente outro.
Error al preparar la lista|We couldn’t prepare the list|Die Liste lässt sich nicht vorbereiten|Impossible de préparer la liste|Impossibile preparare la lista|Não foi possível preparar a lista
Error al desactivar shuffle|We couldn’t turn shuffle off|Die Zufallswiedergabe lässt sich nicht ausschalten|Impossible de désactiver la lecture aléatoire|Impossibile disattivare la riproduzione casuale|Não foi possível desativar a ordem aleatória
Error al reproducir aleatoriamente|We couldn’t shuffle the list|Die Zufallswiedergabe ist fehlgeschlagen|Impossible de lancer la lecture aléatoire|Impossibile avviare la riproduzione casuale|Não foi possível reproduzir em ordem aleatória
No hay URL para compartir|There is no link to share|Es gibt keinen Link zum Teilen|Il n’y a pas de lien à partager|Non c’è un link da condividere|Não há link para compartilhar
No se pudo compartir en este momento|We couldn’t share this right now|Teilen ist im Moment nicht möglich|Le partage est impossible pour le moment|Al momento non è possibile condividere|Não foi possível compartilhar agora
Error al preparar el audio|We couldn’t prepare the audio|Die Aufnahme lässt sich nicht vorbereiten|Impossible de préparer l’audio|Impossibile preparare l’audio|Não foi possível preparar o áudio
Error al reproducir el audio|We couldn’t play the audio|Die Aufnahme lässt sich nicht abspielen|Impossible de lire l’audio|Impossibile riprodurre l’audio|Não foi possível reproduzir o áudio
No fue posible abrir el documento en otra app.|We couldn’t open the document in another app.|Das Dokument lässt sich nicht in einer anderen App öffnen.|Impossible d’ouvrir le document dans une autre application.|Impossibile aprire il documento in un’altra app.|Não foi possível abrir o documento em outro app.
Cargando documento PDF...|Loading PDF document...|PDF-Dokument wird geladen...|Chargement du document PDF...|Caricamento del documento PDF...|Carregando documento PDF...
Error al cargar el documento|We couldn’t load the document|Das Dokument lässt sich nicht laden|Impossible de charger le document|Impossibile caricare il documento|Não foi possível carregar o documento
Error: Contenido no disponible|Error: content not available|Fehler: Inhalt nicht verfügbar|Erreur : contenu indisponible|Errore: contenuto non disponibile|Erro: conteúdo não disponível
No se pudo cargar el documento PDF|We couldn’t load the PDF document|Das PDF-Dokument lässt sich nicht laden|Impossible de charger le document PDF|Impossibile caricare il documento PDF|Não foi possível carregar o documento PDF
No se pudo cargar el documento PDF dentro de la app. No hay conexión a internet. Cuando vuelva, se cargará solo.|We couldn’t load the PDF document in the app. No internet connection. It will load by itself once you’re back online.|Das PDF-Dokument lässt sich in der App nicht laden. Keine Internetverbindung. Sobald sie wieder da ist, wird es von selbst geladen.|Impossible de charger le document PDF dans l’application. Pas de connexion internet. Le chargement se fera tout seul à son retour.|Impossibile caricare il documento PDF nell’app. Nessuna connessione a internet. Quando torna, si caricherà da solo.|Não foi possível carregar o documento PDF no app. Sem conexão com a internet. Quando ela voltar, carregará sozinho.
No se pudo cargar el documento PDF dentro de la app. El sitio donde está no responde.|We couldn’t load the PDF document in the app. The site it is on doesn’t respond.|Das PDF-Dokument lässt sich in der App nicht laden. Die Website, auf der es liegt, antwortet nicht.|Impossible de charger le document PDF dans l’application. Le site où il se trouve ne répond pas.|Impossibile caricare il documento PDF nell’app. Il sito su cui si trova non risponde.|Não foi possível carregar o documento PDF no app. O site onde ele está não responde.
Abrir en otra app|Open in another app|In anderer App öffnen|Ouvrir dans une autre application|Apri in un’altra app|Abrir em outro app
Organiza las secciones a tu manera|Arrange the sections your way|Ordnen Sie die Rubriken nach Ihrem Geschmack|Organisez les rubriques à votre façon|Organizza le sezioni a modo tuo|Organize as seções do seu jeito
Arrastra las secciones y acomódalas en el orden que más te guste|Drag the sections into the order you like best|Ziehen Sie die Rubriken in die Reihenfolge, die Ihnen gefällt|Faites glisser les rubriques dans l’ordre que vous préférez|Trascina le sezioni nell’ordine che preferisci|Arraste as seções e coloque-as na ordem que preferir
Barra de noticias|News bar|Nachrichtenleiste|Barre d’actualités|Barra delle notizie|Barra de notícias
Aquí verás el orden que definiste.|Here you’ll see the order you chose.|Hier sehen Sie Ihre Reihenfolge.|Vous verrez ici l’ordre que vous avez choisi.|Qui vedrai l’ordine che hai scelto.|Aqui você verá a ordem que definiu.
Subir|Move up|Nach oben|Monter|Sposta su|Mover para cima
Bajar|Move down|Nach unten|Descendre|Sposta giù|Mover para baixo
Entendido|Got it|Verstanden|Compris|Ho capito|Entendi
Lunes|Monday|Montag|Lundi|Lunedì|Segunda-feira
Martes|Tuesday|Dienstag|Mardi|Martedì|Terça-feira
Miércoles|Wednesday|Mittwoch|Mercredi|Mercoledì|Quarta-feira
Jueves|Thursday|Donnerstag|Jeudi|Giovedì|Quinta-feira
Viernes|Friday|Freitag|Vendredi|Venerdì|Sexta-feira
Sábado|Saturday|Samstag|Samedi|Sabato|Sábado
Domingo|Sunday|Sonntag|Dimanche|Domenica|Domingo
Otras Fechas|Other dates|Andere Tage|Autres dates|Altre date|Outras datas
Reproducir Lista|Play list|Liste abspielen|Lire la liste|Riproduci la lista|Reproduzir lista
Reproducir resúmenes|Play summaries|Zusammenfassungen abspielen|Lire les résumés|Riproduci i riassunti|Reproduzir resumos
Escucha resúmenes de audio en lugar del artículo completo|Listen to audio summaries instead of the whole article|Hören Sie Zusammenfassungen statt des ganzen Artikels|Écoutez des résumés audio au lieu de l’article entier|Ascolta i riassunti audio invece dell’articolo intero|Ouça resumos em áudio em vez do artigo completo
Pregúntale a Kovarelo|Ask Kovarelo|Fragen Sie Kovarelo|Demandez à Kovarelo|Chiedi a Kovarelo|Pergunte ao Kovarelo
Ir Artículo|Go to article|Zum Artikel|Voir l’article|Vai all’articolo|Ir ao artigo|前往文章|前往文章
Ahora|Now|Jetzt|Maintenant|Ora|Agora|刚刚|剛剛
Versión:|Version:|Version:|Version :|Versione:|Versão:|版本：|版本：
Busca cualquier artículo, foto, publicación o noticia.|Search for any article, photo, post or news story.|Suchen Sie nach Artikeln, Fotos, Beiträgen oder Nachrichten.|Cherchez un article, une photo, une publication ou une actualité.|Cerca articoli, foto, pubblicazioni o notizie.|Busque qualquer artigo, foto, publicação ou notícia.
Sugerencias:|Suggestions:|Vorschläge:|Suggestions :|Suggerimenti:|Sugestões:
Ver tu historial de consultas|See your question history|Ihre bisherigen Fragen ansehen|Voir l’historique de vos questions|Vedi la cronologia delle domande|Ver seu histórico de perguntas
Historial de consultas|Question history|Bisherige Fragen|Historique des questions|Cronologia delle domande|Histórico de perguntas
No tienes consultas en tu historial|You have no questions in your history|Sie haben noch keine Fragen gestellt|Votre historique ne contient aucune question|Non ci sono domande nella cronologia|Você não tem perguntas no histórico
Tus conversaciones aparecerán aquí|Your conversations will appear here|Ihre Gespräche erscheinen hier|Vos conversations apparaîtront ici|Le tue conversazioni appariranno qui|Suas conversas aparecerão aqui
¡Regístrate gratis!|Sign up for free!|Kostenlos registrieren!|Inscrivez-vous gratuitement !|Registrati gratis!|Cadastre-se grátis!
Para usar el chatbot necesitas registrarte o iniciar sesión.|To use the chatbot you need to sign up or sign in.|Für den Chatbot müssen Sie sich registrieren oder anmelden.|Pour utiliser le chatbot, inscrivez-vous ou connectez-vous.|Per usare il chatbot devi registrarti o accedere.|Para usar o chatbot, você precisa se cadastrar ou entrar.
Regístrate o inicia sesión|Sign up or sign in|Registrieren oder anmelden|Inscrivez-vous ou connectez-vous|Registrati o accedi|Cadastre-se ou entre
¿Qué te gustaría encontrar hoy?|What would you like to find today?|Was möchten Sie heute finden?|Que souhaitez-vous trouver aujourd’hui ?|Che cosa vorresti trovare oggi?|O que você gostaria de encontrar hoje?
Cargando artículos de opinión...|Loading opinion pieces...|Meinungsbeiträge werden geladen...|Chargement des articles d’opinion...|Caricamento degli articoli di opinione...|Carregando artigos de opinião...
Error al cargar artículos de opinión|We couldn’t load the opinion pieces|Die Meinungsbeiträge lassen sich nicht laden|Impossible de charger les articles d’opinion|Impossibile caricare gli articoli di opinione|Não foi possível carregar os artigos de opinião
No hay contenido disponible para la fecha seleccionada|There is no content for the chosen date|Für das gewählte Datum gibt es keine Inhalte|Aucun contenu pour la date choisie|Nessun contenuto per la data scelta|Não há conteúdo para a data selecionada
Cargando contenido...|Loading content...|Inhalte werden geladen...|Chargement du contenu...|Caricamento dei contenuti...|Carregando conteúdo...
Cartas del lector|Letters to the editor|Leserbriefe|Courrier des lecteurs|Lettere dei lettori|Cartas do leitor
Boletines|Newsletters|Newsletter|Newsletters|Newsletter|Newsletters
Contenidos exclusivos|Exclusive content|Exklusive Inhalte|Contenus exclusifs|Contenuti esclusivi|Conteúdos exclusivos
Versión impresa|Print edition|Gedruckte Ausgabe|Édition imprimée|Edizione cartacea|Edição impressa
Juegos mentales|Brain games|Denkspiele|Jeux d’esprit|Giochi di logica|Jogos mentais
Podcast|Podcast|Podcast|Podcast|Podcast|Podcast
Revistas|Magazines|Zeitschriften|Magazines|Riviste|Revistas
Preguntas frecuentes|Frequently asked questions|Häufige Fragen|Questions fréquentes|Domande frequenti|Perguntas frequentes
Términos y condiciones|Terms and conditions|Nutzungsbedingungen|Conditions générales|Termini e condizioni|Termos e condições
Política de tratamiento de datos|Data policy|Datenschutzrichtlinie|Politique de traitement des données|Politica sul trattamento dei dati|Política de tratamento de dados
Línea ética|Ethics line|Ethik-Hinweisstelle|Ligne éthique|Linea etica|Linha ética
Localización actual:|Current location:|Aktueller Standort:|Position actuelle :|Posizione attuale:|Localização atual:
Hoy|Today|Heute|Aujourd’hui|Oggi|Hoje
Mis Noticias|My news|Meine Nachrichten|Mes actualités|Le mie notizie|Minhas notícias
Últimas Noticias|Latest news|Neueste Nachrichten|Dernières nouvelles|Ultime notizie|Últimas notícias
Nuestros Portales|Our sites|Unsere Portale|Nos sites|I nostri siti|Nossos portais
Economía|Economy|Wirtschaft|Économie|Economia|Economia
Política|Politics|Politik|Politique|Politica|Política
Elecciones 2026|2026 elections|Wahlen 2026|Élections 2026|Elezioni 2026|Eleições 2026
Colombia|Colombia|Kolumbien|Colombie|Colombia|Colômbia
Bogotá|Bogotá|Bogotá|Bogota|Bogotá|Bogotá
Opinión|Opinion|Meinung|Opinions|Opinioni|Opinião
Entrevista|Interview|Interview|Entretien|Intervista|Entrevista|专访|專訪
Unidad Investigativa|Investigations|Investigativ-Ressort|Investigations|Inchieste|Unidade investigativa|调查报道|調查報導
Especiales|Specials|Spezial|Dossiers|Speciali|Especiais
Internacional|International|International|International|Esteri|Internacional
Salud|Health|Gesundheit|Santé|Salute|Saúde
Justicia|Justice|Justiz|Justice|Giustizia|Justiça
Cultura|Culture|Kultur|Culture|Cultura|Cultura
Vida|Life|Leben|Vie|Vita|Vida
Deportes|Sports|Sport|Sports|Sport|Esportes
Portada|Front page|Titelseite|À la une|Prima pagina|Capa
INICIO|Home|Start|Accueil|Home|Início
En 3 minutos|In 3 minutes|In 3 Minuten|En 3 minutes|In 3 minuti|Em 3 minutos|3分钟速览|3分鐘速覽
Síguenos y léenos en Google Discover|Follow us and read us on Google Discover|Folgen Sie uns auf Google Discover|Suivez-nous et lisez-nous sur Google Discover|Seguici e leggici su Google Discover|Siga-nos e leia-nos no Google Discover|在 Google Discover 上关注并阅读我们|在 Google Discover 上追蹤並閱讀我們
DESLIZA VERTICALMENTE PARA VER MÁS NOTICIAS.|Swipe up to see more news.|Wischen Sie nach oben für weitere Nachrichten.|Faites glisser vers le haut pour voir plus d’actualités.|Scorri in verticale per vedere altre notizie.|Deslize na vertical para ver mais notícias.|上下滑动查看更多新闻。|上下滑動查看更多新聞。
HAZ TAP SOBRE EL TÍTULO PARA VER EL DETALLE DE LA NOTICIA.|Tap the headline to read the story.|Tippen Sie auf die Überschrift, um den Artikel zu lesen.|Touchez le titre pour lire l’article.|Tocca il titolo per leggere la notizia.|Toque no título para ler a notícia.|点按标题查看新闻详情。|點按標題查看新聞詳情。
RESUMEN|Summary|Zusammenfassung|Résumé|Riassunto|Resumo
GUARDAR|Save|Speichern|Enregistrer|Salva|Salvar
Video|Video|Video|Vidéo|Video|Vídeo
Kovarelo Brisala|Kovarelo Brisala|Kovarelo Brisala|Kovarelo Brisala|Kovarelo Brisala|Kovarelo Brisala
Kovarelo Play|Kovarelo Play|Kovarelo Play|Kovarelo Play|Kovarelo Play|Kovarelo Play
Juegos|Games|Spiele|Jeux|Giochi|Jogos
AHORROS|Savings|Ersparnisse|Économies|Risparmi|Economias
PERFIL|Profile|Profil|Profil|Profilo|Perfil
Preferencias|Preferences|Einstellungen|Préférences|Preferenze|Preferências
Ver Mapa|See map|Karte ansehen|Voir la carte|Vedi la mappa|Ver mapa
Cerca de ti|Near you|In Ihrer Nähe|Près de vous|Vicino a te|Perto de você
Buscar beneficios|Search benefits|Vorteile suchen|Chercher des avantages|Cerca vantaggi|Buscar benefícios
Categorías|Categories|Kategorien|Catégories|Categorie|Categorias
Nombre|First name|Vorname|Prénom|Nome|Nome
Apellido|Last name|Nachname|Nom|Cognome|Sobrenome
Nombres|First names|Vornamen|Prénoms|Nomi|Nomes
Apellidos|Last names|Nachnamen|Noms de famille|Cognomi|Sobrenomes
Tipo de documento|Type of document|Art des Ausweises|Type de document|Tipo di documento|Tipo de documento
Para guardar un audio debes ir a un artículo y seleccionar la opción de "Audio"|To save an audio, open an article and choose “Audio”|Um eine Aufnahme zu speichern, öffnen Sie einen Artikel und wählen „Audio“|Pour enregistrer un audio, ouvrez un article et choisissez « Audio »|Per salvare un audio apri un articolo e scegli “Audio”|Para salvar um áudio, abra um artigo e escolha “Áudio”
Para guardar un artículo debes ir a un artículo y seleccionar la opción de "Guardar"|To save an article, open it and choose “Save”|Um einen Artikel zu speichern, öffnen Sie ihn und wählen „Speichern“|Pour enregistrer un article, ouvrez-le et choisissez « Enregistrer »|Per salvare un articolo aprilo e scegli “Salva”|Para salvar um artigo, abra-o e escolha “Salvar”
"Audio"|“Audio”|„Audio“|« Audio »|“Audio”|“Áudio”
"Guardar"|“Save”|„Speichern“|« Enregistrer »|“Salva”|“Salvar”
Completa tus datos y disfruta de descuentos exclusivos en el Club KOVARELO Brisala. Solo necesitas tu tipo y número de documento para empezar.|Complete your details and enjoy exclusive discounts at Club KOVARELO Brisala. All you need is the type and number of your document.|Ergänzen Sie Ihre Daten und genießen Sie exklusive Rabatte im Club KOVARELO Brisala. Sie brauchen nur Art und Nummer Ihres Ausweises.|Complétez vos données et profitez de réductions exclusives au Club KOVARELO Brisala. Il suffit du type et du numéro de votre document.|Completa i tuoi dati e approfitta degli sconti esclusivi del Club KOVARELO Brisala. Ti servono solo tipo e numero del documento.|Complete seus dados e aproveite descontos exclusivos no Club KOVARELO Brisala. Você só precisa do tipo e do número do documento.
disfruta de descuentos exclusivos en el Club KOVARELO Brisala.|enjoy exclusive discounts at Club KOVARELO Brisala.|genießen Sie exklusive Rabatte im Club KOVARELO Brisala.|profitez de réductions exclusives au Club KOVARELO Brisala.|approfitta degli sconti esclusivi del Club KOVARELO Brisala.|aproveite descontos exclusivos no Club KOVARELO Brisala.
Tus beneficios se activarán en el transcurso de 7 días hábiles|Your benefits will be active within 7 working days|Ihre Vorteile gelten innerhalb von 7 Werktagen|Vos avantages seront activés sous 7 jours ouvrés|I tuoi vantaggi saranno attivi entro 7 giorni lavorativi|Seus benefícios serão ativados em até 7 dias úteis
Tus beneficios del Club KOVARELO Brisala se activarán en el transcurso de 7 días hábiles|Your Club KOVARELO Brisala benefits will be active within 7 working days|Ihre Vorteile im Club KOVARELO Brisala gelten innerhalb von 7 Werktagen|Vos avantages du Club KOVARELO Brisala seront activés sous 7 jours ouvrés|I tuoi vantaggi del Club KOVARELO Brisala saranno attivi entro 7 giorni lavorativi|Seus benefícios do Club KOVARELO Brisala serão ativados em até 7 dias úteis
7 días hábiles|7 working days|7 Werktagen|7 jours ouvrés|7 giorni lavorativi|7 dias úteis
Activación de beneficios en curso|Activating your benefits|Ihre Vorteile werden aktiviert|Activation de vos avantages en cours|Attivazione dei vantaggi in corso|Ativação de benefícios em andamento
Explorar beneficios|Explore benefits|Vorteile entdecken|Découvrir les avantages|Esplora i vantaggi|Explorar benefícios
Ahorro|Saved|Gespart|Économisé|Risparmio|Economia
Usado|Used|Genutzt|Utilisé|Usato|Usado
vez|time|Mal|fois|volta|vez
veces|times|Mal|fois|volte|vezes
minuto|minute|Minute|minute|minuto|minuto
minutos|minutes|Minuten|minutes|minuti|minutos
hora|hour|Stunde|heure|ora|hora
horas|hours|Stunden|heures|ore|horas
día|day|Tag|jour|giorno|dia
días|days|Tage|jours|giorni|dias
semana|week|Woche|semaine|settimana|semana
semanas|weeks|Wochen|semaines|settimane|semanas
MIN|Min|Min|Min|Min|Min
Cuenta regresiva para las elecciones a Presidencia 2026. ¡Prepárate!|Countdown to the 2026 presidential election. Get ready!|Countdown zur Präsidentschaftswahl 2026. Machen Sie sich bereit!|Compte à rebours avant la présidentielle 2026. Préparez-vous !|Conto alla rovescia per le presidenziali 2026. Preparati!|Contagem regressiva para a eleição presidencial de 2026. Prepare-se!
Prepárate para las elecciones Colombia 2026.|Get ready for Colombia’s 2026 elections.|Machen Sie sich bereit für die Wahlen in Kolumbien 2026.|Préparez-vous aux élections 2026 en Colombie.|Preparati alle elezioni 2026 in Colombia.|Prepare-se para as eleições de 2026 na Colômbia.
Noticias, análisis, actualizaciones y toda la información clave en un solo lugar.|News, analysis, updates and all the key information in one place.|Nachrichten, Analysen und alles Wichtige an einem Ort.|Actualités, analyses et toutes les informations clés en un seul endroit.|Notizie, analisi, aggiornamenti e tutte le informazioni chiave in un solo posto.|Notícias, análises, atualizações e toda a informação essencial em um só lugar.
CONOCE MÁS|Find out more|Mehr erfahren|En savoir plus|Scopri di più|Saiba mais
Encuentra análisis, noticias y cobertura completa en nuestra sección especial.|Find in-depth analysis, news and coverage in our special section.|Analysen, Nachrichten und Berichte finden Sie in unserer Sonderrubrik.|Retrouvez analyses, actualités et reportages dans notre rubrique spéciale.|Trovi analisi, notizie e servizi nella nostra sezione speciale.|Encontre análises, notícias e cobertura completa em nossa seção especial.
análisis, noticias y cobertura|analysis, news and coverage|Analysen, Nachrichten und Berichte|analyses, actualités et reportages|analisi, notizie e servizi|análises, notícias e cobertura
Todo lo que debes saber sobre las Elecciones Colombia 2026|All you need to know about Colombia’s 2026 elections|Alles über die Wahlen in Kolumbien 2026|Tout ce qu’il faut savoir sur les élections 2026 en Colombie|Tutto quello che devi sapere sulle elezioni 2026 in Colombia|Tudo o que você precisa saber sobre as eleições de 2026 na Colômbia
al año con los descuentos del Club!|a year with the Club’s discounts!|im Jahr mit den Rabatten des Clubs!|par an grâce aux réductions du Club !|all’anno con gli sconti del Club!|por ano com os descontos do Club!
¿Qué esperas para empezar a ahorrar también?|Why not start saving too?|Worauf warten Sie? Sparen Sie auch!|Qu’attendez-vous pour économiser aussi ?|Che cosa aspetti a risparmiare anche tu?|O que você está esperando para economizar também?
ALIADOS MÁS USADOS POR PERSONAS COMO TÚ|Partners most used by people like you|Beliebteste Partner von Menschen wie Ihnen|Partenaires les plus utilisés par des personnes comme vous|Partner più usati da persone come te|Parceiros mais usados por pessoas como você
CON EL CLUB HAS AHORRADO|With the Club you have saved|Mit dem Club haben Sie gespart|Avec le Club, vous avez économisé|Con il Club hai risparmiato|Com o Club você economizou
Ahorros totales|Total savings|Gesamtersparnis|Économies totales|Risparmio totale|Economia total
VER 6 MESES|See 6 months|6 Monate ansehen|Voir 6 mois|Vedi 6 mesi|Ver 6 meses
VER 12 MESES|See 12 months|12 Monate ansehen|Voir 12 mois|Vedi 12 mesi|Ver 12 meses
Gastronomía|Food|Gastronomie|Gastronomie|Gastronomia|Gastronomia
Hogar y servicios|Home and services|Haus und Dienste|Maison et services|Casa e servizi|Casa e serviços
Salud y bienestar|Health and wellness|Gesundheit und Wohlbefinden|Santé et bien-être|Salute e benessere|Saúde e bem-estar
Turismo|Travel|Reisen|Tourisme|Turismo|Turismo
Ropa y accesorios|Clothes and accessories|Kleidung und Accessoires|Vêtements et accessoires|Abbigliamento e accessori|Roupas e acessórios
Agenda del día|Today’s agenda|Termine des Tages|L’agenda du jour|Agenda del giorno|Agenda do dia
Socio Clásico y Preferente|Classic and Preferred member|Mitglied Klassisch und Bevorzugt|Membre Classique et Préférentiel|Socio Classico e Preferente|Sócio Clássico e Preferencial
En Vídeo|Videos|Videos|Vidéos|Video|Vídeos
Mapa interactivo|Interactive map|Interaktive Karte|Carte interactive|Mappa interattiva|Mapa interativo
Buscar|Search|Suchen|Rechercher|Cerca|Buscar
Abrir menú|Open menu|Menü öffnen|Ouvrir le menu|Apri il menu|Abrir menu
Volver|Back|Zurück|Retour|Indietro|Voltar
Cerrar|Close|Schließen|Fermer|Chiudi|Fechar
Ver más|See more|Mehr anzeigen|Voir plus|Vedi altro|Ver mais
Ver menos|See less|Weniger anzeigen|Voir moins|Vedi meno|Ver menos
Última hora|Breaking news|Eilmeldung|Dernière minute|Ultim’ora|Última hora
En vivo|Live|Live|En direct|In diretta|Ao vivo
Contenido patrocinado|Sponsored content|Gesponserter Inhalt|Contenu sponsorisé|Contenuto sponsorizzato|Conteúdo patrocinado
Publicidad|Advertisement|Anzeige|Publicité|Pubblicità|Publicidade
Escuchar|Listen|Anhören|Écouter|Ascolta|Ouvir
Reintentar|Try again|Erneut versuchen|Réessayer|Riprova|Tentar de novo
Más noticias|More news|Weitere Nachrichten|Plus d’actualités|Altre notizie|Mais notícias
Iniciar Sesión|Sign in|Anmelden|Se connecter|Accedi|Entrar
Finanzas Personales|Personal finance|Persönliche Finanzen|Finances personnelles|Finanza personale|Finanças pessoais
Empresas|Companies|Unternehmen|Entreprises|Aziende|Empresas
Sector Financiero|Financial sector|Finanzsektor|Secteur financier|Settore finanziario|Setor financeiro
Gobierno|Government|Regierung|Gouvernement|Governo|Governo
Congreso|Congress|Kongress|Congrès|Congresso|Congresso
Proceso de Paz|Peace process|Friedensprozess|Processus de paix|Processo di pace|Processo de paz
Partidos Políticos|Political parties|Parteien|Partis politiques|Partiti politici|Partidos políticos
Medellín|Medellín|Medellín|Medellín|Medellín|Medellín
Barranquilla|Barranquilla|Barranquilla|Barranquilla|Barranquilla|Barranquilla
Cali|Cali|Cali|Cali|Cali|Cali
Santander|Santander|Santander|Santander|Santander|Santander
Más ciudades|More cities|Weitere Städte|Autres villes|Altre città|Mais cidades
Editorial|Editorial|Leitartikel|Éditorial|Editoriale|Editorial
Columnistas|Columnists|Kolumnen|Chroniqueurs|Editorialisti|Colunistas
Caricaturas|Cartoons|Karikaturen|Caricatures|Vignette|Charges
Cartas|Letters|Briefe|Lettres|Lettere|Cartas
Blogs|Blogs|Blogs|Blogs|Blog|Blogs
Latinoamérica|Latin America|Lateinamerika|Amérique latine|America Latina|América Latina
Venezuela|Venezuela|Venezuela|Venezuela|Venezuela|Venezuela
EEUU y Canadá|USA and Canada|USA und Kanada|États-Unis et Canada|USA e Canada|EUA e Canadá
Europa|Europe|Europa|Europe|Europa|Europa
México|Mexico|Mexiko|Mexique|Messico|México
África|Africa|Afrika|Afrique|Africa|África
Medio Oriente|Middle East|Naher Osten|Moyen-Orient|Medio Oriente|Oriente Médio
Asia|Asia|Asien|Asie|Asia|Ásia
Más regiones|More regions|Weitere Regionen|Autres régions|Altre regioni|Mais regiões
Cortes|Courts|Gerichte|Tribunaux|Tribunali|Tribunais
Conflicto y narcotráfico|Conflict and drug trafficking|Konflikt und Drogenhandel|Conflit et narcotrafic|Conflitto e narcotraffico|Conflito e narcotráfico
Investigación|Investigation|Ermittlungen|Enquêtes|Indagini|Investigação
Delitos|Crime|Kriminalität|Délits|Reati|Crimes
Servicios|Services|Service|Services|Servizi|Serviços
Cine y TV|Film and TV|Film und TV|Cinéma et télé|Cinema e TV|Cinema e TV
Arte y teatro|Art and theatre|Kunst und Theater|Art et théâtre|Arte e teatro|Arte e teatro
Música y libros|Music and books|Musik und Bücher|Musique et livres|Musica e libri|Música e livros
Entretenimiento|Entertainment|Unterhaltung|Divertissement|Spettacolo|Entretenimento
Gente|People|Leute|People|Persone|Gente
Ciencia|Science|Wissenschaft|Sciences|Scienza|Ciência
Educación|Education|Bildung|Éducation|Istruzione|Educação
Viajar|Travel|Reisen|Voyages|Viaggi|Viagens
Medio Ambiente|Environment|Umwelt|Environnement|Ambiente|Meio ambiente
Mujeres|Women|Frauen|Femmes|Donne|Mulheres
Religión|Religion|Religion|Religion|Religione|Religião
Mascotas|Pets|Haustiere|Animaux|Animali domestici|Animais de estimação
Fútbol internacional|International football|Internationaler Fußball|Football international|Calcio internazionale|Futebol internacional
Fútbol colombiano|Colombian football|Kolumbianischer Fußball|Football colombien|Calcio colombiano|Futebol colombiano
Tenis|Tennis|Tennis|Tennis|Tennis|Tênis
Ciclismo|Cycling|Radsport|Cyclisme|Ciclismo|Ciclismo
Automovilismo|Motor racing|Motorsport|Sport automobile|Automobilismo|Automobilismo
Más deportes|More sports|Weitere Sportarten|Autres sports|Altri sport|Mais esportes
Ciclo Olímpico|Olympic cycle|Olympia|Cycle olympique|Ciclo olimpico|Ciclo olímpico
Casas de Apuestas|Bookmakers|Wettanbieter|Sites de paris|Siti di scommesse|Casas de apostas
Códigos Promocionales|Promo codes|Aktionscodes|Codes promo|Codici promozionali|Códigos promocionais
Tipos de Apuestas|Types of bets|Wettarten|Types de paris|Tipi di scommesse|Tipos de apostas
Apps|Apps|Apps|Applis|App|Apps
Dispositivos|Devices|Geräte|Appareils|Dispositivi|Dispositivos
Videojuegos|Video games|Videospiele|Jeux vidéo|Videogiochi|Videogames
Novedades|What’s new|Neuheiten|Nouveautés|Novità|Novidades
Tutoriales|Tutorials|Anleitungen|Tutoriels|Tutorial|Tutoriais
Unidad de Datos|Data desk|Datenredaktion|Cellule données|Unità dati|Unidade de dados
Apuestas Deportivas|Sports betting|Sportwetten|Paris sportifs|Scommesse sportive|Apostas esportivas
Tecnología|Technology|Technik|Technologie|Tecnologia|Tecnologia
LEA TAMBIÉN|Read also|Lesen Sie auch|À lire aussi|Leggi anche|Leia também
Ajusta el tamaño de letra|Adjust the text size|Schriftgröße anpassen|Réglez la taille du texte|Regola la dimensione del testo|Ajuste o tamanho da letra
Aplicar|Apply|Anwenden|Appliquer|Applica|Aplicar
Construido con ayuda de IA|Made with the help of AI|Mit Hilfe von KI erstellt|Réalisé avec l’aide de l’IA|Realizzato con l’aiuto dell’IA|Feito com ajuda de IA
Lee los artículos como prefieras: más grande o más pequeño, según tu comodidad.|Read articles the way you prefer: larger or smaller, as suits you.|Lesen Sie Artikel, wie es Ihnen gefällt: größer oder kleiner.|Lisez les articles comme vous préférez : plus grand ou plus petit, selon votre confort.|Leggi gli articoli come preferisci: più grandi o più piccoli, secondo la tua comodità.|Leia os artigos como preferir: maior ou menor, conforme seu conforto.
Agregado a|Added to|Hinzugefügt zu|Ajouté à|Aggiunto a|Adicionado a
Tus ajustes se han guardado, consúltalos en cualquier momento en la campanita|Your settings were saved, see them any time under the bell|Ihre Einstellungen sind gespeichert, Sie finden sie jederzeit über die Glocke|Vos réglages sont enregistrés, retrouvez-les à tout moment sous la cloche|Le impostazioni sono state salvate, le ritrovi in ogni momento toccando la campanella|Seus ajustes foram salvos, consulte-os a qualquer momento tocando o sininho
la campanita|the bell|die Glocke|la cloche|la campanella|o sininho
Tus ajustes se han guardado, encuéntralos en "Mis noticias".|Your settings were saved, find them in “My news”.|Ihre Einstellungen sind gespeichert, Sie finden sie in „Meine Nachrichten“.|Vos réglages sont enregistrés, retrouvez-les dans « Mes actualités ».|Le impostazioni sono state salvate, le trovi in “Le mie notizie”.|Seus ajustes foram salvos, encontre-os em “Minhas notícias”.
No hay conexión a internet|No internet connection|Keine Internetverbindung|Pas de connexion internet|Nessuna connessione a internet|Sem conexão com a internet
Verifica tu conexión y vuelve a intentarlo.|Check your connection and try again.|Prüfen Sie Ihre Verbindung und versuchen Sie es erneut.|Vérifiez votre connexion et réessayez.|Controlla la connessione e riprova.|Verifique sua conexão e tente novamente.
Recuperaste tu conexión a internet|You’re back online|Sie sind wieder online|Vous êtes de nouveau en ligne|Sei di nuovo online|Você voltou a ter conexão
Ups... algo no salió bien.|Oops... something went wrong.|Hoppla... da ging etwas schief.|Oups... quelque chose a mal tourné.|Ops... qualcosa è andato storto.|Ops... algo deu errado.
Vuelve a intentarlo en unos minutos y sigue disfrutando de tu contenido favorito.|Try again in a few minutes and keep enjoying your favourite content.|Versuchen Sie es in ein paar Minuten erneut.|Réessayez dans quelques minutes et continuez à profiter de vos contenus préférés.|Riprova tra qualche minuto e continua a goderti i tuoi contenuti preferiti.|Tente de novo em alguns minutos e continue aproveitando seu conteúdo favorito.
Traducción parcial por conexión|Partial translation due to connection|Teilweise Übersetzung wegen Verbindungsproblemen|Traduction partielle en raison de la connexion|Traduzione parziale per problemi di connessione|Tradução parcial devido à conexão
Traduciendo a|Translating to|Übersetzen nach|Traduction vers|Traduzione in|Traduzindo para
Activa las notificaciones y no te pierdas nada de la sección|Turn on notifications and don’t miss anything from the section|Schalten Sie Mitteilungen ein und verpassen Sie nichts aus der Rubrik|Activez les notifications et ne manquez rien de la rubrique|Attiva le notifiche e non perderti nulla della sezione|Ative as notificações e não perca nada da seção
Notificaciones|Notifications|Mitteilungen|Notifications|Notifiche|Notificações
Habilitar notificaciones|Turn on notifications|Mitteilungen einschalten|Activer les notifications|Attiva le notifiche|Ativar notificações
Te vamos a llevar a los ajustes del sistema para que actives las notificaciones de la app.|We’ll take you to the system settings so you can turn on the app’s notifications.|Wir öffnen die Systemeinstellungen, damit Sie die Mitteilungen der App einschalten können.|Nous allons ouvrir les réglages du système pour que vous activiez les notifications de l’application.|Ti portiamo nelle impostazioni di sistema per attivare le notifiche dell’app.|Vamos levar você aos ajustes do sistema para ativar as notificações do app.
Cancelar|Cancel|Abbrechen|Annuler|Annulla|Cancelar
Confirmar|Confirm|Bestätigen|Confirmer|Conferma|Confirmar
Ir a ajustes|Go to settings|Zu den Einstellungen|Ouvrir les réglages|Vai alle impostazioni|Ir para os ajustes
Activa las notificaciones desde los ajustes del sistema.|Turn on notifications in the system settings.|Schalten Sie Mitteilungen in den Systemeinstellungen ein.|Activez les notifications dans les réglages du système.|Attiva le notifiche dalle impostazioni di sistema.|Ative as notificações nos ajustes do sistema.
No pudimos activar las notificaciones.|We couldn’t turn on notifications.|Die Mitteilungen ließen sich nicht einschalten.|Nous n’avons pas pu activer les notifications.|Non siamo riusciti ad attivare le notifiche.|Não conseguimos ativar as notificações.
Debes activar las notificaciones en Ajustes para recibir alertas.|Turn on notifications in Settings to get alerts.|Schalten Sie Mitteilungen in den Einstellungen ein, um Hinweise zu erhalten.|Activez les notifications dans les réglages pour recevoir des alertes.|Attiva le notifiche nelle Impostazioni per ricevere gli avvisi.|Ative as notificações nos Ajustes para receber alertas.
No pudimos aplicar tus preferencias. Inténtalo nuevamente.|We couldn’t apply your preferences. Please try again.|Ihre Einstellungen ließen sich nicht übernehmen. Bitte versuchen Sie es erneut.|Nous n’avons pas pu appliquer vos préférences. Réessayez.|Non siamo riusciti ad applicare le tue preferenze. Riprova.|Não conseguimos aplicar suas preferências. Tente novamente.
Elige tus temas de interés y consúltalos desde el menú "Mis noticias".|Choose the topics that interest you and find them in the “My news” menu.|Wählen Sie Ihre Themen und finden Sie sie im Menü „Meine Nachrichten“.|Choisissez vos sujets et retrouvez-les dans le menu « Mes actualités ».|Scegli i temi che ti interessano e trovali nel menu “Le mie notizie”.|Escolha seus temas de interesse e consulte-os no menu “Minhas notícias”.
Agrega este tema a "Mis Noticias"|Add this topic to “My news”|Dieses Thema zu „Meine Nachrichten“ hinzufügen|Ajoutez ce sujet à « Mes actualités »|Aggiungi questo tema a “Le mie notizie”|Adicione este tema a “Minhas notícias”
Agregar|Add|Hinzufügen|Ajouter|Aggiungi|Adicionar
Agregado|Added|Hinzugefügt|Ajouté|Aggiunto|Adicionado
Activar traducción|Enable translation|Übersetzung aktivieren|Activer la traduction|Attiva traduzione|Ativar tradução
Desactivar traducción|Disable translation|Übersetzung deaktivieren|Désactiver la traduction|Disattiva traduzione|Desativar tradução
Reportar|Report|Melden|Signaler|Segnala|Denunciar
No pudimos cargar el resumen|We couldn’t load the summary|Die Zusammenfassung ließ sich nicht laden|Nous n’avons pas pu charger le résumé|Non siamo riusciti a caricare il riassunto|Não conseguimos carregar o resumo
Resumen no disponible|Summary not available|Keine Zusammenfassung verfügbar|Résumé indisponible|Riassunto non disponibile|Resumo não disponível
Reproducción no disponible|Playback not available|Wiedergabe nicht verfügbar|Lecture indisponible|Riproduzione non disponibile|Reprodução não disponível
Desactiva VoiceOver o TalkBack para escuchar este resumen.|Turn off VoiceOver or TalkBack to listen to this summary.|Schalten Sie VoiceOver oder TalkBack aus, um diese Zusammenfassung zu hören.|Désactivez VoiceOver ou TalkBack pour écouter ce résumé.|Disattiva VoiceOver o TalkBack per ascoltare questo riassunto.|Desative o VoiceOver ou o TalkBack para ouvir este resumo.
Aceptar|OK|OK|OK|OK|OK
No hay audios disponibles|No audio available|Keine Aufnahmen verfügbar|Aucun audio disponible|Nessun audio disponibile|Não há áudios disponíveis
Audio Guardado|Audio saved|Aufnahme gespeichert|Audio enregistré|Audio salvato|Áudio salvo
Agregar a Lista de reproducción|Add to playlist|Zur Wiedergabeliste hinzufügen|Ajouter à la liste de lecture|Aggiungi alla playlist|Adicionar à lista de reprodução
Este artículo no tiene audio disponible|This article has no audio|Zu diesem Artikel gibt es keine Aufnahme|Cet article n’a pas d’audio|Questo articolo non ha un audio|Este artigo não tem áudio disponível
Opción no disponible|Option not available|Option nicht verfügbar|Option indisponible|Opzione non disponibile|Opção não disponível
Debes estar logeado para guardar el artículo|Sign in to save the article|Melden Sie sich an, um den Artikel zu speichern|Connectez-vous pour enregistrer l’article|Accedi per salvare l’articolo|Entre na sua conta para salvar o artigo
No pudimos guardar el artículo|We couldn’t save the article|Der Artikel ließ sich nicht speichern|Nous n’avons pas pu enregistrer l’article|Non siamo riusciti a salvare l’articolo|Não conseguimos salvar o artigo
¿Deseas eliminar el artículo guardado?|Do you want to remove the saved article?|Möchten Sie den gespeicherten Artikel entfernen?|Voulez-vous supprimer l’article enregistré ?|Vuoi eliminare l’articolo salvato?|Deseja remover o artigo salvo?
Descargando el archivo|Downloading the file|Datei wird heruntergeladen|Téléchargement du fichier|Download del file in corso|Baixando o arquivo
Kovarelo necesita tu permiso para guardar archivos.|Kovarelo needs your permission to save files.|Kovarelo braucht Ihre Erlaubnis, um Dateien zu speichern.|Kovarelo a besoin de votre autorisation pour enregistrer des fichiers.|Kovarelo ha bisogno del tuo permesso per salvare file.|O Kovarelo precisa da sua permissão para salvar arquivos.
Compartir artículo|Share article|Artikel teilen|Partager l’article|Condividi l’articolo|Compartilhar artigo
Lee la noticia completa en|Read the full story at|Den ganzen Artikel lesen Sie auf|Lisez l’article complet sur|Leggi la notizia completa su|Leia a notícia completa em
Compartir video|Share video|Video teilen|Partager la vidéo|Condividi il video|Compartilhar vídeo
Compartir|Share|Teilen|Partager|Condividi|Compartilhar|分享|分享
Autor|Author|Autor|Auteur|Autore|Autor|作者|作者
Enlaces relacionados:|Related links:|Weitere Links:|Liens associés :|Link correlati:|Links relacionados:|相关链接：|相關連結：
Guardado|Saved|Gespeichert|Enregistré|Salvato|Salvo
No hay categorías disponibles en este momento|No categories available right now|Im Moment sind keine Kategorien verfügbar|Aucune catégorie disponible en ce moment|Nessuna categoria disponibile in questo momento|Não há categorias disponíveis neste momento
Anterior|Previous|Zurück|Précédent|Precedente|Anterior
Siguiente|Next|Weiter|Suivant|Successivo|Próximo
Ver completo|See all|Ganz ansehen|Voir en entier|Vedi tutto|Ver completo
No pudimos mostrar esta página|We couldn’t show this page|Diese Seite lässt sich nicht anzeigen|Nous n’avons pas pu afficher cette page|Non siamo riusciti a mostrare questa pagina|Não conseguimos mostrar esta página
No pudimos traer los comentarios|We couldn’t load the comments|Die Kommentare ließen sich nicht laden|Nous n’avons pas pu charger les commentaires|Non siamo riusciti a caricare i commenti|Não conseguimos carregar os comentários
Tu sesión terminó. Ingresa de nuevo.|Your session has ended. Please sign in again.|Ihre Sitzung ist beendet. Melden Sie sich bitte wieder an.|Votre session est terminée. Reconnectez-vous.|La tua sessione è terminata. Accedi di nuovo.|Sua sessão terminou. Entre novamente.
No pudimos abrir la aplicación|We couldn’t open the app|Die App ließ sich nicht öffnen|Nous n’avons pas pu ouvrir l’application|Non siamo riusciti ad aprire l’app|Não conseguimos abrir o aplicativo
Algo falló al iniciar. Inténtalo de nuevo; si vuelve a ocurrir, cierra la aplicación y ábrela otra vez.|Something went wrong at the start. Try again; if it happens again, close the app and open it once more.|Beim Start ging etwas schief. Versuchen Sie es erneut; hilft das nicht, schließen Sie die App und öffnen Sie sie wieder.|Un problème est survenu au démarrage. Réessayez ; si cela se reproduit, fermez l’application et rouvrez-la.|Qualcosa è andato storto all’avvio. Riprova; se succede ancora, chiudi l’app e riaprila.|Algo deu errado ao iniciar. Tente de novo; se acontecer outra vez, feche o aplicativo e abra-o novamente.
Tuvimos un problema de nuestro lado. Inténtalo de nuevo en un momento.|Something went wrong on our side. Try again in a moment.|Bei uns gab es ein Problem. Versuchen Sie es gleich noch einmal.|Un problème est survenu de notre côté. Réessayez dans un instant.|C’è stato un problema da parte nostra. Riprova tra un momento.|Tivemos um problema do nosso lado. Tente de novo em instantes.
No hay conexión a internet. Cuando vuelva, se cargará solo.|No internet connection. It will load by itself once you’re back online.|Keine Internetverbindung. Sobald sie wieder da ist, wird es von selbst geladen.|Pas de connexion internet. Le chargement se fera tout seul à son retour.|Nessuna connessione a internet. Quando torna, si caricherà da solo.|Sem conexão com a internet. Quando ela voltar, carregará sozinho.
No hay conexión a internet. Cuando vuelva, esto se cargará solo.|No internet connection. This will load by itself once you’re back online.|Keine Internetverbindung. Sobald sie wieder da ist, wird dies von selbst geladen.|Pas de connexion internet. Ceci se chargera tout seul à son retour.|Nessuna connessione a internet. Quando torna, questo si caricherà da solo.|Sem conexão com a internet. Quando ela voltar, isto carregará sozinho.
No pudimos guardar el audio porque el contenido no tiene información válida|We couldn’t save the audio because its data is not valid|Die Aufnahme ließ sich nicht speichern, weil ihre Angaben ungültig sind|Nous n’avons pas pu enregistrer l’audio : ses données ne sont pas valables|Non siamo riusciti a salvare l’audio perché i suoi dati non sono validi|Não conseguimos salvar o áudio porque seus dados não são válidos
No pudimos guardar el audio en la lista|We couldn’t save the audio to the list|Die Aufnahme ließ sich nicht in der Liste speichern|Nous n’avons pas pu enregistrer l’audio dans la liste|Non siamo riusciti a salvare l’audio nella lista|Não conseguimos salvar o áudio na lista
No se pudo eliminar el audio de la lista|We couldn’t remove the audio from the list|Die Aufnahme ließ sich nicht aus der Liste entfernen|Impossible de retirer l’audio de la liste|Non è stato possibile togliere l’audio dalla lista|Não foi possível remover o áudio da lista
No pudimos guardar el artículo porque el contenido no tiene información válida|We couldn’t save the article because its data is not valid|Der Artikel ließ sich nicht speichern, weil seine Angaben ungültig sind|Nous n’avons pas pu enregistrer l’article : ses données ne sont pas valables|Non siamo riusciti a salvare l’articolo perché i suoi dati non sono validi|Não conseguimos salvar o artigo porque seus dados não são válidos
Error al guardar el artículo|We couldn’t save the article|Der Artikel ließ sich nicht speichern|Erreur lors de l’enregistrement de l’article|Errore nel salvare l’articolo|Erro ao salvar o artigo
Error al eliminar el artículo|We couldn’t remove the article|Der Artikel ließ sich nicht entfernen|Erreur lors de la suppression de l’article|Errore nel rimuovere l’articolo|Erro ao remover o artigo
No encontramos esta sección|We couldn’t find this section|Diese Rubrik haben wir nicht gefunden|Nous n’avons pas trouvé cette rubrique|Non abbiamo trovato questa sezione|Não encontramos esta seção
No hay videos disponibles en este momento|No videos available right now|Im Moment sind keine Videos verfügbar|Aucune vidéo disponible en ce moment|Nessun video disponibile in questo momento|Não há vídeos disponíveis neste momento
No pudimos cargar los videos|We couldn’t load the videos|Die Videos ließen sich nicht laden|Nous n’avons pas pu charger les vidéos|Non siamo riusciti a caricare i video|Não conseguimos carregar os vídeos
No encontramos ese país.|We couldn’t find that country.|Dieses Land haben wir nicht gefunden.|Nous n’avons pas trouvé ce pays.|Non abbiamo trovato quel paese.|Não encontramos esse país.
No pudimos cargar esta sección|We couldn’t load this section|Diese Rubrik ließ sich nicht laden|Nous n’avons pas pu charger cette rubrique|Non siamo riusciti a caricare questa sezione|Não conseguimos carregar esta seção
No pudimos actualizar: no hay conexión a internet.|We couldn’t refresh: no internet connection.|Aktualisieren nicht möglich: keine Internetverbindung.|Actualisation impossible : pas de connexion internet.|Aggiornamento non riuscito: nessuna connessione a internet.|Não conseguimos atualizar: sem conexão com a internet.
No pudimos actualizar. Inténtalo de nuevo en un momento.|We couldn’t refresh. Try again in a moment.|Aktualisieren nicht möglich. Versuchen Sie es gleich noch einmal.|Actualisation impossible. Réessayez dans un instant.|Aggiornamento non riuscito. Riprova tra un momento.|Não conseguimos atualizar. Tente de novo em instantes.
No hay conexión con Kovarelo|No connection to Kovarelo|Keine Verbindung zu Kovarelo|Pas de connexion avec Kovarelo|Nessuna connessione con Kovarelo|Sem conexão com o Kovarelo
Puede ser tu internet o nuestro servicio. Seguimos intentando.|It may be your internet or our service. We keep trying.|Es liegt an Ihrem Internet oder an unserem Dienst. Wir versuchen es weiter.|Cela peut venir de votre connexion ou de notre service. Nous continuons d’essayer.|Può essere la tua connessione o il nostro servizio. Continuiamo a provare.|Pode ser a sua internet ou o nosso serviço. Continuamos tentando.
Volvió la conexión con Kovarelo|The connection to Kovarelo is back|Die Verbindung zu Kovarelo ist wieder da|La connexion avec Kovarelo est rétablie|La connessione con Kovarelo è tornata|A conexão com o Kovarelo voltou
Lo sentimos, algo salió mal. Inténtalo de nuevo.|Sorry, something went wrong. Try again.|Leider ging etwas schief. Versuchen Sie es erneut.|Désolés, un problème est survenu. Réessayez.|Spiacenti, qualcosa è andato storto. Riprova.|Desculpe, algo deu errado. Tente de novo.
No hay conexión a internet. Por favor, verifica tu conexión.|No internet connection. Please check your connection.|Keine Internetverbindung. Prüfen Sie bitte Ihre Verbindung.|Pas de connexion internet. Vérifiez votre connexion.|Nessuna connessione a internet. Controlla la connessione.|Sem conexão com a internet. Verifique sua conexão.
La solicitud tardó demasiado. Por favor, intenta más tarde.|The request took too long. Please try later.|Die Anfrage hat zu lange gedauert. Versuchen Sie es bitte später.|La demande a pris trop de temps. Réessayez plus tard.|La richiesta ha impiegato troppo tempo. Riprova più tardi.|A solicitação demorou demais. Tente mais tarde.
No se pudo completar la solicitud. Por favor, intenta más tarde.|The request couldn’t be completed. Please try later.|Die Anfrage ließ sich nicht abschließen. Versuchen Sie es bitte später.|La demande n’a pas pu aboutir. Réessayez plus tard.|Non è stato possibile completare la richiesta. Riprova più tardi.|Não foi possível concluir a solicitação. Tente mais tarde.
No logramos conectarnos. Puede ser tu internet o nuestro servicio.|We couldn’t connect. It may be your internet or our service.|Wir kommen nicht durch. Es liegt an Ihrem Internet oder an unserem Dienst.|Connexion impossible. Cela peut venir de votre connexion ou de notre service.|Non riusciamo a collegarci. Può essere la tua connessione o il nostro servizio.|Não conseguimos conectar. Pode ser a sua internet ou o nosso serviço.
No logramos conectarnos. Puede ser tu internet o nuestro servicio. Seguimos intentando.|We couldn’t connect. It may be your internet or our service. We keep trying.|Wir kommen nicht durch. Es liegt an Ihrem Internet oder an unserem Dienst. Wir versuchen es weiter.|Connexion impossible. Cela peut venir de votre connexion ou de notre service. Nous continuons d’essayer.|Non riusciamo a collegarci. Può essere la tua connessione o il nostro servizio. Continuiamo a provare.|Não conseguimos conectar. Pode ser a sua internet ou o nosso serviço. Continuamos tentando.
La respuesta está tardando demasiado. Seguimos intentando.|The answer is taking too long. We keep trying.|Die Antwort lässt auf sich warten. Wir versuchen es weiter.|La réponse se fait attendre. Nous continuons d’essayer.|La risposta tarda troppo. Continuiamo a provare.|A resposta está demorando demais. Continuamos tentando.
Formato de respuesta inválido. Por favor, intenta más tarde. El servidor retornó una respuesta que no pudo ser procesada.|The answer couldn’t be read. Please try later.|Die Antwort ließ sich nicht lesen. Versuchen Sie es bitte später.|La réponse n’a pas pu être lue. Réessayez plus tard.|Non è stato possibile leggere la risposta. Riprova più tardi.|Não foi possível ler a resposta. Tente mais tarde.
La información que intentas ingresar no cumple con el formato correcto o está incompleta.|The information you entered is incomplete or not in the right format.|Ihre Angaben sind unvollständig oder haben nicht das richtige Format.|Les informations saisies sont incomplètes ou mal formées.|Le informazioni inserite sono incomplete o non hanno il formato corretto.|As informações inseridas estão incompletas ou não têm o formato correto.
La información que intentas ingresar tiene más campos de los requeridos|The information you entered has more fields than required|Ihre Angaben haben mehr Felder als nötig|Les informations saisies ont plus de champs que nécessaire|Le informazioni inserite hanno più campi del necessario|As informações inseridas têm mais campos que o necessário
El número de documento que intentas ingresar corresponde a un usuario que ya está registrado.|The document number you entered belongs to a user who is already registered.|Diese Ausweisnummer gehört zu jemandem, der schon registriert ist.|Ce numéro de document appartient à un utilisateur déjà inscrit.|Questo numero di documento appartiene a un utente già registrato.|Este número de documento pertence a um usuário já cadastrado.
Acceso denegado.|Access denied.|Zugriff verweigert.|Accès refusé.|Accesso negato.|Acesso negado.
Recurso no encontrado.|Not found.|Nicht gefunden.|Introuvable.|Non trovato.|Não encontrado.
Solicitud cancelada.|Request cancelled.|Anfrage abgebrochen.|Demande annulée.|Richiesta annullata.|Solicitação cancelada.
Operación exitosa|Done|Erledigt|C’est fait|Fatto|Concluído
Error procesando la respuesta del servidor. Por favor, intenta más tarde.|The server’s answer couldn’t be processed. Please try later.|Die Antwort des Servers ließ sich nicht verarbeiten. Versuchen Sie es bitte später.|La réponse du serveur n’a pas pu être traitée. Réessayez plus tard.|Errore nell’elaborare la risposta del server. Riprova più tardi.|Erro ao processar a resposta do servidor. Tente mais tarde.
Error verificando el correo. Intenta nuevamente.|We couldn’t check the email address. Try again.|Die E-Mail-Adresse ließ sich nicht prüfen. Versuchen Sie es erneut.|L’adresse e-mail n’a pas pu être vérifiée. Réessayez.|Errore nel verificare l’e-mail. Riprova.|Erro ao verificar o e-mail. Tente novamente.
Error obteniendo información del usuario SSO|We couldn’t get the reader’s details|Die Angaben zum Konto ließen sich nicht abrufen|Impossible d’obtenir les informations du compte|Errore nell’ottenere i dati dell’utente|Erro ao obter os dados do usuário
Error obteniendo la sesión del sitio|We couldn’t get the site’s session|Die Sitzung der Website ließ sich nicht abrufen|Impossible d’obtenir la session du site|Errore nell’ottenere la sessione del sito|Erro ao obter a sessão do site
Error cerrando sesión|We couldn’t sign you out|Das Abmelden ist nicht gelungen|Erreur lors de la déconnexion|Errore nell’uscire|Erro ao encerrar a sessão
Error en el proceso de registro|The registration failed|Die Registrierung ist nicht gelungen|Erreur lors de l’inscription|Errore nella registrazione|Erro no cadastro
Error en la recuperación de contraseña|The password recovery failed|Das Zurücksetzen des Passworts ist nicht gelungen|Erreur lors de la récupération du mot de passe|Errore nel recupero della password|Erro na recuperação da senha
No se pudo completar el inicio de sesión.|The sign-in couldn’t be completed.|Die Anmeldung ließ sich nicht abschließen.|La connexion n’a pas pu aboutir.|Non è stato possibile completare l’accesso.|Não foi possível concluir o login.
Error en autenticación|The sign-in failed|Die Anmeldung ist nicht gelungen|Erreur d’authentification|Errore di autenticazione|Erro de autenticação
No se pudo abrir la recuperación de contraseña.|The password recovery couldn’t be opened.|Das Zurücksetzen des Passworts ließ sich nicht öffnen.|Impossible d’ouvrir la récupération du mot de passe.|Non è stato possibile aprire il recupero della password.|Não foi possível abrir a recuperação da senha.
No se pudo construir el enlace de recuperación|The recovery link couldn’t be made|Der Link zum Zurücksetzen ließ sich nicht erstellen|Impossible de créer le lien de récupération|Non è stato possibile creare il link di recupero|Não foi possível criar o link de recuperação
No pudimos completar el inicio de sesión. Inténtalo nuevamente.|We couldn’t sign you in. Please try again.|Die Anmeldung ist nicht gelungen. Versuchen Sie es erneut.|La connexion n’a pas pu aboutir. Réessayez.|Non siamo riusciti a completare l’accesso. Riprova.|Não conseguimos concluir o login. Tente novamente.
No pudimos completar el inicio de sesión. Te llevaremos al registro.|We couldn’t sign you in. We’ll take you to the registration.|Die Anmeldung ist nicht gelungen. Wir führen Sie zur Registrierung.|La connexion n’a pas pu aboutir. Nous vous conduisons à l’inscription.|Non siamo riusciti a completare l’accesso. Ti portiamo alla registrazione.|Não conseguimos concluir o login. Vamos levar você ao cadastro.
No hay redes sociales para este contenido|There is no post to show here|Zu diesem Inhalt gibt es keinen Beitrag|Aucune publication pour ce contenu|Nessun post per questo contenuto|Não há publicação para este conteúdo
No encontramos una aplicación de correo. Puedes compartir el reporte de otra forma.|We couldn’t find a mail app. You can share the report in another way.|Wir haben keine Mail-App gefunden. Sie können die Meldung auf andere Art teilen.|Nous n’avons pas trouvé d’application de messagerie. Vous pouvez partager le signalement autrement.|Non abbiamo trovato un’app di posta. Puoi condividere la segnalazione in un altro modo.|Não encontramos um aplicativo de e-mail. Você pode compartilhar o relato de outra forma.
No pudimos cargar el artículo|We couldn’t load the article|Der Artikel ließ sich nicht laden|Nous n’avons pas pu charger l’article|Non siamo riusciti a caricare l’articolo|Não conseguimos carregar o artigo
No pudimos compartir la imagen. Inténtalo de nuevo.|We couldn’t share the picture. Try again.|Das Bild ließ sich nicht teilen. Versuchen Sie es erneut.|Nous n’avons pas pu partager l’image. Réessayez.|Non siamo riusciti a condividere l’immagine. Riprova.|Não conseguimos compartilhar a imagem. Tente de novo.
Tuvimos un inconveniente al procesar tu solicitud. Vuelve a intentarlo en unos minutos|We had a problem with your question. Try again in a few minutes|Bei Ihrer Anfrage gab es ein Problem. Versuchen Sie es in ein paar Minuten erneut|Un problème est survenu avec votre demande. Réessayez dans quelques minutes|C’è stato un problema con la tua richiesta. Riprova tra qualche minuto|Tivemos um problema com o seu pedido. Tente de novo em alguns minutos
Error técnico|Technical error|Technischer Fehler|Erreur technique|Errore tecnico|Erro técnico
Esta pregunta quedó sin respuesta.|This question went unanswered.|Diese Frage blieb ohne Antwort.|Cette question est restée sans réponse.|Questa domanda è rimasta senza risposta.|Esta pergunta ficou sem resposta.
Volver a preguntar|Ask again|Noch einmal fragen|Reposer la question|Chiedi di nuovo|Perguntar de novo
Seguimos buscando.|We’re still looking.|Wir suchen weiter.|Nous cherchons encore.|Stiamo ancora cercando.|Continuamos procurando.
Seguimos buscando. Puedes salir: la respuesta te espera aquí.|We’re still looking. You can leave: the answer will wait for you here.|Wir suchen weiter. Sie können diese Seite verlassen: Die Antwort wartet hier auf Sie.|Nous cherchons encore. Vous pouvez quitter cette page : la réponse vous attendra ici.|Stiamo ancora cercando. Puoi uscire: la risposta ti aspetta qui.|Continuamos procurando. Você pode sair: a resposta espera por você aqui.
No pudimos eliminar la consulta. Inténtalo de nuevo.|We couldn’t delete the question. Try again.|Die Frage ließ sich nicht löschen. Versuchen Sie es erneut.|Nous n’avons pas pu supprimer la question. Réessayez.|Non siamo riusciti a eliminare la domanda. Riprova.|Não conseguimos excluir a consulta. Tente de novo.
No encontramos información sobre esto. Prueba con otras palabras.|We found nothing about this. Try other words.|Dazu haben wir nichts gefunden. Versuchen Sie es mit anderen Worten.|Nous n’avons rien trouvé à ce sujet. Essayez d’autres mots.|Non abbiamo trovato nulla su questo. Prova con altre parole.|Não encontramos informações sobre isso. Tente outras palavras.
No pudimos escucharte. Inténtalo de nuevo o escribe tu pregunta.|We couldn’t hear you. Try again or type your question.|Wir konnten Sie nicht hören. Versuchen Sie es erneut oder schreiben Sie Ihre Frage.|Nous n’avons pas pu vous entendre. Réessayez ou écrivez votre question.|Non siamo riusciti a sentirti. Riprova o scrivi la tua domanda.|Não conseguimos ouvir você. Tente de novo ou escreva sua pergunta.
Se requiere conexión a internet para el reconocimiento de voz|Speech recognition needs an internet connection|Die Spracherkennung braucht eine Internetverbindung|La reconnaissance vocale nécessite une connexion internet|Il riconoscimento vocale richiede una connessione a internet|O reconhecimento de voz precisa de conexão com a internet
Error|Error|Fehler|Erreur|Errore|Erro
No hay audio|No audio|Keine Aufnahme|Pas d’audio|Nessun audio|Não há áudio
No pudimos reproducirlo|We couldn’t play it|Wiedergabe nicht möglich|Lecture impossible|Riproduzione non riuscita|Não conseguimos reproduzir
Sin conexión|No connection|Keine Verbindung|Pas de connexion|Nessuna connessione|Sem conexão
Sin conexión. El audio sigue cuando vuelva.|No connection. The audio goes on once it’s back.|Keine Verbindung. Die Aufnahme geht weiter, sobald sie wieder da ist.|Pas de connexion. L’audio reprendra à son retour.|Nessuna connessione. L’audio riprende quando torna.|Sem conexão. O áudio continua quando ela voltar.
No pudimos reproducir este audio. Inténtalo de nuevo en un momento.|We couldn’t play this audio. Try again in a moment.|Diese Aufnahme ließ sich nicht abspielen. Versuchen Sie es gleich noch einmal.|Nous n’avons pas pu lire cet audio. Réessayez dans un instant.|Non siamo riusciti a riprodurre questo audio. Riprova tra un momento.|Não conseguimos reproduzir este áudio. Tente de novo em instantes.
No pudimos cargar el beneficio|We couldn’t load the benefit|Der Vorteil ließ sich nicht laden|Nous n’avons pas pu charger l’avantage|Non siamo riusciti a caricare il vantaggio|Não conseguimos carregar o benefício
No pudimos buscar|We couldn’t search|Die Suche ist nicht gelungen|La recherche n’a pas abouti|Non siamo riusciti a cercare|Não conseguimos buscar
Error al obtener desafíos|We couldn’t get the challenges|Die Aufgaben ließen sich nicht abrufen|Impossible d’obtenir les défis|Errore nell’ottenere le sfide|Erro ao obter os desafios
Error al registrar en el desafío|We couldn’t sign you up for the challenge|Die Anmeldung zur Aufgabe ist nicht gelungen|Erreur lors de l’inscription au défi|Errore nell’iscrizione alla sfida|Erro ao se inscrever no desafio
Error al procesar desafío|The challenge couldn’t be processed|Die Aufgabe ließ sich nicht verarbeiten|Erreur lors du traitement du défi|Errore nell’elaborare la sfida|Erro ao processar o desafio
Error al procesar el desafío|The challenge couldn’t be processed|Die Aufgabe ließ sich nicht verarbeiten|Erreur lors du traitement du défi|Errore nell’elaborare la sfida|Erro ao processar o desafio
No pudimos cargar la misión|We couldn’t load the mission|Die Mission ließ sich nicht laden|Nous n’avons pas pu charger la mission|Non siamo riusciti a caricare la missione|Não conseguimos carregar a missão
No se pudo encontrar la misión solicitada|The mission couldn’t be found|Diese Mission wurde nicht gefunden|La mission demandée est introuvable|Non è stato possibile trovare la missione|Não foi possível encontrar a missão
No pudimos inscribirte|We couldn’t sign you up|Wir konnten Sie nicht anmelden|Nous n’avons pas pu vous inscrire|Non siamo riusciti a iscriverti|Não conseguimos inscrever você
Error en autenticación Club Brisala|The sign-in to Club Brisala failed|Die Anmeldung beim Club Brisala ist nicht gelungen|Erreur d’authentification au Club Brisala|Errore di autenticazione al Club Brisala|Erro de autenticação no Club Brisala
Error al actualizar los datos|We couldn’t update the data|Die Angaben ließen sich nicht ändern|Erreur lors de la mise à jour des données|Errore nell’aggiornare i dati|Erro ao atualizar os dados
No tenemos los datos para reenviar la invitación|We don’t have the details to send the invitation again|Uns fehlen Angaben, um die Einladung erneut zu senden|Il nous manque des données pour renvoyer l’invitation|Non abbiamo i dati per inviare di nuovo l’invito|Não temos os dados para reenviar o convite
No pudimos cargar tus beneficiarios|We couldn’t load your beneficiaries|Ihre Begünstigten ließen sich nicht laden|Nous n’avons pas pu charger vos bénéficiaires|Non siamo riusciti a caricare i tuoi beneficiari|Não conseguimos carregar seus beneficiários
No fue posible reenviar la invitación|The invitation couldn’t be sent again|Die Einladung ließ sich nicht erneut senden|Impossible de renvoyer l’invitation|Non è stato possibile inviare di nuovo l’invito|Não foi possível reenviar o convite
Error consultando beneficiarios|We couldn’t get the beneficiaries|Die Begünstigten ließen sich nicht abrufen|Impossible d’obtenir les bénéficiaires|Errore nell’ottenere i beneficiari|Erro ao consultar os beneficiários
No fue posible enviar la invitación|The invitation couldn’t be sent|Die Einladung ließ sich nicht senden|Impossible d’envoyer l’invitation|Non è stato possibile inviare l’invito|Não foi possível enviar o convite
No pudimos cargar los beneficios|We couldn’t load the benefits|Die Vorteile ließen sich nicht laden|Nous n’avons pas pu charger les avantages|Non siamo riusciti a caricare i vantaggi|Não conseguimos carregar os benefícios
Estos los puedes mostrar sin conexión|You can show these without a connection|Diese können Sie auch ohne Verbindung zeigen|Vous pouvez montrer ceux-ci sans connexion|Questi li puoi mostrare senza connessione|Estes você pode mostrar sem conexão
No pudimos saber dónde estás.|We couldn’t find out where you are.|Ihr Standort ließ sich nicht feststellen.|Nous n’avons pas pu savoir où vous êtes.|Non siamo riusciti a sapere dove sei.|Não conseguimos saber onde você está.
No pudimos saber dónde estás. Inténtalo de nuevo en un momento.|We couldn’t find out where you are. Try again in a moment.|Ihr Standort ließ sich nicht feststellen. Versuchen Sie es gleich noch einmal.|Nous n’avons pas pu savoir où vous êtes. Réessayez dans un instant.|Non siamo riusciti a sapere dove sei. Riprova tra un momento.|Não conseguimos saber onde você está. Tente de novo em instantes.
No hay beneficios de esta categoría por aquí. Mueve el mapa o elige otra.|There are no benefits of this category around here. Move the map or choose another.|Hier gibt es keine Vorteile dieser Kategorie. Verschieben Sie die Karte oder wählen Sie eine andere.|Aucun avantage de cette catégorie par ici. Déplacez la carte ou choisissez-en une autre.|Qui non ci sono vantaggi di questa categoria. Sposta la mappa o scegline un’altra.|Não há benefícios desta categoria por aqui. Mova o mapa ou escolha outra.
No pudimos buscar beneficios en esta zona.|We couldn’t look for benefits in this area.|In dieser Gegend ließ sich nicht nach Vorteilen suchen.|Nous n’avons pas pu chercher d’avantages dans cette zone.|Non siamo riusciti a cercare vantaggi in questa zona.|Não conseguimos buscar benefícios nesta área.
No se pudo abrir Google Maps|Google Maps couldn’t be opened|Google Maps ließ sich nicht öffnen|Impossible d’ouvrir Google Maps|Non è stato possibile aprire Google Maps|Não foi possível abrir o Google Maps
Error al obtener información de ahorros|We couldn’t get your savings|Ihre Ersparnisse ließen sich nicht abrufen|Impossible d’obtenir vos économies|Errore nell’ottenere i risparmi|Erro ao obter suas economias
No pudimos cargar tus ahorros|We couldn’t load your savings|Ihre Ersparnisse ließen sich nicht laden|Nous n’avons pas pu charger vos économies|Non siamo riusciti a caricare i tuoi risparmi|Não conseguimos carregar suas economias
No se pudo cargar el mapa.|The map couldn’t be loaded.|Die Karte ließ sich nicht laden.|Impossible de charger la carte.|Non è stato possibile caricare la mappa.|Não foi possível carregar o mapa.
No pudimos traer los resultados. Seguimos intentando.|We couldn’t get the results. We keep trying.|Die Ergebnisse ließen sich nicht abrufen. Wir versuchen es weiter.|Nous n’avons pas pu obtenir les résultats. Nous continuons d’essayer.|Non siamo riusciti ad avere i risultati. Continuiamo a provare.|Não conseguimos trazer os resultados. Continuamos tentando.
Sin datos nuevos por ahora. Seguimos intentando.|No new data for now. We keep trying.|Zurzeit keine neuen Daten. Wir versuchen es weiter.|Pas de nouvelles données pour le moment. Nous continuons d’essayer.|Nessun dato nuovo per ora. Continuiamo a provare.|Sem dados novos por enquanto. Continuamos tentando.
Invitación enviada|Invitation sent|Einladung gesendet|Invitation envoyée|Invito inviato|Convite enviado
Eliminar a|Remove|Entfernen:|Retirer|Rimuovi|Remover
Corregir los datos de|Correct the details of|Daten korrigieren:|Corriger les données de|Correggi i dati di|Corrigir os dados de
No se encontraron resultados para|No results found for|Keine Ergebnisse für|Aucun résultat pour|Nessun risultato per|Nenhum resultado para
No pudimos cargar los resultados|We couldn’t load the results|Die Ergebnisse ließen sich nicht laden|Nous n’avons pas pu charger les résultats|Non siamo riusciti a caricare i risultati|Não conseguimos carregar os resultados
No hay contenidos disponibles en este momento|Nothing available right now|Im Moment ist nichts verfügbar|Aucun contenu disponible en ce moment|Nessun contenuto disponibile in questo momento|Não há conteúdos disponíveis neste momento
No pudimos cargar la portada|We couldn’t load the front page|Die Titelseite ließ sich nicht laden|Nous n’avons pas pu charger la une|Non siamo riusciti a caricare la prima pagina|Não conseguimos carregar a capa
La portada te espera|The front page awaits you|Die Titelseite wartet auf Sie|La une vous attend|La prima pagina ti aspetta|A capa espera por você
Edición de hoy|Today’s edition|Ausgabe von heute|Édition d’aujourd’hui|Edizione di oggi|Edição de hoje
No pudimos cargar los temas|We couldn’t load the topics|Die Themen ließen sich nicht laden|Nous n’avons pas pu charger les sujets|Non siamo riusciti a caricare i temi|Não conseguimos carregar os temas
Error al actualizar las categorías seleccionadas|We couldn’t update the chosen categories|Die gewählten Kategorien ließen sich nicht ändern|Erreur lors de la mise à jour des catégories choisies|Errore nell’aggiornare le categorie scelte|Erro ao atualizar as categorias escolhidas
No pudimos cargar tus noticias|We couldn’t load your news|Ihre Nachrichten ließen sich nicht laden|Nous n’avons pas pu charger vos actualités|Non siamo riusciti a caricare le tue notizie|Não conseguimos carregar suas notícias
No pudimos abrir el audio de esta notificación.|We couldn’t open this notification’s audio.|Die Aufnahme zu dieser Mitteilung ließ sich nicht öffnen.|Nous n’avons pas pu ouvrir l’audio de cette notification.|Non siamo riusciti ad aprire l’audio di questa notifica.|Não conseguimos abrir o áudio desta notificação.
Error al cargar artículos de la fecha seleccionada|We couldn’t load the articles of the chosen date|Die Artikel des gewählten Datums ließen sich nicht laden|Erreur lors du chargement des articles de la date choisie|Errore nel caricare gli articoli della data scelta|Erro ao carregar os artigos da data escolhida
No pudimos cargar tu lista|We couldn’t load your list|Ihre Liste ließ sich nicht laden|Nous n’avons pas pu charger votre liste|Non siamo riusciti a caricare la tua lista|Não conseguimos carregar sua lista
Error al cargar los artículos guardados|We couldn’t load the saved articles|Die gespeicherten Artikel ließen sich nicht laden|Erreur lors du chargement des articles enregistrés|Errore nel caricare gli articoli salvati|Erro ao carregar os artigos salvos
No pudimos cargar más noticias.|We couldn’t load more news.|Weitere Nachrichten ließen sich nicht laden.|Nous n’avons pas pu charger d’autres actualités.|Non siamo riusciti a caricare altre notizie.|Não conseguimos carregar mais notícias.
No se pudo cargar el reproductor de YouTube.|The YouTube player couldn’t be loaded.|Der YouTube-Player ließ sich nicht laden.|Impossible de charger le lecteur YouTube.|Non è stato possibile caricare il lettore YouTube.|Não foi possível carregar o player do YouTube.
No se pudo extraer el ID del video.|The video’s ID couldn’t be read.|Die ID des Videos ließ sich nicht lesen.|Impossible de lire l’identifiant de la vidéo.|Non è stato possibile leggere l’ID del video.|Não foi possível ler o ID do vídeo.
No hay conexión a internet. El video se cargará cuando vuelva.|No internet connection. The video will load once you’re back online.|Keine Internetverbindung. Das Video wird geladen, sobald sie wieder da ist.|Pas de connexion internet. La vidéo se chargera à son retour.|Nessuna connessione a internet. Il video si caricherà quando torna.|Sem conexão com a internet. O vídeo carregará quando ela voltar.
Inténtalo de nuevo en un momento.|Try again in a moment.|Versuchen Sie es gleich noch einmal.|Réessayez dans un instant.|Riprova tra un momento.|Tente de novo em instantes.
No pudimos abrir esta página|We couldn’t open this page|Diese Seite ließ sich nicht öffnen|Nous n’avons pas pu ouvrir cette page|Non siamo riusciti ad aprire questa pagina|Não conseguimos abrir esta página
La página tarda en responder|The page is slow to respond|Die Seite lässt sich Zeit|La page tarde à répondre|La pagina tarda a rispondere|A página está demorando a responder
Puedes esperar un poco más o intentarlo de nuevo.|You can wait a little longer or try again.|Sie können noch etwas warten oder es erneut versuchen.|Vous pouvez attendre encore un peu ou réessayer.|Puoi aspettare ancora un po’ o riprovare.|Você pode esperar mais um pouco ou tentar de novo.
Esta página no es segura|This page is not safe|Diese Seite ist nicht sicher|Cette page n’est pas sûre|Questa pagina non è sicura|Esta página não é segura
No pudimos comprobar de quién es, así que no la abrimos.|We couldn’t check whose it is, so we didn’t open it.|Wir konnten nicht prüfen, wem sie gehört, und öffnen sie daher nicht.|Nous n’avons pas pu vérifier à qui elle appartient : nous ne l’ouvrons pas.|Non siamo riusciti a verificare di chi sia, quindi non la apriamo.|Não conseguimos verificar de quem é, por isso não a abrimos.
Esta página ya no existe|This page no longer exists|Diese Seite gibt es nicht mehr|Cette page n’existe plus|Questa pagina non esiste più|Esta página não existe mais
No pudimos guardar esta imagen|We couldn’t save this picture|Dieses Bild ließ sich nicht speichern|Nous n’avons pas pu enregistrer cette image|Non siamo riusciti a salvare questa immagine|Não conseguimos salvar esta imagem
DD / MM / AAAA|DD / MM / YYYY|TT / MM / JJJJ|JJ / MM / AAAA|GG / MM / AAAA|DD / MM / AAAA
Socio Esencial|Essential member|Mitglied Essenziell|Membre Essentiel|Socio Essenziale|Sócio Essencial
Socio Clásico|Classic member|Mitglied Klassisch|Membre Classique|Socio Classico|Sócio Clássico
Socio Preferente|Preferred member|Mitglied Bevorzugt|Membre Préférentiel|Socio Preferente|Sócio Preferencial
La información que buscas ya no está disponible.|What you’re looking for is no longer available.|Das Gesuchte ist nicht mehr verfügbar.|Ce que vous cherchez n’est plus disponible.|Ciò che cerchi non è più disponibile.|O que você procura não está mais disponível.
Tu sesión terminó|Your session has ended|Ihre Sitzung ist beendet|Votre session est terminée|La tua sessione è terminata|Sua sessão terminou
Tus beneficios del club se activarán en 7 días hábiles|Your club benefits will be active in 7 working days|Ihre Clubvorteile sind in 7 Werktagen aktiv|Vos avantages du club seront actifs sous 7 jours ouvrés|I tuoi vantaggi del club saranno attivi in 7 giorni lavorativi|Seus benefícios do clube serão ativados em 7 dias úteis
Todavía no puedes comentar. Inténtalo de nuevo en un momento.|You can’t comment yet. Try again in a moment.|Sie können noch nicht kommentieren. Versuchen Sie es gleich noch einmal.|Vous ne pouvez pas encore commenter. Réessayez dans un instant.|Non puoi ancora commentare. Riprova tra un momento.|Você ainda não pode comentar. Tente de novo em instantes.
Este beneficio ya no está disponible|This benefit is no longer available|Diesen Vorteil gibt es nicht mehr|Cet avantage n’est plus disponible|Questo vantaggio non è più disponibile|Este benefício já não está disponível
Ver otros beneficios|See other benefits|Andere Vorteile ansehen|Voir d’autres avantages|Vedi altri vantaggi|Ver outros benefícios
No se abrió la ventana para ingresar. Revisa si tu navegador la bloqueó.|The sign-in window didn’t open. Check whether your browser blocked it.|Das Anmeldefenster ging nicht auf. Prüfen Sie, ob Ihr Browser es blockiert hat.|La fenêtre de connexion ne s’est pas ouverte. Vérifiez si votre navigateur l’a bloquée.|La finestra di accesso non si è aperta. Controlla se il browser l’ha bloccata.|A janela de login não abriu. Veja se o seu navegador a bloqueou.
Si pediste un enlace, te llegará por correo.|If you asked for a link, it will arrive by email.|Wenn Sie einen Link angefordert haben, kommt er per E-Mail.|Si vous avez demandé un lien, il arrivera par e-mail.|Se hai chiesto un link, arriverà per e-mail.|Se você pediu um link, ele chegará por e-mail.
Continuar sin guardar|Continue without saving|Ohne Speichern fortfahren|Continuer sans enregistrer|Continua senza salvare|Continuar sem salvar
Hace # min|# min ago|Vor # Min.|Il y a # min|# min fa|Há # min|#分钟前|#分鐘前
Hace # h|# h ago|Vor # Std.|Il y a # h|# h fa|Há # h|#小时前|#小時前
Hace # d|# d ago|Vor # T.|Il y a # j|# g fa|Há # d|#天前|#天前
# audio|# recording|# Aufnahme|# enregistrement|# registrazione|# áudio
# audios|# recordings|# Aufnahmen|# enregistrements|# registrazioni|# áudios
# beneficio|# benefit|# Vorteil|# avantage|# vantaggio|# benefício
# beneficios|# benefits|# Vorteile|# avantages|# vantaggi|# benefícios
Opinión, #/#/#|Opinion, #/#/#|Meinung, #/#/#|Opinions, #/#/#|Opinioni, #/#/#|Opinião, #/#/#
Página #|Page #|Seite #|Page #|Pagina #|Página #
Noticia # de #|Story # of #|Nachricht # von #|Article # sur #|Notizia # di #|Notícia # de #
lugar # de #|place # of #|Platz # von #|place # sur #|posto # di #|lugar # de #
Ver # candidato más|See # more candidate|# weiteren Kandidaten ansehen|Voir # autre candidat|Vedi # altro candidato|Ver mais # candidato
Ver # candidatos más|See # more candidates|# weitere Kandidaten ansehen|Voir # autres candidats|Vedi altri # candidati|Ver mais # candidatos
Notificaciones, # notificaciones pendientes|Notifications, # unread|Mitteilungen, # ungelesen|Notifications, # non lues|Notifiche, # non lette|Notificações, # não lidas
Error desconocido. Código: #|Unknown error. Code: #|Unbekannter Fehler. Code: #|Erreur inconnue. Code : #|Errore sconosciuto. Codice: #|Erro desconhecido. Código: #
Error en la respuesta: Código #|Error in the answer: code #|Fehler in der Antwort: Code #|Erreur dans la réponse : code #|Errore nella risposta: codice #|Erro na resposta: código #
`
