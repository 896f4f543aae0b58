# One piece of gear.
Gear rect
  + Canvas
  + Raycaster
  + UIWidget
  + GearInfoView gearInfo=@Panel/Info buttonsPanel=@Panel/Buttons upgradeButton=@Panel/Buttons/Practise equipYouButton=@Panel/Buttons/You
    equipPartnerButton=@Panel/Buttons/Partner removeGearButton=@Panel/Buttons/Off
    changeYouText=@Panel/Buttons/You/Label/Change changePartnerText=@Panel/Buttons/Partner/Label/Change
    avatarIconYou=@Panel/Buttons/You/Bear avatarIconPartner=@Panel/Buttons/Partner/Bear avatarIconRemove=@Panel/Buttons/Off/Bear levelUpViewPrefab=gear/levelup
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(880,1030)
    Ribbon
      Title
        + TermLabel term=Gear/Title
    Info : gear/head
    Buttons anchor=bottom pivot=(0.5,0) pos=(0,58) size=(770,310)
      + GridLayout cellSize=(376,136) spacing=(16,26) columns=2 align=Center
      You : ui/button size=(360,136)
        Label margin=(94,10,18,24)
          Text margin=(0,0,0,42)
            + TermLabel term=Outfit/WearYou
          Change anchor=stretch-bottom pivot=(0.5,0) size=(0,40)
            + Label style=label fontSize=30 autoSize hitTarget=false
        Bear : wardrobe/button_bear
      Partner : ui/button size=(360,136)
        Label margin=(94,10,18,24)
          Text margin=(0,0,0,42)
            + TermLabel term=Outfit/WearPartner
          Change anchor=stretch-bottom pivot=(0.5,0) size=(0,40)
            + Label style=label fontSize=30 autoSize hitTarget=false
        Bear : wardrobe/button_bear
      Practise : ui/button_orange size=(360,136)
        Label
          Text
            + TermLabel term=Gear/Practise
      Off : ui/button_red size=(360,136)
        Label margin=(94,8,18,20)
          Text
            + TermLabel term=Outfit/TakeOff
        Bear : wardrobe/button_bear
