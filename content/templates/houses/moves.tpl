# Marks an animated piece.
Moves anchor=stretch
  + Image sprite=houses/pinwheel_disc keepAspect hitTarget=false
  + Spin
