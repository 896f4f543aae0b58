# Furniture for the school's coins, and what else the school sells.
Store rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIMergeEventStoreView lastChanceText=@Panel/LastChance titleText=@Panel/Ribbon/Title resourceView=@Panel/Tokens uiTimer=@Panel/Time houseRender=@Panel/Picture decorPool=@Panel/More/Pages/Room offerSingleItemPool=@Panel/More/Pages/Offers/Things offerMultiItemPool=@Panel/More/Pages/Offers/Parcels
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/event_room size=(1040,1290)
    Tokens
      + ResourceViewMerge resourceInfo=@Number
      Icon
        + Image sprite=merge/coin keepAspect
    LastChance pos=(0,-1150) size=(860,70)
      + TermLabel term=Merge/LastChance label=@:Label
    More
      Pages
        Room
          + StackLayout spacing=0 align=Center
          + UIObjectPool prefab=merge/piece
        Offers
          Things anchor=left pivot=(0,0.5) pos=(4,0) size=(610,410) scale=0.78
            + StackLayout spacing=12 align=Center
            + UIObjectPool prefab=store/cell
          Parcels anchor=right pivot=(1,0.5) pos=(-4,0) size=(610,410) scale=0.78
            + StackLayout spacing=12 align=Center
            + UIObjectPool prefab=store/cell
