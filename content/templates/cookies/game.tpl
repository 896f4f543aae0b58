# The tray of cookies. Its cells and sweets are laid when it opens.
CookieGame rect
  + Canvas
  + Raycaster
  + UIWidget
  + CookieCrackerGameView mapView=@Panel:CookieCrackerMapView richerButton=@Panel/Richer
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel_events size=(1010,1440)
    + CookieCrackerMapView gridSize=138 origin=@Tray/Origin gridParent=@Tray/Cookies treasureParent=@Tray/Sweets frontParent=@Tray/Front
        digCountText=@Forks/Count digCountAnim=@Forks/Count normalDigIcon=@Forks/Icon treasureListView=@Found gridViewPrefab={path=cookies/cell}
        vfxCookieTapPool=@Pools/Tap vfxSuperForkPool=@Pools/Golden vfxCookieBreakPool=@Pools/Break vfxCookieBreakSidePool=@Pools/Side
    Ribbon
      Title
        + TermLabel term=Cookie/Title
    Found anchor=top pivot=(0.5,1) pos=(0,-124) size=(880,150)
      + Image sprite=ui/card hitTarget=false
      + CookieCrackerCollectedTreasureListView collectedTreasureViewPool=@Row revealVfxPool=@Stars
      Row anchor=stretch margin=(24,8,24,8)
        + StackLayout spacing=12 align=Center
        + UIObjectPool prefab={path=cookies/found}
      Stars rect
        + UIObjectPool prefab={path=cookies/stars}
    Tray anchor=top pivot=(0.5,1) pos=(0,-296) size=(940,904)
      + Image sprite=ui/tray hitTarget=false
      Origin anchor=top-left pivot=(0.5,0.5) pos=(113,-115) size=(2,2) scale=0.94
      Sweets anchor=top-left pivot=(0.5,0.5) pos=(113,-115) size=(2,2) scale=0.94
      Cookies anchor=top-left pivot=(0.5,0.5) pos=(113,-115) size=(2,2) scale=0.94
      Front anchor=top-left pivot=(0.5,0.5) pos=(113,-115) size=(2,2) scale=0.94
    Richer : ui/cost_button inactive anchor=bottom-right pivot=(1,0) pos=(-36,70) size=(300,122)
    Forks anchor=bottom pivot=(0.5,0) pos=(-150,56) size=(560,150)
      Icon anchor=left pivot=(0,0.5) pos=(0,0) size=(140,140)
        + Image keepAspect hitTarget=false
      Count anchor=left pivot=(0.5,0.5) pos=(190,4) size=(120,120)
        + Label style=title fontSize=84 hitTarget=false
        + AnimSimple playOnEnable=false duration=0.35 animateScale scale="0:1 0.3:1.35 1:1"
      Hint anchor=right pivot=(1,0.5) size=(300,110)
        + Label style=body fontSize=32 wrap autoSize align=Left hitTarget=false
        + TermLabel term=Cookie/Hint
    Pools rect
      Tap rect
        + UIObjectPool prefab={path=cookies/crumbs_tap}
      Golden rect
        + UIObjectPool prefab={path=cookies/stars}
      Break rect
        + UIObjectPool prefab={path=cookies/crumbs}
      Side rect
        + UIObjectPool prefab={path=cookies/crumbs}
