# The buttons of the running offers.
Offers size=(112,128)
  + StoreOfferHudButtons buttonPool=@
  + UIObjectPool prefab=store/offer_hud_button
  + StackLayout vertical=true spacing=10 align=Top fitHeight=true
