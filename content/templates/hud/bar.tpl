# The bar at the foot of the screen.
Bar size=(1080,152)
  + RisingBar back=@Back row=@Row least=1
  Back : hud/bar_back
  # Buttons that are not unlocked yet leave no gap.
  Row anchor=stretch margin=(0,0,0,-2)
    + StackLayout spacing=52 align=Bottom
    Shop : hud/nav_button
      + StoreHudButton button=@:UIButton anchorAlert=@Alert
      + TermLabel term=Hud/Shop label=@Text
      Disc
        Icon
          + Image sprite=hud/shop
    Bears : hud/nav_button
      + BearsHudButton button=@:UIButton anchorAlert=@Alert timerPanel=@Timer timerText=@Timer/Text
      + TermLabel term=Hud/Bears label=@Text
      Timer anchor=top pivot=(0.5,1) pos=(0,34) size=(128,44)
        + Image sprite=ui/pill
        Text anchor=stretch margin=(10,2,10,6)
          + Label style=label autoSize hitTarget=false
      Disc
        Icon
          + Image sprite=hud/paw
    House : hud/nav_button size=(180,180)
      + ToHouseHudButton button=@:UIButton anchorAlertCount=@Alert anchorNew=@New
      + TermLabel term=Hud/House label=@Text
      Disc size=(150,150)
        + Image sprite=ui/round@sun
        Icon size=(116,116)
          + Image sprite=hud/house
      New anchor=top pos=(0,-4) size=(96,40)
        + UIAnchor prefab=houses/new_label
    Bag : hud/drawer
      + TermLabel term=Hud/Bag label=@Text
      Disc
        Icon
          + Image sprite=hud/bag
      Sheet
        Card
          Perks : hud/drawer_button
            + GardenPerksHudButton button=@:UIButton anchorAlert=@Alert
            + TermLabel term=Hud/Perks label=@Text
            Disc
              Icon
                + Image sprite=hud/star
          Gifts : hud/drawer_button
            + LootBoxHudButton button=@:UIButton viewPrefab=loot_boxes/select anchorAlert=@Alert iconRndr=@Disc/Icon countText=@Disc/Count/Text
            + TermLabel term=Hud/Boxes label=@Text
            Disc
              Icon
                + Image sprite=hud/gift
                + TolAssetSpriteRenderer
              Count anchor=bottom-right pos=(-10,16) size=(54,46)
                + Image sprite=ui/pill pixelScale=0.5 hitTarget=false
                Text anchor=stretch margin=(4,2,4,5)
                  + Label style=label fontSize=26 autoSize hitTarget=false
    Post : hud/drawer
      + TermLabel term=Hud/Post label=@Text
      Disc
        Icon
          + Image sprite=hud/mail
      Sheet
        # Grows away from the edge of the screen.
        Card pivot=(1,0) pos=(104,0)
          Letters : hud/drawer_button
            + LettersHudButton button=@:UIButton anchorAlert=@Alert
            + TermLabel term=Post/Letters label=@Text
            Disc
              Icon
                + Image sprite=hud/mail
          Days : hud/drawer_button
            + PostHudButton button=@:UIButton
            + TermLabel term=Streak/Ribbon label=@Text
            Disc
              Icon
                + Image sprite=hud/calendar
          Word : hud/drawer_button
            + SecretWordHudButton button=@:UIButton
            + TermLabel term=Settings/PromoCode label=@Text
            Disc
              Icon
                + Image sprite=hud/gift
