# Offers what can be bought next for a bed, with its price.
Sign rect size=(248,114) scale=0.00252
  + Canvas mode=World sortingLayer=Foreground sortingOrder=3
  + Raycaster
  + RoomSign button=@Button:UICostButton
  Button : ui/cost_button anchor=center size=(248,114)
    + UIButtonLongPress startDuration=0.35 tickDuration=0.1
    + StackLayout padding=(14,5,14,15) spacing=-6
    Text size=(220,52)
    Price size=(220,44)
