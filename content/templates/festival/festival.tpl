# The festival's panel: its room, the pieces for it, and the helpers who earn tokens. Offers have a tab of their own.
Festival rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + UIFestivalEventView titleText=@Panel/Ribbon/Title uiTimer=@Panel/Time lastChanceText=@Panel/LastChance tabs=@Panel/More/Tabs houseRender=@Panel/Picture resourceView=@Panel/Tokens decorPool=@Panel/More/Pages/Room offerPool=@Panel/More/Pages/Offers/Shelf/Row
      helpPanel=@Panel/Help bearButton=@Panel/Help/Bear guestButton=@Panel/Help/Baker/Ready guestReadyPanel=@Panel/Help/Baker/Ready guestReadyText=@Panel/Help/Baker/Text guestTimerPanel=@Panel/Help/Baker/Time guestTimer=@Panel/Help/Baker/Time
      guestUnitInfo=@Panel/Help/Baker/Figure:UIUnitInfo guestTimerBgs=(@Panel/Help/Baker/Ground) bgColorReady=#FFE9A8 bgColorNotReady=#FFFFFF
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Panel : ui/event_room
    Tokens
      + ResourceViewFestival resourceInfo=@Number
    LastChance
      + TermLabel term=Festival/LastChance label=@:Label
    More
      Pages
        Offers
          Shelf anchor=center size=(1236,420) scale=0.78
            + ScrollView content=@Row horizontal=true vertical=false
            + RectClip
            + Fill color=#00000000
            Row anchor=left pivot=(0,0.5) size=(0,410)
              + StackLayout spacing=12 padding=(0,0,16,0) align=Left fitWidth=true
              + UIObjectPool prefab=store/cell
    Help anchor=stretch-bottom pivot=(0.5,0) pos=(0,56) size=(-104,310)
      Bear anchor=left pivot=(0,0.5) size=(460,310)
        + Image sprite=ui/card
        + UIFestivalMamaBearAFKRewardButton button=@Take resourceInfo=@Count progressBar=@Bar fullPanel=@Full colorChangeGraphics=(@Bar/Fill) lowValueColor=#FFFFFF highValueColor=#FFB06A
        Figure anchor=left pivot=(0,0.5) pos=(14,20) size=(180,240)
          + RigImage look=cobnut hitTarget=false
        Full anchor=top-left pos=(140,-200) size=(62,62)
          + Image sprite=festival/basket keepAspect hitTarget=false
        Text anchor=top-right pivot=(1,1) pos=(-24,-22) size=(230,70)
          + Label style=body fontSize=28 wrap autoSize hitTarget=false
          + TermLabel term=Festival/Bear
        Count anchor=top-right pivot=(1,1) pos=(-24,-92) size=(230,54)
          + Label style=heading fontSize=42 hitTarget=false
          + UIResourceInfoCount text=@:Label
        Bar anchor=top-right pivot=(1,1) pos=(-24,-150) size=(230,34)
          + Image sprite=ui/bar_frame pixelScale=0.6 hitTarget=false
          + UIFillBarMulti fillBarData=[{imageFill=@Fill maxValue=1}]
          Fill anchor=stretch margin=(5,5,5,6)
            + Image sprite=ui/bar_fill@sun fillDirection=Right hitTarget=false
        Take : ui/button anchor=bottom-right pivot=(1,0) pos=(-24,22) size=(230,96)
          + TermLabel term=Festival/Take label=@Label/Text
      Baker anchor=right pivot=(1,0.5) size=(460,310)
        Ground anchor=stretch
          + Image sprite=ui/card
        Figure anchor=left pivot=(0,0.5) pos=(14,8) size=(180,240)
          + RigImage look=baker hitTarget=false
          + UIUnitInfoIcon figure=@:RigImage
        Text anchor=top-right pivot=(1,1) pos=(-24,-22) size=(240,150)
          + Label style=body fontSize=28 wrap autoSize hitTarget=false
        Ready : ui/button anchor=bottom-right pivot=(1,0) pos=(-18,22) size=(250,96)
          + TermLabel term=Festival/Play label=@Label/Text
        Time anchor=bottom-right pivot=(1,0) pos=(-24,32) size=(230,72)
          + Image sprite=ui/pill hitTarget=false
          + UITimer timerText=@Text m_timeFormat=Mixed
          Text anchor=stretch margin=(20,4,20,8)
            + Label style=number fontSize=32 autoSize hitTarget=false
