# This piece moves.
Moves anchor=stretch
  + Image sprite=houses/pinwheel_disc keepAspect hitTarget=false
  + Spin
