# A pet that lives with the player, and whom it goes along with.
Friend rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIPetInfoView petInfo=@Panel/Figure:UIPetInfo nameText=@Panel/Name/Text nameEditButton=@Panel/Name buttonsPanel=@Panel/Buttons equipYouButton=@Panel/Buttons/You equipPartnerButton=@Panel/Buttons/Partner unequipButton=@Panel/Buttons/Home
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(840,940)
    Ribbon
      Title
        + TermLabel term=Pet/Title
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Figure anchor=top pivot=(0.5,0) pos=(0,-470) size=(300,260) scale=(2.2,2.2,1)
      + RigImage look=bristle hitTarget=false
      + UIPetInfoIcon figure=@:RigImage
    Name anchor=top pivot=(0.5,1) pos=(0,-510) size=(460,84)
      + Image sprite=ui/tag
      + UIButton pressScale=0.96
      + SelectableAudioTriggers
      Text anchor=stretch margin=(30,6,30,14)
        + Label style=heading fontSize=44 autoSize hitTarget=false
    Buttons anchor=bottom pivot=(0.5,0) pos=(0,52) size=(760,260)
      + GridLayout cellSize=(360,116) spacing=(30,22) columns=2 align=Center
      You : ui/button size=(360,116)
        + TermLabel term=PetEvent/WithYou label=@Label/Text
      Partner : ui/button size=(360,116)
        + TermLabel term=PetEvent/WithPartner label=@Label/Text
      Home : ui/button size=(360,116)
        + Image sprite=ui/btn_orange
        + TermLabel term=PetEvent/StayHome label=@Label/Text
