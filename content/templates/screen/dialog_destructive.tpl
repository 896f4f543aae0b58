# A question whose yes takes something away for good.
Dialog : screen/dialog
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
