using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.Balance;

/// <summary>The endless party of a ready-made account fights as long as it lasts, with automatic skills and no swaps.</summary>
public static class InfiniteSparring
{
    /// <param name="Power">Of those on the field.</param>
    /// <param name="LongestWait">In seconds without a foe on the field.</param>
    public readonly record struct Result(int Power, int Wave, int Score, double Seconds, double LongestWait, double ShareWithFoe);

    /// <param name="answers">A slow finger taps whoever winds up. Otherwise the player only watches.</param>
    public static Result Fight(AccountPreset preset, int seed, bool answers)
    {
        using PlayedGame played = new(seed: seed);
        played.StartOn("device");
        played.EnterAs(preset, (_, player) => AutoSkillRules.Set(player.Account, StageType.Infinite, isOn: true));
        EmptyTheInn();
        Play("enter MimicCellar_01");
        Until(() => IsInBattle);
        InfiniteDungeonController run = Game.InfiniteDungeonController;
        int power = PartyPowerProcedure.GetPartyPower(run.AllFriendList.Select(body => body.HeroData));
        FieldWatch field = new();
        SlowFinger? finger = answers ? new() : null;
        while (Stack.FindWindow<UiWinPopupInfiniteDungeonResult>() is null && run.LevelData.LiveFriendCount > 0)
        {
            finger?.Act(run);
            field.Look(run);
            Step();
        }

        return new(power, run.CurrentWave, run.CurrentScore, field.Seconds, field.LongestWait, field.ShareWithFoe);
    }
}
