# A title and a few words on paper.
Tooltip size=(560,200)
  + CanvasGroup alpha=0
  + UIWidget displayOnEnable=false deactivateOnHide=false
  + UITooltip widget=@ ensureInBounds=@ uiHover=@ anim=@ arrows=(@Up,@Down)
  + Animator controller=tooltip unscaledTime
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
  Up anchor=top pivot=(0.5,0) pos=(0,-8) size=(54,36)
    + LayoutElement ignoreLayout
    + Image sprite=ui/tip hitTarget=false
  Down anchor=bottom pivot=(0.5,0) pos=(0,10) size=(54,36) angle=180
    + LayoutElement ignoreLayout
    + Image sprite=ui/tip hitTarget=false
