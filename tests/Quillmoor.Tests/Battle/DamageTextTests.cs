/*
 * Checks the numbers and words that float over fighters: their sprites, their places and their
 * return to the pool. Texts are made directly through the manager or by real blows, and are then
 * found in the DamageTexts of the hero they belong to. Shown reads a text back as sprite names,
 * while Overlap and IsRightAbove compare places and extents.
 */
using Quillmoor.Art.Interface;
using static Quillmoor.DamageTextManager;

namespace Quillmoor.Tests.BattleTests;

public class DamageTextTests(Inn inn) : DuelTest(inn)
{
    private static DamageTextManager Texts => DamageTextManager.Manager;

    /// <summary>
    /// Over a friend any blow is red, critical or not. Only over a foe does the colour tell the two
    /// apart, and a heal is green.
    /// </summary>
    [Theory]
    [InlineData(TextType.Normal, false, 'w')]
    [InlineData(TextType.Normal, true, 'r')]
    [InlineData(TextType.Critical, false, 'y')]
    [InlineData(TextType.Critical, true, 'r')]
    [InlineData(TextType.Heal, true, 'g')]
    public void TheColourTellsWhatHasHappenedToWhom(TextType type, bool isOverFriend, char letter)
    {
        HeroData hero = (isOverFriend ? Hero : Foe).HeroData;
        Texts.CreateDamageText(hero, 120, type);
        Assert.Equal("120".Select(digit => $"ui_nunber_{letter}{digit}"), Shown(hero.DamageTexts.Single()));
    }

    [Fact]
    public void ANumberIsUsedAgainWithoutItsOldDigits()
    {
        Texts.CreateDamageText(Foe.HeroData, 123456, TextType.Critical);
        DamageTextBase first = Foe.HeroData.DamageTexts.Single();
        Pass(first.LifeTimeSec);
        Assert.Empty(Foe.HeroData.DamageTexts);
        Texts.CreatePointText(Hero.HeroData, 35);
        // The pool hands out the same object for another hero and another kind of text. Six digits
        // came before and four sprites are needed now, so leftovers would show up in the list.
        Assert.Same(first, Hero.HeroData.DamageTexts.Single());
        Assert.Equal(new[] { "plus", "3", "5", "p" }.Select(name => "ui_img_Number_point_" + name), Shown(first));
    }

    [Fact]
    public void AHailOfBlowsShowsEachWithoutCoveringAnother()
    {
        List<DamageTextBase> texts = Foe.HeroData.DamageTexts;
        for (int blow = 0; blow < 60; blow++)
        {
            if (blow % 4 == 0) Texts.CreateText(Foe.HeroData, DamageText.Type.TextCritical);
            Texts.CreateDamageText(Foe.HeroData, blow * 97, blow % 4 == 0 ? TextType.Critical : TextType.Normal);
            // The last letter of each sprite name is the character it draws. Blow 12 reads as
            // 1,164, so the separator needs a sprite of its own too.
            Assert.Equal($"{blow * 97:n0}", string.Concat(Shown(texts[^1]).Select(name => name[^1])));
            Assert.All(Shown(texts[^1]), name => Assert.True(GameSprites.Knows(name)));
            // Passing 0, 1 or 2 frames in turn makes new texts meet older ones at different stages
            // of their movement.
            Inn.Frames(blow % 3);
            Assert.DoesNotContain(texts, one => texts.Any(other => other != one && Overlap(one, other)));
            // Every fourth blow makes a word, but at most one may stand at a time.
            Assert.InRange(texts.Count(text => text is DamageText), 0, 1);
            if (blow % 4 == 0) Assert.True(IsRightAbove(texts.Single(text => text is DamageText), texts[^1]), $"{blow}");
        }
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(1)]
    public void NumbersOfABodyAtTheEdgeStayInThePicture(int side)
    {
        Foe.Owner.Position += 10 * side * Vector3.UnitX;
        Texts.CreateText(Foe.HeroData, DamageText.Type.TextCritical);
        Texts.CreateDamageText(Foe.HeroData, 12345, TextType.Critical);
        Texts.CreateDamageText(Foe.HeroData, 678, TextType.Normal);
        // The distance of the centre from the middle plus half the width must stay within half the
        // picture, so no edge is cut off on either side.
        Assert.All(Foe.HeroData.DamageTexts, text =>
            Assert.InRange(MathF.Abs(text.Owner.LocalPosition.X) + text.Extent.X / 2, 0, InterfaceRoot.ReferenceWidth / 2f));
    }

