/*
 * Checks the effects in two ways. `Check` builds them from their bundles as scene objects, steps
 * the shared `Loop` and looks at who is still there; `Sprites` draws a recipe straight onto a
 * canvas at a chosen time, without any loop. The names come from the two lists below, from columns
 * of the content tables and from the rooms. The constructor registers the artwork before a test
 * builds anything, and `Dispose` resets the loop, so that no effect is carried over into the next
 * test.
 */
using Orvane.Base.Common;
using Quillmoor.Art.Bundles;
using Quillmoor.Art.Effects;
using Quillmoor.Art.Rooms;

namespace Quillmoor.Art.Tests.Effects;

public sealed class EffectBookTests : IDisposable
{
    /// <summary>Nobody keeps these; they have to end by themselves.</summary>
    private const string OneShots = """
        fx_die_01 fx_energyburst_01 fx_actingpower_01 fx_sweat_02 fx_coinget_01 fx_expget_01 fx_making_01 fx_making_02 fx_making_03 fx_making_04
        fx_levelup_01 RevealTeleport_01 fx_hero_gacha_grade_05 fx_hero_gacha_grade_06 fx_innlevelup_01 fx_addnewlevel_01 fx_crushrock_01
        fx_demolish fx_icon_skillburst_01 fx_ballburst_01 fx_firesmoke_01 Effect_Blacksmith_01 fx_gameslot_01 fx_gameslot_02 fx_gamearrow_01
        fx_monsterspawn_01 fx_revival_01 fx_leaf_01 fx_note_01 fx_note_02 FusionMain_01 FusionTeleport_02 ReinforceFinal fx_resultwin_01
        pc_change_effect_01 ActiveSkillButtonDisappear_01 ActiveSkillButtonDisappear_02 ActiveSkillButtonDisappear_03 ActiveSkillButtonDisappear_04
        """;

    /// <summary>Whoever shows these keeps them, and ends them when the time has come.</summary>
    private const string Held = """
        BreathEffectDragon_01 fx_dragon_skillloop_01 fx_pt_spark fx_icon_skillfire_01 fx_icon_skillpossible_01 fx_stun_01 fx_petrification_01
        fx_freeze_01 fx_chaos_01 fx_silence_01 fx_aggro_01 fx_aggro_02 fx_toxic_01 fx_burn_01 fx_bleed_01 fx_buff_01 WormHole_01
        DungeonGateFloorGlow_01 DungeonGateFloorGlow_02 DungeonGateFloorGlow_03 DungeonGateFire_01 BedroomFire_01 BlacksmithRoomFire_01
        BlacksmithRoomFire_02 fx_pt_smoke_01 fx_pt_smoke_03 fx_enemyaura_01 fx_dungeonparticle_01 fx_absorb_01
        """;

    /// <summary>
    /// Static, because xUnit makes a new instance for each case: the bundles are put together once,
    /// when the first case asks for them.
    /// </summary>
    private static readonly Lazy<Dictionary<string, Bundle>> Bundles =
        new(() => GameBundles.All(ContentFolder.Tables).ToDictionary(bundle => bundle.Name));

    public EffectBookTests() => Artwork.Register();

    public void Dispose() => Loop.Reset();

    [Theory]
    [InlineData(OneShots, false)]
    [InlineData(Held, true)]
    public void EffectsOfTheCodeComeFromBundlesAndEndUnlessHeld(string names, bool isHeld) =>
        Check(names.Split((char[])[' ', '\r', '\n'], StringSplitOptions.RemoveEmptyEntries), isHeld);

    [Theory]
    [InlineData("SkillSpec_Data", "CastingEffect ProjectileCastingEffect EffectHit", false)]
    [InlineData("SkillSpec_Data", "ProjectileEffect", true)]
    [InlineData("SkillSpec_CarpetEffect", "EffectName", false)]
    [InlineData("BuffSpec_Data", "EffectName", true)]
    [InlineData("BuffSpec_Data", "LastEffectName", false)]
    [InlineData("HeroActorSpec_Data", "LevelUpEffect DownStartEffect", false)]
    [InlineData("HeroActorSpec_Data", "SleepBaseEffect AuraEffectName WeaponAuraEffectName", true)]
    [InlineData("PropActorSpec_Data", "EffectMain", true)]
    [InlineData("LevelActorSpec_Data", "EnvironmentEffectName", true)]
    public void SoDoThoseOfTheTables(string table, string columns, bool isHeld)
    {
        // A column that the table lacks throws here, so a renamed column cannot pass unnoticed.
        IEnumerable<string> cells = ContentTables.Rows(table).SelectMany(row => columns.Split(' ').Select(column => row[column]));
        // `Except` works on sets, so it drops repeated names along with the empty ones: an effect
        // named in ten rows is built once.
        Check([.. cells.Except(["", "None", "none"])], isHeld);
    }

    /// <summary>
    /// The pattern also catches an effect without a recipe, so a misspelt name fails just like an
    /// effect that would end while the room stands. Hidden objects are searched too.
    /// </summary>
    [Fact]
    public void RoomsNameEffectsThatExist() => Assert.All(LevelArt.Floors.Concat(LevelArt.Stages), name =>
        Assert.DoesNotContain(Scene.Build(LevelArt.Layout(name)!).FindAll<Effect>(inactive: true), effect => effect.Recipe is not { Loops: true }));

