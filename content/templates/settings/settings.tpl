# The settings; at the bottom the version and the account ID for support. A click copies the ID.
Settings rect
  + Canvas
  + Raycaster
  + UIWidget
  + UISettingsView versionText=@Panel/Foot/Version playerIdPanel=@Panel/Foot/Id playerIdText=@Panel/Foot/Id/Text copyPlayerIdButton=@Panel/Foot/Id
    toggleMusic=@Panel/Switches/Music toggleSfx=@Panel/Switches/Sound toggleVibrate=@Panel/Switches/Vibration
    languageButton=@Panel/Buttons/Language communityButton=@Panel/Buttons/Credits supportButton=@Panel/Buttons/Help legalButton=@Panel/Buttons/Legal
    legalViewPrefab=settings/legal
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(880,0)
    + StackLayout vertical align=Top spacing=24 padding=(60,124,60,80) fitHeight
    Ribbon
      Title
        + TermLabel term=Settings/Title
    Name size=(700,104)
      + UINameChangeView nameText=@Text editButton=@
      + Image sprite=ui/card
      + UIButton pressScale=0.97
      + SelectableAudioTriggers
      Text anchor=stretch margin=(30,8,90,8)
        + Label style=strong fontSize=40 align=Left autoSize hitTarget=false
      Edit anchor=right pivot=(0.5,0.5) pos=(-52,0) size=(52,52)
        + Image sprite=ui/arrow hitTarget=false
    Switches size=(700,0)
      + StackLayout vertical=true spacing=20 align=Top fitHeight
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
      # Vibration is hidden: a computer has none.
      Vibration : ui/switch inactive
        Text
          + TermLabel term=Settings/Vibration
    Buttons size=(740,262)
      + GridLayout cellSize=(350,116) spacing=(30,28) columns=2 align=Top
      # The picture helps players who can't read the current language.
      Language : ui/button size=(350,116)
        Icon anchor=left pivot=(0,0.5) pos=(22,6) size=(76,76)
          + Image sprite=hud/globe hitTarget=false
        Label margin=(104,8,24,20)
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
    Key : ui/button_orange size=(730,116)
      + GardenKeyButton button=@:UIButton
      Label
        Text
          + TermLabel term=Settings/GardenKey
    Foot size=(720,68)
      Version anchor=left size=(220,44)
        + Label style=small align=Left autoSize hitTarget=false
      Id anchor=right size=(480,68)
        + Image sprite=ui/card
        + UIButton pressScale=0.97
        + SelectableAudioTriggers
        Text anchor=stretch margin=(24,8,24,8)
          + Label style=small autoSize hitTarget=false
    Gardens : hud/round_button anchor=top-left pivot=(0.5,0.5) pos=(52,-20) size=(88,88)
      + LayoutElement ignoreLayout
      + AccountsButton button=@:UIButton
      Icon size=(58,58)
        + Image sprite=hud/house
