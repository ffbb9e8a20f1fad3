/** Ways to get on. */
export default {
  help_1: ['穿上更好的装备', '穿上更好的裝備', 'Wear better equipment'],
  help_2: ['强化装备', '強化裝備', 'Strengthen your equipment'],
  help_3: ['镶嵌宝石', '鑲嵌寶石', 'Inlay gems'],
  help_4: ['合成武器', '合成武器', 'Synthesize weapons'],
  help_5: ['提升角色等级', '提升角色等級', 'Raise your level'],
  help_6: ['学习天赋', '學習天賦', 'Learn talents'],
  help_7: ['升级道术', '升級道術', 'Level up your spells'],
  help_8: ['培养宠物', '培養寵物', 'Raise your pet'],
  help_9: ['带上伙伴', '帶上夥伴', 'Bring a partner'],
  help_10: ['探索秘境', '探索秘境', 'Explore the secret realm'],
  help_11: ['领取任务奖励', '領取任務獎勵', 'Collect the rewards of your tasks'],
  help_12: ['先睡一觉，体力会回来', '先睡一覺，體力會回來', 'Sleep first. Stamina comes back'],
};
