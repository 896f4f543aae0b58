# The star on a box with one rarity and no other.
Star anchor=stretch
  + Image sprite=hud/star keepAspect hitTarget=false
