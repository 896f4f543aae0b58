# Something that can be done for gems.
Paid : ui/cost_button_orange size=(220,120)
  + SelectableAudioTriggers
