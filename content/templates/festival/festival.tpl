# The festival: its room, the pieces for it, and who helps to pay them.
Festival rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIFestivalEventView titleText=@Panel/Ribbon/Title uiTimer=@Panel/Time houseRender=@Panel/Picture resourceView=@Panel/Tokens decorPool=@Panel/Pieces offerPool=@Panel/Offers bearButton=@Panel/Bear guestButton=@Panel/Baker/Ready guestReadyPanel=@Panel/Baker/Ready guestTimerPanel=@Panel/Baker/Time guestTimer=@Panel/Baker/Time
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(1040,1740)
    Ribbon size=(760,132)
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Time anchor=top-left pivot=(0,1) pos=(70,-96) size=(250,72)
      + Image sprite=ui/pill hitTarget=false
      + UITimer timerText=@Text
      Text anchor=stretch margin=(20,4,20,8)
        + Label style=number fontSize=34 autoSize hitTarget=false
    Tokens anchor=top-right pivot=(1,1) pos=(-70,-96) size=(236,72)
      + Image sprite=ui/pill hitTarget=false
      + ResourceViewFestival resourceInfo=@Number
      Number anchor=stretch margin=(54,6,24,10)
        + Label style=number autoSize hitTarget=false
        + UIResourceInfoCount text=@:Label
      Icon anchor=left pos=(-4,0) size=(92,92)
        + Image keepAspect hitTarget=false
    Picture : challenge/picture anchor=top pivot=(0.5,1) pos=(0,-184) scale=(0.84,0.84,1)
    Pieces anchor=top pivot=(0.5,1) pos=(0,-798) size=(990,350)
      + StackLayout spacing=4 align=Center
      + UIObjectPool prefab=festival/piece
    Offers anchor=top pivot=(0.5,1) pos=(0,-1160) size=(990,196)
      + StackLayout spacing=6 align=Center
      + UIObjectPool prefab=store/small_cell
    Bear anchor=bottom-left pivot=(0,0) pos=(52,56) size=(460,286)
      + Image sprite=ui/card
      + UIFestivalMamaBearAFKRewardButton button=@Take resourceInfo=@Count
      Figure anchor=left pivot=(0,0.5) pos=(14,4) size=(190,250)
        + RigImage look=mamabear hitTarget=false
      Text anchor=top-right pivot=(1,1) pos=(-24,-24) size=(230,76)
        + Label style=body fontSize=28 wrap autoSize hitTarget=false
        + TermLabel term=Festival/Bear
      Count anchor=top-right pivot=(1,1) pos=(-24,-100) size=(230,60)
        + Label style=heading fontSize=42 hitTarget=false
        + UIResourceInfoCount text=@:Label
      Take : ui/button anchor=bottom-right pivot=(1,0) pos=(-24,22) size=(230,96)
        + TermLabel term=Festival/Take label=@Label/Text
    Baker anchor=bottom-right pivot=(1,0) pos=(-52,56) size=(460,286)
      + Image sprite=ui/card
      Tray anchor=left pivot=(0,0.5) pos=(22,4) size=(180,180)
        + Image sprite=cookies/heart keepAspect hitTarget=false
      Text anchor=top-right pivot=(1,1) pos=(-24,-24) size=(230,130)
        + Label style=body fontSize=28 wrap hitTarget=false
        + TermLabel term=Festival/Baker
      Ready : ui/button anchor=bottom-right pivot=(1,0) pos=(-18,22) size=(250,96)
        + TermLabel term=Festival/Cookies label=@Label/Text
      Time anchor=bottom-right pivot=(1,0) pos=(-24,32) size=(230,72)
        + Image sprite=ui/pill hitTarget=false
        + UITimer timerText=@Text
        Text anchor=stretch margin=(20,4,20,8)
          + Label style=number fontSize=32 autoSize hitTarget=false
