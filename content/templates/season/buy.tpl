# Sells the season pass, plain or with a gardener.
Buy rect
  + Canvas
  + Raycaster
  + UIWidget
  + BattlePassPurchaseDialog timerText=@Panel/Time/Text purchaseButton=@Panel/Plain/Buy purchasedPanel=@Panel/Plain/Yours elitePurchaseButton=@Panel/Elite/Buy elitePurchasedPanel=@Panel/Elite/Yours eliteUnit=@Panel/Elite/Figure:UIUnitInfo eliteUnitText=@Panel/Elite/Company eliteRewards=(@Panel/Elite/One,@Panel/Elite/Two)
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_prizes size=(940,1360)
    Ribbon
      Title
        + TermLabel term=BattlePass/Title
    Time anchor=top pivot=(0.5,1) pos=(0,-92) size=(200,56)
      + Image sprite=ui/pill hitTarget=false
      Text anchor=stretch margin=(16,4,16,8)
        + Label style=number fontSize=30 autoSize hitTarget=false
    Plain anchor=top pivot=(0.5,1) pos=(0,-170) size=(840,400)
      + Image sprite=ui/card hitTarget=false
      Icon anchor=top-left pivot=(0,1) pos=(30,-30) size=(170,170)
        + Image sprite=hud/season hitTarget=false
      Name anchor=top-left pivot=(0,1) pos=(230,-34) size=(570,60)
        + Label style=heading fontSize=42 align=Left autoSize hitTarget=false
        + TermLabel term=Season/Plain
      Text anchor=top-left pivot=(0,1) pos=(230,-100) size=(570,120)
        + Label style=body fontSize=32 align=Left wrap autoSize hitTarget=false
        + TermLabel term=Season/PlainText
      Buy : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(0,28) size=(420,124)
        Text
          + TermLabel term=Season/GetPass
      Yours anchor=bottom pivot=(0.5,0) pos=(0,50) size=(420,70)
        + Label style=heading fontSize=42 hitTarget=false
        + TermLabel term=Season/Yours
    Elite anchor=top pivot=(0.5,1) pos=(0,-590) size=(840,720)
      + Image sprite=ui/card@sun hitTarget=false
      Name anchor=top pivot=(0.5,1) pos=(0,-34) size=(760,60)
        + Label style=heading fontSize=42 autoSize hitTarget=false
        + TermLabel term=Season/Elite
      Figure anchor=top-left pivot=(0,1) pos=(24,-90) size=(300,440)
        + RigImage look=zephyr hitTarget=false
        + UIUnitInfoIcon figure=@:RigImage
      Company anchor=top-left pivot=(0,1) pos=(330,-120) size=(470,130)
        + Label style=strong fontSize=34 align=Left wrap autoSize hitTarget=false
      Text anchor=top-left pivot=(0,1) pos=(330,-260) size=(470,90)
        + Label style=body fontSize=30 align=Left wrap autoSize hitTarget=false
        + TermLabel term=Season/EliteText
      One : loot/reward anchor=top-left pivot=(0,1) pos=(330,-360) size=(170,170)
      Two : loot/reward anchor=top-left pivot=(0,1) pos=(540,-360) size=(170,170)
      Buy : ui/cost_button_orange anchor=bottom pivot=(0.5,0) pos=(0,34) size=(420,124)
        Text
          + TermLabel term=Season/GetPass
      Yours anchor=bottom pivot=(0.5,0) pos=(0,56) size=(420,70)
        + Label style=heading fontSize=42 hitTarget=false
        + TermLabel term=Season/Yours
