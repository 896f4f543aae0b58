Nothing anchor=stretch
  + Image sprite=ui/card hitTarget=false
  Text anchor=stretch margin=(60,30,60,34)
    + Label style=heading fontSize=38 wrap autoSize hitTarget=false
    + TermLabel term=Challenge/None
