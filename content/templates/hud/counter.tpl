# A counter of the top bar: icon, number, and a plus button that leads to more.
Counter size=(236,72)
  + Image sprite=ui/pill
  + UIButton pressScale=0.97
  + SelectableAudioTriggers
  + ResourceView specType=Gold resourceInfo=@Number button=@:UIButton plusButton=@Plus:UIButton
  + LootFlyUpReceiver location=@Icon
  Number anchor=stretch margin=(54,6,36,10)
    + Label style=number autoSize hitTarget=false
    + UIResourceInfoCount text=@:Label
  Icon anchor=left pos=(-44,0) size=(92,92)
    + Image sprite=hud/coin
  Plus anchor=right pos=(16,0) size=(48,48)
    + Image sprite=ui/plus
    + UIButton
    + SelectableAudioTriggers
