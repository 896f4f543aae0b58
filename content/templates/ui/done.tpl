# Marks something as done.
Done size=(52,52)
  + Image sprite=ui/round@moss hitTarget=false
  Mark anchor=stretch margin=(10,9,10,12)
    + Image sprite=ui/tick keepAspect hitTarget=false
