# Which of the gardens on this computer is to be opened?
ChooseAccount
  + ChooseAccountManager view=@Choose
  Choose : accounts/choose
