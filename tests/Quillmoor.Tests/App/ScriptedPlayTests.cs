/*
 * Plays short scripts as prepared accounts and checks both the game and the means of testing it.
 * Each test owns a PlayedGame, starts it on a device and enters under the name of an account. Two
 * tests guard repeatability from both ends: one compares whole plays made with the same seed, the
 * other searches the sources for chance, time and threads that no seed governs.
 */
using System.Text.RegularExpressions;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.AppTests;

public sealed partial class ScriptedPlayTests
{
    [Fact]
    public void ADaySkippedOnMidFillsTheStaminaAndARestartKeepsTheAccount()
    {
        using PlayedGame game = new(patches: true);
        game.StartOn("device");
        EnterAs("mid");
        int most = PlayedGame.Account.MaxStamina;
        // Below the maximum, or the skipped day would have nothing to fill.
        Assert.InRange(PlayedGame.Account.Stamina, 1, most - 1);
        Play("skip 1d", $"expect StaminaCounter {most}/{most}");
        Assert.Equal(most, PlayedGame.Account.Stamina);

        // The same PlayedGame and device are started again, so the account has to come from what
        // was kept.
        game.StartOn("device");
        EnterAs("mid");
        Assert.Equal((most, 2), (PlayedGame.Account.Stamina, PlayedGame.Account.LoginCount));
    }

    [Fact]
    public void ATapInTheWorldGoesThroughTheGamesOwnPicking()
    {
        using PlayedGame game = new();
        game.StartOn("device");
        EnterAs("new");
        LevelActor pub = Game.PlayerData.LevelManager.FindLevel(LevelType.Pub)!.LvRendering!;
        // Taps the object that carries the hit box; the clip that must then play is named after
        // the model and that box.
        Tap(pub.Owner.FindAll<PickingHitBox>().First(box => box.Type == PickingObjectType.Eyecandy1).Owner);
        Assert.True(pub.Owner.Find<ClipPlayer>()!.IsPlaying($"{pub.ModelName}_HITBOX_Eyecandy1"));
    }

    [Fact]
    public void AViewBehindAWindowComesToRestThoughNoPictureIsDrawn()
    {
        using PlayedGame game = new();
        game.StartOn("device");
        EnterAs("new");
        OpenSettings();
        Play("wait 1");
        Assert.False(MainScreen.Camera.Enabled);
    }

    [Fact]
    public void ASeedRepeatsAPlayToTheFrame()
    {
        string[] first = Record(seed: 7);
        Assert.Equal(first, Record(seed: 7));
        // Without this, a seed that changed nothing would pass as repeatable.
        Assert.NotEqual(first, Record(seed: 8));
    }

    [Fact]
    public void NothingInTheGameTakesChanceTimeOrThreadsPastTheSeed()
    {
        // Reads the source text instead of running it, so a match inside a comment or a string
        // counts as well.
        IEnumerable<string> offenders =
            from folder in (string[])["Hearth", "Quillmoor"]
            from file in Directory.EnumerateFiles(Path.Combine(Content.Folder, "..", "src", folder), "*.cs", SearchOption.AllDirectories)
            from Match use in Unrepeatable().Matches(File.ReadAllText(file))
            select $"{Path.GetFileName(file)}: {use.Value}";
        Assert.Empty(offenders);
    }

    /// <summary>A minute in the late inn: its end on both sides, with the place of everything in the scene.</summary>
    private static string[] Record(int seed)
    {
        using PlayedGame game = new(seed: seed);
        game.StartOn("device");
        EnterAs("late");
        Play("wait 20", "drag Finger 0 -400", "skip 3h", "wait 40");
        string account = "";
        game.OnServer((_, player) =>
        {
            // Emptied before it is written out, so that the id takes no part in the comparison.
            player.Account.accountId = "";
            account = JsonSerializer.Serialize(player.WholeAccount());
        });
        // The first line ends with the next number of the generator, which gives away a difference
        // in earlier draws even where the scene looks alike. The rest is the account as the server
        // has it and the position of each active component's owner.
        return
        [
            $"{GameTime.Frame} {game.Clock.Now:O} {Game.RandomGenerator.Next()}",
            account,
            .. Scene.FindAll<SceneComponent>().Select(part => $"{part.Owner.Path} {part.GetType().Name} {part.Owner.Position}"),
        ];
    }

    /// <summary>
    /// Finds DateTime.Now and DateTimeOffset.UtcNow, for instance, and new Random() but not new
    /// Random(seed).
    /// </summary>
    [GeneratedRegex(@"Random\.Shared|new Random\(\)|Task\.Run\(|\b(UTC)?DateTime(Offset)?\.(Utc)?Now\b")]
    private static partial Regex Unrepeatable();
}
