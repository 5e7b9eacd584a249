/** What the newsroom writes. The feeds turn these records into the JSON that the app reads. */

export type StoryKind = 'article' | 'gente' | 'opinion' | 'editorial' | 'carta' | 'cartoon' | 'video'

export interface Author {
  slug: string
  name: string
  /** "Redactora de Economía", "Columnista" … */
  role: string
  bio: string
  /** Seed and traits of the drawn portrait. */
  portrait: PortraitTraits
}

export interface PortraitTraits {
  seed: number
  hair: 'short' | 'long' | 'curly' | 'bun' | 'bald' | 'grey-short' | 'grey-long'
  glasses?: boolean
  beard?: boolean
}

export type Mood = 'dawn' | 'day' | 'dusk' | 'night' | 'rain'

/** One drawing: a scene, the light it stands in and a variant, so that two stories never share a picture. */
export interface PictureSpec {
  scene: SceneName
  mood?: Mood
  /** Changes the composition: number and places of things, colours within the palette. */
  variant?: number
  /** Only for the scenes "chart-line" and "chart-bars": the series that the story tells of. */
  values?: number[]
  /** Upright pictures are 3:4, the others 16:9. */
  upright?: boolean
}

export const sceneNames = [
  // city
  'city-skyline',
  'street-market',
  'transit-bus',
  'metro-works',
  'bicycles-avenue',
  'colonial-street',
  'cable-car',
  'hillside-houses',
  'park-trees',
  'construction-cranes',
  // country
  'paramo',
  'coffee-farm',
  'river-boat',
  'caribbean-coast',
  'rainforest',
  'snow-peak',
  'plains-cattle',
  'flooded-village',
  'dry-reservoir',
  'wind-farm',
  'solar-field',
  'mountain-road',
  'island-beach',
  'desert',
  // public life
  'congress-chamber',
  'courthouse',
  'ballot-box',
  'press-podium',
  'negotiation-table',
  'gavel',
  'march-crowd',
  'border-bridge',
  'archive-papers',
  'flags',
  // economy
  'container-port',
  'banknotes-coins',
  'shop-counter',
  'factory-line',
  'chart-line',
  'chart-bars',
  'supermarket',
  'office-desk',
  'house-keys',
  'oil-field',
  // life and science
  'hospital',
  'vaccine',
  'classroom',
  'university',
  'kitchen-table',
  'yoga-mat',
  'dog-and-cat',
  'bookshelf',
  'aeroplane-window',
  'hammock',
  'telescope-night',
  'whale',
  'microscope',
  'fossil-dig',
  'satellite',
  // culture
  'theatre-stage',
  'concert',
  'museum-hall',
  'cinema',
  'guitar',
  'carnival',
  'plate-of-food',
  'sculpture',
  // sport
  'football-stadium',
  'football-player',
  'cycling-climb',
  'tennis-court',
  'running-track',
  'racing-car',
  'swimming-pool',
  // technology
  'smartphone',
  'server-room',
  'robot-arm',
  'videogame',
  'laptop-code',
  // maps
  'map-colombia',
  'map-world',
  'map-city',
  // shops: new names come last, for a scene's place decides how it is drawn
  'set-table',
  'shop-front',
  'clothes-rack',
  'wellness',
] as const
export type SceneName = (typeof sceneNames)[number]

export interface StoryPicture extends PictureSpec {
  /** What a reader who can't see it is told. */
  alt: string
  caption?: string
}

export type StoryBlock =
  | { kind: 'paragraph'; html: string }
  | { kind: 'heading'; text: string }
  | { kind: 'quote'; text: string; author: string; role?: string }
  | { kind: 'picture'; picture: StoryPicture }
  | { kind: 'note'; title: string; html: string }
  | { kind: 'list'; items: string[] }

export interface Story {
  /** Seven digits, unique in the whole newsroom, never changed. */
  id: number
  kind: StoryKind
  /** Alias of the section or subsection in the menu: "economia", "economia/empresas". */
  section: string
  /** Further sections in whose lists the story stands too. */
  alsoIn?: string[]
  title: string
  /** One or two sentences under the headline. */
  summary: string
  /** Age at the moment of reading: the paper is always of today. */
  hoursAgo: number
  /** Slugs of authors; empty for "Redacción". */
  authors: string[]
  tags: string[]
  picture?: StoryPicture
  body: StoryBlock[]
  /** Ids of related stories. */
  related?: number[]
  /** Has a spoken version. */
  audio?: boolean
  /** Length in seconds of the video that leads the story. */
  videoSeconds?: number
  /** Stands among the films only, not among the news. */
  isShort?: boolean
  /** The company that pays for the story and signs it. It stands on the board of such stories only. */
  paidBy?: string
  /** Opens by its address only: a page for who builds or tests the app. */
  isUnlisted?: boolean
}

/** A cartoon is drawn from a short script: who stands where and what the caption says. */
export interface Cartoon {
  id: number
  title: string
  author: string
  caption: string
  hoursAgo: number
  /** The joke's drawing, a scene of its own in the cartoonist's line. */
  drawing:
    | 'two-men-bench'
    | 'giant-bill'
    | 'pothole'
    | 'phone-zombie'
    | 'umbrella'
    | 'long-queue'
    | 'chair-game'
    | 'piggy-bank'
}
