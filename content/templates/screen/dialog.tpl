# A question with one or two answers.
Dialog : screen/question
  + UIOverlayDialog titleText=@Panel/Ribbon/Title contentText=@Panel/Says/Bubble/Text footnoteText=@Panel/Footnote acceptButton=@Panel/Buttons/Accept rejectButton=@Panel/Buttons/Reject
