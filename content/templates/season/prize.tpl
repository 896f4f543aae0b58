# A reward of the season pass; a click claims it.
Prize size=(300,150)
  + Image sprite=ui/card
  + UIButton pressScale=0.96
  + SelectableAudioTriggers
  Glow anchor=stretch margin=(-8,-8,-8,-8)
    + Image sprite=ui/card@moss hitTarget=false
    + AnimSimple loop duration=1.8 animateGraphicAlpha graphic=@:Image graphicAlpha="0:1 0.5:0.45 1:1"
  Prize anchor=stretch margin=(20,8,20,12)
    + UIChestInfoList chestInfos=(@Icon,@Count)
    Icon anchor=left pivot=(0,0.5) pos=(6,0) size=(120,116)
      + UIAnchor prefab=ui/chest_icon
      + UIChestInfoIcon iconType=Large anchorIcon=@:UIAnchor
    Count anchor=stretch margin=(132,10,6,10)
      + Label style=number fontSize=40 autoSize align=Left hitTarget=false
      + UIChestInfoCount countText=@:Label showSmallXPrefix
  Taken anchor=stretch
    + Image sprite=ui/card color=#FFFFFFD8 hitTarget=false
    Tick size=(90,90)
      + Image sprite=ui/tick keepAspect hitTarget=false
