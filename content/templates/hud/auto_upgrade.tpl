# Buys the next best upgrade, or shows what to save for. It goes on buying while it is held.
Upgrade size=(470,124)
  + AutoUpgradeHudButton upgradeButton=@:UIButtonLongPress canUpgradePanel=@Can cannotUpgradePanel=@Cannot levelBg=@Words/Level levelBgCannotUpgradeColor=#E3D3E6 levelText=@Words/Level/Text thumbnail=@Disc/Crop ring=@Words/Price/Ring/Fill
      pricePanel=@Words/Price uiCost=@Words/Price/Number anchorAlert=@Alert
  + Image color=#00000000
  + UIButton pressScale=0.97
  + UIButtonLongPress startDuration=0.35 tickDuration=0.1
  Can anchor=stretch
    + Image sprite=ui/btn_green hitTarget=false
  Cannot anchor=stretch inactive
    + Image sprite=ui/btn_green@plum hitTarget=false
  Disc anchor=left pos=(-26,8) size=(132,132)
    + Image sprite=ui/round@linen hitTarget=false
    # The part beside the button can be clicked, too.
    Reach anchor=center size=(118,132)
      + GraphicSelectable isHexagon
    Crop anchor=center pos=(0,6) size=(92,92)
      + Image sprite=items/carrot keepAspect hitTarget=false
  # Without a price, the name is in the middle.
  Words anchor=stretch margin=(112,6,22,20)
    + StackLayout vertical align=Center spacing=-4
    Level size=(336,54)
      + Image sprite=ui/tag hitTarget=false
      Text anchor=stretch margin=(12,3,12,9)
        + Label style=sign fontSize=29 autoSize hitTarget=false
    Price size=(336,48)
      Coin anchor=left pos=(10,0) size=(44,44)
        + Image sprite=hud/coin hitTarget=false
      Number anchor=stretch margin=(62,0,0,0)
        + Label style=number autoSize align=Left hitTarget=false
        + UIResourceInfoCount text=@:Label colorChangeMode=None
      Ring anchor=bottom-left pivot=(0,0) pos=(10,-6) size=(310,10)
        Fill anchor=stretch
          + Image sprite=ui/bar_fill pixelScale=0.25 fillDirection=Right fillAmount=0 hitTarget=false
  Alert anchor=top-right pos=(14,8) size=(48,48)
    + UIAnchor prefab=hud/badge_outside
