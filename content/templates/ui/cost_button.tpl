# A button with its price below the words; without a price the words have it to themselves.
Cost size=(380,132)
  + Image sprite=ui/btn_green
  + UIButton
  + UICostButton button=@:UIButton buttonText=@Text costPanel=@Price costIcon=@Price/Icon costText=@Price/Count adsInfo=@:UIAdsInfo
  + UIAdsInfo
  + StackLayout vertical stretch align=Center padding=(26,8,26,20) spacing=-4
  Text size=(300,52)
    + Label style=button fontSize=34 autoSize hitTarget=false
  Price size=(300,48)
    + StackLayout align=Center spacing=6
    Icon size=(46,46)
      + Image keepAspect hitTarget=false
    Count size=(20,48)
      + Label style=label fontSize=32 hitTarget=false
      + FitText
