# The player's choices.
Settings rect
  + Canvas
  + Raycaster
  + UIWidget
  + UISettingsView versionText=@Panel/Version playerIdPanel=@Panel/Id playerIdText=@Panel/Id/Text copyPlayerIdButton=@Panel/Id
    togglesPanel=@Panel/Switches toggleMusic=@Panel/Switches/Music toggleSfx=@Panel/Switches/Sound toggleVibrate=@Panel/Switches/Vibration
    languageButton=@Panel/Buttons/Language communityButton=@Panel/Buttons/Credits supportButton=@Panel/Buttons/Help legalButton=@Panel/Buttons/Legal
    legalViewPrefab=settings/legal
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(880,1300)
    Ribbon
      Title
        + TermLabel term=Settings/Title
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Name anchor=top pivot=(0.5,1) pos=(0,-140) size=(700,104)
      + UINameChangeView nameText=@Text editButton=@
      + Image sprite=ui/card
      + UIButton pressScale=0.97
      + SelectableAudioTriggers
      Text anchor=stretch margin=(30,8,90,8)
        + Label style=strong fontSize=40 align=Left autoSize hitTarget=false
      Edit anchor=right pivot=(0.5,0.5) pos=(-52,0) size=(52,52)
        + Image sprite=ui/arrow hitTarget=false
    Switches anchor=top pivot=(0.5,1) pos=(0,-270) size=(700,470)
      + StackLayout vertical=true spacing=20 align=Top
      Music : ui/switch
        Icon anchor=left pivot=(0,0.5) pos=(4,0) size=(70,70)
          + Image sprite=hud/note hitTarget=false
        Text margin=(96,0,200,0)
          + TermLabel term=Settings/Music
      Sound : ui/switch
        Icon anchor=left pivot=(0,0.5) pos=(4,0) size=(70,70)
          + Image sprite=hud/speaker hitTarget=false
        Text margin=(96,0,200,0)
          + TermLabel term=Settings/Sound
      Reminders : ui/switch
        + RemindersSwitch toggle=@
        Icon anchor=left pivot=(0,0.5) pos=(4,0) size=(70,70)
          + Image sprite=hud/clock hitTarget=false
        Text margin=(96,0,200,0)
          + TermLabel term=Settings/Reminders
      News : ui/switch
        + NewsSwitch toggle=@
        Icon anchor=left pivot=(0,0.5) pos=(4,0) size=(70,70)
          + Image sprite=hud/tea hitTarget=false
        Text margin=(96,0,200,0)
          + TermLabel term=Settings/News
      # A computer doesn't shake.
      Vibration : ui/switch inactive
        Text
          + TermLabel term=Settings/Vibration
    Buttons anchor=top pivot=(0.5,1) pos=(0,-760) size=(740,400)
      + GridLayout cellSize=(350,116) spacing=(30,28) columns=2 align=Top
      Language : ui/button size=(350,116)
        Label
          Text
            + TermLabel term=Settings/Language
      Help : ui/button size=(350,116)
        Label
          Text
            + TermLabel term=Settings/Help
      Credits : ui/button_orange size=(350,116)
        Label
          Text
            + TermLabel term=Settings/Credits
      Legal : ui/button_orange size=(350,116)
        Label
          Text
            + TermLabel term=Legal/Title
    Id anchor=bottom pivot=(0.5,0) pos=(0,120) size=(700,90)
      + Image sprite=ui/card
      + UIButton pressScale=0.97
      + SelectableAudioTriggers
      Text anchor=stretch margin=(24,8,24,8)
        + Label style=small autoSize hitTarget=false
    Gardens : hud/round_button anchor=bottom pivot=(0.5,0) pos=(310,122) size=(88,88)
      + AccountsButton button=@:UIButton
      Icon size=(58,58)
        + Image sprite=hud/house
    Version anchor=bottom pivot=(0.5,0) pos=(0,64) size=(700,40)
      + Label style=small hitTarget=false
