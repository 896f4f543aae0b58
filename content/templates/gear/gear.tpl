# The player's two bears above, all their gear below.
Gear rect
  + Canvas
  + Raycaster
  + UIWidget
  + GearCustomizeView dressingRoom=@Panel/Room gearTabWidget=@Panel/Pieces
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(1030,1480)
    Ribbon
      Title
        + TermLabel term=Gear/Title
    Room anchor=top pivot=(0.5,1) pos=(0,-84) size=(940,440)
      + AvatarDressingRoomView avatarGearViews=(@You,@Partner)
      You : gear/bear pos=(-232,0)
      Partner : gear/bear pos=(240,0)
    Pieces anchor=stretch margin=(46,548,46,50)
      + GearTabWidget tabWidget=@ anchorAlerts=(@Tabs/Head/Alert,@Tabs/Body/Alert,@Tabs/Ride/Alert)
      + UITabWidget m_startIndex=0 widgets=[{toggle=@Tabs/Head widget=@Pages/Head}, {toggle=@Tabs/Body widget=@Pages/Body}, {toggle=@Tabs/Ride widget=@Pages/Ride}]
      Tabs anchor=stretch-top pivot=(0.5,1) size=(0,92)
        + StackLayout spacing=20 align=Center
        Head : wardrobe/tab
          Text
            + TermLabel term=Gear/Head
        Body : wardrobe/tab
          Text
            + TermLabel term=Gear/Body
        Ride : wardrobe/tab
          Text
            + TermLabel term=Gear/Transport
      Pages anchor=stretch margin=(0,110,0,0)
        Head : gear/list
        Body : gear/list
        Ride : gear/list
