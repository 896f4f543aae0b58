namespace Tolvane.Merrowdale.Model;

/// <summary>The player's progress in one season of the pass.</summary>
public class BattlePassManager : AuxDataManager<BattlePassManager>
{
    public const int PREMIUM_LVL_FREE = 0, PREMIUM_LVL_PREMIUM = 1, PREMIUM_LVL_ELITE = 2;

    public string? battlePassId;
    public bool wasEventOpened;
    public long taskGeneratedAt;

    public int freeClaimed { get; set; } = -1;

    public int premClaimed { get; set; } = -1;

    public int premiumLvl { get; set; }

    public bool isEliteClaimed { get; set; }

    public int battlePassPoints { get; set; }

    public List<BPTask> tasks { get; protected set; } = [];

    // With isCheckSeasonActive, the methods below return the values of a new player if the saved season is over.

    public int GetFreeClaimed(bool isCheckSeasonActive) => Counts(isCheckSeasonActive) ? freeClaimed : -1;

    public int GetPremClaimed(bool isCheckSeasonActive) => Counts(isCheckSeasonActive) ? premClaimed : -1;

    public int GetPremiumLvl(bool isCheckSeasonActive) => Counts(isCheckSeasonActive) ? premiumLvl : PREMIUM_LVL_FREE;

    public bool GetIsEliteClaimed(bool isCheckSeasonActive) => Counts(isCheckSeasonActive) && isEliteClaimed;

    public int GetBattlePassPoints(bool isCheckSeasonActive) => Counts(isCheckSeasonActive) ? battlePassPoints : 0;

    private bool Counts(bool isCheckSeasonActive) => !isCheckSeasonActive || BattlePassDef.GetActive()?.id == battlePassId;
}
