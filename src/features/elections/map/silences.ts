/** Why there is nothing to be seen of a department, in words. */
export const silences = {
  unasked: 'Los resultados aparecerán aquí',
  loading: 'Cargando resultados',
  failed: 'No pudimos traer los resultados. Seguimos intentando.',
  uncounted: 'Todavía no se ha contado ningún voto',
  missing: 'Este departamento aún no reporta resultados',
}
export type Silence = keyof typeof silences
