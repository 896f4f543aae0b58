# The player enters their name.
Name rect
  + Canvas
  + Raycaster
  + UIWidget
  + UINameChangeDialog warningText=@Panel/Warning inputField=@Panel/Field confirmButton=@Panel/Confirm creditsText=@Panel/Credits hasCreditColor=#7A4A63 noCreditColor=#C0392B
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(840,0)
    + StackLayout vertical align=Top spacing=26 padding=(50,108,50,72) fitHeight
    Ribbon
      Title
        + TermLabel term=Settings/Name
    Says : ui/speaker size=(720,190)
      Bubble
        Text
          + TermLabel term=Settings/NameText
    Field : ui/field size=(680,120)
      + TextField onSubmit=/Panel/Confirm:UIButton.OnClick
    Warning size=(680,44)
      + Label style=small autoSize hitTarget=false
    Credits size=(720,44)
      + Label style=small autoSize hitTarget=false
    Confirm : ui/button size=(380,116)
      + SelectableTransition transitionAlpha={targetCanvasGroups=(@)}
      + CanvasGroup
      Label
        Text
          + TermLabel term=Word/Ok
