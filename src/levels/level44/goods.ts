// The goods and their prices. All prices are multiples of half a yuan, so their sums are exact.

/** Each order contains one of these, in turn. */
export const CARGO_MUST = { 尖叫鸡: 16, 五毛冰棍: 0.5, 篮球: 50, 菜刀: 25 };

export const CARGO = {
  软糖: 1,
  饼干: 2,
  番茄酱: 10,
  果汁: 8,
  冰淇淋: 45,
  口香糖: 1.5,
  面包: 7,
  沐浴露: 15,
  牛奶: 4.5,
  泡面: 4,
  汽水: 8.5,
  雪糕: 3.5,
  清洁剂: 17,
  薯片: 6,
  洗发水: 15,
  牙膏: 12,
  牙刷: 5,
  盐焗鸡腿: 12,
};

export type Cargo = keyof typeof CARGO_MUST | keyof typeof CARGO;

export const PRICES: Record<Cargo, number> = { ...CARGO_MUST, ...CARGO };

/** The values of notes and coins, by the names of their slots in the till. */
export const MONEY = { '100': 100, '50': 50, '20': 20, '10': 10, '5': 5, '1': 1, '15': 0.5 };

export type Money = keyof typeof MONEY;
