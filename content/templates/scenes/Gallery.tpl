# Shows all widgets and panel patterns. It uses the game's own screen without its start-up, so that no account or save is touched.
App : scenes/Start
  + MetaManager enabled=false
  + TolSceneManager enabled=false
Camera
  + Camera clears=true clearColor=#B9D9A0
Gallery rect
  + Canvas
  + Raycaster
  + GalleryWindow bearPrefab=gallery/bear stage=@Page/Bears/Filmed counters=(@Page/Prices/Gold,@Page/Prices/Gems) prices=(@Page/Prices/Gem,@Page/Prices/Dear,@Page/Prices/Tea)
    rewards=(@Page/Prices/Rewards/A,@Page/Prices/Rewards/B,@Page/Prices/Rewards/C,@Page/Prices/Rewards/D,@Page/Prices/Rewards/E) bars=(@Page/Bars/One,@Page/Bars/Parts)
  + ScrollView content=@Page
  + Fill color=#00000000
  Page anchor=stretch-top pivot=(0.5,1) size=(0,3400)
    + StackLayout vertical=true spacing=18 padding=(0,30,0,40) align=Top fitHeight=true
    Title size=(760,132)
      + Image sprite=ui/ribbon hitTarget=false
      Text anchor=stretch margin=(70,12,70,40)
        + Label style=title autoSize hitTarget=false
        + TermLabel term=Gallery/Title
    Buttons : gallery/section size=(1040,376)
      Name
        + TermLabel term=Gallery/Buttons
      Grid anchor=stretch margin=(40,84,40,24)
        + GridLayout cellSize=(300,116) spacing=(30,20) columns=3 align=Top
        Green : ui/button
          + TermLabel term=Button/Open label=@Label/Text
        Orange : ui/button_orange
          + TermLabel term=Button/Later label=@Label/Text
        Red : ui/button_red
          + TermLabel term=Button/Close label=@Label/Text
        Closed : ui/button
          + UIButton m_buttonState=Disabled interactable=false
          + TermLabel term=Gallery/Closed label=@Label/Text
        Why : ui/button
          + UIButton m_buttonState=DisabledAndInteractable interactable=false triggerOnNonInteractable=true onPress=^GalleryWindow.SayWhyNot
          + TermLabel term=Gallery/Why label=@Label/Text
        Hold : ui/button
          + UIButtonLongPress onPressTick=^GalleryWindow.Earn
          + TermLabel term=Gallery/Hold label=@Label/Text
    Open : gallery/section size=(1040,512)
      Name
        + TermLabel term=Gallery/Open
      Grid anchor=stretch margin=(40,84,40,24)
        + GridLayout cellSize=(300,116) spacing=(30,20) columns=3 align=Top
        Dialog : ui/button
          + UIButton onClick=^GalleryWindow.Ask
          + TermLabel term=Gallery/Dialog label=@Label/Text
        Critical : ui/button
          + UIButton onClick=^GalleryWindow.AskAtOnce
          + TermLabel term=Gallery/Critical label=@Label/Text
        Both : ui/button
          + UIButton onClick=^GalleryWindow.AskBoth
          + TermLabel term=Gallery/Both label=@Label/Text
        Message : ui/button
          + UIButton onClick=^GalleryWindow.Say
          + TermLabel term=Gallery/Message label=@Label/Text
        Rising : ui/button
          + UIButton onClick=^GalleryWindow.Rise
          + TermLabel term=Gallery/Rising label=@Label/Text
        Tooltip : ui/button
          + UIButton onClick=^GalleryWindow.Explain(@)
          + TermLabel term=Gallery/Tooltip label=@Label/Text
        Talk : ui/button
          + UIButton onClick=^GalleryWindow.Talk
          + TermLabel term=Gallery/Talk label=@Label/Text
        Wait : ui/button
          + UIButton onClick=^GalleryWindow.Wait
          + TermLabel term=Gallery/Wait label=@Label/Text
        Language : ui/button
          + UIButton onClick=^GalleryWindow.NextLanguage
          + TermLabel term=Settings/Language label=@Label/Text
    Prices : gallery/section size=(1040,496)
      Name
        + TermLabel term=Gallery/Prices
      Gold : hud/counter anchor=top-right pivot=(1,1) pos=(-340,-24)
      Gems : hud/counter anchor=top-right pivot=(1,1) pos=(-44,-24)
        Icon
          + Image sprite=hud/gem
      Gem : ui/cost_button anchor=top-left pivot=(0,1) pos=(40,-116) size=(300,132)
        + TermLabel term=Button/Buy label=@Text
      Dear : ui/cost_button anchor=top pivot=(0.5,1) pos=(0,-116) size=(300,132)
        + TermLabel term=Button/Renovate label=@Text
      Tea : ui/cost_button_orange anchor=top-right pivot=(1,1) pos=(-40,-116) size=(300,132)
        + TermLabel term=Button/SipTea label=@Text
      Rewards anchor=bottom pivot=(0.5,0) pos=(0,28) size=(960,190)
        + StackLayout spacing=12 align=Center
        A : loot/reward
        B : loot/reward
        C : loot/reward
        D : loot/reward
        E : loot/reward
    Bars : gallery/section size=(1040,330)
      Name
        + TermLabel term=Gallery/Bars
      Field : ui/field anchor=bottom pivot=(0.5,0) pos=(0,34) size=(960,110)
        Text
          + TermLabel term=Gallery/Write
      One anchor=top-left pivot=(0,1) pos=(40,-88) size=(460,60)
        + UIFillBarMulti easeTime=0.4 easeType=OutCubic totalText=@Text fillBarData=[{imageFill=@Fill value=4 maxValue=9}]
        + Image sprite=ui/bar_frame hitTarget=false
        Fill anchor=stretch margin=(9,9,9,10)
          + Image sprite=ui/bar_fill fillDirection=Right hitTarget=false
        Text anchor=stretch
          + Label style=label hitTarget=false
      Parts anchor=top-right pivot=(1,1) pos=(-40,-88) size=(460,60)
        + UIFillBarMulti easeTime=0.4 easeType=OutCubic totalText=@Text fillBarData=[{imageFill=@Fill value=3 maxValue=9},{imageFill=@More value=2 maxValue=5}]
        + Image sprite=ui/bar_frame hitTarget=false
        More anchor=stretch margin=(9,9,9,10)
          + Image sprite=ui/bar_fill@sun fillDirection=Right hitTarget=false
        Fill anchor=stretch margin=(9,9,9,10)
          + Image sprite=ui/bar_fill fillDirection=Right hitTarget=false
        Text anchor=stretch
          + Label style=label hitTarget=false
    Choices : gallery/section size=(1040,560)
      Name
        + TermLabel term=Gallery/Switches
      On : ui/switch anchor=top-left pivot=(0,1) pos=(40,-84) size=(460,96)
        + UIToggle m_isOn=true
        Text
          + TermLabel term=Settings/Music
      Off : ui/switch anchor=top-right pivot=(1,1) pos=(-40,-84) size=(460,96)
        Text
          + TermLabel term=Settings/Sound
      Tabs anchor=stretch margin=(40,200,40,20)
        + UITabWidget m_startIndex=0 widgets=[{toggle=@Row/One widget=@One}, {toggle=@Row/Two widget=@Two}, {toggle=@Row/Three widget=@Three}]
        Row anchor=stretch-top pivot=(0.5,1) size=(0,92)
          + StackLayout spacing=20 align=Center
          One : wardrobe/tab
            Text
              + TermLabel term=Gear/Head
          Two : wardrobe/tab
            Text
              + TermLabel term=Gear/Body
          Three : wardrobe/tab
            Text
              + TermLabel term=Gear/Hand
        One anchor=stretch margin=(0,100,0,0)
          + UIWidget displayOnEnable=false
          + Image sprite=wear/strawhat keepAspect hitTarget=false
        Two anchor=stretch margin=(0,100,0,0)
          + UIWidget displayOnEnable=false
          + Image sprite=hud/paw keepAspect hitTarget=false
        Three anchor=stretch margin=(0,100,0,0)
          + UIWidget displayOnEnable=false
          + Image sprite=hud/tea keepAspect hitTarget=false
    Bears : gallery/section size=(1040,460)
      Name
        + TermLabel term=Gallery/Bears
      Maple anchor=bottom-left pivot=(0,0) pos=(60,36) size=(280,340)
        + RigImage look=maple clip=idle hitTarget=false
      Filmed anchor=bottom pivot=(0.5,0) pos=(0,26) size=(360,360)
        + UIAnchor
        + RenderToUITargetAnchor anchor=@ renderCameraSize=0.86 srcAnchorPos=(0,-0.8) textureSize=Square_512
      Juniper anchor=bottom-right pivot=(1,0) pos=(-60,36) size=(280,340)
        + RigImage look=juniper clip=cheer flipX=true hitTarget=false
    Lists size=(1040,760)
      Thousand : gallery/section anchor=left pivot=(0,0.5) size=(511,760)
        Name size=(420,46)
          + TermLabel term=Gallery/Thousand
        List anchor=stretch margin=(20,84,20,24)
          + VirtualGrid spacing=(12,12) padding=(6,6,6,6)
          + GalleryList enhancedGrid=@ count=1000 cellPrefabs=(gallery/tile)
      Mixed : gallery/section anchor=right pivot=(1,0.5) size=(511,760)
        Name size=(420,46)
          + TermLabel term=Gallery/Mixed
        List anchor=stretch margin=(20,84,20,24)
          + VirtualGrid spacing=(12,12) padding=(6,6,6,6)
          + GalleryList enhancedGrid=@ count=1000 cellPrefabs=(gallery/header,gallery/tile,gallery/tile,gallery/tile,gallery/row,gallery/row)
