# Shows the details of an offer.
Info size=(64,64)
  + Image sprite=ui/round@linen
  + UIButton
  + SelectableAudioTriggers
  Icon size=(40,40)
    + Image sprite=hud/info keepAspect hitTarget=false
