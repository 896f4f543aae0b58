# A card that opens another panel.
Row size=(820,210)
  + Image sprite=ui/card
  + UIButton pressScale=0.97
  + SelectableAudioTriggers
  + BearsRow nameText=@Name lineText=@Line button=@ icon=@Icon lockSign=@Lock
  Icon anchor=left pos=(34,4) size=(150,150)
    + Image keepAspect hitTarget=false
  Name anchor=stretch-top pivot=(0.5,1) margin=(210,30,90,-86)
    + Label style=heading fontSize=42 autoSize align=Left hitTarget=false
  Line anchor=stretch margin=(210,90,60,24)
    + Label style=body fontSize=30 wrap align=TopLeft hitTarget=false
  Lock anchor=left pos=(128,-44) size=(76,76)
    + Image sprite=hud/lock hitTarget=false
  Alert anchor=top-right pos=(-20,-16) size=(56,56)
    + UIAnchor prefab=hud/badge
