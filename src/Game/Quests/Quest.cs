namespace Tolvane.Merrowdale.Model;

/// <summary>
/// Something to reach, and what there is to choose from when it is reached, if anything. One that is no more than this is of a kind that
/// the rules don't know.
/// </summary>
public class Quest
{
    public LootChoice? rewardChoice;
    public IdleNum tgtProgress;
    public IdleNum curProgress;
    public double startAt;

    /// <summary>These rules know the kind, and the catalogue what it asks for.</summary>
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

    /// <summary>Their turn comes before new ones are made: those of rules that are gone, and what was begun in their place.</summary>
    public List<Quest> waiting = [];

    public int questsGenerated;
    public int questsCompleted;

    /// <summary>What kind the latest quest is or was, so that the next one is another.</summary>
    public string? lastKind;

    /// <summary>
    /// A quest that nobody knows makes room before anybody looks at it, and one of the rules' own kind goes on at once when they are back.
    /// </summary>
    internal void BringBack()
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
