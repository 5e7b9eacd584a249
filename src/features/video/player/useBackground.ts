import type { VideoPlayback } from './VideoPlayback'

/** Browsers let a film be heard behind another tab, as readers know it. */
export function useBackground(_playback: VideoPlayback, _resumes: boolean) {}
