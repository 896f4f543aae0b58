EditButton : hud/round_button size=(124,124)
  + SelectableAudioTriggers
  Text anchor=bottom pos=(0,-14) size=(170,40)
    + Label style=label fontSize=25 hitTarget=false
