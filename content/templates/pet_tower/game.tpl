# The pets' tower: the player opens one box on each shelf.
Tower rect
  + Canvas
  + Raycaster
  + UIWidget
  + UITowerGameView UITowerGridView=@Panel/Shelves/Lines WinVFX=@Panel/Win RewardsWidget=@Panel/Load PetPlacement=@Panel/Border/Pet
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel_events size=(980,1640)
    Ribbon
      Title
        + TermLabel term=Tower/Title
    Shelves anchor=top pivot=(0.5,1) pos=(0,-136) size=(760,1104)
      + Image sprite=pet_tower/shelf mode=Tiled hitTarget=false
      Lines anchor=stretch
        + TolEnhancedGrid
        + UITowerGridView enhancedGrid=@ cellDelay=0 cellAnchorPrefab={path=""} CellPrefab={path=pet_tower/line} CurrentLineBorder=/Panel/Border CurrentLineText=/Panel/Border/Tag/Text
    Border size=(800,152)
      + Image sprite=pet_tower/frame hitTarget=false
      + FollowObject
      Tag anchor=left pivot=(0.5,0.5) pos=(6,0) size=(132,56)
        + Image sprite=ui/tag hitTarget=false
        Text anchor=stretch margin=(10,4,10,8)
          + Label style=sign autoSize hitTarget=false
      Pet anchor=bottom-right pivot=(0.5,0) pos=(0,2) size=(210,230)
        + RigImage look=pip clip=idle hitTarget=false
        + UIPetInfoIcon figure=@:RigImage
    Load anchor=bottom pivot=(0.5,0) pos=(0,54) size=(880,310)
      + UITowerRewardsWidget exitButton=@Down ClaimButton=@Down GiveUpButton=@Hint LootItemsPool=@Bag
      Bag anchor=top pivot=(0.5,1) size=(840,150)
        + Image sprite=ui/card hitTarget=false
        + StackLayout spacing=14 align=Center
        + UIObjectPool prefab={path=pet_tower/item}
      Hint anchor=top pivot=(0.5,1) pos=(0,-22) size=(760,100)
        + Label style=body fontSize=33 wrap autoSize hitTarget=false
        + TermLabel term=Tower/Hint
      Down : ui/button anchor=bottom pivot=(0.5,0) pos=(0,8) size=(460,116)
        Label
          Text
            + TermLabel term=Tower/ClimbDown
    Win pos=(0,250) size=(10,10)
      + ParticleSystem playOnActivation=false sprites=[effects/scrap@coral, effects/scrap@sun, effects/scrap@teal, effects/scrap@lilac] burst=40 rate=40 duration=0.8 maximum=90 life=(1.2,2) speed=(700,1500) spread=60 drag=0.7 gravity=(0,-1300) spin=(-420,420) startSize=1.2
