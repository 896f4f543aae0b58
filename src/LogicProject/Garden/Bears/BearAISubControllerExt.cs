using Tolvane.Merrowdale.Buff;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.AI;

/// <summary>Who lives in the lounge.</summary>
public static class BearAISubControllerExt
{
    private const string MamaBear = "MamaBearGuestUnitTemplate", You = "YouAvatarUnitTemplate", Partner = "PartnerAvatarUnitTemplate";
    private const int LittleBearsFromQuest = 6;

    private static readonly string[] littleBears = ["ButtonGuestUnitTemplate", "ThimbleGuestUnitTemplate"];

    public static void FirstUpdate(BearAISubController feature, GardenLogicContext context)
    {
        string lounge = context.Game.Template.loungeFloorDef.defId;
        Arrivals.Bring(context, lounge, MamaBear, GardenPlaces.Table, null).MoveTo(GardenPlaces.BehindCounter);
        context.Ai.CreateNewAvatar(You, LoungeFloorDef.GetAvatarPlacementId(0), AvatarDispatch.Id);
        context.Ai.CreateNewAvatar(Partner, LoungeFloorDef.GetAvatarPlacementId(1), AvatarDispatch.Id);
        Tips.Restore(context);
    }

    public static void OnUpdateFourFPS(BearAISubController feature, GardenLogicContext context, float deltaTime)
    {
        PlayClock.Advance(context.Game, deltaTime);
        var buffs = (BuffManager)context.Ai.buffManager;
        Boosts.Follow(context.Game, buffs);
        LanternLight.Follow(context, buffs);
        HiddenGems.OnUpdate(context);
        Renovation.Housewarming.Follow(context);
        bool areLittleBearsHere = GardenProgress.QuestsDone(context.Game) >= LittleBearsFromQuest
            || GardenProgress.GardensFinished(context.Game) > 0;
        if (!areLittleBearsHere || context.Game.IsHaveUnitByTemplateId(littleBears[0]))
            return;
        for (int i = 0; i < littleBears.Length; i++)
            context.Ai.CreateNewGuest(context.Game.Template.loungeFloorDef.defId, littleBears[i],
                LoungeFloorDef.GetLittleBearRestPlacementId(i), LittleBearDispatch.AwakeSec, LittleBearDispatch.Id);
    }
}
