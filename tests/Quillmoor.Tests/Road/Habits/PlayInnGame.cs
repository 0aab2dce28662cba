using Quillmoor.Tests.Quests;

namespace Quillmoor.Tests.Road;

/// <summary>Sees a timed game in the inn through.</summary>
internal sealed class PlayInnGame : IHabit
{
    public bool TryAct(Innkeeper player)
    {
        if (!MainTopPanel.Instance.EmergencyController.IsRunning) return false;
        player.Step(InnGame.TapAlong);
        return true;
    }
}
