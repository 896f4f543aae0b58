# One of Mama Bear's presents: all that is in it, and how to get it.
Present size=(760,150)
  + Image sprite=ui/card
  + LootChoiceView rewardsPool=@Rewards:UIObjectPool costButtonPool=@Costs:UIObjectPool
  Rewards anchor=left pivot=(0,0.5) pos=(30,0) size=(440,84)
    + StackLayout spacing=6 align=Left
    + UIObjectPool prefab=loot/panel_reward activeTransform=@
  Costs anchor=right pivot=(1,0.5) pos=(-20,0) size=(262,124)
    + StackLayout align=Right
    + UIObjectPool prefab=garden/choose activeTransform=@
