# The game of the soap bubbles: the player stops three of them, one after the other.
Bubbles rect
  + Canvas
  + Raycaster
  + UIWidget
  + FestivalBubbleView ruler=@Panel/Ruler bubble=@Panel/Ruler/Bubble patchPool=@Panel/Ruler/Patches stopButton=@Panel/Stop skyButton=@Panel/Stage hintText=@Panel/Hint gainText=@Panel/Ruler/Gain totalText=@Panel/Total/Count tokenIcon=@Panel/Total/Icon pop=@Panel/Ruler/Pop
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel_events size=(980,1070)
    Ribbon
      Title
        + TermLabel term=Festival/Bubbles
    Hint anchor=top pivot=(0.5,1) pos=(0,-104) size=(800,60)
      + Label style=body fontSize=34 autoSize hitTarget=false
    Stage : ui/stage anchor=top pivot=(0.5,1) pos=(0,-180) size=(860,560)
      + UIButton pressScale=1
      + Fill color=#FFFFFF00
      One
        + RigImage look=baker clip=wait
      Five
        + RigImage look=button clip=cheer flipX
    Ruler anchor=top pivot=(0.5,1) pos=(0,-768) size=(780,96)
      Patches anchor=stretch
        + UIObjectPool prefab=festival/patch
      Bubble anchor=top pivot=(0.5,0.5) pos=(0,104) size=(150,150)
        + Image sprite=festival/soap keepAspect hitTarget=false
      Pop anchor=top pivot=(0.5,0.5) pos=(0,104) size=(10,10)
        + ParticleSystem sprites=[festival/drop] playOnActivation=false burst=14 duration=0.2 life=(0.4,0.8) speed=(180,420) spread=360 startSize=0.5 gravity=(0,-300) sizeOverLife="0:1 1:0.2"
      Gain anchor=top pivot=(0.5,0.5) pos=(0,104) size=(200,90)
        + Label style=gain fontSize=64 hitTarget=false
    Total anchor=bottom-left pivot=(0,0) pos=(70,80) size=(240,90)
      + Image sprite=ui/pill hitTarget=false
      Icon anchor=left pos=(14,2) size=(104,104)
        + Image keepAspect hitTarget=false
      Count anchor=stretch margin=(70,8,20,12)
        + Label style=number fontSize=44 text="0" hitTarget=false
    Stop : ui/button anchor=bottom-right pivot=(1,0) pos=(-70,60) size=(540,130)
      + TermLabel term=Festival/Stop label=@Label/Text
