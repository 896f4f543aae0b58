# Somebody who says a line. It needs its words, and a look if it isn't Maple:
#     Speaker : ui/speaker
#       Bear
#         + RigImage look=hazel
#       Bubble/Text is the label: give it "+ TermLabel term=..." or let the rules fill it.
Speaker size=(760,216)
  Bear anchor=stretch-left pivot=(0.5,0) pos=(96,0) size=(190,0)
    + RigImage look=maple hitTarget=false
  Bubble anchor=stretch margin=(206,8,0,26)
    + Image sprite=ui/card hitTarget=false
    Tail anchor=left pivot=(1,0.5) pos=(9,-10) size=(46,46)
      + Image sprite=ui/speech_tail hitTarget=false
    Text anchor=stretch margin=(30,18,30,24)
      + Label style=body fontSize=33 wrap autoSize hitTarget=false
