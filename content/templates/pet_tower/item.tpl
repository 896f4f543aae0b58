# A reward with its number, or bees.
Item size=(124,124)
  + UITowerItemView LootInfo=@Reward BombGroup=@Bees LootGroup=@Reward RedCrossGroup=@Missed
  Reward anchor=stretch
    + UIChestInfoList chestInfos=(@Icon:UIChestInfoIcon,@Count:UIChestInfoCount)
    Icon anchor=top pivot=(0.5,1) size=(86,86)
      + UIChestInfoIcon anchorIcon=@
      + UIAnchor
    Count anchor=bottom pivot=(0.5,0) pos=(0,0) size=(120,38)
      + Label style=number fontSize=32 autoSize hitTarget=false
      + UIChestInfoCount countText=@ showNumberOnly
  Bees anchor=center size=(104,104) inactive
    + Image sprite=pet_tower/bees keepAspect hitTarget=false
  Missed anchor=center pos=(0,8) size=(96,96) inactive
    + Image sprite=pet_tower/missed keepAspect hitTarget=false
