# Slow rays behind a parcel that comes once in a life.
Rays size=(236,236)
  + StoreOfferBackground size=(236,236)
  + Image sprite=ui/rays keepAspect color=#FFFFFFB0 hitTarget=false
  + Spin degreesPerSec=6
