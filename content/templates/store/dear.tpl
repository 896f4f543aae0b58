# Confirms a high price: what it buys, what would be left, and the other way to pay.
Dear rect
  + Canvas
  + Raycaster
  + UIWidget
  + CostConfirmDialog contentText=@Panel/Text itemPool=@Panel/Goods costButton=@Panel/Ways/Pay altCostButton=@Panel/Ways/Other rejectButton=@Panel/Leave:UIButton
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_shop size=(860,740)
    Ribbon
      Title
        + TermLabel term=Shop/Confirm
    Goods anchor=stretch-top pivot=(0.5,1) margin=(40,92,40,-328)
      + UIObjectPool prefab=store/entry
      + StackLayout spacing=20 align=Center
    Text anchor=stretch-top pivot=(0.5,1) margin=(80,324,80,-380)
      + Label style=body fontSize=30 autoSize hitTarget=false
    Ways anchor=stretch-top pivot=(0.5,1) margin=(50,396,50,-520)
      + StackLayout spacing=26 align=Center
      Pay : store/price size=(350,120)
      Other : store/price size=(350,120)
        + Image sprite=ui/btn_orange
    Leave : ui/button_orange anchor=bottom pivot=(0.5,0) pos=(0,62) size=(360,116)
      + Image sprite=ui/btn_red
      + TermLabel term=Shop/Leave label=@Label/Text
