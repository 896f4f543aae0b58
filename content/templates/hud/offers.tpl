# The offers that run now.
Offers size=(112,128)
  + StoreOfferHudButtons buttonPool=@
  + UIObjectPool prefab=hud/offer
  + StackLayout vertical=true spacing=10 align=Top fitHeight=true
