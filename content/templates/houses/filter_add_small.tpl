# Adds a filter to the chosen ones.
FilterAddSmall size=(78,78)
  + Image sprite=ui/plus
  + UIButton
  + UIHouseDecorFilterSelectAddCell button=@:UIButton
  + SelectableAudioTriggers
