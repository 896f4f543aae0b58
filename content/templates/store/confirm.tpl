# Asks whether to buy something. Both buttons are equally large.
Confirm rect
  + Canvas
  + Raycaster
  + UIWidget
  + StoreBuyConfirmDialog offerItemInfoPool=@Panel/Goods buyButton=@Panel/Buy cancelButton=@Panel/Leave:UIButton
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_shop size=(860,620)
    Ribbon
      Title
        + TermLabel term=Shop/Confirm
    Goods anchor=stretch-top pivot=(0.5,1) margin=(40,127,40,-363)
      + UIObjectPool prefab=store/entry
      + GridLayout cellSize=(240,236) spacing=(20,20) columns=3 align=Top
    Leave : ui/button_orange anchor=bottom pivot=(0.5,0) pos=(-196,70) size=(360,124)
      + TermLabel term=Shop/Leave label=@Label/Text
    Buy : store/price anchor=bottom pivot=(0.5,0) pos=(196,70) size=(360,124)
