using System.Text.RegularExpressions;

namespace Quillmoor.Tests.BattleTests;

/// <summary>A fight that read the clock on the wall would go on while the window is minimised, and run ahead in slow motion.</summary>
public sealed partial class FightTimeTests
{
    private static readonly string Game = Path.GetFullPath(Path.Combine(Content.Folder, "..", "src", "Quillmoor"));

    [Theory]
    [InlineData("Actors/States/Combat")]
    [InlineData("Arena/Battle")]
    [InlineData("Battle")]
    [InlineData("Dungeons/Cameras")]
    [InlineData("Dungeons/Control")]
    [InlineData("Dungeons/Events")]
    [InlineData("Dungeons/Waves")]
    [InlineData("Tactics/Fighting")]
    public void FightsReadOnlyTheFightsTime(string folder)
    {
        string[] fight = Directory.GetFiles(Path.Combine(Game, folder), "*.cs", SearchOption.AllDirectories);
        Assert.NotEmpty(fight);
        Assert.DoesNotContain(fight, file => WallClock().IsMatch(File.ReadAllText(file)));
    }

    [GeneratedRegex(@"\b(TimeManager|RealTimeEventManager|TimeProvider|Stopwatch|DateTime(Offset)?\.(Utc)?Now)\b")]
    private static partial Regex WallClock();
}
