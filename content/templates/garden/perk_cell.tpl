# A perk to buy for a floor or the lounge.
Perk size=(870,176)
  + CanvasGroup
  + Image sprite=ui/card
  + UIGardenPerkCell anchorAlert=@Alert anchorIcon=@Disc/Icon cropIcon=@Disc/Crop nameText=@Name descText=@Text buyButton=@Buy cellSize=(870,176)
  Disc anchor=left pos=(24,2) size=(132,132)
    + Image sprite=ui/round@linen hitTarget=false
    Icon anchor=center pos=(0,4) size=(96,96)
      + UIAnchor
    Crop anchor=bottom-right pos=(14,-10) size=(74,74)
      + Image keepAspect hitTarget=false
  Name anchor=stretch-top pivot=(0.5,1) margin=(176,22,308,-64)
    + Label style=heading fontSize=31 autoSize align=Left hitTarget=false
  Text anchor=stretch margin=(176,70,318,20)
    + Label style=body fontSize=25 wrap autoSize align=TopLeft hitTarget=false
  Buy : ui/cost_button anchor=right pos=(-22,2) size=(280,126)
    + TermLabel term=Button/Buy label=@Text
  Alert anchor=top-right pos=(2,2) size=(48,48)
    + UIAnchor prefab=hud/badge
