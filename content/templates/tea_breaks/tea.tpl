# Offers a tea break, and shows its reward.
Tea rect
  + Canvas
  + Raycaster
  + UIWidget
  + TeaBreakCard progress=@Panel/Bar/Fill talkText=@Panel/Talk/Bubble/Text leaveButton=@Panel/Leave:UIButton skipButton=@Panel/Skip sipNote=@Panel/Sip
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel_shop size=(900,0)
    + StackLayout vertical align=Top spacing=26 padding=(50,108,50,72) fitHeight
    Ribbon
      Title
        + TermLabel term=Tea/Title
    Close inactive
    Talk : ui/speaker size=(780,230)
      Bear
        + RigImage look=mamabear
    # Mama Bear's corner of the lounge, while the tea draws.
    Stage : ui/stage size=(800,400)
      Back
        Sky
          + Fill color=#F4CDA8
        Cloud inactive
        Cloud2 inactive
        Hills anchor=(0.36,0.42,0.64,0.92)
          + Image sprite=room/picture keepAspect
        Ground
          + Image sprite=ui/stage_ground@pine
      Prop anchor=(0.3,0.1,0.7,0.52)
        + Image sprite=room/teatable
      Two
        + RigImage look=you
        + UIAvatarIcon figure=@ own=You
      Four
        + RigImage look=partner
        + UIAvatarIcon figure=@ own=Partner
      Cup anchor=(0.52,0.29,0.62,0.49)
        + Image sprite=items/tea keepAspect hitTarget=false
    Bar size=(620,56)
      + Image sprite=ui/bar_frame hitTarget=false
      Fill anchor=stretch margin=(8,8,8,9)
        + Image sprite=ui/bar_fill fillDirection=Right fillAmount=0 hitTarget=false
    Sip size=(700,0) inactive
      + Label style=body fontSize=36 wrap hitTarget=false
      + FitText width=false height
      + TermLabel term=Tea/Sip
    Skip : ui/cost_button size=(420,120) inactive
      + TermLabel term=Button/QuickCup label=@Text
    Leave : ui/button_orange size=(420,108)
      + TermLabel term=Button/Leave label=@Label/Text
