# Something that can be done for gems.
Paid : ui/cost_button size=(220,120)
  + Image sprite=ui/btn_orange
  + SelectableAudioTriggers
