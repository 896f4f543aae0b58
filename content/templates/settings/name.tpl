# The player writes how the bears shall call them.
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
    Field size=(680,120)
      + TextField label=@Text caret=@Caret onSubmit=/Panel/Confirm:UIButton.OnClick
      + Image sprite=ui/field
      Text anchor=stretch margin=(30,10,30,10)
        + Label style=heading autoSize hitTarget=false
      Caret size=(5,56)
        + Fill color=#5A2F45 hitTarget=false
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
