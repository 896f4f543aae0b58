# A piece of furniture and its price.
Piece size=(284,400)
  + Image sprite=ui/card
  Icon anchor=stretch margin=(28,24,28,150)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  Take : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(0,16) size=(240,120)
    + SelectableAudioTriggers
