# The background of an offer that can be bought only once: slowly turning rays.
Rays size=(236,236)
  + StoreOfferBackground size=(236,236)
  + Image sprite=ui/rays keepAspect color=#FFFFFFB0 hitTarget=false
  + Spin degreesPerSec=6
  + AnimSimple loop duration=3.4 animateGraphicAlpha graphic=@:Image defaultAlpha=0.7 graphicAlpha="0:0.7 0.5:0.4 1:0.7"
