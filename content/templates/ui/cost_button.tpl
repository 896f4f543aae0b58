# A button with its price below the text, and a second price beside it. Without a price the text has all the room.
Cost size=(380,132)
  + Image sprite=ui/btn_green
  + UIButton
  + SelectableAudioTriggers
  + ButtonInk
  + UICostButton button=@:UIButton buttonText=@Text nonAdsCostPanel=@Price/Cost costInfo=@Price/Cost/Icon costText=@Price/Cost/Count notEnoughTextColor=#FFB3A0 adsCostPanel=@Price/Tea adsInfo=@:UIAdsInfo adsText=@Price/Tea/Count
    altCostPanel=@Price/Other altCostInfo=@Price/Other/Icon altCostText=@Price/Other/Count
  + UIAdsInfo ticketCostPanel=@Price/Tea/Bags ticketCountText=@Price/Tea/Bags/Count
  + StackLayout vertical stretch align=Center padding=(26,8,26,20) spacing=-4
  Text size=(300,52)
    + Label style=button fontSize=34 autoSize hitTarget=false
  Price size=(300,48)
    + StackLayout align=Center spacing=6 fitHeight
    Tea size=(80,48)
      + StackLayout align=Center spacing=6 fitWidth
      Icon size=(46,46)
        + Image sprite=items/tea keepAspect hitTarget=false
      Count size=(20,48)
        + Label style=label fontSize=32 hitTarget=false
        + FitText
      Bags size=(80,48) inactive
        + StackLayout align=Center spacing=2 fitWidth
        Icon size=(40,40)
          + Image sprite=items/teabag keepAspect hitTarget=false
        Count size=(20,48)
          + Label style=label fontSize=26 hitTarget=false
          + FitText
    Cost size=(80,48)
      + StackLayout align=Center spacing=6 fitWidth
      Icon size=(46,46)
        + UIAnchor prefab=ui/chest_icon
        + UIChestInfoIcon anchorIcon=@:UIAnchor
      Count size=(20,48)
        + Label style=label fontSize=32 hitTarget=false
        + FitText
    Other size=(80,48) inactive
      + StackLayout align=Center spacing=6 fitWidth
      Or size=(20,48)
        + Label style=label fontSize=26 hitTarget=false
        + TermLabel term=Word/Or label=@:Label
        + FitText
      Icon size=(46,46)
        + UIAnchor prefab=ui/chest_icon
        + UIChestInfoIcon anchorIcon=@:UIAnchor
      Count size=(20,48)
        + Label style=label fontSize=32 hitTarget=false
        + FitText
