/** Phones keep a field as high as its text. */
export function useFieldHeight(_field: unknown, _text: string) {}
