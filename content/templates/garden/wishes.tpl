# What a guest would like: most want one thing, Mama Bear up to four.
Wishes
  + WishBubbles bubbles=(@1,@2,@3,@4)
  1 : garden/bubble
  2 : garden/bubble
  3 : garden/bubble
  4 : garden/bubble
