# The box of the day: three things for the room.
Box anchor=stretch
  + Image sprite=ui/panel@sun
  + UIChallengeInfoGacha availablePanel=@Open openButton=@Open infoButton=@Picture timerPanel=@Done timerText=@Time itemCountText=@Text
  Picture anchor=left pivot=(0,0.5) pos=(60,0) size=(170,170)
    + Image sprite=chest/closed keepAspect
    + UIButton pressScale=0.95
    + SelectableAudioTriggers
    Look anchor=bottom-right pos=(-14,14) size=(56,56)
      + Image sprite=ui/round@moss hitTarget=false
      Mark anchor=stretch
        + Label style=label fontSize=34 text="?" hitTarget=false
  Title anchor=top-left pivot=(0,1) pos=(264,-58) size=(340,56)
    + Label style=heading fontSize=38 align=Left hitTarget=false
    + TermLabel term=Challenge/Box
  Text anchor=top-left pivot=(0,1) pos=(264,-116) size=(340,110)
    + Label style=body fontSize=30 align=TopLeft wrap hitTarget=false
  Open : ui/button anchor=right pivot=(1,0.5) pos=(-54,0) size=(300,124)
    + TermLabel term=Challenge/BoxOpen label=@Label/Text
  Done anchor=right pivot=(1,0.5) pos=(-130,0) size=(130,130) inactive
    + Image sprite=ui/round@moss hitTarget=false
    Tick size=(80,80)
      + Image sprite=ui/tick hitTarget=false
  Time inactive
    + Label style=body hitTarget=false
