# An action that costs gems.
Paid : ui/cost_button_orange size=(220,120)
  + SelectableAudioTriggers
