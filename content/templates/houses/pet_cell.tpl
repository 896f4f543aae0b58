# A pet that can be put into the room.
PetCell size=(176,196)
  + Image sprite=ui/card
  + UIHousePetCell button=@:UIButton petInfo=@Icon:UIPetInfo usedPanel=@Home
  + UIButton pressScale=0.95
  + SelectableAudioTriggers
  Icon anchor=bottom pivot=(0.5,0) pos=(0,50) size=(240,240)
    + RigImage look=bristle hitTarget=false
    + UIPetInfoIcon figure=@:RigImage
  Home anchor=bottom-right pivot=(1,0) pos=(-8,8) size=(50,50) inactive
    + Image sprite=hud/house hitTarget=false
