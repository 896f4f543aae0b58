# The garden's buttons. In a wide window they stay beside the house.
Hud rect
  + Canvas sortingOrder=0
  + Raycaster
  Column anchor=stretch
    + UISafeArea maxWidth=1522
    # Floors scroll past below this edge, never behind the counters.
    Top anchor=stretch-top pivot=(0.5,1) size=(0,150)
      + ResourcesSubView ResourceViewList=@Counters:ResourceViewList sides=({group=@ away=(0,220)}) hiddenResourceParent=@Counters/Passing:RectTransform hiddenResourcePrefab=hud/passing_counter
      Eaves anchor=top pivot=(0.5,1) size=(1112,150)
        + Eaves fade=@:CanvasGroup
        + CanvasGroup
        + Image sprite=ui/eaves hitTarget=false
      Counters : hud/counters
    Buttons anchor=stretch
      + HeadsUpDisplaySubView
          sides=({group=@Right away=(260,0)},{group=@Bottom away=(0,-420)})
      Settings : settings/hud_button
      Right anchor=top-right pivot=(1,1) pos=(-16,-158) size=(120,900)
        + StackLayout vertical=true spacing=18 align=Top
        Quest : quests/hud_button
        Live : hud/live
          Sheet anchor=top-left pivot=(1,1) pos=(-14,20)
            Card anchor=top-right pivot=(1,1)
        # The visitor who leaves first comes first.
        Visitor size=(112,112)
          + HudSlot countPanel=@Count countText=@Count/Text
          Investor : hud/round_button
            + InvestorHudButton button=@:UIButton
            Icon
              + Image sprite=hud/gift
          Harvest size=(112,112)
            + BoostHudButtonAnchor boostType=HarvestSpd anchorButton=@
            + UIAnchor prefab=visitors/offer_harvest
          Move size=(112,112)
            + BoostHudButtonAnchor boostType=MvSpd anchorButton=@
            + UIAnchor prefab=visitors/offer_move
          Shopper size=(112,112)
            + DecorShopGuestHudButtonAnchor anchorButton=@
            + UIAnchor prefab=houses/shop_hud_button
          Story size=(112,112)
            + NextStoryHudButtonAnchor anchorButton=@
            + UIAnchor prefab=story/hud_button
          Crate : hud/round_button
            + ExtraGardenerHudButton button=@:UIButton
            Icon
              + Image sprite=chest/closed
          Count : hud/badge anchor=top-right pos=(8,8) inactive
        Golden : visitors/golden_hour
        Harvest size=(112,128)
          + BuffBoostHudButtonAnchor boostType=HarvestSpd anchorButton=@
          + UIAnchor prefab=visitors/running_harvest
        Move size=(112,128)
          + BuffBoostHudButtonAnchor boostType=MvSpd anchorButton=@
          + UIAnchor prefab=visitors/running_move
      Bottom anchor=stretch-bottom pivot=(0.5,0) size=(0,340)
        + SignsBehind
        Upgrade : hud/auto_upgrade anchor=bottom pivot=(0.5,0) pos=(0,176)
        Map : hud/round_button anchor=bottom pivot=(0.5,0) pos=(340,182)
          + GardenPrestigeHudButton button=@:UIButton viewPrefab=renovation/map anchorAlert=@Alert
          Icon
            + Image sprite=hud/map
          Alert anchor=top-right pos=(6,6) size=(48,48)
            + UIAnchor prefab=hud/badge
        Bar : hud/bar anchor=stretch-bottom pivot=(0.5,0) size=(0,152)
      Result : hud/upgrade_result
