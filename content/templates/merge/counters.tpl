# Spoons, coins and gems of the cooking school.
Counters anchor=stretch
  Spoons anchor=top-left pivot=(0,1) pos=(200,-26) size=(220,72)
    + Image sprite=ui/pill
    + UIButton pressScale=0.97
    + ResourceViewMergeEnergy specType=MergeEnergy resourceInfo=@Number button=@:UIButton timerPanel=@Wash timerText=@Wash/Text
    + LootFlyUpReceiver location=@Icon
    Number anchor=stretch margin=(54,6,36,10)
      + Label style=number autoSize hitTarget=false
      + UIResourceInfoCount text=@:Label
    Icon anchor=left pos=(-44,0) size=(92,92)
      + Image sprite=merge/spoon
    Plus anchor=right pos=(16,0) size=(48,48)
      + Image sprite=ui/plus
    Wash anchor=bottom pivot=(0.5,1) pos=(0,6) size=(120,36)
      + Image sprite=ui/pill pixelScale=0.5
      Text anchor=stretch margin=(8,2,8,6)
        + Label style=label fontSize=22 autoSize hitTarget=false
  Coins : hud/counter anchor=top-left pivot=(0,1) pos=(490,-26) size=(200,72)
    + ResourceView specType=MergeCoinMagicSchool
    Icon
      + Image sprite=merge/coin
    Plus inactive
  Gems : hud/counter anchor=top-left pivot=(0,1) pos=(748,-26) size=(190,72)
    + ResourceView specType=Gems
    Icon
      + Image sprite=hud/gem
    Plus inactive
