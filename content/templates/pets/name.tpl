# The player names a pet.
Name rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIPetNameChangeDialog warningText=@Panel/Warning inputField=@Panel/Field confirmButton=@Panel/Confirm
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(840,640)
    Ribbon
      Title
        + TermLabel term=Pet/Title
    Question anchor=top pivot=(0.5,1) pos=(0,-140) size=(680,60)
      + Label style=body fontSize=36 hitTarget=false
      + TermLabel term=PetEvent/Name
    Field : ui/field pos=(0,30) size=(640,120)
      + TextField onSubmit=/Panel/Confirm:UIButton.OnClick
    Warning pos=(0,-62) size=(640,44)
      + Label style=small hitTarget=false
    Confirm : ui/button anchor=bottom pivot=(0.5,0) pos=(0,64) size=(380,116)
      + SelectableTransition transitionAlpha={targetCanvasGroups=(@)}
      + CanvasGroup
      Label
        Text
          + TermLabel term=Word/Ok
