# The shop of the race: boxes of clothes, and a stamp card.
Stall rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + UIRaceStallView setCell=@Panel
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Panel : ui/panel_events size=(1040,1120)
    + StoreItemRaceSetCell HeaderLabel=@Ribbon/Title offerCells=(@Set/Small,@Set/Large,@Set/Gold) ProgressbarView=@Set/Card
    Set anchor=stretch margin=(44,84,44,44)
      Left anchor=top-left pivot=(0,1) pos=(70,0) size=(200,250)
        + RigImage look=you clip=cheer hitTarget=false
        + UIAvatarIcon figure=@ own=You
      Right anchor=top-right pivot=(1,1) pos=(-70,0) size=(200,250)
        + RigImage look=partner clip=wait hitTarget=false
        + UIAvatarIcon figure=@ own=Partner
      Text anchor=top pivot=(0.5,1) pos=(0,-50) size=(370,170)
        + Label style=body fontSize=32 wrap hitTarget=false
        + TermLabel term=Race/StallText
      Small : race/button anchor=top pivot=(0.5,1) pos=(-315,-270)
      Large : race/button anchor=top pivot=(0.5,1) pos=(0,-270)
      Gold : race/button anchor=top pivot=(0.5,1) pos=(315,-270)
      Card anchor=bottom pivot=(0.5,0) size=(940,300)
        + Image sprite=ui/card
        + StoreItemRaceGuaranteedBoxProgressbar ClaimKeysButton=@Take KeyRewardsPanel=@Prize KeysCountText=@Count KeysBar=@Bar
        Text anchor=top-left pivot=(0,1) pos=(230,-30) size=(670,90)
          + Label style=body fontSize=30 wrap align=Left hitTarget=false
          + TermLabel term=Race/Card
        Prize : loot/reward anchor=left pivot=(0,0.5) pos=(34,0)
        Bar anchor=bottom-left pivot=(0,0) pos=(230,66) size=(330,64)
          + UIFillBarMulti easeTime=0.6 fillBarData=[{imageFill=@Fill maxValue=1}]
          + Image sprite=ui/bar_frame hitTarget=false
          Fill anchor=stretch margin=(9,9,9,10)
            + Image sprite=ui/bar_fill fillDirection=Right hitTarget=false
        Count anchor=bottom-left pivot=(0,0) pos=(230,70) size=(330,60)
          + Label style=number fontSize=32 hitTarget=false
        Take : ui/button anchor=bottom-right pivot=(1,0) pos=(-34,44) size=(300,108)
          + TermLabel term=Race/Take label=@Label/Text
