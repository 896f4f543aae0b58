# The game's button. Its text is Label/Text; another sprite gives another colour.
Button size=(300,116)
  + Image sprite=ui/btn_green
  + UIButton buttonText=@Label/Text
  + ButtonInk
  + SelectableAudioTriggers
  + SelectableTransition transition=MaterialSwap transitionMaterial={targetGraphics=(@) highlighted=hover}
  Label anchor=stretch margin=(24,8,24,20)
    Text anchor=stretch
      + Label style=button autoSize hitTarget=false
