namespace Tolvane.Merrowdale.Model;

/// <summary>
/// A goal for the player, with its reward. Each kind of quest is a derived class. Saved quests of a kind that neither the client nor the
/// loaded logic module defines are kept as instances of this class.
/// </summary>
public class Quest
{
    public LootChoice? rewardChoice;
    public IdleNum tgtProgress;
    public IdleNum curProgress;
    public double startAt;

    /// <summary>
    /// Whether the client or the loaded logic module defines this kind of quest. Derived classes can also check that the static data
    /// contains what the quest refers to.
    /// </summary>
    public virtual bool IsKnown => GetType() != typeof(Quest);

    protected Quest() { }

    protected Quest(IdleNum tgtProgress, LootChoice reward) => (this.tgtProgress, rewardChoice) = (tgtProgress, reward);
}

public class QuestCollectCoins : Quest
{
    public QuestCollectCoins() { }

    public QuestCollectCoins(int tgtCount, LootChoice reward) : base(new IdleNum(tgtCount), reward) { }
}

public class QuestCollectGold : Quest
{
    public QuestCollectGold() { }

    public QuestCollectGold(IdleNum tgt, LootChoice reward) : base(tgt, reward) { }
}

public class QuestCropLvl : Quest
{
    public string cropTemplateId = "";

    public override bool IsKnown => CropTemplate.GetCropById(cropTemplateId) != null;

    public QuestCropLvl() { }

    public QuestCropLvl(string cropTemplateId, int tgtLvl, LootChoice reward) : base(new IdleNum(tgtLvl), reward) =>
        this.cropTemplateId = cropTemplateId;
}

public class QuestStory : Quest
{
    public int mainChap, subChap, questIndex;

    public QuestStory() { }

    public QuestStory(int mainChap, int subChap, int questIndex, LootChoice reward) : base(IdleNum.one, reward) =>
        (this.mainChap, this.subChap, this.questIndex) = (mainChap, subChap, questIndex);
}

public class QuestTotalCropLvl : Quest
{
    public QuestTotalCropLvl() { }

    public QuestTotalCropLvl(int tgtCount, LootChoice reward) : base(new IdleNum(tgtCount), reward) { }
}

public class QuestManager : AuxDataManager<QuestManager>
{
    public Quest? quest;

    /// <summary>Quests set aside by <see cref="ResumeWaitingQuest"/>. A new quest is only created if none of these can continue.</summary>
    public List<Quest> waiting = [];

    public int questsGenerated;
    public int questsCompleted;

    /// <summary>The kind of the latest quest, so that the rules can choose another kind for the next quest.</summary>
    public string? lastKind;

    /// <summary>
    /// Makes a waiting quest the current one if the loaded logic module defines its kind; the quest that was current then waits. If there
    /// is no such quest, the current one is only set aside if its <see cref="Quest.IsKnown"/> is false.
    /// </summary>
    internal void ResumeWaitingQuest()
    {
        Quest? back = waiting.Find(static q => q.IsKnown && q.GetType().Assembly != typeof(Quest).Assembly);
        if (back == null && quest is not { IsKnown: false })
            return;
        waiting.Remove(back!);
        if (quest != null)
            waiting.Add(quest);
        quest = back;
    }
}
