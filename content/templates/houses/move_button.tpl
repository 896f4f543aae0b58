# Moves the selected piece a little, as long as it is held.
Move : hud/round_button size=(96,96)
  + UIButtonLongPress startDuration=0.3 tickDuration=0.05
  + UIHouseDecorMoveButton press=@
  + SelectableAudioTriggers
  Icon anchor=center pos=(0,2) size=(54,54)
    + Image sprite=ui/up
