# A tab over a list.
Tab size=(280,92)
  + UIToggle graphic=@On offGraphic=@Off text=@Text onStyle=label offStyle=sign
  + Fill color=#00000000
  + SelectableAudioTriggers
  Off anchor=stretch
    + Image sprite=ui/tab hitTarget=false
  On anchor=stretch
    + Image sprite=ui/tab@teal hitTarget=false
  Text anchor=stretch margin=(24,16,24,4)
    + Label style=label fontSize=38 autoSize hitTarget=false
    + TermLabel
  # On the corner, beside the text.
  Alert anchor=top-right pos=(8,14) size=(48,48)
    + UIAnchor prefab=hud/badge
