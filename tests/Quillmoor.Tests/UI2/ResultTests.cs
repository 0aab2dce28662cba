/*
 * Checks what a result screen shows after a game: counters that run up to a gain, the account's
 * experience gauge, and the icons of the rewards. The tests put a control into the scene, start
 * it, and let frames pass while Watch collects the successive texts it shows. Expected strings
 * therefore list intermediate values in order, so a skipped or repeated step fails as well as a
 * wrong end.
 */
namespace Quillmoor.Tests.UI2Tests;

public sealed class ResultTests : GameScene
{
    private const int Log = 500001, Ticket = 740001;

    /// <summary>
    /// 23 goes up by 10, 10, 1, 1 and 1, while 7 starts with a step of 5. A negative gain shows +0
    /// and leaves the value at 0.
    /// </summary>
    [Theory]
    [InlineData(7, "+5 +6 +7")]
    [InlineData(23, "+10 +20 +21 +22 +23")]
    [InlineData(11112, "+10,000 +11,000 +11,100 +11,110 +11,111 +11,112")]
    [InlineData(-4, "+0")]
    public void AGainIsCountedInStepsThatGetSmaller(int gain, string expected)
    {
        Put(Kit.Earning("Gold", "coin").Into(out UiPointEarningAnimator counter));
        counter.StartAnimation(gain);
        Assert.Equal(expected, Watch(() => counter.TargetLabel!.Text, 60));
        Assert.Equal(Math.Max(0, gain), counter.GetValue());
    }

    [Fact]
    public void ATotalGrowsInPlainDigitsAndANewCountEndsTheOldOne()
    {
        Put(Kit.Earning("Gold", "coin").Into(out UiPointEarningAnimator counter));
        counter.StartAnimation(99999);
        // With two arguments the count runs from the first number by the second, without plus sign
        // or separators. The start lies beyond the int range, and no text from the count to 99999
        // may turn up.
        counter.StartAnimation(5_000_000_000, 12);
        Assert.Equal("5000000010 5000000011 5000000012", Watch(() => counter.TargetLabel!.Text, 120));
        counter.StartAnimation(500);
        counter.Hide();
        Assert.Equal("", Watch(() => counter.TargetLabel!.Text, 20));
        // No frame runs after the owner is switched off, so +500 has to be written without any
        // animation, and the call with a total must leave it standing.
        counter.Owner.Active = false;
        counter.StartAnimation(500);
        counter.StartAnimation(1, 1);
        Assert.Equal("+500", counter.TargetLabel!.Text);

        UiExpEarningAnimator exp = new() { TargetLabel = new() };
        Put(new SceneObject("Exp") { exp, exp.TargetLabel }.Hidden());
        exp.StartAnimation(6);
        Assert.Equal("Exp +5 Exp +6", Watch(() => exp.TargetLabel.Text, 20));
    }

    [Theory]
    [InlineData(0, 0, "Lv.1")]
    [InlineData(1, 0, "Lv.1 Lv.2")]
    [InlineData(2, .5f, "Lv.1 Lv.2 Lv.3")]
    public void TheGaugeFillsThroughEveryLevel(int levels, float rest, string expected)
    {
        // A new level may bring a quest, whose star stands on the menu.
        Inn.Levels.AddLevelDataWithoutActorCreation(World.Level("Pub_01", 1));
        MenuInitializer.InitializeUIMenu();
        Put(Kit.PlayerExp("Account", 400).Into(out UiPlayerExpResult panel));
        panel.Init();
        // Sums the full need of the levels passed, plus a share of the next one. With 2 and .5
        // that is all of levels 1 and 2 and half of level 3, so the gauge must end near .5 on
        // Lv.3.
        long gain = Enumerable.Range(1, levels).Sum(AccountProcedure.GetMaxExp) + (long)(AccountProcedure.GetMaxExp(levels + 1) * rest);
        IEnumerator<Wait> steps = panel.GainExp((int)gain);
        // The account already has its new level here, before the steps are run; they only play the
        // display.
        Assert.Equal((levels + 1, true, levels > 0), (Account.AccountLevel, panel.ExpGained, panel.IsLevelUp));
        panel.Run(steps);
        Frames(35);
        Assert.InRange(panel.ExpGauge.Value, levels > 0 ? .99f : 0, 1);
        string before = panel.Level.Text;
        Frames(3);
        Assert.InRange(panel.ExpGauge.Value, 0, .2f);
        // Watch starts after the first level change, so the earlier text is put in front. Without
        // a level-up both are "Lv.1", and Distinct leaves one.
        Assert.Equal(expected, string.Join(' ', new[] { before, Watch(() => panel.Level.Text, 120) }.Distinct()));
        Assert.Equal(rest, panel.ExpGauge.Value, .05f);
        Assert.Equal(0, panel.LevelUpMarker.Alpha);
    }

    [Fact]
    public void RewardsAreMergedAndComeOneByOneOnceTheWindowIsOpenAndSeen()
    {
        // The two log rewards become one stack of 3 + 2 = 5 at the place of the first, with the
        // ticket second and gems last.
        ResultSample window = ResultSample.Create([Reward(Log, 3), Reward(Ticket, 1), Reward(Log, 2)]);
        List<StandardIconHandler> icons = window.Owner.FindAll<StandardIconHandler>();
        Assert.Equal("0 1", Watch(() => $"{icons.Count(icon => !icon.IsCleared())}", 13));
        Assert.Equal(StandardIconClickHandler.NoClick, icons[0].ClickHandlerType);

        // A window on top holds the remaining rewards back, so the coroutine can't complete until
        // it is hidden.
        UiWinSimpleNotification above = UiWinSimpleNotification.CreateA1("");
        Frames(Opened);
        AwaitPictures();
        Frames(60);
        Assert.False(window.IsCoroutineCompleted);
        above.Hide();
        Frames(60);
        Assert.True(window.IsCoroutineCompleted);
        Assert.Equal([5, 1, null], icons.Select(icon => icon.TargetItemData?.StackCount));
        Assert.Equal((HandlerType.Gem, ""), (icons[2].IconType, window.NoRewardLabel!.Text));
        Assert.All(icons, icon => Assert.Equal(StandardIconClickHandler.Default, icon.ClickHandlerType));
    }

    [Fact]
    public void GemsNeedAFreePlaceAndAnItemBeforeThem()
    {
        ResultSample empty = ResultSample.Create([]);
        Assert.Equal((ConstString.UI_NoRewardItems, null), (empty.NoRewardLabel!.Text, empty.Owner.Find<StandardIconHandler>()));

        Put(Kit.Rewards("Rewards", 1).Into(out UiItemRewardResult panel));
        panel.Init([Reward(Ticket, 1)], 0);
        // A second Init replaces the first. The single place goes to the log, so the 20 gems are
        // dropped without an error, whereas two items for one place throw.
        panel.Init([Reward(Log, 1)], 20);
        panel.Run(panel.ShowReward());
        Frames(30);
        Assert.Equal(Log, Assert.Single(panel.Owner.FindAll<StandardIconHandler>()).TargetItemData!.BaseItemIndex);
        Assert.Throws<InvalidOperationException>(() => panel.Init([Reward(Log, 1), Reward(Ticket, 1)], 0));
    }

    private static ItemInfo Reward(int index, int count)
    {
        ItemInfo info = Items.CreateVanillaItem(Items.FindBaseSpec(index)!, true).Pack();
        info.StackCount = count;
        return info;
    }
}