    [Fact]
    public void WhatComesBitByBitStandsSmallBesideTheBlows()
    {
        Texts.CreateDamageText(Foe.HeroData, 500, TextType.Normal);
        BattleProcedure.DamageOverTime(Foe, Hero, 50);
        BattleProcedure.HealOverTime(Foe, Hero, 50);
        List<float> places = Foe.HeroData.DamageTexts.ConvertAll(text => text.Owner.LocalPosition.X);
        // The blow, listed first, stands between the two: the tick of damage to its right and the
        // heal to its left.
        Assert.True(places[2] < places[0] && places[0] < places[1], string.Join(' ', places));
        Assert.Equal([1, .5f, .5f], Foe.HeroData.DamageTexts.Select(text => text.Size));
    }

    [Fact]
    public void NothingIsMadeForAnotherScreenAndACutSceneHidesWhatIs()
    {
        Foe.SetContainingLevel(Inn.Module("InfiniteDungeon_05", StageType.Infinite));
        Texts.CreateDamageText(Foe.HeroData, 1, TextType.Normal);
        Foe.SetContainingLevel(Level);
        // The foe was in another level when the text was asked for, so none was made at all, not
        // even a hidden one.
        Assert.Empty(Foe.HeroData.DamageTexts);

        Texts.HideNewGeneratedDamageText(ScreenType.Inn);
        Strike(Hero, Foe);
        Texts.ShowNewGeneratedDamageText(ScreenType.Inn);
        // Here the text does exist and is listed, only without sprites. It has to run out before
        // the next blow for Single to hold again.
        Assert.Empty(Shown(Foe.HeroData.DamageTexts.Single()));
        Pass(1);
        Strike(Hero, Foe);
        Assert.NotEmpty(Shown(Foe.HeroData.DamageTexts.Single()));
    }

    [Fact]
    public void ATextThatIsDestroyedLeavesItsHeroAndThePool()
    {
        Strike(Hero, Foe);
        // Destroyed from outside, before its time is up. The next blow must get a working text,
        // and Single also proves that the destroyed one has left the list.
        Foe.HeroData.DamageTexts.Single().Owner.DestroyNow();
        Strike(Hero, Foe);
        Assert.NotEmpty(Shown(Foe.HeroData.DamageTexts.Single()));
    }

    private static IEnumerable<string> Shown(DamageTextBase text) => text.Owner.FindAll<Sprite>().Select(sprite => sprite.SpriteName);

    private static bool IsRightAbove(DamageTextBase word, DamageTextBase number)
    {
        Vector3 apart = word.Owner.LocalPosition - number.Owner.LocalPosition;
        // Centres share the same X exactly and lie half the sum of both heights apart, give or
        // take 2. Heights of 40 and 60 need about 50.
        return apart.X == 0 && MathF.Abs(apart.Y - (word.Extent.Y + number.Extent.Y) / 2) < 2;
    }

    private static bool Overlap(DamageTextBase one, DamageTextBase other)
    {
        Vector3 apart = Vector3.Abs(one.Owner.LocalPosition - other.Owner.LocalPosition);
        // One unit is taken off so that texts which merely touch do not count. Widths of 30 and 50
        // overlap when the centres are less than 39 apart, and the heights must overlap as well.
        Vector2 needed = (one.Extent + other.Extent) / 2 - Vector2.One;
        return apart.X < needed.X && apart.Y < needed.Y;
    }
}
