using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Somebody who came by, and a line about the room.</summary>
public class VisitorsWord : Component
{
    private const float LikedWell = 0.7f, Liked = 0.45f;

    public RigImage? figure;
    public Label? text;

    /// <summary>The same two for the same room, and never the same line.</summary>
    public void Say(ChallengeHouseResult result, int visitor)
    {
        IReadOnlyList<string> bears = UnitTemplate.GetStaffUnitTemplateIds();
        uint day = StringUtil.StableHash(result.challengeHouseId);
        figure!.Look = Assets.Load<RigLook>(UnitTemplate.GetUnitById(bears[(int)((day + visitor * 5) % bears.Count)])!.look);
        string mood = result.normalizedRating >= LikedWell ? "Loved" : result.normalizedRating >= Liked ? "Liked" : "Polite";
        text!.Text = CommonUtil.LString($"Challenge/{mood}{(day + visitor) % 3 + 1}");
    }
}
