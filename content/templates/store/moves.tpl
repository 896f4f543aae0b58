# Marks an animated piece of furniture.
Moves anchor=stretch
  + Image sprite=ui/round@lilac hitTarget=false
  Star anchor=stretch margin=(9,8,9,10)
    + Image sprite=hud/star keepAspect hitTarget=false
    + Spin degreesPerSec=30
