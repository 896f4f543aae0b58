# Highlights a control: a ring, a paw that taps, and shade around it.
Spot size=(100,100)
  + RectTransformFollow isLateUpdate=true topMargin=20 botMargin=20 leftMargin=20 rightMargin=20
  + GuideSpot follow=@ shade=@Shade arm=@Arm
  # Activated once the spot is in its place, so that the hole is, too.
  Shade size=(6000,6000) inactive
    + Fill color=#2E123890 hitTarget=false
    + UISoftMask MaskArea=/ MaskSprite=guide/hole FlipAlphaMask=true DontClipMaskScalingRect=true
  Ring anchor=stretch
    + Image sprite=guide/ring pixelScale=0.7 hitTarget=false
    + Animator controller=guide_ring unscaledTime=true
  # Turns around the control to the side with room.
  Arm anchor=stretch
    Hand anchor=bottom pivot=(0.5,1) size=(162,206)
      + Image sprite=guide/hand hitTarget=false
      + Animator controller=guide_hand unscaledTime=true
