# Both bears above, everything to wear below.
Wardrobe rect
  + Canvas
  + Raycaster
  + UIWidget
  + OutfitCustomizeView mirrorButton=@Panel/Mirror dressingRoom=@Panel/Room outfitTabWidget=@Panel/Clothes nameChangeView=@Panel/Name
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_houses size=(1030,1480)
    Ribbon
      Title
        + TermLabel term=Outfit/Title
    Room anchor=top pivot=(0.5,1) pos=(0,-84) size=(940,440)
      + OutfitDressingRoomView avatarOutfitViews=(@You,@Partner)
      You : wardrobe/bear pos=(-232,0)
      Partner : wardrobe/bear pos=(240,0)
    Name anchor=top pivot=(0.5,1) pos=(110,-58) size=(640,58)
      + UINameChangeView nameText=@Text editButton=@
      + Image sprite=ui/card
      + UIButton pressScale=0.97
      + SelectableAudioTriggers
      Text anchor=stretch margin=(54,4,54,4)
        + Label style=strong fontSize=34 autoSize hitTarget=false
      Edit anchor=right pivot=(0.5,0.5) pos=(-32,0) size=(34,34)
        + Image sprite=ui/arrow hitTarget=false
    Mirror : ui/button_orange anchor=top-left pivot=(0,1) pos=(52,-44) size=(200,76)
      + TermLabel term=Outfit/Mirror label=@Label/Text
    Clothes anchor=stretch margin=(46,548,46,50)
      + OutfitTabWidget tabWidget=@ petLock=@Tabs/Pet/Lock anchorAlerts=(@Tabs/Head/Alert,@Tabs/Body/Alert,@Tabs/Hand/Alert)
      + UITabWidget m_startIndex=0 widgets=[{toggle=@Tabs/Head widget=@Pages/Head}, {toggle=@Tabs/Body widget=@Pages/Body}, {toggle=@Tabs/Hand widget=@Pages/Hand}, {toggle=@Tabs/Pet widget=@Pages/Pet}]
      Tabs anchor=stretch-top pivot=(0.5,1) size=(0,92)
        + StackLayout spacing=12 align=Center
        Head : wardrobe/tab size=(222,92)
          Text
            + TermLabel term=Gear/Head
        Body : wardrobe/tab size=(198,92)
          Text
            + TermLabel term=Gear/Body
        Hand : wardrobe/tab size=(196,92)
          Text
            + TermLabel term=Gear/Hand
        Pet : wardrobe/tab size=(288,92)
          Text margin=(36,18,36,6)
            + TermLabel term=Gear/Pet
          Lock anchor=top-right pos=(8,14) size=(50,50)
            + Image sprite=hud/lock hitTarget=false
      Pages anchor=stretch margin=(0,110,0,0)
        Head : wardrobe/list
        Body : wardrobe/list
        Hand : wardrobe/list
        Pet : wardrobe/list
