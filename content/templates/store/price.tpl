# A price that is a button: pretend pennies, gems, or nothing.
Price size=(260,92)
  + Image sprite=ui/btn_green pixelScale=0.8
  + UIButton
  + SelectableAudioTriggers
  + SelectableTransition transition=MaterialSwap transitionMaterial={targetGraphics=(@) highlighted=hover}
  + UICostButton button=@:UIButton buttonText=@Free costPanel=@Cost costIcon=@Cost/Icon costText=@Cost/Count
  Free anchor=stretch margin=(20,8,20,18)
    + Label style=button fontSize=36 autoSize hitTarget=false
  Cost anchor=stretch margin=(18,6,18,16)
    Icon anchor=center pos=(-62,0) size=(52,52)
      + Image keepAspect hitTarget=false
    Count anchor=stretch
      + Label style=button fontSize=34 autoSize hitTarget=false
