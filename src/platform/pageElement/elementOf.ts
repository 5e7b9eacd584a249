/** In browsers the toolkit's views are elements of the page, though their types don't say so. */
export const elementOf = <View>(view: View) => view as unknown as View extends null ? null : HTMLElement
