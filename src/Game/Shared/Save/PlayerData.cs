namespace Tolvane.Merrowdale.Model;

/// <summary>The saved game. The names of all members below are the keys of the stored document.</summary>
public class PlayerData
{
    public DateTimeOffset? tosAcceptAt;
    public int playerAge;
    public MetaSaveGame metaSave = new();
    public GardenSaveGame? gardenSave;

    /// <summary>
    /// The save of a garden whose template is missing. It is restored once the template is back, unless the player has reached the next
    /// garden by then.
    /// </summary>
    public GardenSaveGame? shelvedGardenSave;

    public LTEGardenSaveGame? eventSave;
    public YardSaveGame? yardSave;
}

public abstract class SaveGameData;

/// <summary>The player's data that all modes share, and that is kept when a garden ends.</summary>
public class MetaSaveGame : SaveGameData
{
    public ResourceManager resourceManager { get; protected set; } = new();
    public PerksManager perksManager { get; protected set; } = new();
    public PlayerStatsManager playerStatsManager { get; protected set; } = new();
    public GuideManager guideManager { get; protected set; } = new();
    public AvatarManager avatarManager { get; protected set; } = new();
    public GearManager gearManager { get; protected set; } = new();
    public OutfitManager outfitManager { get; protected set; } = new();
    public LootboxManager lootboxManager { get; protected set; } = new();
    public AdsManager adsManager { get; protected set; } = new();
    public StoreManager storeManager { get; protected set; } = new();

    /// <summary>The player's houses. The name was misspelt in the first saves, so it has to stay.</summary>
    public HouseManager hosueManager { get; protected set; } = new();

    public LiveEventManager liveEventManager { get; protected set; } = new();
    public FestivalManager festivalManager { get; protected set; } = new();
    public BattlePassManager battlePassManager { get; protected set; } = new();
    public MergeEventManager mergeEventManager { get; protected set; } = new();
    public DailyDecorShopManager dailyDecorShopManager { get; protected set; } = new();
    public PetManager petManager { get; protected set; } = new();
    public PetEventManager petEventManager { get; protected set; } = new();
    public StoryManager storyManager { get; protected set; } = new();
    public MailboxManager mailboxManager { get; protected set; } = new();
    public SettingsManager settingsManager { get; protected set; } = new();
    public DailyStreakManager dailyStreakManager { get; protected set; } = new();
    public LootChest[]? cachedGardenPrestigeReward;
    public LootChest[]? cachedYardPrestigeReward;
    public RandomUtil.Generator rng { get; protected set; } = new();
}

/// <summary>The state of one garden. Deleted when the player renovates the garden, which starts a new one.</summary>
public class GardenSaveGame : SaveGameData
{
    public int gardenLvl;
    public string? gardenTemplateId;

    /// <summary>0 while the player works on the garden; -1 before it is set up and after it is finished.</summary>
    public int status = -1;

    public ResourceManager resourceManager { get; protected set; } = new();
    public FloorManager floorManager { get; protected set; } = new();
    public QuestManager questManager { get; protected set; } = new();
    public PersistVarsManager persistVarsManager { get; protected set; } = new();
    public RandomUtil.Generator rng { get; protected set; } = new();
}

public class LTEGardenSaveGame : GardenSaveGame
{
    public string? eventId;

    public LTEGardenSaveGame() { }

    public LTEGardenSaveGame(string eventId) => this.eventId = eventId;

    public LTECardsManager cardsManager { get; protected set; } = new();
}

public class YardSaveGame : SaveGameData
{
    public int yardLvl;
    public string? yardTemplateId;
    public int status = -1;

    public DecorSlotsManager decorSlotsManager { get; protected set; } = new();
    public PersistVarsManager persistVarsManager { get; protected set; } = new();
    public RandomUtil.Generator rng { get; protected set; } = new();
}

/// <summary>The player's data that the backend alone writes.</summary>
public class PlayerAuxData : SaveGameData
{
    public NameManager? nameManager;
    public ChallengeHouseManager[]? challengeHouseManagers;
    public RaceAuxManager? raceAuxManager;

    /// <summary>The backend increases it with each change.</summary>
    public long revision;
}
