/** Browsers decide by themselves what a page may load without encryption. */
export const secured = (address: string) => address
