using Orvane.Network.API.Definitions.Spec.Battle.Stage;

namespace Quillmoor.Server.Services;

/// <summary>The guerrilla stages that a player has found. Each find is good for one clear.</summary>
internal sealed class GuerrillaFinds(Realm realm) : RealmPart(realm)
{
    public bool IsEventRunning =>
        CommonCalculator.IsEventActivated(Tables.Calendar.EventsAt(Clock.Now), LimitedEventType.GuerrillaDungeon, Clock.Now);

    /// <summary>Gives each of so many clears of a campaign stage its chance, and keeps what they find.</summary>
    /// <returns>An empty name when they found nothing.</returns>
    public (string StageName, int Count) Search(Player player, ScenarioDungeonStageSpec stage, int clears = 1)
    {
        if (!IsEventRunning || !Tables.GuerrillaStages.IndexMap.TryGetValue(stage.GuerrillaDungeonID, out StageSpec? hidden)) return ("", 0);
        int finds = Enumerable.Range(0, clears).Count(_ => Realm.Random.NextDouble() < stage.GuerrillaDungeonProb);
        if (finds == 0) return ("", 0);
        Add(player, hidden.UniqueName, finds);
        return (hidden.UniqueName, finds);
    }

    public void Add(Player player, string stageName, int count) => player.Account.GuerrillaDungeonOpenInfo.AddFinds(stageName, count);
}
