# A garden of the chapter: its house beside the path, and a sign with its state.
Garden size=(870,320)
  + GardenPrestigeCell youAreHereIcon=@House/Here completedIcon=@House/Done lockedIcon=@House/Locked house=@House sign=@Sign land=@Land nameText=@Sign/Name progress=@Sign/Needs/Bar/Fill
      anchorCropIcon=@Sign/Floors/Crop floorTrans=@Sign/Floors/Row floorStartX=0 singleFloorX=40 ladder=@House/Ladder starPool=@Sign/Stars:UIObjectPool
      requirementPanel=@Sign/Needs requirementText=@Sign/Needs/Text prestigePanel=@Sign/Go prestigeButton=@Sign/Go:UIButton prestigeButtonText=@Sign/Go/Label/Text cellSize=(870,320)
  # A little higher than its cell: otherwise a gap shows between two of them.
  Land anchor=stretch margin=(0,-1,0,-1)
    + Image sprite=renovation/land hitTarget=false
  House pos=(-278,6) size=(262,288)
    + Image keepAspect hitTarget=false
    # Shown at the current garden until it is ready for its renovation.
    Ladder anchor=bottom pivot=(0.5,0) pos=(78,6) size=(30,180) angle=-9
      + Image sprite=floor/ladder hitTarget=false
    Here anchor=top pivot=(0.5,0.5) pos=(-92,-58) size=(92,92)
      + Image sprite=ui/round@sun hitTarget=false
      + AnimSimple loop duration=1.4 animateScale scale="0:1 0.5:1.12 1:1"
      Paw anchor=center pos=(0,3) size=(62,62)
        + Image sprite=hud/paw keepAspect hitTarget=false
    Done anchor=bottom pivot=(0.5,0) pos=(-86,6) size=(74,74)
      + Image sprite=ui/round@moss hitTarget=false
      Check anchor=center pos=(0,3) size=(48,48)
        + Image sprite=ui/tick keepAspect hitTarget=false
    Locked anchor=bottom pivot=(0.5,0) pos=(-80,6) size=(70,70)
      + Image sprite=hud/lock keepAspect hitTarget=false
  Sign pos=(176,6) size=(456,266)
    + Image sprite=ui/card hitTarget=false
    Name anchor=stretch-top pivot=(0.5,1) margin=(24,14,24,-62)
      + Label style=heading fontSize=36 autoSize hitTarget=false
    Stars anchor=top pivot=(0.5,1) pos=(0,-62) size=(400,42)
      + StackLayout spacing=4 align=Center
      + UIObjectPool prefab=renovation/star activeTransform=@
    Floors anchor=top pivot=(0.5,1) pos=(0,-108) size=(400,44)
      + StackLayout spacing=8 align=Center
      Row size=(40,40)
        + Image sprite=renovation/floor mode=Tiled pixelScale=0.909 hitTarget=false
      Crop size=(44,44)
        + Image keepAspect hitTarget=false
    Needs anchor=stretch-bottom pivot=(0.5,0) margin=(24,-98,24,18)
      Text anchor=stretch-top pivot=(0.5,1) size=(0,34)
        + Label style=body fontSize=27 autoSize hitTarget=false
      Bar anchor=bottom pivot=(0.5,0) size=(390,42)
        + Image sprite=ui/bar_frame pixelScale=0.8 hitTarget=false
        Fill anchor=stretch margin=(6,6,6,7)
          + Image sprite=ui/bar_fill pixelScale=0.8 fillDirection=Right hitTarget=false
    Go : ui/button_orange anchor=bottom pivot=(0.5,0) pos=(0,12) size=(380,96)
      + AnimSimple loop=true duration=1.4 animateScale=true scale="0:1 0.5:1.05 1:1"
