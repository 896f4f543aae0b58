# Confirms a high price: what it buys, what would be left, and the other way to pay.
Dear rect
  + Canvas
  + Raycaster
  + UIWidget
  + CostConfirmDialog contentText=@Panel/Text itemPool=@Panel/Goods costButton=@Panel/Ways/Pay altCostButton=@Panel/Ways/Other rejectButton=@Panel/Leave:UIButton
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_shop size=(860,0)
    + StackLayout vertical align=Top spacing=20 padding=(40,92,40,62) fitHeight
    Ribbon
      Title
        + TermLabel term=Shop/Confirm
    Goods size=(780,236)
      + UIObjectPool prefab=store/entry
      + StackLayout spacing=20 align=Center
    Text size=(700,0)
      + Label style=body fontSize=30 wrap hitTarget=false
      + FitText width=false height
    Ways size=(760,124)
      + StackLayout spacing=26 align=Center
      Pay : store/price size=(350,120)
      Other : store/price size=(350,120)
        + Image sprite=ui/btn_orange
    Leave : ui/button_orange size=(360,116)
      + Image sprite=ui/btn_red
      + TermLabel term=Shop/Leave label=@Label/Text
