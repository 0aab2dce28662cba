using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.AppTests;

/// <summary>What is set up at the start has to follow the calendar for as long as the game runs.</summary>
public sealed class LongRunTests : IDisposable
{
    /// <summary>To the last day before the Red March is announced.</summary>
    private const int DaysToSunday = 11;

    private readonly PlayedGame game = new();

    private static MainViewTargetGroupController Views => MainViewTargetGroupController.Instance!;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("1d 3d", "AdventDungeon/Label Invasion")]
    [InlineData("1d 3d 7d", "")]
    [InlineData("1d 3d 7d 4d", "AdventPrepare/Label Alarm!")]
    [InlineData("20d", "")]
    public void TheSignsAreThoseOfAFreshStart(string skips, string advent)
    {
        game.Clock.Skip(TimeSpan.FromDays(DaysToSunday));
        game.StartOn("device");
        EnterAs("late");
        foreach (string skip in skips.Split(' ')) Play("skip " + skip, "dismiss greetings", "wait 2");
        if (advent.Length > 0) Play("expect " + advent);
        List<string> signs = Signs();

        game.StartOn("device");
        EnterAgain();
        Play("wait 2", "dismiss greetings");
        Assert.Equal(Signs(), signs);
    }

    /// <summary>On the menus, on the map, and over the heads of visitor and champion.</summary>
    private static List<string> Signs()
    {
        List<string> signs = [];
        Read(MenuPanel.Instance!.Owner, signs);
        foreach (ButtonIndicator button in Scene.FindAll<ButtonIndicator>().Where(button => button is EventQuestIndicator or ChampionIndicator))
            Read(button.Owner, signs);
        Views.ChangeViewTo(ScreenType.ScenarioDungeon);
        Play("wait 2");
        Read(Views.ScenarioDungeonView.WorldMap.Owner, signs);
        Read(Game.GlobalObjects.DungeonBottomMenu.Owner, signs);
        Views.ChangeViewTo(ScreenType.Inn);
        Play("wait 2");
        return signs;
    }

    private static void Read(SceneObject sign, List<string> signs) => signs.AddRange(sign.FindAll<Widget>()
        .Where(part => part.Owner.ActiveInTree)
        .Select(part => $"{part.Owner.Name}: {(part as Label)?.Text}{(part as Sprite)?.SpriteName}"));
}
