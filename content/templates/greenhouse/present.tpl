# One of Mama Bear's presents: its content, and its price.
Present size=(276,262)
  + Image sprite=ui/card
  + LootChoiceView rewardsPool=@Rewards:UIObjectPool costButtonPool=@Costs:UIObjectPool freeButton=@Free:UIButton
  Rewards anchor=top pivot=(0.5,1) pos=(0,-24) size=(256,84)
    + StackLayout spacing=6 align=Center
    + UIObjectPool prefab=loot/panel_reward activeTransform=@
  Free : ui/button anchor=bottom pivot=(0.5,0) pos=(0,8) size=(256,124)
    + TermLabel term=Button/Choose label=@Label/Text
  Costs anchor=bottom pivot=(0.5,0) pos=(0,12) size=(256,116)
    + StackLayout align=Center
    + UIObjectPool prefab=garden/choose activeTransform=@
