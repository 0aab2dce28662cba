/*
 * Checks, in an inn of its own, that a dungeon sign answers the out-of-range type MAX with its
 * boss section and clears that section's message on a change.
 */
using static Quillmoor.LevelBaseUIForDungeon;

namespace Quillmoor.Tests.WorldTests;

public sealed class HuntingSignTests : IDisposable
{
    private readonly Inn inn = new();

    public void Dispose() => inn.Dispose();

    [Fact]
    public void ATypeBeyondTheLastViewShowsTheBossSectionAndAChangeEmptiesItsMessage()
    {
        LevelData cave = inn.Build("HuntingCave_01", floor: -1);
        LevelBaseUIForDungeon sign = Templates.Create<LevelBaseUIForDungeon>("UI2/Level/LevelBaseUiForDgn")!;
        sign.Initialize(cave);
        LvDgnControllerBossSection boss = Assert.IsType<LvDgnControllerBossSection>(sign.ChangeViewTo(ControllerType.MAX));
        Assert.Equal((ControllerType.MAX, cave.Name), (sign.CurrentType, boss.LevelNameLabel.Text));

        boss.SetMessage("Beware");
        Assert.True(sign.ChangeViewTo(ControllerType.None)!.IsEnabled);
        // The old reference is still read after the change, which proves that leaving the section
        // emptied its label.
        Assert.Equal("", boss.MessageLabel.Text);
        sign.Owner.DestroyNow();
    }
}
