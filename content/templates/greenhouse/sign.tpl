# What could come next, and its price.
Sign rect size=(330,132) scale=0.0019
  + Canvas mode=World sortingLayer=Foreground sortingOrder=3
  + Raycaster
  + RoomSign button=@Button:UICostButton
  Button : ui/cost_button anchor=center size=(330,132)
