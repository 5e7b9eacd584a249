export interface Contender {
  /** The numbers that the two feeds have for them. */
  idca: number
  idc: number
  name: string
  vicePresident: string
  party: string
  /** Of a hundred votes, more or less. */
  share: number
  /** Above 0 for who is strong in the first tables, below for who catches up. */
  early: number
}

/** Nobody real, and in the capitals in which the authority writes. */
export const contenders: readonly Contender[] = (
  [
    [2, 8, 'OCTAVIO LANDEROS PEÑA', 'ROSAURA CUESTA PALACIOS', 'PARTIDO CÍVICO DEL CENTRO', 27, -0.35],
    [3, 3, 'DARÍO SOLANO IBARRA', 'CONSUELO PARDO QUIÑONES', 'ALIANZA TRES CORDILLERAS', 25.5, 0.35],
    [1, 6, 'BALTASAR MONTES LUGO', 'HERMINIA TAUTIVA', 'FUERZA DEL CAMPO', 14, 0.7],
    [4, 7, 'MARCELA ARBOLEDA CONDE', 'JACINTO MINA CAICEDO', 'NUEVA ORILLA', 11.5, -0.5],
    [5, 2, 'YADIRA PALOMO SIERRA', 'GONZALO ACHURY', 'FRENTE MAREA', 6, 0.3],
    [6, 4, 'ESTEBAN VARONA CIFUENTES', 'LUZ DARY MOSQUERA', 'AGUAS CLARAS', 5, -0.4],
    [7, 5, 'MARÍA DEL ROSARIO VILLAMAR DE LOS RÍOS', 'ANSELMO CHINDOY', 'RAÍZ Y FUTURO', 3.4, -0.2],
    [8, 11, 'AMPARO BENAVIDES LUNA', 'TEÓFILO RENTERÍA', 'PÁRAMO VIVO', 2.4, 0.5],
    [9, 14, 'INÉS QUINTANAR ROJAS', 'MELQUISEDEC BARRIOS', 'LIGA DE CIUDADES', 1.7, -0.6],
    [10, 12, 'SIMÓN ECHAVEZ LAVERDE', 'NANCY TOVAR GUERRERO', 'CONVERGENCIA ANDINA', 1.1, 0.2],
    [12, 10, 'FERMÍN CABEZAS RÍOS', 'OLGA LUCÍA SARRIA', 'ESCUELA PRIMERO', 0.7, -0.1],
    [11, 9, 'CELIO GUARNIZO AMADO', '', 'PUENTES', 0.5, 0.3],
    [13, 13, 'NUBIA OSPITIA MARÍN', '', 'MOVIMIENTO R.U.T.A.', 0.4, 0],
  ] as const
).map(([idca, idc, name, vicePresident, party, share, early]) => ({
  idca,
  idc,
  name,
  vicePresident,
  party,
  share,
  early,
}))

/** The authority's own ids, and how many polling tables there are. Those of Bogotá make 125.259 of it. */
export const departments = [
  ['1', 'ANTIOQUIA', 15_980],
  ['3', 'ATLÁNTICO', 6_710],
  ['5', 'BOLÍVAR', 5_390],
  ['7', 'BOYACÁ', 3_240],
  ['9', 'CALDAS', 2_610],
  ['11', 'CAUCA', 3_480],
  ['12', 'CESAR', 2_990],
  ['13', 'CÓRDOBA', 4_370],
  ['16', 'BOGOTÁ D.C.', 20_554],
  ['17', 'CHOCÓ', 1_050],
  ['19', 'HUILA', 2_740],
  ['21', 'MAGDALENA', 3_330],
  ['23', 'NARIÑO', 3_620],
  ['24', 'RISARALDA', 2_500],
  ['25', 'NORTE DE SANTANDER', 4_010],
  ['26', 'QUINDÍO', 1_480],
  ['27', 'SANTANDER', 5_610],
  ['28', 'SUCRE', 2_300],
  ['29', 'TOLIMA', 3_460],
  ['31', 'VALLE', 11_700],
  ['40', 'ARAUCA', 640],
  ['44', 'CAQUETÁ', 910],
  ['46', 'CASANARE', 980],
  ['48', 'LA GUAJIRA', 1_840],
  ['50', 'GUAINÍA', 95],
  ['52', 'META', 2_580],
  ['54', 'GUAVIARE', 190],
  ['56', 'SAN ANDRÉS', 150],
  ['60', 'AMAZONAS', 130],
  ['64', 'PUTUMAYO', 760],
  ['68', 'VAUPÉS', 70],
  ['72', 'VICHADA', 190],
  ['190', 'CUNDINAMARCA', 9_600],
] as const
