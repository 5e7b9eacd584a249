/** Only where a script of ours can ask the platform's page for it. */
export const hasOwnWindow = false
