# An offer that runs for a while, with the time that is left.
Offer : hud/live_button
  + StoreOfferHudButton button=@:UIButton anchorIcon=@Icon anchorNew=@New timerText=@Time/Text
  + Image sprite=ui/round@sun
  Icon size=(82,82)
    + UIAnchor
    + Image color=#00000000
  Name
    + TermLabel term=Live/Parcel
