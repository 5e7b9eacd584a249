/** What the newspaper counts the use of, for each reader, by the names of its tags. */
export const usageFeatures = {
  activity3Min: 'usage_3min',
  playlist: 'usage_playlist',
  myNews: 'usage_mynews',
  cintillo: 'usage_cintillo',
  chatbot: 'usage_chatbot',
} as const

export type UsageFeature = keyof typeof usageFeatures
