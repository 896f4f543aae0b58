# The pet's meadow, with what the pet has been given as it grew.
Meadow size=(800,520)
  + Image sprite=ui/card hitTarget=false
  Sky anchor=stretch margin=(22,22,22,24)
    + Fill color=#93D3EC
  Hills anchor=stretch-bottom pivot=(0.5,0) pos=(0,110) size=(-44,300)
    + Image sprite=sky/hills hitTarget=false
  Cloud anchor=top-left pivot=(0,1) pos=(90,-60) size=(190,88)
    + Image sprite=sky/cloud hitTarget=false
  Lawn anchor=stretch-bottom pivot=(0.5,0) pos=(0,24) size=(-44,120)
    + Fill color=#86C565
  Props anchor=stretch margin=(22,22,22,24)
    + PetPropView props=[@Bunting,@House,@Lamp,@Rainbow]
    Rainbow anchor=bottom pivot=(0.5,0) pos=(90,122) size=(520,280)
      + Image sprite=pets/rainbow hitTarget=false
      + PetProp minTier=4
    Bunting anchor=top pivot=(0.5,1) size=(756,130)
      + Image sprite=pets/bunting hitTarget=false
      + PetProp minTier=2
    Lamp anchor=bottom-right pivot=(0.5,0) pos=(-70,90) size=(110,280)
      + Image sprite=yard/lamppost keepAspect hitTarget=false
      + PetProp minTier=3
    House anchor=bottom-left pivot=(0.5,0) pos=(250,110) size=(200,231)
      + Image sprite=pets/toadstool hitTarget=false
      + PetProp minTier=1
    Flowers anchor=bottom-left pivot=(0.5,0) pos=(84,14) size=(140,91)
      + Image sprite=pets/flowers hitTarget=false
  Cushion anchor=bottom pivot=(0.5,0) pos=(-20,34) size=(430,117)
    + Image sprite=pets/cushion hitTarget=false
  Large anchor=bottom pivot=(0.5,0) pos=(-20,90) size=(300,260) scale=(2.2,2.2,1)
    Figure anchor=bottom pivot=(0.5,0) size=(300,260)
      + RigImage look=bristle hitTarget=false
      + UIPetInfoIcon figure=@:RigImage
