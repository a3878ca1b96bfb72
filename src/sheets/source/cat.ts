// The tables of the cat house. The build packs them into the game's data file.

const ALL_THERE = ['主人贴贴,喵喵！', '主人我能出去玩嘛', '喜欢主人陪伴，我很有安全感。', '我喜欢精致的小家'];

/**
 * Builds one row of `CatBuildingCfg`. All arguments after the fourth become `lackDialog`, so its
 * length varies: 1001 has three lines, 1002 has two. Every row refers to the same `ALL_THERE`
 * array.
 */
const goods = (ID: number, name: string, posID: number, addMoodNum: number, ...lackDialog: string[]) => ({
  ID,
  name,
  posID,
  addMoodNum,
  lackDialog,
  allHaveDialog: ALL_THERE,
});

/**
 * `SheetManager.read` looks up each table by its name, so these names must match its `TABLES`.
 * Rows refer to each other by ID: `bindBuildID` names a row of `CatBuildingCfg`, and the keys
 * inside `action` are IDs from `CatActionCfg`. For example, action 2003 is bound to building 1004,
 * and both moods list 2003. Change such an ID in all these places together. An ID is unique only
 * within its table: 10001 occurs in both `CatStoneCfg` and `CatToolsCfg`.
 */
export const CAT_TABLES = {
  CatStoneCfg: [
    { ID: 10001, name: '玻璃小屋', videoNum: 0, des: '一般的猫屋' },
    { ID: 10002, name: '温馨家园', videoNum: 2, des: '一般的猫屋' },
    { ID: 10003, name: ' 梦幻花园', videoNum: 4, des: '一般的猫屋' },
  ],
  CatActionCfg: [
    { ID: 2001, name: '待机', bindBuildID: null, dragonName: 'daiji' },
    { ID: 2002, name: '走路', bindBuildID: null, dragonName: 'zou' },
    { ID: 2003, name: '睡觉', bindBuildID: 1004, dragonName: 'shui' },
    { ID: 2004, name: '生气', bindBuildID: null, dragonName: 'qi' },
    { ID: 2005, name: '舔蛋', bindBuildID: null, dragonName: 'tian' },
    { ID: 2006, name: '吃东西', bindBuildID: 1001, dragonName: 'chi' },
    { ID: 2007, name: '开心1', bindBuildID: null, dragonName: 'kaixin' },
    { ID: 2008, name: '开心2', bindBuildID: null, dragonName: 'kaixin1' },
  ],
  CatBuildingCfg: [
    goods(1001, '食物', 3, 30, '不开心，我要去捣乱了', '主人我好饿想吃东西了', '主人给我购买精品猫粮。'),
    goods(1002, '玩具', 1, 10, '没有玩具车,我生气了！', '主人我要玩具车'),
    goods(1003, '家具', 2, 10, '生活条件太差，耽误了喵生！', '主人快给我置办猫猫桌！'),
    goods(1004, '配饰', 4, 30, '没有猫窝，睡不着觉了', '不开心我要去捣蛋了'),
    goods(1005, '猫爬架', 5, 20, '我要玩，我要玩！！', '不开心我要去捣蛋了'),
  ],
  CatMoodCfg: [
    {
      ID: 3001,
      name: '开心',
      mood: [99, 100],
      action: [
        { 2005: 8, 2006: 15, 2007: 5 },
        { 2002: 10, 2003: 20, 2008: 6 },
        { 2003: 20, 2005: 8, 2007: 6 },
      ],
    },
    {
      ID: 3002,
      name: '愤怒',
      mood: [0, 99],
      action: [
        { 2001: 10, 2002: 10, 2003: 20, 2004: 4 },
        { 2001: 10, 2002: 10, 2003: 20, 2004: 4 },
        { 2001: 10, 2002: 10, 2003: 20, 2004: 4 },
      ],
    },
  ],
  CatToolsCfg: [
    {
      ID: 10001,
      name: '震猫锤',
      des: '使用后喵咪不会干扰收纳关卡，可以收拾调皮小猫咪！',
      time: 300,
      dialog: ['糟了惨了，脑瓜子嗡嗡的！', '本喵可是很记仇的！', '看我无敌喵喵拳！'],
    },
    {
      ID: 10002,
      name: '猫毛剪',
      des: '可以给喵咪修剪毛发，猫咪非常喜欢!',
      time: 300,
      dialog: ['轻点 ，戳到本猫了！', '喵 不错这服务到位了。', '帅气小公猫出门炸街了。'],
    },
  ],
};
