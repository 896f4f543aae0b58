# A step of the endless offer: its content and price. Later steps are locked.
Step anchor=center size=(700,250)
  + CanvasGroup
  + BezierCurveFollow isLoop=false isByPercent=true enabled=false
  + Animator controller=call
  + EndlessOfferItemView curveFollow=@ buttonAnim=@ itemInfo=@Goods costButton=@Price lockPanel=@Lock statusSpriteSelectors=(@Card)
  Card anchor=stretch
    + Image sprite=ui/card hitTarget=false
    + TolAssetSpriteRenderer
    + SpriteSelector spriteRenderer=@ sprites=(ui/card, ui/card@sun)
  Goods anchor=left pivot=(0,0.5) pos=(36,2) size=(310,190)
    + UIChestInfoList chestInfos=(@Icon,@Count)
    Icon anchor=left pivot=(0,0.5) size=(170,170)
      + UIAnchor prefab=ui/chest_icon
      + UIChestInfoIcon iconType=Large anchorIcon=@:UIAnchor
    Count anchor=stretch margin=(180,20,0,20)
      + Label style=number fontSize=50 autoSize align=Left hitTarget=false
      + UIChestInfoCount countText=@:Label showSmallXPrefix hideWhenSingle panel=@
  Price : store/price anchor=right pivot=(1,0.5) pos=(-36,2) size=(290,116)
    + UICostButton anchorAlert=@Alert
    Alert anchor=top-right pos=(-8,-8) size=(48,48)
      + UIAnchor prefab=hud/badge
  Lock anchor=top-right pivot=(0.5,0.5) pos=(-30,-30) size=(84,84)
    + Image sprite=hud/lock keepAspect hitTarget=false
