import type { CoachMarkTour } from '@/ui/coachMarks/CoachMarks'
import { firstHomeHint } from '../frame/bottomTabs'

/** What the two bars of the home are for. The bars themselves know these ids, and light up. */
export const homeTour = (hasExpressVideo: boolean): CoachMarkTour => ({
  canGoBack: true,
  marks: [
    {
      id: firstHomeHint,
      target: firstHomeHint,
      title: hasExpressVideo ? 'En vídeo' : 'Resumen de 3 minutos',
      description: hasExpressVideo
        ? 'Encuentra los videos destacados del día y navega entre ellos de forma vertical.'
        : 'Entérate de lo más importante del día, rápido y fácil.\nDesliza y entérate sin perder tiempo.',
      isAbove: true,
    },
    {
      id: 'section_bar_coach_mark',
      target: 'section-strip',
      title: 'Personaliza la barra de noticias',
      description: 'Organiza las secciones que más te interesan para personalizar tu experiencia.',
    },
    {
      id: 'my_news_coach_mark',
      target: 'section-strip',
      title: 'Elige tus noticias',
      description: 'Selecciona el contenido según tus intereses. Tendrás un espacio hecho a tu medida.',
    },
    {
      id: 'club_coach_mark',
      target: 'club_coach_mark',
      title: 'Club Kovarelo Brisala',
      description:
        'Accede a nuevas funcionalidades, con experiencias de geolocalización, para que no te pierdas los descuentos cerca de ti.',
      isAbove: true,
    },
  ],
})
