# A save on this computer: its stage, what it holds, and when it was last played.
Cell size=(820,230)
  + Image sprite=ui/card
  + UIButton pressScale=0.98
  + SelectableAudioTriggers
  + ChooseAccountCell pidText=@Id heartLvlText=@Hearts/Number goldCountText=@Gold/Number gemCountText=@Gems/Number chapterNameText=@Name lastUpdatedText=@When selectButton=@:UIButton selectedIcon=@Chosen
  Name anchor=top-left pivot=(0,1) pos=(44,-26) size=(560,54)
    + Label style=heading fontSize=40 align=Left autoSize hitTarget=false
  Id anchor=top-right pivot=(1,1) pos=(-40,-30) size=(180,40)
    + Label style=small align=Right hitTarget=false
  When anchor=top-left pivot=(0,1) pos=(44,-80) size=(560,40)
    + Label style=body fontSize=28 align=Left autoSize hitTarget=false
  Hearts anchor=bottom-left pivot=(0,0) pos=(40,26) size=(190,64)
    + Image sprite=ui/pill hitTarget=false
    Icon anchor=left pos=(4,0) size=(76,76)
      + Image sprite=hud/heart hitTarget=false
    Number anchor=stretch margin=(50,6,16,10)
      + Label style=number autoSize hitTarget=false
  Gold anchor=bottom-left pivot=(0,0) pos=(264,26) size=(220,64)
    + Image sprite=ui/pill hitTarget=false
    Icon anchor=left pos=(4,0) size=(76,76)
      + Image sprite=hud/coin hitTarget=false
    Number anchor=stretch margin=(50,6,16,10)
      + Label style=number autoSize hitTarget=false
  Gems anchor=bottom-left pivot=(0,0) pos=(518,26) size=(190,64)
    + Image sprite=ui/pill hitTarget=false
    Icon anchor=left pos=(4,0) size=(76,76)
      + Image sprite=hud/gem hitTarget=false
    Number anchor=stretch margin=(50,6,16,10)
      + Label style=number autoSize hitTarget=false
  Chosen anchor=right pos=(-14,-26) size=(104,104)
    + Image sprite=ui/round@moss hitTarget=false
    Paw size=(64,64)
      + Image sprite=hud/paw hitTarget=false
