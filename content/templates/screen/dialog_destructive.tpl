# A question whose "yes" deletes something.
Dialog : screen/question
  + DestructiveDialog heldFill=@Panel/Buttons/Accept/Held titleText=@Panel/Ribbon/Title contentText=@Panel/Says/Bubble/Text footnoteText=@Panel/Footnote acceptButton=@Panel/Buttons/Accept rejectButton=@Panel/Buttons/Reject
  Panel
    Buttons
      Reject
        + Image sprite=ui/btn_green
        Label
          Text
            + Label style=button
      Accept
        + Image sprite=ui/btn_red
        Label
          Text
            + Label style=button_coral
        Held anchor=stretch margin=(8,8,8,18)
          + Image sprite=ui/card color=#FFFFFF66 fillDirection=Right fillAmount=0 hitTarget=false
