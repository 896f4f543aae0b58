# Opens a temporary offer, and shows the time that is left.
Offer : hud/live_button
  + StoreOfferHudButton button=@:UIButton anchorIcon=@Icon anchorNew=@New timerText=@Time/Text nameTerm=@Name
  + Image sprite=ui/round@sun
  Icon size=(82,82)
    + UIAnchor
    + Image color=#00000000
