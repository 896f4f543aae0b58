# A letter with its presents.
Letter size=(830,206)
  + Image sprite=ui/card hitTarget=false
  + LetterCard titleText=@Title lineText=@Line noteText=@Note presentPool=@Presents openButton=@Open
  Envelope anchor=left pivot=(0,0.5) pos=(24,4) size=(120,120)
    + Image sprite=hud/mail keepAspect hitTarget=false
  Title anchor=stretch-top pivot=(0.5,1) margin=(166,26,290,-76)
    + Label style=heading fontSize=36 align=Left autoSize hitTarget=false
  Presents anchor=bottom-left pivot=(0,0) pos=(160,20) size=(190,100)
    + StackLayout spacing=6 align=Left
    + UIObjectPool prefab=race/prize_icon
  Line anchor=bottom-left pivot=(0,0) pos=(360,34) size=(190,60)
    + Label style=body fontSize=32 align=Left autoSize hitTarget=false
  # In place of presents, where there are none.
  Note anchor=bottom-left pivot=(0,0) pos=(166,40) size=(390,56)
    + Label style=body fontSize=32 align=Left autoSize hitTarget=false
  Open : ui/button anchor=right pivot=(1,0.5) pos=(-24,4) size=(240,110)
    + TermLabel term=Button/Open label=@Label/Text
