# Asks which of the saves on this computer to open.
ChooseAccount
  + ChooseAccountManager view=@Choose
  Choose : accounts/choose
