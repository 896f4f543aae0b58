# A grown pet of the player, and the bear that it accompanies.
Friend rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIPetInfoView petInfo=@Panel/Meadow/Large/Figure:UIPetInfo propView=@Panel/Meadow/Props nameText=@Panel/Name/Text nameEditButton=@Panel/Name buttonsPanel=@Panel/Buttons equipYouButton=@Panel/Buttons/You equipPartnerButton=@Panel/Buttons/Partner unequipButton=@Panel/Buttons/Home
      avatarIconYou=@Panel/Buttons/You/Bear avatarIconPartner=@Panel/Buttons/Partner/Bear avatarIconRemove=@Panel/Buttons/Home/Bear
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(900,1080)
    Ribbon
      Title
        + TermLabel term=Pet/Title
    Meadow : pets/meadow anchor=top pivot=(0.5,1) pos=(0,-100)
    Name : pets/name_tag anchor=top pivot=(0.5,1) pos=(0,-600)
    Buttons anchor=bottom pivot=(0.5,0) pos=(0,52) size=(760,260)
      + GridLayout cellSize=(600,116) spacing=(30,22) columns=1 align=Center
      You : ui/button size=(600,116)
        + TermLabel term=PetEvent/WithYou label=@Label/Text
        Bear anchor=left pivot=(0.5,0.5) pos=(6,12) size=(130,156)
          + RigImage look=you hitTarget=false
          + UIAvatarIcon figure=@
      Partner : ui/button size=(600,116)
        + TermLabel term=PetEvent/WithPartner label=@Label/Text
        Bear anchor=left pivot=(0.5,0.5) pos=(6,12) size=(130,156)
          + RigImage look=partner hitTarget=false
          + UIAvatarIcon figure=@
      Home : ui/button_orange size=(600,116)
        + TermLabel term=PetEvent/StayHome label=@Label/Text
        Bear anchor=left pivot=(0.5,0.5) pos=(6,12) size=(130,156)
          + RigImage look=you hitTarget=false
          + UIAvatarIcon figure=@
