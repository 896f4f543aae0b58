namespace Tolvane.Merrowdale.AI;

/// <summary>House challenges: submit, vote, be rated.</summary>
public class ChallengeHouseAISubController : HouseAISubController
{
    public float secTillNextCheck;

    public override void OnUpdateFourFPS(float deltaTime) => this.Hook().Call(this, context, deltaTime);

    public void SubmitChallengeHouseToServer(string challengeHouseDefId, string houseTexEncoded, Action doneCallback) =>
        this.Hook().Call(this, context, challengeHouseDefId, houseTexEncoded, doneCallback);

    public void ClaimChallengeHouseWithServer(string challengeHouseEventId, string challengeHouseDefId, Action<bool> doneCallback) =>
        this.Hook().Call(this, context, challengeHouseEventId, challengeHouseDefId, doneCallback);

    public void RequestVoteStartWithServer(Action<ChallengeHouseVoteOption[]?> doneCallback) => this.Hook().Call(this, context, doneCallback);

    public void VoteToServer(string eventId, string challengeHouseDefId, string[] pids, Action<bool> doneCallback) =>
        this.Hook().Call(this, context, eventId, challengeHouseDefId, pids, doneCallback);

    public LootChest[]? RollGacha() => this.Hook().Ask((LootChest[]?)null, this, context);
}
