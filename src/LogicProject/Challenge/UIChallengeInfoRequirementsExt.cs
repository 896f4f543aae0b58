/*
 * Shows the style tag, set in OnInitialize, and the progress text, which OnRefresh can renew alone
 * whenever the room changes.
 */
using Tolvane.Merrowdale.Challenge;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the required style, and how many of the needed pieces the room has.</summary>
public static class UIChallengeInfoRequirementsExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIChallengeInfoRequirements info)
    {
        info.requireDecorPool?.ReleaseAll();
        if (info.ChallengeDef is { } def)
            info.requireDecorPool?.Get<UIHouseDecorTag>()?.Initialize(def.GetRequiredTagType());
        OnRefresh(game, gameView, info);
    }

    public static void OnRefresh(HouseGame game, HouseGameView gameView, UIChallengeInfoRequirements info)
    {
        if (info.ChallengeDef is not { } def || info.requireText == null)
            return;
        // The event room counts only if it belongs to this task. Otherwise room is null and both
        // counts are 0.
        House? room = game.houseManager.challengeHouseDefId == def.GetChallengeHouseId()
            ? game.houseManager.GetHouse(HouseType.Event)
            : null;
        int needed = RoomJudge.StyleNeeded(def), inStyle = room == null ? 0 : RoomJudge.InStyle(room, def),
            pieces = room == null ? 0 : RoomJudge.Pieces(room).Count();
        // The count is capped at the target: with 5 needed and 7 placed, it shows 5 of 5.
        string all = new StringParamLoc("Challenge/NeedsPieces", Math.Min(pieces, RoomJudge.PiecesNeeded), RoomJudge.PiecesNeeded);
        // A task that needs no pieces in a style shows the line for all pieces alone.
        info.requireText.Text = needed == 0 ? all : $"{new StringParamLoc("Challenge/Needs", Math.Min(inStyle, needed), needed)}\n{all}";
    }
}
