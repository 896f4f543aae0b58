# A tab over a list.
Tab size=(280,92)
  + UIToggle graphic=@On offGraphic=@Off
  + Fill color=#00000000
  + SelectableAudioTriggers
  Off anchor=stretch
    + Image sprite=ui/btn_orange hitTarget=false
  On anchor=stretch
    + Image sprite=ui/btn_green hitTarget=false
  Text anchor=stretch margin=(16,4,16,16)
    + Label style=button fontSize=38 autoSize hitTarget=false
    + TermLabel
