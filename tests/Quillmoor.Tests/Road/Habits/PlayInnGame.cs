using Quillmoor.Tests.QuestsTests;

namespace Quillmoor.Tests.Road;

/// <summary>Sees a timed game in the inn through.</summary>
internal sealed class PlayInnGame : IHabit
{
    /// <summary>Meanwhile the menus are out of reach.</summary>
    public static bool IsOn => MainTopPanel.Instance.EmergencyController.IsRunning;

    public bool TryAct(Innkeeper player)
    {
        if (!IsOn) return false;
        player.Step(InnGame.TapAlong);
        return true;
    }
}
