# The cooking school: guests at the counter, the board, and details of the selected item.
School rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIMergeEventView anchorResourceList=@Column/Top queueButton=@Column/Waiting anchorStoreButton=@Column/Shop:UIAnchor storeButton=@Column/About/Teacher/Valley offerButtonPool=@Column/About/Teacher/Offers anchorGardenAlert=@Column/Close/Alert orderScroller=@Column/Guests boardView=@Column/Table itemDescriptionView=@Column/About
  + OverlayAudioTriggers
  + UIOverlayWidgetFullScreen
  Back anchor=stretch margin=(-20,-20,-20,-20)
    + Image sprite=merge/kitchen
  Column anchor=stretch-center size=(1080,0)
    + UISafeArea minHeight=1920
    Top anchor=top pivot=(0.5,1) pos=(0,0) size=(1080,130)
      + UIAnchor prefab=merge/counters
    Close : ui/close anchor=top-right pivot=(1,1) pos=(-18,-18)
      + ClosePanelButton
      # Marks that something can be done in the garden.
      Alert anchor=bottom-left pos=(-2,2) size=(44,44)
        + UIAnchor prefab=hud/badge
    # In a tall window, board and guests stay together in the middle.
    Table pivot=(0.5,1) pos=(0,514) size=(1000,1136)
      + Image sprite=merge/board
      + UIButton pressScale=1
      + UIMergeBoardView boardParent=@Things dragParent=/Column/Held selectBox=@Chosen itemViewPool=@Things:UIObjectPool mergeVfxPool=/Column/Held:UIObjectPool
      Chosen anchor=center size=(136,136) inactive
        + Image sprite=merge/chosen hitTarget=false
      Things anchor=stretch margin=(24,24,24,24)
        + UIObjectPool prefab=merge/thing initCount=56
    Guests pivot=(0.5,1) pos=(0,830) size=(1050,300)
      + UIObjectPool prefab=merge/guest
      + UIMergeOrderScroller orderPool=@:UIObjectPool nextGuestPanel=@Next nextGuestText=@Next/Time/Text
      # An empty place at the counter, and when the next guest comes.
      Next size=(340,290) inactive
        + Image sprite=ui/card hitTarget=false
        Paw size=(130,130) pos=(0,36)
          + Image sprite=hud/paw color=#4B2A4540 hitTarget=false
        Time anchor=bottom pivot=(0.5,0) pos=(0,28) size=(220,64)
          + Image sprite=ui/pill hitTarget=false
          Text anchor=stretch margin=(16,4,16,8)
            + Label style=number fontSize=32 autoSize hitTarget=false
    Waiting pos=(454,504) size=(112,112)
      + Image sprite=ui/round@sun
      + UIButton
      + SelectableAudioTriggers
      + LootFlyUpReceiver specTypeEnum={specTypeName=MergeBoardItem}
      + UIMergeItemQueueButton button=@:UIButton itemInfo=@Icon:UIMergeItemInfo anchorAlert=@Count:UIAnchor
      Icon anchor=stretch margin=(22,20,22,24)
        + Image keepAspect hitTarget=false
        + TolAssetSpriteRenderer
        + UIMergeItemInfoIcon spriteRndr=@:TolAssetSpriteRenderer
      Count anchor=top-right pos=(-14,-14) size=(48,48)
        + UIAnchor prefab=hud/badge
    About pivot=(0.5,1) pos=(0,-636) size=(1000,304)
      + Image sprite=ui/card
      + UIMergeItemDescriptionView titleText=@Title desciptionText=@Text itemInfoGroup=@Known nothingChosenGroup=@Teacher itemInfoList=@Known:UIMergeItemInfoList contextButtons=(@Deeds/Sell,@Deeds/Take,@Deeds/Hurry,@Deeds/Catch,@Deeds/Tea,@Deeds/Pop,@Deeds/Better)
      Title anchor=stretch-top pivot=(0.5,1) margin=(190,26,270,-86)
        + Label style=heading fontSize=42 align=Left autoSize hitTarget=false
      Text anchor=stretch margin=(190,92,270,34)
        + Label style=body fontSize=30 align=TopLeft wrap autoSize hitTarget=false
      # The shops' buttons are beside the place of the actions (Deeds), where players may still be clicking.
      Teacher anchor=stretch
        Fennel anchor=right pivot=(1,0.5) pos=(-56,0) size=(170,230)
          + RigImage look=fennel hitTarget=false
        Valley : hud/live_button anchor=bottom-right pivot=(1,0) pos=(-290,62) size=(104,104)
          + Image sprite=ui/round@coral
          Icon size=(70,70)
            + Image sprite=hud/shop
          Time inactive
          Name
            + TermLabel term=Hud/Shop
        Offers anchor=bottom-right pivot=(1,0) pos=(-430,62) size=(560,104)
          + StackLayout spacing=28 align=Right
          + UIObjectPool prefab=store/offer_hud_button
      Known anchor=left pivot=(0,0.5) pos=(28,4) size=(146,146)
        + UIMergeItemInfoList infoList=(@Icon:UIMergeItemInfo,@Info:UIMergeItemInfo)
        Icon anchor=stretch margin=(6,6,6,6)
          + Image keepAspect hitTarget=false
          + TolAssetSpriteRenderer
          + UIMergeItemInfoIcon spriteRndr=@:TolAssetSpriteRenderer
        Info anchor=stretch
          + Fill color=#00000000
          + UIButton
          + SelectableAudioTriggers
          + UIMergeItemInfoButton button=@:UIButton
          Mark anchor=bottom-right pos=(-10,10) size=(50,50)
            + Image sprite=hud/info hitTarget=false
      Deeds anchor=right pivot=(1,0.5) pos=(-26,0) size=(230,260)
        + StackLayout vertical=true spacing=10 align=Center
        Sell : merge/deed inactive
          + UIMergeItemContextButtonSell button=@:UIButton lootInfoList=@Price:UIChestInfoList
          + TermLabel term=Merge/Sell label=@Text
        Take : merge/deed inactive
          + UIMergeItemContextButtonClaim button=@:UIButton lootInfoList=@Price:UIChestInfoList
          + TermLabel term=Merge/Take label=@Text
        Hurry : merge/paid_deed inactive
          + UIMergeItemContextButtonResetCd costButton=@:UICostButton cooldownText=@Text costSpec=Gems
        Catch : merge/paid_deed inactive
          + UIMergeItemContextButtonUnlock costButton=@:UICostButton costSpec=Gems
          + TermLabel term=Merge/Catch label=@Text
        Tea : merge/paid_deed inactive
          + UIMergeItemContextButtonUnlock costButton=@:UICostButton costSpec=WatchAd
          + TermLabel term=Merge/Catch label=@Text
        Pop : ui/button_red inactive size=(220,92)
          + UIMergeItemContextButtonDelete button=@:UIButton
          + TermLabel term=Merge/Throw label=@Label/Text
        Better : merge/paid_deed inactive
          + UIMergeItemContextButtonEvolve costButton=@:UICostButton
          + TermLabel term=Merge/Better label=@Text
    Shop anchor=top-left pivot=(0,1) pos=(20,-10) size=(116,116)
      + UIAnchor prefab=merge/shop_button
    # Drawn over everything else: the dragged item, and the effect of a merge.
    Held anchor=stretch
      + UIObjectPool prefab=merge/sparkle
