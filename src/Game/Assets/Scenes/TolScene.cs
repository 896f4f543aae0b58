namespace Tolvane;

/// <summary>The top-level states of the game. Each one except Invalid has a scene of the same name.</summary>
public enum TolScene
{
    Invalid = 1,
    ChooseAccount = 2,
    ChooseAvatar = 4,
    Main = 8,
    Renovating = 16,
    YardPrestige = 32,
    LTEMain = 64,
}
