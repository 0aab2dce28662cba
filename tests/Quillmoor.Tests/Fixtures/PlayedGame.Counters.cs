namespace Quillmoor.Tests;

// The mirror is content when neither side counts. These checks are not.
public sealed partial class PlayedGame
{
    private readonly Dictionary<QuestSpec.MissionTypes, int> countersBefore = [];

    /// <summary>The test fails at its end unless these all-time counters have risen since this call.</summary>
    public void ExpectCounted(params QuestSpec.MissionTypes[] counters)
    {
        foreach (QuestSpec.MissionTypes counter in counters) countersBefore[counter] = CountOnServer(counter);
    }

    private int CountOnServer(QuestSpec.MissionTypes counter)
    {
        int count = 0;
        OnServer((_, player) => count = player.Account.MissionStates.GetValueOrDefault(counter.ToString()));
        return count;
    }

    private IEnumerable<string> Uncounted() =>
        countersBefore.Where(before => CountOnServer(before.Key) <= before.Value).Select(before => $"{before.Key} has not risen from {before.Value}");
}
