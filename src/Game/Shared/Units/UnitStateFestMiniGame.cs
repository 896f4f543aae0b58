namespace Tolvane.Merrowdale.Model;

// States of units that belong to events, such as a festival guest with a mini-game. Units and their states aren't saved, so a mini-game
// that must survive a restart is also stored in the data of its event's manager.

public class UnitStateFestMiniGame : UnitState
{
    public int status = -1;
}

public class UnitStateFestCookieCracker : UnitStateFestMiniGame
{
    public CookieCrackerMap? map;
}

public class UnitStateFestBubbleGame : UnitStateFestMiniGame
{
    public int maxAttempts, curAttempt, curTierSum;
    public LootChest? curRewards;
    public List<BubbleState> bubbleStates = [];
    public float speed, curPos;
    public bool isTapped;

    public class BubbleState(float weight, LootChest reward, int rewardTier)
    {
        public float weight = weight;
        public LootChest reward = reward;
        public int rewardTier = rewardTier;
    }
}

public class UnitStateFestAFKBearReward : UnitState
{
    public SpecType specType;
    public IdleNum maxValue;
    public IdleNum cachedValue;
}

public class UnitStateFestBearReadyToDrop : UnitState
{
    public bool isClicked;
}

public class UnitStateFestConfirmDialog : UnitState
{
    public int status = -1;
}

public class UnitStatePetTrainer : UnitState
{
    public int status = -1;
}

public class UnitStatePetTrainerTower(PetTowerData towerData) : UnitStatePetTrainer
{
    public PetTowerData towerData = towerData;
}
