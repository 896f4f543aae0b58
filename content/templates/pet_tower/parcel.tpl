# The box itself: closed or open.
Parcel anchor=bottom pivot=(0.5,0) size=(120,112)
  + UITowerGridBoxWorldView BoxSpriteSelector=@Closed HoleSpriteSelector=@Open QuestionmarkGroup=@Closed/Question Animator=@
  + Animator controller=tower_box
  Open anchor=bottom pivot=(0.5,0) size=(120,112) inactive
    + Image hitTarget=false
    + TolAssetSpriteRenderer
    + SpriteSelector spriteRenderer=@ sprites=({path=pet_tower/open},{path=pet_tower/open@coral},{path=pet_tower/open@moss},{path=pet_tower/open@lilac})
  Closed anchor=bottom pivot=(0.5,0) size=(120,112)
    + Image hitTarget=false
    + TolAssetSpriteRenderer
    + SpriteSelector spriteRenderer=@ sprites=({path=pet_tower/box},{path=pet_tower/box@coral},{path=pet_tower/box@moss},{path=pet_tower/box@lilac})
    Question anchor=bottom pivot=(0.5,0) pos=(0,10) size=(60,50)
      + Label style=title fontSize=40 text="?" hitTarget=false
