# One garden of the chapter.
Garden size=(870,236)
  + CanvasGroup
  + Image sprite=ui/card
  + GardenPrestigeCell youAreHereIcon=@Here completedIcon=@Done lockedIcon=@Locked cropIcon=@Disc/Crop nameText=@Name progress=@Needs/Bar/Fill
      requirementPanel=@Needs requirementText=@Text prestigePanel=@Go prestigeButton=@Go:UIButton prestigeButtonText=@Go/Label/Text cellSize=(870,236)
  Disc anchor=left pos=(28,0) size=(166,166)
    + Image sprite=ui/round@linen hitTarget=false
    Crop anchor=center pos=(0,6) size=(124,124)
      + Image keepAspect hitTarget=false
  Name anchor=stretch-top pivot=(0.5,1) margin=(218,28,150,-78)
    + Label style=heading fontSize=40 autoSize align=Left hitTarget=false
  Text anchor=stretch-top pivot=(0.5,1) margin=(218,82,150,-122)
    + Label style=body fontSize=28 autoSize align=Left hitTarget=false
  Needs anchor=stretch
    Bar anchor=bottom-left pivot=(0,0) pos=(218,38) size=(480,50)
      + Image sprite=ui/bar_frame pixelScale=0.9 hitTarget=false
      Fill anchor=stretch margin=(7,7,7,8)
        + Image sprite=ui/bar_fill pixelScale=0.9 fillDirection=Right hitTarget=false
  Go : ui/button_orange anchor=bottom-left pivot=(0,0) pos=(212,18) size=(400,100)
    + AnimSimple loop=true duration=1.4 animateScale=true scale="0:1 0.5:1.05 1:1"
  Here anchor=right pos=(-26,2) size=(112,112)
    + Image sprite=ui/round@sun hitTarget=false
    Paw anchor=center pos=(0,4) size=(74,74)
      + Image sprite=hud/paw keepAspect hitTarget=false
  Done anchor=right pos=(-26,2) size=(112,112)
    + Image sprite=ui/round@moss hitTarget=false
    Star anchor=center pos=(0,4) size=(80,80)
      + Image sprite=hud/star keepAspect hitTarget=false
  Locked anchor=right pos=(-34,2) size=(96,96)
    + Image sprite=hud/lock keepAspect hitTarget=false
