# Mama Bear, who speaks in stories and in the guide.
Host anchor=stretch
  + RigImage look=mamabear hitTarget=false
  + UIAvatarIcon figure=@ own=MamaBear
