import type { CoachMarkTour } from '@/ui/coachMarks/CoachMarks'

/** How the sections of the strip are put in order. */
export const personalizationTour: CoachMarkTour = {
  marks: [
    {
      id: 'personalization_list_coach_mark_v2',
      target: 'personalization-list',
      title: 'Organiza las secciones a tu manera',
      description: 'Arrastra las secciones y acomódalas en el orden que más te guste',
      isAbove: true,
    },
    {
      id: 'news_bar_coach_mark_v2',
      target: 'news-bar',
      title: 'Barra de noticias',
      description: 'Aquí verás el orden que definiste.',
    },
  ],
}
