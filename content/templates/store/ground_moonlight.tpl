# The background of an offer: the furnished moonlight loft that it contains.
Loft size=(236,236)
  + StoreOfferBackground size=(236,236)
  Room anchor=center pos=(4,-2) size=(184,176)
    + RectClip
    Wall anchor=top pivot=(0.5,1) size=(252,140)
      + Image sprite=houses/wall_nightarch hitTarget=false
    Floor anchor=bottom pivot=(0.5,0) size=(252,70)
      + Image sprite=houses/floor_planks@walnut hitTarget=false
    Piano anchor=left pivot=(0,0.5) pos=(6,-20) size=(78,70)
      + Image sprite=houses/piano keepAspect hitTarget=false
    Telescope anchor=right pivot=(1,0.5) pos=(-8,-10) size=(52,68)
      + Image sprite=houses/telescope keepAspect hitTarget=false
    Rug anchor=bottom pos=(0,26) size=(130,34)
      + Image sprite=room/rug@lilac keepAspect hitTarget=false
    Sofa anchor=bottom pos=(16,42) size=(84,54)
      + Image sprite=room/sofa@lilac keepAspect hitTarget=false
  Frame anchor=center pos=(4,-2) size=(200,192)
    + Image sprite=ui/stage_frame pixelScale=0.5 hitTarget=false
