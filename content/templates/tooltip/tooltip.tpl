# A title and a few words on paper.
Tooltip size=(560,200)
  + CanvasGroup alpha=0
  + UIWidget displayOnEnable=false deactivateOnHide=false
  + UITooltip widget=@ ensureInBounds=@ uiHover=@
  + UIHover windowRect=@
  + UIEnsureInBounds
  + ObjectData objectData=({name=Title data=@Title},{name=Desc data=@Desc})
  + Image sprite=ui/card
  + StackLayout vertical=true padding=(34,28,34,30) spacing=8 align=Top fitHeight=true
  Title size=(490,46)
    + Label style=heading autoSize hitTarget=false
  Desc size=(490,60)
    + Label style=body wrap hitTarget=false
    + FitText width=false height=true
