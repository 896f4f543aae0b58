# The parcel itself.
Parcel anchor=bottom pivot=(0.5,0) size=(120,112)
  + UITowerGridBoxWorldView BoxSpriteSelector=@Closed HoleSpriteSelector=@Open QuestionmarkGroup=@Closed/Question Animator=@
  + Animator controller=tower_box
  Open anchor=bottom pivot=(0.5,0) size=(120,112) inactive
    + Image hitTarget=false
    + TolAssetSpriteRenderer
    + SpriteSelector spriteRenderer=@ sprites=({path=events/tower/open},{path=events/tower/open@coral},{path=events/tower/open@moss},{path=events/tower/open@lilac})
  Closed anchor=bottom pivot=(0.5,0) size=(120,112)
    + Image hitTarget=false
    + TolAssetSpriteRenderer
    + SpriteSelector spriteRenderer=@ sprites=({path=events/tower/box},{path=events/tower/box@coral},{path=events/tower/box@moss},{path=events/tower/box@lilac})
    Question anchor=bottom pivot=(0.5,0) pos=(0,10) size=(60,50)
      + Label style=title fontSize=40 text="?" hitTarget=false
