# A rarity or a style and its probability.
Cell size=(740,92)
  + Image sprite=ui/card hitTarget=false
  + LootBoxChanceCell cellSize=(740,92) rarityInfo=@Rarity boxText=@Text percentText=@Percent
  Rarity anchor=left pos=(28,2) size=(200,54)
    + UIGearInfoRarity rarityText=@Text majorColorGraphics=(@)
    + Image sprite=ui/tag hitTarget=false
    Text anchor=stretch margin=(12,2,12,8)
      + Label style=label fontSize=27 autoSize hitTarget=false
  Text anchor=left pos=(252,2) size=(300,50)
    + Label style=body fontSize=30 autoSize align=Left hitTarget=false
  Percent anchor=right pos=(-34,2) size=(150,50)
    + Label style=strong fontSize=34 autoSize align=Right hitTarget=false
