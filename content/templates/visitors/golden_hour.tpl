# The Golden Hour boost: a lantern, and the time left while it burns.
GoldenHour : hud/round_button size=(112,112)
  + AdBoostHudButton button=@:UIButton boostActivePanel=@Time activeTimeText=@Time/Text activeTimeBar=@Time/Left boostText=@Factor durationText=@Brings teaIcon=@Tea
  + Image sprite=ui/round@sun
  Icon pos=(0,6) size=(74,92)
    + Image sprite=props/lantern
  # A click starts a tea break.
  Tea anchor=top-left pos=(4,-24) size=(48,48) inactive
    + Image sprite=items/tea keepAspect hitTarget=false
  Factor anchor=bottom-right pos=(-14,28) size=(80,36)
    + Label style=label hitTarget=false
  Time anchor=bottom pos=(0,-12) size=(128,38)
    + Image sprite=ui/pill pixelScale=0.5
    Left anchor=stretch margin=(5,5,5,6)
      + Image sprite=ui/bar_fill pixelScale=0.5 fillDirection=Right hitTarget=false
    Text anchor=stretch margin=(8,2,8,6)
      + Label style=label fontSize=22 autoSize hitTarget=false
  # The effect of a click.
  Brings anchor=bottom pos=(0,-12) size=(128,34) inactive
    + Label style=label fontSize=24 autoSize
