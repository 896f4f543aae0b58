# The valley's post is on its way.
Loading anchor=center size=(140,140)
  + Image sprite=hud/paw hitTarget=false
  + Spin