    [Fact]
    public void LoopsCloseWithoutAJump() => Assert.All(EffectBook.Names.Select(EffectBook.Find).Where(recipe => recipe!.Loops), recipe =>
    {
        // The two moments lie one whole length apart: for a recipe of 2 seconds, .013 is compared
        // with 2.013.
        EffectSprite[] first = Sprites(recipe!, .013f), next = Sprites(recipe!, recipe!.Length + .013f);
        Assert.NotEmpty(first);
        // Needed before the pairing, as `Zip` stops at the shorter list and would hide sprites
        // that are missing. Sprites are matched by their place in the list, so their order has to
        // repeat as well.
        Assert.Equal(first.Length, next.Length);
        Assert.All(first.Zip(next), pair => Assert.InRange(Vector3.Distance(pair.First.At, pair.Second.At), 0, .01f));
    });

    /// <summary>The floor would cut them off in a straight line. Pictures stand upright before a camera that looks down on them.</summary>
    [Theory]
    [InlineData("fx_monsterspawn_01")]
    [InlineData("fx_die_01")]
    [InlineData("DownDust_01")]
    [InlineData("Shockwave_01")]
    [InlineData("HitQuake_01")]
    public void CloudsStayAboveTheFloor(string name)
    {
        EffectRecipe recipe = EffectBook.Find(name)!;
        // Forty moments from the start to just before the end: a recipe of 2 seconds is drawn each
        // .05 seconds, the last time at 1.95.
        IEnumerable<EffectSprite> all = Enumerable.Range(0, 40).SelectMany(i => Sprites(recipe, recipe.Length * i / 40));
        EffectSprite[] clouds = [.. all.Where(sprite => sprite.Cell == EffectCells.Smoke)];
        Assert.NotEmpty(clouds);
        // The lower edge is taken as .8 of the size below the middle. A cloud of size .5 therefore
        // needs its middle at .37 or higher.
        Assert.All(clouds, cloud => Assert.InRange(cloud.At.Y - cloud.Size * .8f, -.03f, 5));
    }

    [Theory]
    [InlineData("RevealTeleport_01", false)]
    [InlineData("Arrow_01", true)]
    public void OnlyWhatFliesTurnsWithItsObject(string name, bool turns)
    {
        EffectRecipe recipe = EffectBook.Find(name)!;
        // The same moment is drawn upright and after a quarter turn about the x axis. The lists
        // may differ just where `turns` says so.
        Assert.Equal(turns, !Sprites(recipe, .25f).SequenceEqual(Sprites(recipe, .25f, Matrix4x4.CreateRotationX(-MathF.PI / 2))));
    }

    [Theory]
    [InlineData("  blob coral 1")]
    [InlineData("  dot corral 1")]
    [InlineData("  dot coral 1 move 0,1")]
    [InlineData("  dot coral 1 wobble")]
    [InlineData("  dot coral 1 life")]
    public void ASlipIsNamedWithItsEffect(string line)
    {
        // `ToList` reads to the end, so that the slip is met even if the reader hands out its
        // effects one by one.
        FormatException slip = Assert.Throws<FormatException>(() => new EffectReader().Read(["Mine: 1", line]).ToList());
        Assert.StartsWith($"Mine: '{line.Trim()}'", slip.Message);
    }

    private static void Check(string[] names, bool isHeld)
    {
        Assert.NotEmpty(names);
        SceneObject[] effects = [.. names.Select(name => Scene.Build(Template(name)))];
        // A dozen steps in, an effect has to show something, but fewer than 100 sprites. This
        // comes before the long wait, because one-shots are gone after it.
        for (int i = 0; i < 12; i++) Loop.Step();
        Assert.All(effects, effect =>
        {
            EffectCanvas canvas = new();
            effect.Get<Effect>()!.Draw(canvas);
            Assert.True(canvas.Count is > 0 and < 100, $"{effect.Name} shows {canvas.Count} sprites.");
        });
        for (int i = 0; i < 5 * 60; i++) Loop.Step();
        // Lists the names whose state is not the expected one: with `isHeld` that is an effect
        // which ended by itself, without it one which is still there after 300 more steps.
        Assert.Empty(names.Where((_, i) => effects[i].Exists() != isHeld).ToList());
    }

    /// <summary>
    /// A missing bundle fails at the dictionary, a bundle without this effect at the `throw`, so
    /// the two cases can be told apart.
    /// </summary>
    private static Func<SceneObject> Template(string name) =>
        Bundles.Value[BundleNames.Of(BundleNames.Prefab, name)].Get<Func<SceneObject>>(name)
        ?? throw new InvalidOperationException($"The bundle of {name} holds no effect.");

    private static EffectSprite[] Sprites(EffectRecipe recipe, float time, Matrix4x4? place = null)
    {
        EffectCanvas canvas = new() { Place = place ?? Matrix4x4.Identity };
        recipe.Draw(time, 1, canvas);
        return canvas.Sprites.ToArray();
    }
}
