Button size=(300,116)
  + Image sprite=ui/btn_green
  Label anchor=stretch margin=(20,0,20,14)
    + Label style=button autoSize hitTarget=false text=Button
