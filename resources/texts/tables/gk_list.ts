/** The builds of the leaderboard. The table calls them by their Chinese names, which are the keys here. */
const names = Array.from({ length: 30 }, (_, i) => [`热门流派${i + 1}`, `Build ${i + 1}`]);

export default Object.fromEntries(names.map(([zh, en]) => [zh, [zh, zh, en]]));
