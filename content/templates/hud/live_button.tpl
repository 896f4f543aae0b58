# A running event: picture, time left, name, and a badge when there is something to do.
Live : hud/round_button size=(112,112)
  # The name can be clicked like the picture.
  Reach anchor=top pivot=(0.5,1) size=(166,162)
    + Image color=#00000000
  Time anchor=bottom pos=(0,-12) size=(128,38)
    + Image sprite=ui/pill pixelScale=0.5 hitTarget=false
    Text anchor=stretch margin=(8,2,8,6)
      + Label style=label fontSize=22 autoSize hitTarget=false
  Name anchor=bottom pivot=(0.5,1) pos=(0,-12) size=(166,38)
    + Label style=label fontSize=26 autoSize hitTarget=false
    + TermLabel
  Alert anchor=top-right pos=(-8,-8) size=(44,44)
    + UIAnchor prefab=hud/badge
  New anchor=top-right pos=(-8,-8) size=(48,48)
    + UIAnchor prefab=hud/new
