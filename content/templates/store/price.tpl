# A price button: play money, gems, or free.
Price size=(260,92)
  + Image sprite=ui/btn_green pixelScale=0.8
  + UIButton
  + ButtonInk
  + SelectableAudioTriggers
  + SelectableTransition transition=MaterialSwap transitionMaterial={targetGraphics=(@) highlighted=hover}
  + UICostButton button=@:UIButton buttonText=@Free nonAdsCostPanel=@Cost costInfo=@Cost/Icon costText=@Cost/Count notEnoughTextColor=#FFB3A0
  Free anchor=stretch margin=(20,8,20,18)
    + Label style=button fontSize=36 autoSize hitTarget=false
  Cost anchor=stretch margin=(14,6,14,16)
    + StackLayout align=Center spacing=8
    Icon size=(52,52)
      + UIAnchor prefab=ui/chest_icon
      + UIChestInfoIcon anchorIcon=@:UIAnchor
    Count size=(20,60)
      + Label style=button fontSize=34 autoSize hitTarget=false
      + FitText maxWidth=222
