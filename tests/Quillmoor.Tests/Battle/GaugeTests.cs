/*
 * Checks the gauges over the fighters' heads, the life meters of bosses and the buff icons: that
 * they follow health and time, and that they are cleared or handed on properly. The two fighters
 * of DuelTest supply the health and the buffs, and Pass or Inn.Frames lets the displays catch up
 * before they are read. A last test measures that running them allocates no memory in at least
 * half of the frames.
 */
namespace Quillmoor.Tests.BattleTests;

public class GaugeTests(Inn inn) : DuelTest(inn)
{
    [Fact]
    public void AGaugeFollowsHealthGoesAtDeathAndServesTheNext()
    {
        Hero.CombatHeadEvent.MoveInToDungeon();
        Foe.CombatHeadEvent.MoveInToDungeon();
        HPGauge gauge = GaugeOf(Foe)!;
        Assert.Equal("ui_img_classicon_dealer", GaugeOf(Hero)!.DecoIcon?.SpriteName);
        Assert.Null(gauge.DecoIcon);

        SetHealth(Foe, Health / 4);
        Pass(1);
        Assert.Equal((.25f, 1), (gauge.Foreground.FillAmount, gauge.Foreground.FinalAlpha));
        // Nine times an attack of 100 is far more than the 250 health left, so the foe dies
        // wherever in the spread the hit falls.
        Strike(Hero, Foe, factor: 9);
        Assert.Equal(0, gauge.Foreground.FinalAlpha);
        Until(() => !Foe.Exists());

        HeroActor next = Fighter("Slime_01", ActorFoeType.Enemy);
        next.CombatHeadEvent.MoveInToDungeon();
        // The gauge already serves the next monster, so clearing its former owner must not take it
        // away.
        Foe.CombatHeadEvent.ClearAll();
        Assert.Same(gauge, GaugeOf(next));
        Assert.Equal((1, 1, true), (gauge.Foreground.FillAmount, gauge.Foreground.FinalAlpha, gauge.ActiveInTree));
    }

    [Fact]
    public void BossMetersPulseStackAndCloseRanks()
    {
        SceneObject holder = new("Bosses");
        BossLifeMeterManager bosses = new(holder);
        bosses.AddBossLifeMeter(Foe.HeroData);
        // Hidden twice but restored only once below, so hiding must not be counted. The meter
        // added in between has to start out invisible too, 64 below the first.
        bosses.HideUI();
        bosses.HideUI();
        bosses.AddBossLifeMeter(Hero.HeroData);
        List<BossLifeMeter> meters = holder.FindAll<BossLifeMeter>();
        Assert.Equal([(0, 0), (-64, 0)], meters.Select(meter => (meter.Owner.LocalPosition.Y, meter.BossMonsterName.FinalAlpha)));
        bosses.RestoreUI();
        Assert.All(meters, meter => Assert.Equal(1, meter.BossMonsterName.FinalAlpha));

        // Only the meter whose health has changed may pulse; the untouched one stays full and at
        // its usual scale.
        SetHealth(Hero, Health / 2);
        Inn.Frames(3);
        Assert.Equal([(1, false), (.5f, true)], meters.Select(meter => (meter.BossHpGaugeBar.Value, meter.BossLifeGaugeBar.LocalScale.Y > 1)));
        // The dead boss's meter goes, and the other moves up from -64 to 0 and finishes its pulse,
        // all within .3 seconds.
        SetHealth(Foe, 0);
        Pass(.3f);
        Assert.Equal((false, 0, 1), (meters[0].Exists(), meters[1].Owner.LocalPosition.Y, meters[1].BossLifeGaugeBar.LocalScale.Y));
        bosses.Clear();
        Assert.Empty(holder.Children);
        holder.Destroy();
    }

    [Fact]
    public void IconsDrainAndMoveUpAndShowNoDebuff()
    {
        SceneObject row = BuffIconGroupControl.Build("Buffs", 24, out BuffIconGroupControl icons);
        icons.Init(Hero.HeroData);
        // The Remove further down is checked with no other call to UpdateBuffIcons, so that change
        // has to reach the icons through the hero.
        Hero.buffIconController = icons;
        BuffSpec brief = Buff(buff => buff.Duration = 1), second = Buff(buff => buff.Duration = 4), third = Buff(buff => buff.Duration = 8);
        foreach (BuffSpec buff in new[] { Debuff(), brief, second, third }) Hero.AddBuff(buff, Hero);
        icons.UpdateBuffIcons(Hero, deltaTime: 0);
        Assert.Equal([brief, second, third], Shown());

        // After two seconds the buff of one second is over. The second has 2 of 4 seconds left, a
        // fill of .5, and the third 6 of 8, a fill of .75.
        Pass(2);
        icons.UpdateBuffIcons(Hero, deltaTime: 0);
        Assert.Equal([second, third], Shown());
        Assert.Equal(.5f, icons.BuffIcons[0].Icon.FillAmount, tolerance: .01f);
        Hero.buffControl.Remove(BuffType.Buff, count: 1);
        Assert.Equal([third], Shown());
        Assert.Equal(.75f, icons.BuffIcons[0].Icon.FillAmount, tolerance: .01f);
        row.Destroy();

        IEnumerable<BuffSpec?> Shown() => icons.BuffIcons.Where(icon => icon.IsOn).Select(icon => icon.Buff);
    }

    [Fact]
    public void GaugesMetersBuffsAndNumbersAllocateNothingWhileTheyRun()
    {
        SceneObject holder = new("Bosses");
        new BossLifeMeterManager(holder).AddBossLifeMeter(Foe.HeroData);
        Hero.CombatHeadEvent.MoveInToDungeon();
        Foe.AddBuff(Buff(buff => buff.Duration = 60), Foe);
        // Without tactics the fighters take no decisions, whose allocations would be counted along
        // with those of the displays.
        Hero.HeroData.StopTactics();
        Foe.HeroData.StopTactics();
        int quiet = 0;
        for (int frame = 0; frame < 2 * Second; frame++)
        {
            DamageTextManager.Manager.CreateDamageText(Foe.HeroData, frame, DamageTextManager.TextType.Normal);
            // Health falls by one each frame, so that the gauge and the meter have something to
            // redraw each time.
            SetHealth(Hero, Health - frame);
            SetHealth(Foe, Health - frame);
            // Read only after the number is created and the health set, so that just the step
            // itself is measured.
            long before = GC.GetAllocatedBytesForCurrentThread();
            Loop.Step();
            if (GC.GetAllocatedBytesForCurrentThread() == before) quiet++;
        }

        holder.Destroy();
        // At least half of the 2 * Second frames must allocate nothing; the others leave room for
        // occasional work such as growing a list.
        Assert.InRange(quiet, Second, 2 * Second);
    }

    private static HPGauge? GaugeOf(HeroActor body) => body.CombatHeadEvent.HPGaugeManager.HPGauge;
}
