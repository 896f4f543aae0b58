# A letter with its presents.
Letter size=(830,206)
  + Image sprite=ui/card hitTarget=false
  + LetterCard titleText=@Title lineText=@Below/Line noteText=@Below/Note presentPool=@Below/Presents openButton=@Open
  Envelope anchor=left pivot=(0,0.5) pos=(24,4) size=(120,120)
    + Image sprite=hud/mail keepAspect hitTarget=false
  Title anchor=stretch-top pivot=(0.5,1) margin=(166,26,290,-76)
    + Label style=heading fontSize=36 align=Left autoSize hitTarget=false
  # The text, then the presents.
  Below anchor=bottom-left pivot=(0,0) pos=(166,20) size=(390,100)
    + StackLayout spacing=14 align=Left
    Line size=(150,60)
      + Label style=body fontSize=32 align=Left autoSize hitTarget=false
    Note size=(390,60)
      + Label style=body fontSize=32 align=Left autoSize hitTarget=false
    Presents size=(220,100)
      + StackLayout spacing=6 align=Left
      + UIObjectPool prefab=race/prize_icon
  Open : ui/button anchor=right pivot=(1,0.5) pos=(-24,4) size=(240,110)
    + TermLabel term=Button/Open label=@Label/Text
