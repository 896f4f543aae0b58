# A sign on an open floor that has no gardener yet.
Vacant rect px=(540,305) scale=0.00357143 size=(500,250)
  + Canvas mode=World sortingLayer=Foreground
  + VacantSign button=@Sign
  Sign anchor=stretch
    + Image sprite=ui/tag pixelScale=1.6
    + UIButton
    Paw anchor=top pivot=(0.5,0.5) pos=(0,0) size=(120,120)
      + Image sprite=ui/round@sun hitTarget=false
      Icon anchor=center pos=(0,4) size=(84,84)
        + Image sprite=hud/paw keepAspect hitTarget=false
    Text anchor=stretch margin=(36,64,36,104)
      + Label style=heading fontSize=40 autoSize hitTarget=false
      + TermLabel term=Gardener/ChooseTitle label=@:Label
    Choose anchor=bottom pivot=(0.5,0) pos=(0,24) size=(250,84)
      + Image sprite=ui/btn_green pixelScale=0.7 hitTarget=false
      Text anchor=stretch margin=(20,4,20,14)
        + Label style=button fontSize=34 autoSize hitTarget=false
        + TermLabel term=Button/Choose label=@:Label
