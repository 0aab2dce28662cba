/*
 * Tests the strip of notification buttons on a manager put together by hand within a running game.
 * Six buttons go in, one more than fit, and each carries its number as its level ID so that
 * AssertShown can tell them apart. That helper waits until the visible ones have come to rest and
 * then checks order and position.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.MenuTests;

public sealed class NotiButtonTests : IDisposable
{
    private const int Cell = 80;

    private readonly PlayedGame game = new();
    private readonly NotiButtonManager strip;
    private readonly List<NotiButtonBase> buttons = [];

    public NotiButtonTests()
    {
        game.StartOn("device");
        strip = new() { InnGridManager = new("Grid"), NotiEtc = new SceneObject("More").Hidden(), CellWidth = Cell };
        new SceneObject("Strip").With(strip).With(strip.InnGridManager, strip.NotiEtc);
        for (int i = 0; i < 6; i++)
        {
            buttons.Add(new Removable(strip) { ButtonType = NotiButtonBase.NotiButtonType.Store, TargetLevelID = i });
            // Each button gets its scene object before it is inserted, as the checks read its
            // activity and position from there.
            new SceneObject("Button").With(buttons[i]);
            strip.Insert(buttons[i]);
        }
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void FiveSettleInARowAndATappedOneMakesRoomForTheSixth()
    {
        AssertShown(0, 1, 2, 3, 4);
        Assert.True(strip.NotiEtc.Active);
        // The tapped button goes to the back of the queue, so 5 moves up. Removing 3 then lets 0
        // return in the last place, and with five left the sign for more goes out.
        strip.NotiButtonClicked(buttons[0]);
        AssertShown(1, 2, 3, 4, 5);
        strip.RemoveStoreCloseNotiButton(3);
        AssertShown(1, 2, 4, 5, 0);
        Assert.False(strip.NotiEtc.Active);
    }

    [Fact]
    public void TheRowClosesBehindButtonsThatExpireOrAreDestroyed()
    {
        // One button runs out after half a second and the other is destroyed from outside, without
        // the manager being told. The four left must close up either way.
        buttons[1].SelfDestroy = true;
        buttons[1].SelfDestroyRemainInS = .5f;
        buttons[0].Owner.DestroyNow();
        Play("wait 1");
        AssertShown(2, 3, 4, 5);
    }

    private void AssertShown(params int[] levels)
    {
        List<NotiButtonBase> shown = strip.Buttons.FindAll(button => button.Owner.Active);
        Until(() => shown.TrueForAll(button => button.IsFixed));
        // Places run to the left in steps of the cell width, so the third button stands at -2 * 80
        // = -160.
        Assert.Equal(
            levels.Select((level, place) => ((long)level, -place * Cell)),
            shown.Select(button => (button.TargetLevelID, (int)button.Owner.LocalPosition.X)));
    }

    /// <summary>
    /// Removes itself through the strip it was given, which lets expiry work without one of the
    /// game's own buttons.
    /// </summary>
    private sealed class Removable(NotiButtonManager strip) : NotiButtonBase
    {
        public override void RemoveThisButton() => strip.RemoveNotiButton(this);
    }
}
