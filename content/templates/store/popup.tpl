# A temporary offer, with a button that shows all of its kind.
Popup rect
  + Canvas
  + Raycaster
  + UIWidget
  + StoreOfferPopupView offerInfo=@Panel:StoreItemInfoList purchaseButton=@Panel/Buy itemPool=@Panel/Goods lastChancePanel=@Panel/Last detailsButton=@Panel/All:UIButton
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_shop size=(880,1080)
    + StoreItemInfoList infoList=(@Icon,@:StoreItemInfoNameDesc,@Time)
    + StoreItemInfoNameDesc nameText=@Ribbon/Title
    Icon anchor=top pivot=(0.5,1) pos=(0,-90) size=(250,250)
      + Image keepAspect hitTarget=false
      + TolAssetSpriteRenderer
      + StoreItemInfoIcon iconRndr=@
    Time anchor=top-left pivot=(0,1) pos=(50,-96) size=(210,62)
      + Image sprite=ui/pill hitTarget=false
      + UITimer timerText=@Text m_timeFormat=SingleLetter
      + StoreItemInfoTimer timerPanel=@ timer=@:UITimer
      Text anchor=stretch margin=(16,4,16,8)
        + Label style=number fontSize=32 autoSize hitTarget=false
    Last anchor=top pivot=(0.5,1) pos=(0,-344) size=(700,50)
      + Label style=body fontSize=32 autoSize hitTarget=false
      + TermLabel term=Shop/LastDay
    Goods anchor=stretch-top pivot=(0.5,1) margin=(60,410,60,-620)
      + UIObjectPool prefab=loot/reward
      + StackLayout spacing=20 align=Center
    Says : ui/speaker anchor=bottom pivot=(0.5,0) pos=(0,212) size=(760,210)
      Bear
        + RigImage look=tansy
      Bubble
        Text
          + TermLabel term=Shop/PackedByPaw
    All : ui/button_orange anchor=bottom pivot=(0.5,0) pos=(-200,66) size=(370,124)
      + TermLabel term=Shop/AllParcels label=@Label/Text
    Buy : store/price anchor=bottom pivot=(0.5,0) pos=(200,66) size=(370,124)
