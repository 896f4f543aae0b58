# A box is opened, thing by thing.
Opening rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIChestOpeningView pressedAnimSpeed=1.7 itemsContainer=@Things itemTitleText=@Title screenButton=@Screen nextBoxButton=@List/Next:UIButton anchorIntroPage=@Box
    itemListPage=@List itemListGapTime=0.08 listPool=@List/Things tapToContinueText=@Hint
    pagePrefabs=[{pagePrefab=loot_boxes/gift_gear specTypes=(GearInstance,GearBlueprintInstance)} {pagePrefab=loot_boxes/gift_outfit specTypes=(OutfitShard)} {pagePrefab=loot_boxes/gift_decor specTypes=(HouseDecor)} {pagePrefab=loot_boxes/gift_skin specTypes=(Skin)} {pagePrefab=loot_boxes/gift_pass specTypes=(BattlePass)} {pagePrefab=loot_boxes/gift_perk specTypes=(Perk_Shared_Perma)} {pagePrefab=loot_boxes/gift_bear specTypes=(BattlePassStaff,Choose_Gardener)} {pagePrefab=loot_boxes/gift_resource specTypes=(Gems,Honey,Heart,Gold,SkipAdTix,Voucher)} {pagePrefab=loot_boxes/gift_thing}]
  + OverlayAudioTriggers
  Screen anchor=center size=(4200,4200)
    + Image color=#00000000
    + UIButton pressScale=1
  Title anchor=center pos=(0,760) size=(900,90)
    + Label style=title fontSize=64 autoSize hitTarget=false
  Box anchor=center pos=(0,-430) size=(460,460)
    + UIAnchor
  Things anchor=center pos=(0,230) size=(900,900)
  List anchor=center pos=(0,160) size=(960,900) inactive
    + UIChestOpeningPage
    Things anchor=center pos=(0,40) size=(960,750)
      + GridLayout cellSize=(240,236) spacing=(22,22) columns=3 align=Center fitHeight
      + UIObjectPool prefab=loot_boxes/entry activeTransform=@
    Next : ui/button_orange anchor=bottom pivot=(0.5,0) pos=(0,-420) size=(460,136) inactive
      + TermLabel term=LootBox/Next label=@Label/Text
    Take : ui/button anchor=bottom pivot=(0.5,0) pos=(0,-580) size=(460,136)
      + ClosePanelButton
      + TermLabel term=Button/Claim label=@Label/Text
  Hint anchor=center pos=(0,-780) size=(800,70)
    + Label style=gain fontSize=44 autoSize hitTarget=false
    + TermLabel term=LootBox/TapOn label=@:Label
    + CanvasGroup blocksHits=false
    + AnimSimple loop duration=1.8 animateCanvasGroupAlpha canvasGroup=@ canvasGroupAlpha="0:1 0.5:0.4 1:1"
