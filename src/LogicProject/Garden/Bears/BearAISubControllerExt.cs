/*
 * Fills the lounge and drives the garden's periodic extras. FirstUpdate creates Mama Bear and the
 * two avatars, who are there from the start. OnUpdateFourFPS then advances the play clock, lets
 * boosts and other effects follow it, and adds the little bears as soon as the player has come far
 * enough.
 */
using Tolvane.Merrowdale.Buff;
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.AI;

/// <summary>Creates the bears that live in the lounge, and updates the garden's boosts.</summary>
public static class BearAISubControllerExt
{
    private const string MamaBear = "MamaBearGuestUnitTemplate", You = "YouAvatarUnitTemplate", Partner = "PartnerAvatarUnitTemplate";
    private const int LittleBearsFromQuest = 6;

    private static readonly string[] littleBears = ["ButtonGuestUnitTemplate", "ThimbleGuestUnitTemplate"];

    public static void FirstUpdate(BearAISubController feature, GardenLogicContext context)
    {
        LoungeFloorDef lounge = context.Game.Template.loungeFloorDef;
        // She gets no dispatcher, so the garden's dispatch never gives her a task.
        Arrivals.Bring(context, lounge.defId, MamaBear, GardenPlaces.Table, null).MoveTo(GardenPlaces.BehindCounter);
        context.Ai.CreateNewAvatar(You, lounge.GetAvatarPlacementId(0), AvatarDispatch.Id);
        context.Ai.CreateNewAvatar(Partner, lounge.GetAvatarPlacementId(1), AvatarDispatch.Id);
        Tips.Restore(context);
    }

    public static void OnUpdateFourFPS(BearAISubController feature, GardenLogicContext context, float deltaTime)
    {
        // Count the play time only while the bears aren't paused; otherwise boosts would run out during a pause.
        if (!context.Ai.IsPauseLocked)
            PlayClock.Advance(context.Game, deltaTime);
        var buffs = (BuffManager)context.Ai.buffManager;
        Boosts.Follow(context.Game, buffs);
        LanternLight.Follow(context, buffs);
        HiddenGems.OnUpdate(context);
        Renovation.Housewarming.Follow(context);
        // Either condition is enough: 6 quests in the first garden, or 0 quests once a garden is
        // finished. With 5 quests and no finished garden they stay away.
        bool areLittleBearsHere = GardenProgress.QuestsDone(context.Game) >= LittleBearsFromQuest
            || GardenProgress.GardensFinished(context.Game) > 0;
        // Looking for the first bear is enough, because the loop below creates them all together.
        // Without this check, each update would add more.
        if (!areLittleBearsHere || context.Game.IsHaveUnitByTemplateId(littleBears[0]))
            return;
        LoungeFloorDef lounge = context.Game.Template.loungeFloorDef;
        for (int i = 0; i < littleBears.Length; i++)
            context.Ai.CreateNewGuest(lounge.defId, littleBears[i], lounge.GetLittleBearRestPlacementId(i), LittleBearDispatch.AwakeSec,
                LittleBearDispatch.Id);
    }
}
